export interface AncientCityLocationStats {
  /**
   * The district's code: "y" Fealty, "h" Tech, "s" Scholar, "f" Farming, "t" Treasure; "n": the minotaur's
   * lair.
   */
  district_type?: string;
  /** The alert level, from 1 to 3. */
  district_tier?: number;
  district_name?: string;
  stealth_remaining?: number;
  stealth_initial?: number;
  /** The number of catches that call the district's boss, or weaken the minotaur. */
  progress?: number;
  catches_required?: number;
  has_caught_boss?: boolean;
  /** The minotaur's mood. */
  boss_status?: "reckless" | "enraged" | "awake" | "napping";
  is_thief_base_armed?: boolean;
  is_stealth_mode?: boolean;
  is_heist_mode?: boolean;
}
