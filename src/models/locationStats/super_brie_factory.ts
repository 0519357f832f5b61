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
