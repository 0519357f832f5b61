export interface SuperBrieFactoryLocationStats {
  identifier?: string;
  factory_atts?: {
    /** "none" before a room is picked. */
    current_room?: string;
    can_claim?: boolean;
    boss_warning?: boolean;
    hunts_remaining?: number;
  };
}

export interface BoilingCauldronLocationStats {
  /** `brew_time` in hunts. */
  cauldrons?: { is_brewing?: boolean; brew_time?: number; can_brew_anything?: boolean }[];
  is_final_shutdown?: boolean;
  reward_track?: { can_claim?: boolean };
}

type Activity = { is_active?: boolean };

/** The hill, the workshop and the fortress. */
export interface WinterHuntLocationStats {
  workshop?: {
    is_workshop_active?: boolean;
    head?: Activity;
    torso?: Activity;
    limb?: Activity;
  };
  cannons?: { snow_cannon?: Activity; cinnamon_cannon?: Activity; charm_cannon?: Activity };
  shield?: { health?: number };
}

/** "winterhunt" in the player's `event_data`, while the event is on. */
export interface WinterHuntEventData {
  golems?: { can_claim?: boolean; can_build?: boolean; hunts_remaining?: number }[];
  items?: Record<string, { quantity_formatted?: string }>;
}
