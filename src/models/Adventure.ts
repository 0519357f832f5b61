import { either, list, number, optional, or, type Read, record, text } from "#utils/read";

export const readGoal = record({
  /** The kind of goal: "min_title", "mouse" or "item". */
  category: text,
  /** The thing to reach, to catch or to hold; of several items any one will do. */
  type: either(list(text), text),
  /** Shown instead of the catalogue's name and picture. The name is markup. */
  custom: { thumb: text, name: text },
  /** "complete", or anything else. */
  status: text,
  cssClass: text,
  /** The number to hold or to catch, for a requirement. */
  qty: or(number, 1),
});
/** One step of an adventure. */
export type AdventureGoal = Read<typeof readGoal>;

export const readCurrentAdventure = record({
  type: text,
  name: text,
  status: text,
  header_image: text,
  /** The next goal. */
  goal: optional(readGoal),
});
/** The player's present adventure, from their record. */
export type CurrentAdventure = Read<typeof readCurrentAdventure>;
