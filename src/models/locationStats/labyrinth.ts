/**
 * What a door, a hallway or a clue has to do with: "y" Fealty, "s" Scholar, "h" Technology, "t" Treasury,
 * "f" Farming. Of clues also "m": a dead end.
 */
export type MazeKind = "y" | "s" | "h" | "t" | "f" | "m";

/** Behind "b" there is nothing; "n" is the hidden chamber, which takes a key. */
type DoorCode = Exclude<MazeKind, "m"> | "b" | "n";

export interface LabyrinthDoor {
  code?: DoorCode;
  /** 1 to 3. */
  tier?: number;
  /** What the server wants to hear of it. A locked exit has none. */
  key?: string;
  /** Tiles of the hallway behind it: 10, 15 or 25. */
  length?: number;
  /** What the hallway is called, or the district to which an exit leads. */
  name?: string;
}

export interface LabyrinthLocationStats {
  /** A number: the tile of the hallway. */
  position?: number | "intersection" | "exit";
  /** 0: no hallway was entered yet. */
  tiles_length?: number;
  /** What was found → on which tiles: 0 nothing, 1 to 8 so many clues, -1 a dead end, below that something odd. */
  tiles?: Record<string, number[]>;
  hallway_name?: string;
  hallway_code?: DoorCode | "";
  hallway_tier?: number;
  /** Up to 3 at a crossing, up to 5 in an exit chamber. */
  doors?: LabyrinthDoor[];
  clues?: Partial<Record<MazeKind, number>>;
  total_clue_count?: number;
  /** Where lines stand on each clue bar: 0 to 1. */
  bar1?: number;
  bar2?: number;
  bar3?: number;
  lantern_active?: boolean;
}
