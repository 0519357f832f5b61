import { baitOf, lookBy } from "#models/places/lookBy";
import { byKey, list, number, optional, type Read, record, text, yes } from "#utils/read";

const item = { type: text };
const portion = { ...item, quantity: number };

export const readCauldron = record({
  is_brewing: yes,
  recipe_name: text,
  /** The number of hunts until the brew is done; with as many reagents it is finished at once. */
  brew_time: number,
  recipe_cost: list(item),
  recipe_yield: list(item),
  can_brew_anything: yes,
  is_queue_full: yes,
  /** The queue, with an entry for each place; one without a `type` is empty. */
  queue: list({ type: text, name: text, yield: list(item), brew_time: number }),
});
export type BoilingCauldron = Read<typeof readCauldron>;

const recipe = {
  type: text,
  name: text,
  brew_time: number,
  /** The price, of which the first entry counts. */
  cost: list({ ...portion, name: text }),
  yield: list({ ...portion, name: text }),
};
export type BrewRecipe = Read<typeof recipe>;

export const readBoilingCauldrons = record({
  cauldrons: list(readCauldron),
  /** `cheese`: recipes for the cauldrons. `potion`: goods of a shop; the type is the item's. */
  recipes: { cheese: list(recipe), potion: list(recipe) },
  /** Type of a recipe's result → whether each cauldron has room for it. */
  items: byKey({ can_brew_0: yes, can_brew_1: yes }),
  /** Cheese → the mice that it attracts. */
  mice: byKey(list(item)),
  reward_track: {
    /** The item that comes next. */
    item: optional(item),
    can_claim: yes,
    is_complete: yes,
    progress: number,
    goal: number,
  },
  is_fuel_enabled: yes,
  /** Whether the mice have stopped bringing ingredients, */
  is_shutdown: yes,
  /** and whether the cauldrons have stopped brewing by themselves. */
  is_final_shutdown: yes,
});
export type BoilingCauldronLocationStats = Read<typeof readBoilingCauldrons>;

/** A claim on a reward track of Halloween. */
export const readSpookyClaim = record({
  result: { rewards: { main_reward: optional(portion), additional_rewards: list(portion) } },
});

const step = {
  is_active: yes,
  is_complete: yes,
  is_locked: yes,
  num_required: number,
  /** The word for the number of batches. */
  batches: text,
  /** The rewards, the main one first. */
  items: list(portion),
};
/** A step of the rewards for brewing. */
export type BrewRewardStep = Read<typeof step>;
export const readBrewRewards = record({ result: { reward_track_data: list(step) } });

export const look = lookBy(readBoilingCauldrons, ({ is_fuel_enabled }, user) => ({
  // How spooky the mice are that come to the armed cheese, from 0 to 4.
  spook: Number(/^cauldron_tier_(\d)_cheese$/.exec(baitOf(user))?.[1] ?? 0),
  incense: is_fuel_enabled,
}));
