import type { FolkloreForestLocationStats } from "#models/locationStats/folklore_forest";
import type { Flag } from "#models/Model";
import type { List } from "#utils/ObjectUtil";

export interface ForewordFarmLocationStats extends FolkloreForestLocationStats {
  /** The number of pests that the plants attract, as a word. */
  mice_state?: string;
  plots?: List<ForewordFarmPlot>;
  /** The plants that can be grown. */
  recipes?: List<ForewordFarmRecipe>;
  harvest_bin?: { can_claim?: Flag; num_plants?: number };
  /** Centimetres that a catch adds. */
  growth_amount?: number;
}

export interface ForewordFarmPlot {
  slot_num?: number;
  is_locked?: Flag;
  can_unlock?: Flag;
  is_growing?: Flag;
  /** Whether anything can be planted now, or after the present plant. */
  can_plant_anything?: Flag;
  can_cancel?: Flag;
  is_queue_full?: Flag;
  has_queue?: Flag;
  queue?: List<{ type: string; index: number }>;
  /** The plant in the plot. With an empty type there is none. */
  plant?: { type?: string; name?: string };
  num_catches_remaining?: number;
  growth_percent?: number;
  /** The plant's stage, from the seedling, 1, to the plant that is nearly done, 4. */
  image_state?: number;
  image_scale?: number | string;
  has_enriched_soil?: Flag;
  has_pollinator?: Flag;
}

export interface ForewordFarmRecipe {
  type: string;
  /** The name, which ends in " Plant". */
  name?: string;
  cost: List<{ type: string; quantity: number; name: string }>;
  /** The harvest by item type. */
  yield: Record<string, { quantity: number; name: string }>;
  /** The full height in centimetres. */
  max_growth: number;
}

/** Plants of one kind from the harvest bin, with their loot. */
export interface ForewordFarmHarvestGroup {
  type: string;
  quantity: number;
  name: string;
  items: List<ForestLoot>;
}

export interface ForestLoot {
  type: string;
  name?: string;
  quantity: number;
  /** The things that made the loot more. */
  boosts?: List<{ thumbnail: string }>;
}
