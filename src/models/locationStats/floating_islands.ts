export interface FloatingIslandsLocationStats {
  hunting_site_atts?: FloatingIslandsHuntingSiteAtts;
}

/** The launch pad, an island, or the vault of the Sky Palace. */
export interface FloatingIslandsHuntingSiteAtts {
  island_type?: string;
  is_high_tier_island?: boolean;
  is_vault_island?: boolean;
  hunts_remaining?: number;
  /** Of 4. */
  sky_wardens_caught?: number;
  has_enemy?: boolean;
  /** He is here now. */
  is_enemy_encounter?: boolean;
  has_encountered_enemy?: boolean;
  enemy_encounter_hunts_remaining?: number;
}
