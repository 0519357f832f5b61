export interface AncientCityLocationStats {
  /** "n": the minotaur's lair. */
  district_type?: string;
  stealth_remaining?: number;
}
