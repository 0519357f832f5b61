import type { HunterRecord } from "#models/HunterRecords";

/** Whom the game calls so has no name of his own to show. */
const NAMELESS = "Shrouded Figure";

export const fullName = ({ firstname, middlename, lastname }: HunterRecord): string =>
  [firstname, middlename, lastname].filter(Boolean).join(" ");

/** Hunters without a name are told apart by their number. */
export const withNumber = (name: string, userId: HunterRecord["user_id"]): string =>
  name === NAMELESS ? `${name} #${userId}` : name;

export const hunterName = (hunter: HunterRecord): string =>
  withNumber(fullName(hunter), hunter.user_id);
