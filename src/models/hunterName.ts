import type { HunterRecord } from "#models/HunterRecords";

/** The name that the game gives to hunters without one. */
const NAMELESS = "Shrouded Figure";

export const fullName = ({ firstname, middlename, lastname }: HunterRecord): string =>
  [firstname, middlename, lastname].filter(Boolean).join(" ");

/** Adds the number to the name of nameless hunters, to tell them apart. */
export const withNumber = (name: string, userId: number | string | undefined): string =>
  name === NAMELESS ? `${name} #${userId}` : name;

export const hunterName = (hunter: HunterRecord): string =>
  withNumber(fullName(hunter), hunter.user_id);
