import type { TrapModel } from "#models/TrapModel";
import { byKey, number, optional, type Read, record, text, yes } from "#utils/read";

export const readActivity = record({
  /** Words: who sounded the horn ("linked", "passive" or another), then the outcome. */
  class_name: text,
  timestamp: number,
  /** The name of the friend who took the player along on a linked hunt. */
  friend: text,
  friend_snuid: text,
  mouse_id: number,
  /** The mouse's name, and the article before it. */
  mouse: optional(text),
  article: text,
  image: text,
  thumbnail: text,
  gold: number,
  points: number,
  /** Item id to quantity. */
  loot_items: byKey(number),
  /** Holds markup. */
  prize: text,
  /** The kind of thing that the mouse took: "gold", "points" or anything else for bait. */
  damage_type: text,
  damage_value: optional(number),
  /** A second mouse may come with a hunt. */
  is_bonus_hunt: yes,
  is_bonus_hunt_success: yes,
  bonus_mouse_name: text,
});
/** The latest hunt, as the trap's `last_activity` tells it. */
export type HuntActivity = Read<typeof readActivity>;

/** The kind of an outcome: the mouse is caught, it gets away with the cheese, or none comes. */
const OUTCOME_TYPES = {
  catchsuccess: "caught",
  catchsuccessloot: "caught",
  catchsuccessprize: "caught",
  catchfailure: "missed",
  catchfailuredamage: "missed",
  attractionfailure: "unattracted",
  attractionfailurestale: "unattracted",
  // The server never says these two: the client adds them when there is no bait.
  attractionFailureOutOfBaitShoppe: "unattracted",
  attractionFailureOutOfBaitInventory: "unattracted",
} as const;

export type HuntOutcome = keyof typeof OUTCOME_TYPES;
export type HuntOutcomeType = (typeof OUTCOME_TYPES)[HuntOutcome];

/** The latest hunt. Before the first one all its fields are empty. */
export const getLastActivity = (trap: TrapModel): HuntActivity => trap.get("last_activity");

/** "linked", "passive", or another word for a horn of the player's own. */
export const getTurnKind = ({ class_name }: Partial<HuntActivity>): string =>
  class_name?.split(" ")[0] ?? "";

export const isOwnHunt = (activity: Partial<HuntActivity>): boolean =>
  !["linked", "passive"].includes(getTurnKind(activity));

/** The outcome's word. Undefined when there is none that this client knows. */
export function getOutcome({ class_name }: Partial<HuntActivity>): HuntOutcome | undefined {
  const isOutcome = (word: string): word is HuntOutcome => Object.hasOwn(OUTCOME_TYPES, word);
  return class_name?.split(" ").find(isOutcome);
}

export const getOutcomeType = (outcome: HuntOutcome): HuntOutcomeType => OUTCOME_TYPES[outcome];

export const hasNoBait = (outcome: HuntOutcome): boolean =>
  outcome.startsWith("attractionFailureOutOfBait");
