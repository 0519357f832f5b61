/*
 * Builds the crafting recipes from a compact table. Each line names the item that it makes and the
 * parts that it takes, and the final mapping looks that item up to fill in the name, the picture
 * and whether the recipe can be unlocked at once. Pairs of recipes for one item come from a helper
 * that adds Magic Essence to the second. The order of the table carries meaning, because the later
 * recipe for the same item gets a plus sign after its name. All of this happens while the module
 * loads, so a bad result type stops the load.
 */
import type { RecipeRecord } from "#models/RecipeModel";
import { findItem } from "./find";

/**
 * Adds the parts to the record that the rest of the program knows, so code that needs the cost of
 * a craft has to take this type and not the plain RecipeRecord.
 */
export interface CatalogueRecipe extends RecipeRecord {
  /**
   * Item type → the number that one craft takes. The client learns it with the recipes that its player knows.
   */
  parts: Record<string, number>;
}

/**
 * The short form in which a recipe is written. What can be found through the made item, such as
 * its name and thumbnail, is left out here and filled in by the mapping at the end.
 */
interface RecipeLine {
  makes: string;
  /** The number that one craft makes. Default: 1. */
  quantity?: number;
  /**
   * A part can itself be the result of another recipe, so costs multiply along a chain. The
   * essences show it: three of a make one b, nine make one c, and after eight steps one i stands
   * for 3^8 = 6561 of a.
   */
  parts: Record<string, number>;
  /**
   * Absent means active. The century egg is the one recipe that sets it; such a recipe keeps its
   * line and its type, and its result still has to be a known item.
   */
  isInactive?: boolean;
}

/**
 * Spread into the parts of each recipe that takes one Magic Essence, both by twoWays and by lines
 * written out by hand, so a different number here changes them all. A spread replaces and does not
 * add: if the other parts already held Magic Essence, their number would be lost.
 */
const essence = { magic_essence_craft_item: 1 };

/** Two recipes for one thing, with the numbers that they make. The second one takes Magic Essence, too. */
const twoWays = <Name extends string>(
  makes: string,
  parts: Record<string, number>,
  quantities: Record<Name, number>,
) =>
  Object.fromEntries(
    Object.entries<number>(quantities).map(([name, quantity], index) => [
      name,
      { makes, quantity, parts: index === 0 ? parts : { ...parts, ...essence } },
    ]),
  ) as Record<Name, RecipeLine>;

/** The recipes. Where there are two for one thing, the second one costs more and brings more. */
const RECIPES = {
  soap_trinket_recipe: {
    makes: "soap_trinket",
    quantity: 5,
    parts: { barnacle_crafting_item: 2, dreamfluff_herbs_crafting_item: 1 },
  },
  super_soap_trinket_recipe: {
    makes: "super_soap_trinket",
    parts: { soap_trinket: 3, plumepearl_herbs_crafting_item: 1 },
  },
  ...twoWays(
    "abominable_asiago_cheese",
    { ice_curd_crafting_item: 1, faceted_sugar_crafting_item: 1 },
    { abominable_asiago_cheese_normal: 1, abominable_asiago_cheese_magic: 2 },
  ),
  ...twoWays(
    "crimson_cheese",
    { crimson_curd_crafting_item: 6 },
    { crimson_cheese_recipe: 3, crimson_cheese_magic_essence_recipe: 6 },
  ),
  gemstone_cheese_recipe: {
    makes: "gemstone_cheese",
    quantity: 3,
    parts: { gemstone_crafting_item: 6, stale_cheese_craft_item: 3 },
  },
  glowing_gruyere_cheese_3_pieces: {
    makes: "glowing_gruyere_cheese",
    quantity: 3,
    parts: { cavern_fungus_crafting_item: 15, stale_cheese_craft_item: 3 },
  },
  glowing_gruyere_cheese_5_pieces: {
    makes: "glowing_gruyere_cheese",
    quantity: 5,
    parts: { cavern_fungus_crafting_item: 15, cave_nightshade_crafting_item: 1 },
  },
  mineral_cheese_3_pieces: {
    makes: "mineral_cheese",
    quantity: 3,
    parts: { mineral_crafting_item: 15, stale_cheese_craft_item: 3 },
  },
  mineral_cheese_6_pieces: {
    makes: "mineral_cheese",
    quantity: 6,
    parts: { mineral_crafting_item: 15, ...essence },
  },
  diamond_cheese_1_piece: {
    makes: "diamond_cheese",
    parts: { diamond_crafting_item: 3, stale_cheese_craft_item: 1 },
  },
  ...twoWays(
    "dragonvine_cheese",
    { arcanevine_crafting_item: 10, shadowvine_crafting_item: 10 },
    { dragonvine_small_recipe: 1, dragonvine_large_recipe: 3 },
  ),
  ...twoWays(
    "duvidaz_boss_cheese",
    { tech_power_core_crafting_item: 1, magical_string_cheese: 2 },
    { duvidaz_boss_cheese_recipe: 1, duvidaz_boss_cheese_plus_recipe: 2 },
  ),
  ...twoWays(
    "lactrodectus_lancashire_cheese",
    { tasty_spider_mould_crafting_item: 1, marble_string_cheese: 3 },
    { lactrodectus_lancashire_3_pieces_recipe: 3, lactrodectus_lancashire_4_pieces_recipe: 4 },
  ),
  cherry_charm_recipe: {
    makes: "cherry_trinket",
    quantity: 2,
    parts: { dewthief_petal_crafting_item: 1, faceted_sugar_crafting_item: 1 },
  },
  gnarled_charm_recipe: {
    makes: "gnarled_trinket",
    quantity: 2,
    parts: { cork_bark_crafting_item: 2, duskshade_petal_crafting_item: 1 },
  },
  wicked_gnarly_charm_recipe: {
    makes: "wicked_gnarly_trinket",
    parts: { gnarled_trinket: 2, barnacle_crafting_item: 3 },
  },
  string_maki_cheese_recipe: {
    makes: "maki_string_cheese",
    quantity: 4,
    parts: { papyrus_crafting_item: 1, brie_string_cheese: 4 },
  },
  rift_furoma_energy_trinket_recipe: {
    makes: "rift_furoma_energy_trinket",
    quantity: 3,
    parts: { rift_battery_piece_crafting_item: 1, weak_power_trinket: 3 },
  },
  ...twoWays(
    "rift_glutter_cheese",
    { maki_string_cheese: 2, vanilla_bean_crafting_item: 1 },
    { rift_glutter_cheese_recipe: 1, rift_glutter_cheese_recipe_magic_essence: 2 },
  ),
  ...twoWays(
    "rift_susheese",
    { maki_string_cheese: 2, mouse_scale_crafting_item: 1 },
    { rift_susheese_recipe: 1, rift_susheese_recipe_magic_essence: 2 },
  ),
  ...twoWays(
    "rift_combat_cheese",
    { maki_string_cheese: 2, infused_plate_crafting_item: 1 },
    { rift_combat_cheese_recipe: 1, rift_combat_cheese_recipe_magic_essence: 2 },
  ),
  ...twoWays(
    "rift_master_cheese",
    { rift_glutter_cheese: 1, rift_susheese: 1, rift_combat_cheese: 1 },
    { rift_master_cheese_recipe: 1, rift_master_cheese_magic_essence_recipe: 2 },
  ),
  ...twoWays(
    "rift_rumble_cheese",
    { rift_master_cheese: 2, bottled_up_rage_crafting_item: 1 },
    { rift_rumble_cheese_recipe: 1, rift_rumble_cheese_recipe_magic_essence: 2 },
  ),
  ...twoWays(
    "rift_onyx_cheese",
    { rift_rumble_cheese: 2, meteorite_piece_craft_item: 1 },
    { rift_onyx_cheese_recipe: 1, rift_onyx_cheese_recipe_magic_essence: 2 },
  ),
  // Three of each essence make one of the next.
  essence_b_recipe: { makes: "essence_b_crafting_item", parts: { essence_a_crafting_item: 3 } },
  essence_c_recipe: { makes: "essence_c_crafting_item", parts: { essence_b_crafting_item: 3 } },
  essence_d_recipe: { makes: "essence_d_crafting_item", parts: { essence_c_crafting_item: 3 } },
  essence_e_recipe: { makes: "essence_e_crafting_item", parts: { essence_d_crafting_item: 3 } },
  essence_f_recipe: { makes: "essence_f_crafting_item", parts: { essence_e_crafting_item: 3 } },
  essence_g_recipe: { makes: "essence_g_crafting_item", parts: { essence_f_crafting_item: 3 } },
  essence_h_recipe: { makes: "essence_h_crafting_item", parts: { essence_g_crafting_item: 3 } },
  essence_i_recipe: { makes: "essence_i_crafting_item", parts: { essence_h_crafting_item: 3 } },
  spiked_base_recipe: {
    makes: "spiked_base",
    parts: {
      spiked_base_blueprints_crafting_item: 1,
      stone_base: 1,
      tungsten_crafting_item: 4,
      cork_bark_crafting_item: 2,
    },
  },
  wheel_of_cutlery_recipe: {
    makes: "wheel_of_cutlery_weapon",
    parts: { mineral_crafting_item: 8, tungsten_crafting_item: 5, rubber_crafting_item: 1 },
  },
  garden_gate_skin_recipe: {
    makes: "garden_gate_skin",
    parts: { coconut_timber_crafting_item: 6, lunaria_petal_crafting_item: 2 },
  },
  tattered_mousoleum_map_recipe: {
    makes: "tattered_mousoleum_map_piece",
    parts: { papyrus_crafting_item: 2, crimson_curd_crafting_item: 1 },
  },
  harbour_miniature_recipe: {
    makes: "harbour_miniature_collectible",
    parts: { coconut_timber_crafting_item: 2, molten_glass_crafting_item: 1 },
  },
  century_egg_recipe: {
    makes: "century_egg_convertible",
    parts: { geyserite_crafting_item: 3, ancient_cheese: 1 },
    isInactive: true,
  },
  crescent_cheese: {
    makes: "crescent_cheese",
    quantity: 2,
    parts: { meteorite_piece_craft_item: 3, stale_cheese_craft_item: 1 },
  },
  moon_cheese: {
    makes: "moon_cheese",
    quantity: 2,
    parts: { crescent_cheese: 2, meteorite_piece_craft_item: 5 },
  },
  // The cheeses of the desert take a petal and a herb.
  lunaria_camembert_recipe: {
    makes: "lunaria_camembert_cheese",
    quantity: 1,
    parts: { lunaria_petal_crafting_item: 1, plumepearl_herbs_crafting_item: 1 },
  },
  // The cheeses of the canyon take the one before and another spice.
  ...twoWays(
    "mild_queso_cheese",
    { mild_spice_crafting_item: 1, bland_queso_cheese: 4 },
    { mild_queso_recipe: 2, mild_queso_magic_essence_recipe: 4 },
  ),
  ...twoWays(
    "medium_queso_cheese",
    { medium_spice_crafting_item: 1, mild_queso_cheese: 2 },
    { medium_queso_recipe: 2, medium_queso_magic_essence_recipe: 4 },
  ),
  ...twoWays(
    "hot_queso_cheese",
    { hot_spice_crafting_item: 1, medium_queso_cheese: 2 },
    { hot_queso_recipe: 2, hot_queso_magic_essence_recipe: 4 },
  ),
  ...twoWays(
    "flaming_queso_cheese",
    { flaming_spice_crafting_item: 1, hot_queso_cheese: 2 },
    { flaming_queso_recipe: 2, flaming_queso_magic_essence_recipe: 4 },
  ),
  ...twoWays(
    "queso_river_boss_cheese",
    { ember_root_crafting_item: 1, ember_stone_crafting_item: 1 },
    { queso_river_boss_recipe: 1, queso_river_boss_magic_essence_recipe: 2 },
  ),
  ...twoWays(
    "duskshade_camembert_cheese",
    { duskshade_petal_crafting_item: 1, dreamfluff_herbs_crafting_item: 1 },
    { duskshade_camembert_recipe: 1, duskshade_camembert_magic_essence_recipe: 2 },
  ),
  lunaria_camembert_magic_essence_recipe: {
    makes: "lunaria_camembert_cheese",
    quantity: 2,
    parts: { lunaria_petal_crafting_item: 1, plumepearl_herbs_crafting_item: 1, ...essence },
  },
  // The warpath looks for these recipes by what they make.
  super_flame_march_cavalry_trinket: {
    makes: "super_flame_march_cavalry_trinket",
    parts: { flame_march_cavalry_trinket: 3, ...essence },
  },
  flame_march_cavalry_trinket: {
    makes: "flame_march_cavalry_trinket",
    quantity: 2,
    parts: { flame_march_scout_trinket: 2, limestone_crafting_item: 1 },
  },
  super_flame_march_mage_trinket: {
    makes: "super_flame_march_mage_trinket",
    parts: { flame_march_mage_trinket: 3, ...essence },
  },
  flame_march_mage_trinket: {
    makes: "flame_march_mage_trinket",
    quantity: 2,
    parts: { flame_march_archer_trinket: 2, ember_stone_crafting_item: 1 },
  },
  rotten_charm: {
    makes: "staling_trinket",
    quantity: 2,
    parts: { stale_cheese_craft_item: 2, barnacle_crafting_item: 1 },
  },
  super_rotten_charm: {
    makes: "super_staling_trinket",
    parts: { staling_trinket: 3, ...essence },
  },
} satisfies Record<string, RecipeLine>;

/**
 * The exact recipe types, not just any string. This works because the table is checked with
 * "satisfies", which keeps its literal keys, and because twoWays casts its result back to the
 * names it was given, which Object.fromEntries would lose.
 */
export type RecipeType = keyof typeof RECIPES;

/**
 * The explicit RecipeLine makes the optional fields readable on every line, including those that
 * leave them out. Entries come in the order of the table, with each twoWays pair at the place
 * where it is spread.
 */
export const recipes: CatalogueRecipe[] = Object.entries<RecipeLine>(RECIPES).map(
  ([type, { makes, quantity = 1, parts, isInactive }], index, lines) => {
    // Finds the first line that makes the same item; if that is an earlier one, this recipe is the
    // second. For an item with one recipe the search stops at the line itself, so the result is
    // false. The two need not be neighbours: the Magic Essence recipe for lunaria_camembert_cheese
    // stands far below the plain one and still gets its plus. Swapping two such lines would swap
    // their names.
    const isSecond = lines.findIndex(([, line]) => line.makes === makes) < index;
    // The item gives the recipe its name, thumbnail and classification. The call runs during
    // loading, so whatever findItem searches has to be ready by then.
    const item = findItem(makes);
    // The result is a plain string to the compiler, so a typo in it shows up here. Throwing names
    // both the recipe and the item and keeps a recipe without a name out of the list. The parts
    // are not looked up.
    if (!item) throw new Error(`The recipe ${type} makes an unknown item: ${makes}`);
    // The recipe's type and its result are separate names and can't be worked out from each other:
    // rotten_charm makes staling_trinket, while crescent_cheese is the type of a recipe and of the
    // item that it makes.
    return {
      type,
      name: isSecond ? `${item.name}+` : item.name,
      thumbnail: item.thumbnail,
      result_type: makes,
      quantity,
      status: isInactive ? "inactive" : "active",
      // The store sells recipes for all parts of a trap.
      allow_instant_unlock: ["bait", "trinket", "weapon", "base"].includes(item.classification),
      parts,
    };
  },
);
