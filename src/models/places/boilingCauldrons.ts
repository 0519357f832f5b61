import { type Cost, isMissing } from "#models/cost";
import {
  type BoilingCauldron,
  type BoilingCauldronLocationStats,
  readBoilingCauldrons,
  readCauldron,
} from "#models/locationStats/halloween_event_location";
import { type OwnedItem, ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";

export const HUT = "halloween_event_location";
export const QUEST = "halloween_boiling_cauldron";
export const NUMERALS = ["I", "II"] as const;

/** The item that finishes a brew at once: one for each hunt that is left. */
export const REAGENT = "cauldron_instant_finish_stat_item";
export const INCENSE = "insidious_incense_stat_item";
export const EXTRACT = "halloween_extract_stat_item";
/** The ingredient of the extract. */
const EXTRACT_BASE = "cauldron_potion_ingredient_stat_item";

export interface Brewable {
  /** The type of the item that is made. */
  type: string;
  ingredient: string;
  recipe: string;
}

/** The brewed cheeses, from the least spooky to the spookiest. */
export const TIERS: readonly Brewable[] = [1, 2, 3, 4].map(tier => ({
  type: `cauldron_tier_${tier}_cheese`,
  ingredient: `cauldron_tier_${tier}_ingredient_stat_item`,
  recipe: `cauldron_tier_${tier}_recipe`,
}));

export const FINAL_BREW: Brewable = {
  type: EXTRACT,
  ingredient: EXTRACT_BASE,
  recipe: "halloween_extract_cauldron_recipe",
};

export interface Brew {
  name: string;
  hunts: number;
  yields: OwnedItem[];
}

export interface Cauldron extends Brew {
  slot: number;
  /** The cauldron's look. "ready": something can be put into it now. */
  look: "cheese" | "potion" | "ready" | "idle";
  isBrewing: boolean;
  isQueueFull: boolean;
  /** The places of the queue; undefined for an empty one. */
  queue: (Brew | undefined)[];
}

const lookOf = ({ is_brewing, recipe_cost, can_brew_anything }: BoilingCauldron) =>
  is_brewing
    ? recipe_cost[0]?.type === EXTRACT_BASE
      ? "potion"
      : "cheese"
    : can_brew_anything
      ? "ready"
      : "idle";

/** Both cauldrons, also when the record lacks one. */
export function cauldronsOf(
  user: UserModel,
  { cauldrons }: BoilingCauldronLocationStats,
): Cauldron[] {
  const yieldsOf = (yields: BoilingCauldron["recipe_yield"]) =>
    yields.map(({ type }) => ownedItem(user, type));
  return NUMERALS.map((_, slot) => {
    const cauldron = cauldrons[slot] ?? readCauldron({});
    return {
      slot,
      look: lookOf(cauldron),
      isBrewing: cauldron.is_brewing,
      isQueueFull: cauldron.is_queue_full,
      name: cauldron.recipe_name,
      hunts: cauldron.brew_time,
      yields: cauldron.is_brewing ? yieldsOf(cauldron.recipe_yield) : [],
      queue: cauldron.queue.map(brew =>
        brew.type
          ? {
              name: brew.name,
              hunts: brew.brew_time,
              yields: yieldsOf(brew.yield),
            }
          : undefined,
      ),
    };
  });
}

export interface Offer {
  /** The type of the recipe, or of the item that a shop sells. */
  type: string;
  category: "cheese" | "potion";
  name: string;
  hunts: number;
  /** The item that one brew or one purchase gives. */
  made: OwnedItem | undefined;
  quantity: number | undefined;
  cost: Cost | undefined;
}

/** The entries of a list of the hut: "cheese" is brewed there, "potion" bought. */
export function offersOf(
  user: UserModel,
  { recipes }: BoilingCauldronLocationStats,
  category: Offer["category"],
): Offer[] {
  return recipes[category].map(({ type, name, brew_time, cost, yield: yields }) => {
    const [made] = yields;
    const [price] = cost;
    return {
      type,
      category,
      name: name || made?.name || "",
      hunts: brew_time,
      made: made ? { ...ownedItem(user, made.type), name: made.name } : undefined,
      quantity: made?.quantity,
      cost: price && {
        ...ownedItem(user, price.type),
        name: price.name,
        needed: price.quantity,
      },
    };
  });
}

/** What puts a recipe into a cauldron: the fields of the action, and what goes into it. */
export function brewing(
  { recipes }: BoilingCauldronLocationStats,
  slot: number | string | undefined,
  recipe_type: string | undefined,
) {
  const [price] = recipes.cheese.find(({ type }) => type === recipe_type)?.cost ?? [];
  return { data: { slot, recipe_type }, bag: price && { [price.type]: -price.quantity } };
}

/** Whether the player can pay for it. */
export const isPayable = ({ cost }: Offer): boolean => cost !== undefined && !isMissing(cost);

/** An entry by its type. Undefined for a recipe that isn't known, and for a list that isn't there. */
export const findOffer = (user: UserModel, category: string, type: string): Offer | undefined =>
  category === "cheese" || category === "potion"
    ? offersOf(user, user.read("location_stats", readBoilingCauldrons), category).find(
        each => each.type === type,
      )
    : undefined;
