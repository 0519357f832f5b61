import type { List } from "#utils/ObjectUtil";

export type AdventureStatus = "locked" | "available" | "completed" | "claimed";

/** One step of an adventure. */
export interface AdventureGoal {
  category: "min_title" | "mouse" | "item";
  /** What to reach, catch or hold; of several items any one will do. */
  type: string | string[];
  /** Shown instead of what the catalogue says. The name is markup. */
  custom?: { thumb?: string; name?: string } | null;
  /** "complete", or anything else. */
  status?: string;
  cssClass?: string;
  /** Of a requirement: how many to hold or to catch. */
  qty?: number;
}

export interface AdventureRecord {
  name: string;
  status: AdventureStatus;
  header_image: string;
  /** Markup. */
  description: string;
  /** What unlocks it. */
  requirements?: List<AdventureGoal>;
  goals?: List<{ name: string; goals: List<AdventureGoal>; status?: string }>;
  rewards?: List<{ type: string; qty: number }>;
  /** Those that work best. */
  power_types?: List<string>;
  /** Ids of the places where it takes the hunter. */
  environments?: List<number>;
}

/** One in the list of all. */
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

/** The adventure that the player is on, as his record tells it. */
export interface CurrentAdventure {
  type?: string;
  name?: string;
  status?: AdventureStatus;
  header_image?: string;
  /** The next one. */
  goal?: AdventureGoal | null;
}
