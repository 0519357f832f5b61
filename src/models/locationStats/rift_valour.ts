import type { Flag } from "#models/Model";
import type { List } from "#utils/ObjectUtil";

export interface RiftValourLocationStats {
  /** Whether a cache waits at the entrance. */
  can_claim?: boolean;
  /** The player's place: at the entrance, or on the stairs. */
  state?: "farming" | "tower";
  /** The `id` of the player's floor in `floor_data`. */
  floor?: number;
  /** The number of rounds, from 1. After a number of floors there is a boss, and the floors begin anew. */
  floor_prestige?: number;
  num_floor_per_prestige?: number;
  floor_percent?: number;
  /** The floors from the lowest. */
  floor_data?: List<RiftValourFloor>;
  /** The number of steps on each floor. */
  floor_steps?: number;
  /** The player's step, counted like the `start` of a floor. */
  current_step?: number;
  hunts_remaining?: number;
  /** The difference of these two is the way that is left to the boss. */
  prestige_total_step?: number;
  prestige_current_step?: number;
  /** Whether another boss waits. */
  is_eclipse_mode?: boolean;
  is_at_eclipse?: boolean;
  is_fuel_enabled?: boolean;
  /** Codes of the climb's augmentations. */
  augmentations?: List<string>;
  augmentation_data?: Record<string, RiftValourAugmentation>;
  power_up_data?: Record<string, RiftValourPowerUp>;
  highest_floor_reached?: number;
  /** Prices for crafting one. */
  shop?: { bait?: Record<string, { cost?: number; item_costs?: Record<string, number> }> };
}

export interface RiftValourFloor {
  id: number;
  /** The floor's type, from 1 to 7, or 8 for the boss's own, which has no stairs. */
  type: number;
  /** The floor's first step. */
  start: number;
  /** The number of steps. */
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
  /** The index of the present level. */
  current_level: number;
  /** The levels. `value`: the effect; `cost`: the price of reaching it. */
  levels: List<{ value: number; cost: List<RiftValourCost> }>;
}

/** The result of a climb. */
export interface RiftValourClaimResult {
  floor?: number;
  new_floor_record?: Flag;
  cache_loot?: List<RiftValourLootEntry>;
  /** The loot of the mice that were caught on the way. */
  loot_log?: List<RiftValourLootEntry>;
  augmentations?: List<{ type: string; is_active: Flag }>;
}

export interface RiftValourLootEntry {
  type: string;
  name?: string;
  thumb: string;
  quantity: number;
  /** The reason for the loot. */
  css_class: string;
}
