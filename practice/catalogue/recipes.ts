import type { RecipeRecord } from "#models/RecipeModel";
import { findItem } from "./find";

/** Recipe type to the type of what it makes. */
const MAKES: Record<string, string> = {
  soap_trinket_recipe: "soap_trinket",
  super_soap_trinket_recipe: "super_soap_trinket",
  abominable_asiago_cheese_normal: "abominable_asiago_cheese",
  abominable_asiago_cheese_magic: "abominable_asiago_cheese",
  crimson_cheese_recipe: "crimson_cheese",
  crimson_cheese_magic_essence_recipe: "crimson_cheese",
  gemstone_cheese_recipe: "gemstone_cheese",
  glowing_gruyere_cheese_3_pieces: "glowing_gruyere_cheese",
  glowing_gruyere_cheese_5_pieces: "glowing_gruyere_cheese",
  mineral_cheese_3_pieces: "mineral_cheese",
  mineral_cheese_6_pieces: "mineral_cheese",
  diamond_cheese_1_piece: "diamond_cheese",
  dragonvine_small_recipe: "dragonvine_cheese",
  dragonvine_large_recipe: "dragonvine_cheese",
  duvidaz_boss_cheese_recipe: "duvidaz_boss_cheese",
  duvidaz_boss_cheese_plus_recipe: "duvidaz_boss_cheese",
  lactrodectus_lancashire_3_pieces_recipe: "lactrodectus_lancashire_cheese",
  lactrodectus_lancashire_4_pieces_recipe: "lactrodectus_lancashire_cheese",
  cherry_charm_recipe: "cherry_trinket",
  gnarled_charm_recipe: "gnarled_trinket",
  wicked_gnarly_charm_recipe: "wicked_gnarly_trinket",
  string_maki_cheese_recipe: "maki_string_cheese",
  rift_furoma_energy_trinket_recipe: "rift_furoma_energy_trinket",
  rift_glutter_cheese_recipe: "rift_glutter_cheese",
  rift_glutter_cheese_recipe_magic_essence: "rift_glutter_cheese",
  rift_susheese_recipe: "rift_susheese",
  rift_susheese_recipe_magic_essence: "rift_susheese",
  rift_combat_cheese_recipe: "rift_combat_cheese",
  rift_combat_cheese_recipe_magic_essence: "rift_combat_cheese",
  rift_master_cheese_recipe: "rift_master_cheese",
  rift_master_cheese_magic_essence_recipe: "rift_master_cheese",
  rift_rumble_cheese_recipe: "rift_rumble_cheese",
  rift_rumble_cheese_recipe_magic_essence: "rift_rumble_cheese",
  rift_onyx_cheese_recipe: "rift_onyx_cheese",
  rift_onyx_cheese_recipe_magic_essence: "rift_onyx_cheese",
  essence_b_recipe: "essence_b_crafting_item",
  essence_c_recipe: "essence_c_crafting_item",
  essence_d_recipe: "essence_d_crafting_item",
  essence_e_recipe: "essence_e_crafting_item",
  essence_f_recipe: "essence_f_crafting_item",
  essence_g_recipe: "essence_g_crafting_item",
  essence_h_recipe: "essence_h_crafting_item",
  essence_i_recipe: "essence_i_crafting_item",
  spiked_base_recipe: "spiked_base",
};

export const recipes: RecipeRecord[] = Object.entries(MAKES).map(([type, made]) => {
  const item = findItem(made);
  if (!item) throw new Error(`The recipe ${type} makes an unknown item: ${made}`);
  return { type, name: item.name, thumbnail: item.thumbnail };
});
