import { forest, readLoot } from "#models/locationStats/folklore_forest";
import { lookBy, wordOf } from "#models/places/lookBy";
import { byKey, list, number, or, type Read, record, text, yes } from "#utils/read";

const plot = {
  is_locked: yes,
  can_unlock: yes,
  is_growing: yes,
  /** Whether anything can be planted now, or after the present plant. */
  can_plant_anything: yes,
  can_cancel: yes,
  is_queue_full: yes,
  has_queue: yes,
  queue: list({ type: text, index: number }),
  /** The plant in the plot. With an empty type there is none. */
  plant: { type: text, name: text },
  num_catches_remaining: number,
  growth_percent: number,
  /** The plant's stage, from the seedling, 1, to the plant that is nearly done, 4. */
  image_state: or(number, 4),
  image_scale: or(number, 1),
  has_enriched_soil: yes,
  has_pollinator: yes,
};
export type ForewordFarmPlot = Read<typeof plot>;

const recipe = {
  type: text,
  /** The name, which ends in " Plant". */
  name: text,
  cost: list({ type: text, quantity: number, name: text }),
  /** The harvest by item type. */
  yield: byKey({ quantity: number, name: text }),
  /** The full height in centimetres. */
  max_growth: number,
};
export type ForewordFarmRecipe = Read<typeof recipe>;

export const readForewordFarm = record({
  ...forest,
  /** The number of pests that the plants attract, as a word. */
  mice_state: text,
  plots: list(plot),
  /** The plants that can be grown. */
  recipes: list(recipe),
  harvest_bin: { can_claim: yes, num_plants: number },
  /** Centimetres that a catch adds. */
  growth_amount: number,
});
export type ForewordFarmLocationStats = Read<typeof readForewordFarm>;

/** Plants of one kind from the harvest bin, with their loot. */
export const readHarvestGroup = record({
  type: text,
  quantity: number,
  name: text,
  items: list(readLoot),
});
export type ForewordFarmHarvestGroup = Read<typeof readHarvestGroup>;

export const look = lookBy(readForewordFarm, ({ mice_state }) => ({
  pests: wordOf(mice_state || "no_plants"),
}));
