import { list, type Read, record, text } from "#utils/read";

const hints = list(text);
export const readTrapHints = record({ bait: hints, base: hints, weapon: hints, trinket: hints });
/** What to arm in the current location: ids or types of items. */
export type TrapHints = Read<typeof readTrapHints>;
