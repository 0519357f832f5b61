/*
 * Lists the potions and, for each, the recipes it offers, which a helper builds from short
 * argument lists into full records. An argument list reads as title, what goes in, what comes out,
 * and the price in gold, which is 0 when left out. So 6 brie_cheese and 30 gold give a novice 3 of
 * the blue cheese and a journeyman 6, while 2 super_brie_cheese become 2 magical ones for no gold.
 * Recipes for several titles stand side by side in one recipe_list; nothing here picks between
 * them.
 */
import type { PotionRecipe } from "#models/potionRecipes";
import type { TitleType } from "../titles";
import type { ItemTable } from "./lines";

/** A recipe: what one potion makes of a number of items. */
const brew = (
  title_required: TitleType,
  [consumed_item_type, consumed_item_cost]: [type: string, quantity: number],
  [produced_item_type, produced_item_yield]: [type: string, quantity: number],
  gold_cost = 0,
): PotionRecipe => ({
  title_required,
  consumed_item_type,
  consumed_item_cost,
  produced_item_type,
  produced_item_yield,
  gold_cost,
});

/**
 * Stands for the plain blue cheese wherever a recipe produces it, in the first two potions. The
 * magical and super sorts are types of their own and are written out, so a change here does not
 * touch them, nor the keys of the potions. Item types are plain strings to the helper: a misspelt
 * one compiles, whereas a wrong title is reported. What comes out need not be cheese, as the
 * trinket recipes and the 5000 of gold_stat_item show.
 */
const blue = "radioactive_blue_cheese";

/** Potions. A hunter with a higher title brews better. */
export const potion: ItemTable = {
  radioactive_blue_cheese_potion: [
    "Radioactive Blue Potion",
    "Pour it over bait. Not over a hunter.",
    {
      recipe_list: [
        brew("novice", ["brie_cheese", 6], [blue, 3], 30),
        brew("journeyman", ["brie_cheese", 6], [blue, 6], 30),
        brew("journeyman", ["gouda_cheese", 15], [blue, 15], 60),
        brew("journeyman", ["super_brie_cheese", 2], ["magical_radioactive_blue_cheese", 2]),
        brew("legendary", ["gouda_cheese", 20], [blue, 24], 60),
        brew("legendary", ["super_brie_cheese", 4], ["magical_radioactive_blue_cheese", 5]),
      ],
    },
  ],
  greater_radioactive_blue_cheese_potion: [
    "Greater Radioactive Potion",
    "The bottle glows, and so does the shelf.",
    {
      recipe_list: [
        brew("novice", ["gouda_cheese", 30], [blue, 35], 50),
        brew("journeyman", ["super_brie_cheese", 10], ["magical_radioactive_blue_cheese", 14]),
        brew("hero", ["magical_radioactive_blue_cheese", 10], ["super_radioactive_blue_cheese", 4]),
      ],
    },
  ],
  polluted_parmesan_potion: [
    "Polluted Parmesan Potion",
    "Turns good cheese into a bad habit.",
    {
      recipe_list: [
        brew("novice", ["super_brie_cheese", 1], ["polluted_parmesan_cheese", 1]),
        brew("hero", ["super_brie_cheese", 1], ["polluted_parmesan_cheese", 2], 500),
      ],
    },
  ],
  riftiago_potion: [
    "Riftiago Potion",
    "Drink responsibly, in one dimension at a time.",
    { recipe_list: [brew("novice", ["magical_string_cheese", 10], ["riftiago_cheese", 15], 200)] },
  ],
  ancient_string_cheese_potion: [
    "Ancient String Potion",
    "Adds three thousand years in three seconds.",
    {
      recipe_list: [
        brew("novice", ["brie_string_cheese", 20], ["ancient_string_cheese", 20], 100),
        brew("novice", ["magical_string_cheese", 8], ["ancient_string_cheese", 12]),
      ],
    },
  ],
  runic_string_cheese_potion: [
    "Runic String Potion",
    "Writes on cheese, from the inside.",
    { recipe_list: [brew("novice", ["ancient_string_cheese", 2], ["runic_string_cheese", 2])] },
  ],
  terre_ricotta_potion: [
    "Terre Ricotta Potion",
    "Earth, water and a little patience.",
    { recipe_list: [brew("novice", ["gouda_cheese", 15], ["terre_ricotta_cheese", 15], 80)] },
  ],
  rain_cheese_potion: [
    "Rain Potion",
    "A small cloud lives in it.",
    { recipe_list: [brew("novice", ["glowing_gruyere_cheese", 4], ["rain_cheese", 8])] },
  ],
  wind_cheese_potion: [
    "Wind Potion",
    "Looks empty. Is not empty.",
    { recipe_list: [brew("novice", ["glowing_gruyere_cheese", 4], ["wind_cheese", 8])] },
  ],
  cny_nitropop_potion: [
    "Nitropop Potion",
    "Fizzy. <b>Very</b> fizzy.",
    { recipe_list: [brew("novice", ["firecracker_trinket", 5], ["cny_nitropop_trinket", 5])] },
  ],
  monkey_fling_potion: [
    "Monkey Fling Potion",
    "Tastes of bananas and regret.",
    {
      recipe_list: [
        brew("novice", ["power_trinket", 5], ["monkey_fling_trinket", 5]),
        brew("novice", ["stale_cheese_craft_item", 10], ["gold_stat_item", 5000]),
      ],
    },
  ],
};
