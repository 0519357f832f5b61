/** The state of a place as `location_stats` tells it while the player is there. Any field may be missing. */

/** Whole seconds since 1970. */
type Time = number;

export interface HarbourLocationStats {
  /** Before the last one a pirate has to be caught, then his ship found. */
  status?: "noShip" | "canBeginSearch" | "searchStarted";
  /** Without "The". */
  boat_name?: string;
  /** The first of them is never shown. */
  crew?: { name: string; type: string; thumb: string; status: string }[];
  can_claim?: boolean;
  /** "active": there is booty to claim. */
  can_claim_status?: string;
  /** "disabled": scraps are missing; "selected": the map is whole; anything else: it can be put together. */
  can_assemble_map?: string;
  has_map?: boolean;
  /** 0 to 5. */
  num_scraps?: number;
}

export interface IcebergLocationStats {
  /** Feet below the surface. */
  user_progress?: number;
  in_bonus_zone?: boolean;
  /** Hunts of this run. */
  turns_taken?: number;
  /** Of the bonus zone. */
  max_turns?: number;
  drill_charges_used?: number;
}

export interface MountainLocationStats {
  /** "bait": the three lesser bosses; "boss": the last one; anything else counts as "boulder". */
  state?: string;
  /** What is left of the boulder. */
  boulder_percent?: number;
  boulder_status?: string;
  /** The three lesser bosses by their types, each with a word such as "Tough". */
  mice?: Record<string, { difficulty: string }>;
}

export interface MousoleumLocationStats {
  /** Above 0: a barricade stands. */
  wall_health?: number;
  max_wall_health?: number;
  /** How many walls a barricade takes. */
  wall_cost_quantity?: number;
  /** The armed weapon is of the wrong power type. */
  power_type_warning?: boolean;
  /** The armed bait draws nobody. */
  bait_warning?: boolean;
}

export interface PollutionOutbreakLocationStats {
  /** Percent. */
  pollution?: number;
  is_rising?: boolean;
  /** 1 to 5: the stage of the picture. */
  image_number?: number;
  /** Ids or types of titles, the lowest first. */
  titles?: (string | number)[];
  /** The lowest title that may hunt here now. */
  current_title?: string | number;
  next_title_type?: string;
  next_title_name?: string;
  next_title_timestamp?: Time;
  /** The most that the player can hold. */
  max_pollutinum?: number;
  refined_pollutinum?: number;
  is_refining?: boolean;
}

/** In percent. */
export interface Amplifier {
  amplifier?: number;
  max_amplifier?: number;
}

export interface SeasonalGardenLocationStats extends Amplifier {
  season?: "sg" | "sr" | "fl" | "wr";
  /** Until the next season. */
  season_secs_left?: number;
}

/** Of each side so many chess pieces are caught, 16 at most. */
export interface ZugzwangTowerLocationStats extends Amplifier {
  tech_progress?: number;
  mage_progress?: number;
}

/** All in metres from the docks. */
export interface SunkenCityLocationStats {
  is_diving?: boolean;
  distance_traveled?: number;
  /** The longest dive so far. */
  record?: number;
  /** The one that the player is in, then those ahead. `type` names its pictures. */
  zones?: { name: string; type: string; start: number; length: number }[];
}

export interface TownOfDuvidazLocationStats {
  /** "hasBounties" or "allBountiesComplete". */
  state?: string;
  /** "no_bounty", "accepted", "claimable"; anything else: all bounties are claimed. */
  status?: string;
  /** "active": the next bounty is still hidden. */
  can_accept?: string;
  /** Who is wanted. */
  mouse_type?: string;
  bounty?: { mouse_type?: string; rewards?: Record<string, number> };
  /** The whole poster: "locked", "active", or caught. */
  bounties?: { type: string; status: string }[];
  /** The cheeses that draw the wanted mouse; empty: the usual ones. */
  bait_like_type?: string;
  bait_love_type?: string;
}

export interface WindmillLocationStats {
  /** The quest is taken on. */
  has_quest_data?: boolean;
  speed?: number;
}

export interface CrystalLibraryLocationStats {
  list?: {
    quests?: CrystalLibraryAssignment[];
    resources?: Record<string, { name: string; quantity: number; thumb: string }>;
  };
}

export interface CrystalLibraryAssignment {
  name: string;
  description: string;
  thumb: string;
  can_purchase: boolean;
  /** Why it can't be started now. */
  error?: string;
  /** What to start it by. */
  convertible_item_type: string;
  required_items?: Record<string, { name: string; quantity: number; thumb: string }>;
}

/** `crystal_library_progress` of the player: the assignment under way, by a key of its own. */
export type CrystalLibraryProgress = Record<string, CrystalLibraryQuest>;

export interface CrystalLibraryQuest {
  name: string;
  /** "Hidden step" stands for one that isn't told yet. */
  progress: { string: string; thumb: string; progress: number; repetitions: number }[];
}
