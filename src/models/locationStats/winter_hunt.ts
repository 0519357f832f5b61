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
