import type { ItemModel } from "#models/ItemModel";
import type { UserModel } from "#models/UserModel";

export const ITEM_FUNGUS = "cavern_fungus_crafting_item";
export const ITEM_NIGHTSHADE = "cave_nightshade_crafting_item";
const MINERAL = "mineral_crafting_item";
const GEMSTONE = "gemstone_crafting_item";
const DIAMOND = "diamond_crafting_item";
const CRUCIBLE = "crystal_crucible_crafting_item";

interface Setup {
  items: string[];
  rare_items?: string[];
  /** The recipe of the cheese, and the one that makes more of it. */
  recipe_small?: string;
  recipe_large?: string;
  /** Power types that work best on the mice. */
  power_type_one: string;
  power_type_two?: string;
}

const FORGOTTEN = "frgttn";
const HYDRO = "hdr";

export const CHEESE_DIAMOND = "diamond_cheese";
export const BOSS_MOUSE = "crystal_behemoth";

/**
 * The loot with each bait, from the mouth of the cave to its end; the empty name stands for all standard
 * cheese.
 */
export const SETUPS: Record<string, Setup> = {
  "": {
    items: [ITEM_FUNGUS, ITEM_NIGHTSHADE],
    power_type_one: FORGOTTEN,
    power_type_two: HYDRO,
  },
  glowing_gruyere_cheese: {
    items: [MINERAL],
    rare_items: [GEMSTONE, DIAMOND],
    recipe_small: "glowing_gruyere_cheese_3_pieces",
    recipe_large: "glowing_gruyere_cheese_5_pieces",
    power_type_one: HYDRO,
    power_type_two: FORGOTTEN,
  },
  mineral_cheese: {
    items: [GEMSTONE],
    rare_items: [DIAMOND],
    recipe_small: "mineral_cheese_3_pieces",
    recipe_large: "mineral_cheese_6_pieces",
    power_type_one: FORGOTTEN,
  },
  gemstone_cheese: {
    items: [DIAMOND],
    rare_items: [CRUCIBLE],
    recipe_small: "gemstone_cheese_recipe",
    power_type_one: FORGOTTEN,
  },
  [CHEESE_DIAMOND]: {
    items: [CRUCIBLE],
    recipe_small: "diamond_cheese_1_piece",
    power_type_one: FORGOTTEN,
  },
};

/** The tier's key in `SETUPS` with this bait in the trap. */
export function findTier(bait: ItemModel | undefined): string | undefined {
  if (bait?.hasTag("bait_standard")) return "";
  return Object.keys(SETUPS).find(cheese => cheese !== "" && cheese === bait?.get("type"));
}

/** How deep in the cave the hunt goes on, from 1. */
export const look = (_: unknown, user: UserModel) => ({
  tier: Math.max(1, Object.keys(SETUPS).indexOf(findTier(user.getBait()) ?? "") + 1),
});
