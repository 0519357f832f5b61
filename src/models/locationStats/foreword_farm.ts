import type { FolkloreForestLocationStats } from "#models/locationStats/folklore_forest";
import type { Flag } from "#models/Model";
import type { List } from "#utils/ObjectUtil";

export interface ForewordFarmLocationStats extends FolkloreForestLocationStats {
  /** How many pests the plants draw, as a word. */
  mice_state?: string;
  plots?: List<ForewordFarmPlot>;
  /** The plants that can be grown. */
  recipes?: List<ForewordFarmRecipe>;
  harvest_bin?: { can_claim?: Flag; num_plants?: number };
  /** Centimetres per catch. */
  growth_amount?: number;
}

export interface ForewordFarmPlot {
  slot_num?: number;
  is_locked?: Flag;
  can_unlock?: Flag;
  is_growing?: Flag;
  /** Now, or after the plant that grows there. */
  can_plant_anything?: Flag;
  can_cancel?: Flag;
  is_queue_full?: Flag;
  has_queue?: Flag;
  queue?: List<{ type: string; index: number }>;
  /** An empty type: nothing grows. */
  plant?: { type?: string; name?: string };
  num_catches_remaining?: number;
  growth_percent?: number;
  /** From the seedling, 1, to the plant that is nearly done, 4. */
  image_state?: number;
  image_scale?: number | string;
  has_enriched_soil?: Flag;
  has_pollinator?: Flag;
}

export interface ForewordFarmRecipe {
  type: string;
  /** It ends in " Plant". */
  name?: string;
  cost: List<{ type: string; quantity: number; name: string }>;
  /** By item type. */
  yield: Record<string, { quantity: number; name: string }>;
  /** Centimetres. */
  max_growth: number;
}

/** Plants of one kind out of the harvest bin, and what they gave. */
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
  /** What made it more. */
  boosts?: List<{ thumbnail: string }>;
}
