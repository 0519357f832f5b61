import type { List } from "#utils/ObjectUtil";
import { either, list, number, optional, type Read, record, text } from "#utils/read";

export type AdventureStatus = "locked" | "available" | "completed" | "claimed";

export const readGoal = record({
  /** The kind of goal: "min_title", "mouse" or "item". */
  category: text,
  /** The thing to reach, to catch or to hold; of several items any one will do. */
  type: either(list(text), text),
  /** Shown instead of the catalogue's name and picture. The name is markup. */
  custom: optional({ thumb: text, name: text }),
  /** "complete", or anything else. */
  status: text,
  cssClass: text,
  /** The number to hold or to catch, for a requirement. */
  qty: optional(number),
});
/** One step of an adventure. */
export type AdventureGoal = Read<typeof readGoal>;

export interface AdventureRecord {
  name: string;
  status: AdventureStatus;
  header_image: string;
  /** Markup. */
  description: string;
  /** The requirements that unlock the adventure. */
  requirements?: List<AdventureGoal>;
  goals?: List<{ name: string; goals: List<AdventureGoal>; status?: string }>;
  rewards?: List<{ type: string; qty: number }>;
  /** The power types that work best. */
  power_types?: List<string>;
  /** Ids of the adventure's places. */
  environments?: List<number>;
}

/** An adventure in the list of all. */
export interface AdventureEntry {
  type: string;
  name: string;
  header_image: string;
  state: AdventureStatus;
}

/** The adventures of one title. */
export interface AdventureTitleGroup {
  type: string;
  name: string;
  icon: string;
  display_order: number;
  adventures: List<AdventureEntry>;
}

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
