import { lookBy } from "#models/places/lookBy";
import {
  byKey,
  either,
  list,
  number,
  oneOf,
  optional,
  or,
  type Read,
  record,
  text,
  yes,
} from "#utils/read";

/**
 * The kind of a door, a hallway or a clue: "y" Fealty, "s" Scholar, "h" Technology, "t" Treasury, "f"
 * Farming. For clues also "m": a dead end. Behind a door "b" there is nothing; "n" is the hidden chamber,
 * which takes a key.
 */
const CODES = ["y", "s", "h", "t", "f", "b", "n"] as const;

const door = {
  code: or(oneOf(...CODES), "b"),
  /** The tier, from 1 to 3. */
  tier: or(number, 1),
  /** The value that opens the door when it is sent. A locked exit has none. */
  key: text,
  /** The number of tiles in the hallway behind it: 10, 15 or 25. */
  length: number,
  /** The name of the hallway, or of the district to which an exit leads. */
  name: text,
};
export type LabyrinthDoor = Read<typeof door>;

export const readLabyrinth = record({
  /** The player's position. A number is a tile of the hallway. */
  position: either(oneOf("intersection", "exit"), number),
  /** The length of the hallway; 0: the player hasn't entered any yet. */
  tiles_length: number,
  /** Find → its tiles: 0 is nothing, 1 to 8 a number of clues, -1 a dead end, below that something odd. */
  tiles: byKey(list(number)),
  hallway_name: text,
  hallway_code: or(oneOf(...CODES, ""), ""),
  hallway_tier: or(number, 1),
  /** The doors: up to 3 at a crossing, up to 5 in an exit chamber. */
  doors: optional(list(door)),
  /** Kind → the number of clues. */
  clues: byKey(number),
  total_clue_count: number,
  /** The lines on each clue bar, from 0 to 1. */
  bar1: optional(number),
  bar2: optional(number),
  bar3: optional(number),
  lantern_active: yes,
});
export type LabyrinthLocationStats = Read<typeof readLabyrinth>;

export const look = lookBy(readLabyrinth, ({ position, lantern_active }) => ({
  // The exit, too, has its doors.
  room: typeof position === "number" ? "hallway" : "crossing",
  lantern: lantern_active,
}));
