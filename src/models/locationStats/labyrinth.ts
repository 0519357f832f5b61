export interface LabyrinthLocationStats {
  /** A number: the tile of the hallway. */
  position?: number | "intersection" | "exit";
  /** 0: no hallway was entered yet. */
  tiles_length?: number;
  hallway_name?: string;
}
