import type { FolkloreForestLocationStats } from "#models/locationStats/folklore_forest";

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
