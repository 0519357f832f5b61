export interface FortRoxLocationStats {
  current_phase?: "day" | "night" | "dawn" | "lair";
  /** Of the wall. */
  hp?: number;
  max_hp?: number;
}
