import type { Flag } from "#models/Model";
import type { List } from "#utils/ObjectUtil";

export interface RiftValourLocationStats {
  /** A cache reward waits at the entrance. */
  can_claim?: boolean;
  /** At the entrance, or on the stairs. */
  state?: "farming" | "tower";
  /** The `id` of where the player is in `floor_data`. */
  floor?: number;
  /** From 1. After so many floors there is a boss, and the floors begin anew. */
  floor_prestige?: number;
  num_floor_per_prestige?: number;
  floor_percent?: number;
  /** From the lowest. */
  floor_data?: List<RiftValourFloor>;
  /** On each floor. */
  floor_steps?: number;
  /** Counted like the `start` of a floor. */
  current_step?: number;
  hunts_remaining?: number;
  /** What lies between them is the way to the boss. */
  prestige_total_step?: number;
  prestige_current_step?: number;
  /** Another boss waits. */
  is_eclipse_mode?: boolean;
  is_at_eclipse?: boolean;
  is_fuel_enabled?: boolean;
  /** The codes of those that the climb has. */
  augmentations?: List<string>;
  augmentation_data?: Record<string, RiftValourAugmentation>;
  power_up_data?: Record<string, RiftValourPowerUp>;
  highest_floor_reached?: number;
  /** What one costs to craft. */
  shop?: { bait?: Record<string, { cost?: number; item_costs?: Record<string, number> }> };
}

export interface RiftValourFloor {
  id: number;
  /** 1 to 7, or 8 for the boss's own, which has no stairs. */
  type: number;
  /** Its first step. */
  start: number;
  /** In steps. */
  length: number;
  /** The first step since the last boss. */
  prestige_starting_step: number;
}

export interface RiftValourCost {
  type: string;
  quantity: number;
}

export interface RiftValourAugmentation {
  name: string;
  description: string;
  cost: List<RiftValourCost>;
  is_locked: boolean;
  unlock_floor: number;
}

interface RiftValourPowerUp {
  name: string;
  description: string;
  /** From 0. */
  current_level: number;
  /** `value`: what the level grants; `cost`: the price of reaching it. */
  levels: List<{ value: number; cost: List<RiftValourCost> }>;
}

/** What a climb has brought. */
export interface RiftValourClaimResult {
  floor?: number;
  new_floor_record?: Flag;
  cache_loot?: List<RiftValourLootEntry>;
  /** Of the mice caught on the way. */
  loot_log?: List<RiftValourLootEntry>;
  augmentations?: List<{ type: string; is_active: Flag }>;
}

export interface RiftValourLootEntry {
  type: string;
  name?: string;
  thumb: string;
  quantity: number;
  /** What has brought it. */
  css_class: string;
}
