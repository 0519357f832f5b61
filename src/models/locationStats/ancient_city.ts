export interface AncientCityLocationStats {
  /** "y" Fealty, "h" Tech, "s" Scholar, "f" Farming, "t" Treasure; "n": the minotaur's lair. */
  district_type?: string;
  /** The alert level: 1 to 3. */
  district_tier?: number;
  district_name?: string;
  stealth_remaining?: number;
  stealth_initial?: number;
  /** Catches that call the district's boss, or weaken the minotaur. */
  progress?: number;
  catches_required?: number;
  has_caught_boss?: boolean;
  /** How the minotaur feels. */
  boss_status?: "reckless" | "enraged" | "awake" | "napping";
  is_thief_base_armed?: boolean;
  is_stealth_mode?: boolean;
  is_heist_mode?: boolean;
}
