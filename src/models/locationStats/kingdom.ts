/** The state of a place as `location_stats` tells it while the player is there. Any field may be missing. */

export interface HarbourLocationStats {
  status?: "noShip" | "canBeginSearch" | "searchStarted";
  /** "active": there is booty to claim. */
  can_claim_status?: string;
}

export interface IcebergLocationStats {
  /** Feet below the surface. */
  user_progress?: number;
  in_bonus_zone?: boolean;
}

export interface MousoleumLocationStats {
  /** Above 0: a barricade stands. */
  wall_health?: number;
  max_wall_health?: number;
  /** How many walls a barricade takes. */
  wall_cost_quantity?: number;
}

export interface PollutionOutbreakLocationStats {
  /** Percent. */
  pollution?: number;
  /** The most that the player can hold. */
  max_pollutinum?: number;
}

/** In percent. */
export interface Amplifier {
  amplifier?: number;
  max_amplifier?: number;
}

export interface SeasonalGardenLocationStats extends Amplifier {
  season?: "sg" | "sr" | "fl" | "wr";
}

export type ZugzwangTowerLocationStats = Amplifier;

export interface SunkenCityLocationStats {
  is_diving?: boolean;
  /** Metres. */
  distance_traveled?: number;
}

export interface TownOfDuvidazLocationStats {
  /** "no_bounty", "accepted", "claimable"; anything else: all bounties are claimed. */
  status?: string;
  /** Who is wanted. */
  mouse_type?: string;
}

export interface WindmillLocationStats {
  /** The quest is taken on. */
  has_quest_data?: boolean;
  speed?: number;
}
