import type { Flag } from "#models/Model";
import type { List } from "#utils/ObjectUtil";

/** So many of an item. */
interface Portion {
  type: string;
  name?: string;
  quantity?: number;
}

export interface BoilingCauldron {
  /** 0 or 1. */
  slot?: number;
  is_brewing?: Flag;
  recipe_name?: string;
  /** Hunts until it is done; so many reagents finish it at once. */
  brew_time?: number;
  recipe_cost?: List<Portion>;
  recipe_yield?: List<Portion | null>;
  can_brew_anything?: Flag;
  is_queue_full?: Flag;
  /** As long as there are places; one without a `type` is empty. */
  queue?: List<QueuedBrew>;
}

export interface QueuedBrew {
  type?: string | null;
  name?: string;
  yield?: List<Portion | null>;
  brew_time?: number;
}

export interface BrewRecipe {
  type: string;
  name?: string;
  brew_time?: number;
  /** The first one counts. */
  cost?: List<Portion>;
  yield?: List<Portion | null>;
}

export interface BoilingCauldronLocationStats {
  cauldrons?: List<BoilingCauldron>;
  /** `cheese`: what the cauldrons brew. `potion`: what a shop has; the type is that of the item. */
  recipes?: { cheese?: List<BrewRecipe>; potion?: List<BrewRecipe> };
  /** What comes of a recipe → whether each cauldron can take it. */
  items?: Record<string, { can_brew_0?: Flag; can_brew_1?: Flag } | undefined>;
  /** Cheese → who comes to it. */
  mice?: Record<string, List<{ type: string }> | undefined>;
  reward_track?: {
    /** What comes next. */
    item?: { type: string } | null;
    can_claim?: Flag;
    is_complete?: Flag;
    progress?: number;
    goal?: number;
  };
  is_fuel_enabled?: Flag;
  /** The mice bring no more ingredients, */
  is_shutdown?: Flag;
  /** and then the cauldrons no longer brew by themselves. */
  is_final_shutdown?: Flag;
}

export interface BrewRewards {
  main_reward?: Portion;
  additional_rewards?: List<Portion>;
}

/** A step on the way to all rewards. */
export interface BrewRewardStep {
  is_active?: Flag;
  is_complete?: Flag;
  is_locked?: Flag;
  num_required: number;
  /** The word for so many of them. */
  batches: string;
  /** The main one first. */
  items: List<Portion>;
}
