/** What the four places of the forest have in common. */
export interface FolkloreForestLocationStats {
  /** Item type → how many the player has, as text and as number. */
  items?: Record<string, { quantity?: string; quantity_unformatted?: number }>;
}

export interface ForewordFarmLocationStats extends FolkloreForestLocationStats {
  /** How many pests the plants draw, as a word. */
  mice_state?: string;
  plots?: {
    is_growing?: boolean;
    plant?: { type?: string };
    num_catches_remaining?: number;
  }[];
  harvest_bin?: { can_claim?: boolean };
}

export interface ProloguePondLocationStats extends FolkloreForestLocationStats {
  pond_state?: "shore" | "shallow_water" | "deep_water" | "stormy_water";
  is_chum_enabled?: boolean;
}

export interface TableOfContentsLocationStats extends FolkloreForestLocationStats {
  can_claim?: boolean;
  is_writing?: boolean;
  current_book?: {
    name?: string;
    /** 0: the book has no volumes. */
    volume?: number;
    percent?: number;
    hunts_remaining?: number;
  };
}

/** Of a room or a zone: "standard", "super", "extreme" or "ultimate". */
type Quality = string;

export interface BountifulBeanstalkLocationStats extends FolkloreForestLocationStats {
  in_castle?: boolean;
  beanstalk?: {
    is_boss_encounter?: boolean;
    current_zone?: { level?: Quality };
    zone_length?: number;
    zone_position?: number;
  };
  castle?: {
    current_floor?: { type?: string; boss_name?: string };
    /** The type ends with the quality: "magic_bean_super_room". */
    current_room?: { type?: string; level?: Quality };
    hunts_remaining?: number;
    is_boss_encounter?: boolean;
    is_boss_chase?: boolean;
    noise_level?: number;
    max_noise_level?: number;
    noise_level_percent?: number;
  };
}
