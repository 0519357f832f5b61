import { DOJO_DOUBLE_LOOT, eventFinder } from "#models/EventData";
import { list, record, text } from "#utils/read";

/** `mice_type`: types of the mice that drop twice as much. */
export const readDojoDoubleLoot = record({ mice_type: list(text) });
export const dojoDoubleLootOf = eventFinder(DOJO_DOUBLE_LOOT, readDojoDoubleLoot);
