import { lookBy } from "#models/places/lookBy";
import { byKey, list, number, oneOf, type Read, record, text, yes } from "#utils/read";

const floor = {
  id: number,
  /** The floor's type, from 1 to 7, or 8 for the boss's own, which has no stairs. */
  type: number,
  /** The floor's first step. */
  start: number,
  /** The number of steps. */
  length: number,
  /** The first step since the last boss. */
  prestige_starting_step: number,
};
export type RiftValourFloor = Read<typeof floor>;

const price = list({ type: text, quantity: number });

const augmentation = {
  name: text,
  description: text,
  cost: price,
  is_locked: yes,
  unlock_floor: number,
};
export type RiftValourAugmentation = Read<typeof augmentation>;

export const readRiftValour = record({
  /** Whether a cache waits at the entrance. */
  can_claim: yes,
  /** The player's place: at the entrance, or on the stairs. */
  state: oneOf("farming", "tower"),
  /** The `id` of the player's floor in `floor_data`. */
  floor: number,
  /** The floor's number since the last boss, from 1; and the number of floors from one boss to the next. */
  floor_prestige: number,
  num_floor_per_prestige: number,
  floor_percent: number,
  /** The floors from the lowest. */
  floor_data: list(floor),
  /** The number of steps on each floor. */
  floor_steps: number,
  /** The player's step, counted like the `start` of a floor. */
  current_step: number,
  hunts_remaining: number,
  /** The difference of these two is the way that is left to the boss. */
  prestige_total_step: number,
  prestige_current_step: number,
  /** Whether the final boss waits, and not the usual one. */
  is_eclipse_mode: yes,
  is_fuel_enabled: yes,
  /** Codes of the climb's augmentations. */
  augmentations: list(text),
  augmentation_data: byKey(augmentation),
  power_up_data: byKey({
    name: text,
    description: text,
    /** The index of the present level. */
    current_level: number,
    /** The levels. `value`: the effect; `cost`: the price of reaching it. */
    levels: list({ value: number, cost: price }),
  }),
  highest_floor_reached: number,
  /** Prices for crafting one. */
  shop: { bait: byKey({ cost: number, item_costs: byKey(number) }) },
});
export type RiftValourLocationStats = Read<typeof readRiftValour>;

const loot = {
  type: text,
  name: text,
  thumb: text,
  quantity: number,
  /** The reason for the loot. */
  css_class: text,
};
export type RiftValourLootEntry = Read<typeof loot>;

/** The result of a climb. */
export const readClimbResult = record({
  floor: number,
  new_floor_record: yes,
  cache_loot: list(loot),
  /** The loot of the mice that were caught on the way. */
  loot_log: list(loot),
  augmentations: list({ type: text, is_active: yes }),
});
export type RiftValourClaimResult = Read<typeof readClimbResult>;

export const look = lookBy(readRiftValour, ({ state, can_claim, floor, floor_data }) => ({
  // The kind of floor on which the player is, or what is to be seen at the tower's door.
  floor:
    state === "tower"
      ? (floor_data.find(({ id }) => id === floor)?.type ?? 1)
      : can_claim
        ? "cache"
        : "entrance",
}));
