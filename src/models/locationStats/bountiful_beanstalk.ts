import type {
  BaitSetting,
  FolkloreForestLocationStats,
} from "#models/locationStats/folklore_forest";
import type { Flag } from "#models/Model";
import type { List } from "#utils/ObjectUtil";

/** The quality of a room or a zone: "standard", "super", "extreme" or "ultimate". */
type Quality = string;

export interface BeanstalkZone {
  name?: string;
  level?: Quality;
  loot_multiplier?: number;
}

export interface CastleRoom extends BeanstalkZone {
  /** The type ends with the quality: "magic_bean_super_room". */
  type?: string;
  loot?: { items?: List<{ name: string }> };
}

export interface BeanstalkStep {
  id: number | string;
  /** "past", "current" or "future", and during the flight from the castle "chase_current" or "chase_past". */
  state: string;
  /** The player is here. */
  marker_state?: Flag;
  /** The giant is here. */
  boss_state?: Flag;
}

export interface BountifulBeanstalkLocationStats extends FolkloreForestLocationStats {
  in_castle?: boolean;
  beanstalk?: {
    path?: List<BeanstalkStep>;
    current_zone?: BeanstalkZone;
    next_zone?: BeanstalkZone;
    hunts_remaining?: number;
    is_boss_encounter?: boolean;
    zone_length?: number;
    zone_position?: number;
  };
  castle?: {
    current_floor?: { type?: string; name?: string; boss_name?: string };
    current_room?: CastleRoom;
    next_room?: CastleRoom;
    noise_level?: number;
    max_noise_level?: number;
    noise_level_percent?: number;
    /** The noise after a miss and after a catch: in percent of the most, and as the noise of one hunt. */
    projected_noise?: { min?: number; max?: number; actual_min?: number; actual_max?: number };
    path?: List<BeanstalkStep>;
    /** The phase of the giant's stride. */
    boss_walk_state?: "odd" | "even";
    is_boss_chase?: boolean;
    is_boss_encounter?: boolean;
    hunts_remaining?: number;
    /** The player's position in the room. During a flight, the hunts until the giant is there. */
    room_position?: number;
    room_length?: number;
  };
  vines?: List<BeanstalkVine>;
  embellishments?: List<CastleEmbellishment>;
  loot_multipliers?: {
    total?: number;
    math?: List<{ name: string; value: number; is_active: Flag }>;
  };
  bait_disarm_preference?: BaitSetting;
}

export interface BeanstalkVine {
  type: string;
  name: string;
  /** The name of the castle's floor to which the vine leads: "Dungeon Floor". */
  destination_name?: string;
  destination_type: string;
  max_noise_level: number;
  can_plant: Flag;
  cost: List<{ type: string; quantity: number }>;
  rooms: List<{ type: string; name?: string; rarity: string }>;
}

/** A thing that makes one visit to the castle easier. */
export interface CastleEmbellishment {
  type: string;
  name: string;
  description: string;
  is_active?: Flag;
  can_activate: Flag;
  /** The type of the only floor where it works; empty for all. */
  floor_requirement?: string;
  cost: List<{
    type: string;
    name: string;
    cost_quantity: number;
    user_quantity: number;
    image_url: string;
  }>;
}
