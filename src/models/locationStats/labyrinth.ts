/**
 * The kind of a door, a hallway or a clue: "y" Fealty, "s" Scholar, "h" Technology, "t" Treasury, "f"
 * Farming. For clues also "m": a dead end.
 */
export type MazeKind = "y" | "s" | "h" | "t" | "f" | "m";

/** A door's code. Behind "b" there is nothing; "n" is the hidden chamber, which takes a key. */
type DoorCode = Exclude<MazeKind, "m"> | "b" | "n";

export interface LabyrinthDoor {
  code?: DoorCode;
  /** The tier, from 1 to 3. */
  tier?: number;
  /** The value that opens the door when it is sent. A locked exit has none. */
  key?: string;
  /** The number of tiles in the hallway behind it: 10, 15 or 25. */
  length?: number;
  /** The name of the hallway, or of the district to which an exit leads. */
  name?: string;
}

export interface LabyrinthLocationStats {
  /** The player's position. A number is a tile of the hallway. */
  position?: number | "intersection" | "exit";
  /** The length of the hallway; 0: the player hasn't entered any yet. */
  tiles_length?: number;
  /** Find → its tiles: 0 is nothing, 1 to 8 a number of clues, -1 a dead end, below that something odd. */
  tiles?: Record<string, number[]>;
  hallway_name?: string;
  hallway_code?: DoorCode | "";
  hallway_tier?: number;
  /** The doors: up to 3 at a crossing, up to 5 in an exit chamber. */
  doors?: LabyrinthDoor[];
  clues?: Partial<Record<MazeKind, number>>;
  total_clue_count?: number;
  /** The lines on each clue bar, from 0 to 1. */
  bar1?: number;
  bar2?: number;
  bar3?: number;
  lantern_active?: boolean;
}
