import { readGoal } from "#models/Adventure";
import { list, number, type Read, record, text } from "#utils/read";

const goals = { name: text, goals: list(readGoal), status: text };
export type AdventureGoalGroup = Read<typeof goals>;

export const readAdventure = record({
  name: text,
  /** "locked", "available", "completed" or, when the reward has been taken, "claimed". */
  status: text,
  header_image: text,
  /** Markup. */
  description: text,
  /** The requirements that unlock the adventure. */
  requirements: list(readGoal),
  goals: list(goals),
  rewards: list({ type: text, qty: number }),
  /** The power types that work best. */
  power_types: list(text),
  /** Ids of the adventure's places. */
  environments: list(text),
});
export type AdventureRecord = Read<typeof readAdventure>;

/** An adventure in the list of all. Its `state` is what a whole record calls `status`. */
const entry = { type: text, name: text, header_image: text, state: text };
export type AdventureEntry = Read<typeof entry>;

const group = {
  type: text,
  name: text,
  icon: text,
  display_order: number,
  adventures: list(entry),
};
/** The adventures of one title. */
export type AdventureTitleGroup = Read<typeof group>;

export const readAllAdventures = list(group);
