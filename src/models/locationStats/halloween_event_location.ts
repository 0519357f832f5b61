import type { List } from "#utils/ObjectUtil";

/** So many of an item. */
export interface Portion {
  type: string;
  name?: string;
  quantity?: number;
}

export interface BoilingCauldron {
  /** 0 or 1. */
  slot?: number;
  is_brewing?: boolean;
  recipe_name?: string;
  /** Hunts until it is done; so many reagents finish it at once. */
  brew_time?: number;
  recipe_cost?: Portion[];
  recipe_yield?: (Portion | null)[] | null;
  can_brew_anything?: boolean;
  is_queue_full?: boolean;
  /** As long as there are places; one without a `type` is empty. */
  queue?: QueuedBrew[];
}

export interface QueuedBrew {
  type: string | null;
  name?: string;
  yield?: (Portion | null)[] | null;
  brew_time?: number;
}

export interface BrewRecipe {
  type: string;
  name: string;
  brew_time?: number;
  /** The first one counts. */
  cost?: Portion[];
  yield?: (Portion | null)[] | null;
}

export interface BoilingCauldronLocationStats {
  cauldrons?: BoilingCauldron[];
  /** `cheese`: what the cauldrons brew. `potion`: what a shop has; the type is that of the item. */
  recipes?: { cheese?: BrewRecipe[]; potion?: BrewRecipe[] };
  /** What comes of a recipe → whether each cauldron can take it. */
  items?: Record<string, { can_brew_0?: boolean; can_brew_1?: boolean } | undefined>;
  /** Cheese → who comes to it. */
  mice?: Record<string, { type: string }[] | undefined>;
  reward_track?: {
    /** What comes next. */
    item?: { type: string } | null;
    can_claim?: boolean;
    is_complete?: boolean;
    progress?: number;
    goal?: number;
  };
  is_fuel_enabled?: boolean;
  /** The mice bring no more ingredients, */
  is_shutdown?: boolean;
  /** and then the cauldrons no longer brew by themselves. */
  is_final_shutdown?: boolean;
}

export interface BrewRewards {
  main_reward?: Portion;
  additional_rewards?: List<Portion>;
}

/** A step on the way to all rewards. */
export interface BrewRewardStep {
  is_active?: boolean;
  is_complete?: boolean;
  is_locked?: boolean;
  num_required: number;
  /** The word for so many of them. */
  batches: string;
  /** The main one first. */
  items: Portion[];
}
