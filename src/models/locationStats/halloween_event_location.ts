import type { Flag } from "#models/Model";
import type { List } from "#utils/ObjectUtil";

/** An item with a number. */
interface Portion {
  type: string;
  name?: string;
  quantity?: number;
}

export interface BoilingCauldron {
  /** The cauldron's index, 0 or 1. */
  slot?: number;
  is_brewing?: Flag;
  recipe_name?: string;
  /** The number of hunts until the brew is done; with as many reagents it is finished at once. */
  brew_time?: number;
  recipe_cost?: List<Portion>;
  recipe_yield?: List<Portion | null>;
  can_brew_anything?: Flag;
  is_queue_full?: Flag;
  /** The queue, with an entry for each place; one without a `type` is empty. */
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
  /** The price, of which the first entry counts. */
  cost?: List<Portion>;
  yield?: List<Portion | null>;
}

export interface BoilingCauldronLocationStats {
  cauldrons?: List<BoilingCauldron>;
  /** `cheese`: recipes for the cauldrons. `potion`: goods of a shop; the type is the item's. */
  recipes?: { cheese?: List<BrewRecipe>; potion?: List<BrewRecipe> };
  /** Type of a recipe's result → whether each cauldron has room for it. */
  items?: Record<string, { can_brew_0?: Flag; can_brew_1?: Flag } | undefined>;
  /** Cheese → the mice that it attracts. */
  mice?: Record<string, List<{ type: string }> | undefined>;
  reward_track?: {
    /** The item that comes next. */
    item?: { type: string } | null;
    can_claim?: Flag;
    is_complete?: Flag;
    progress?: number;
    goal?: number;
  };
  is_fuel_enabled?: Flag;
  /** Whether the mice have stopped bringing ingredients, */
  is_shutdown?: Flag;
  /** and whether the cauldrons have stopped brewing by themselves. */
  is_final_shutdown?: Flag;
}

export interface BrewRewards {
  main_reward?: Portion;
  additional_rewards?: List<Portion>;
}

/** A step of the rewards for brewing. */
export interface BrewRewardStep {
  is_active?: Flag;
  is_complete?: Flag;
  is_locked?: Flag;
  num_required: number;
  /** The word for the number of batches. */
  batches: string;
  /** The rewards, the main one first. */
  items: List<Portion>;
}
