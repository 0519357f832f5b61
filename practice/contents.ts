/*
 * Tells what comes out of an item when it is opened. The lookup goes from the item's type to its
 * own entry, and from there to one common surprise, so eggs need no entries of their own. Items
 * that bring an aura stand in a separate, exported table that the lookup doesn't consult: a caller
 * has to ask that table itself, or such an item would yield the surprise. Nothing here touches a
 * bag or a player; the code only names types and amounts, and handing them out is left to the
 * caller.
 */
import type { Rewards } from "./award";
import type { Aura } from "./written";

/** The result of opening something; the rewards go into the bag. */
export interface Opened {
  /**
   * Item types with their amounts. It is optional because an opening may bring only an aura or a
   * map, so whoever reads it has to allow for its absence.
   */
  rewards?: Rewards;
  aura_custom_message?: string;
  /** The map that was begun. */
  treasure_map_id?: number;
}

/** The contents of convertible items. */
const CONTENTS: Record<string, Rewards> = {
  small_gift: { gold_stat_item: 250, brie_cheese: 3 },
  large_gift: { gold_stat_item: 1000, super_brie_cheese: 3 },
  grilled_cheese_pack_convertible: { grilled_cheese: 5 },
  crude_pollutinum_convertible: { crude_pollutinum_stat_item: 10 },
  dragonshard_egg_convertible: { dragonshard_stat_item: 5, dragon_scale_crafting_item: 1 },
  iceberg_supply_chest_convertible: { drill_charge_stat_item: 3, wax_trinket: 5 },
  iceberg_strongbox_convertible: { cold_fusion_crafting_item: 2, sticky_trinket: 5 },
  iceberg_treasure_chest_convertible: {
    gold_stat_item: 20_000,
    spiked_base_blueprints_crafting_item: 1,
  },
  bag_of_living_essences_convertible: { essence_a_crafting_item: 3, essence_b_crafting_item: 1 },
  living_chest_convertible: { gold_stat_item: 5000, essence_c_crafting_item: 2 },
  fungal_farming_kit_convertible: { cavern_fungus_crafting_item: 30 },
  nightshade_basket_convertible: { cave_nightshade_crafting_item: 12 },
  arduous_treasure_chest_s6_convertible: { gold_stat_item: 10_000, ancient_relic_collectible: 1 },
  "2_pack_gauntlet_string_cheese_convertible": { gauntlet_string_cheese: 2 },
  dewthief_camembert_4_convertible: { dewthief_camembert_cheese: 4 },
  duskshade_camembert_4_convertible: { duskshade_camembert_cheese: 4 },
  graveblossom_camembert_4_convertible: { graveblossom_camembert_cheese: 4 },
  lunaria_camembert_4_convertible: { lunaria_camembert_cheese: 4 },
  queso_keg_small_convertible: { bland_queso_cheese: 10 },
  queso_keg_medium_convertible: { bland_queso_cheese: 30 },
  queso_keg_large_convertible: { bland_queso_cheese: 100 },
  bloom_spice_medium_convertible: { medium_spice_crafting_item: 10 },
  bloom_rubber_plant_convertible: { rubber_crafting_item: 10 },
  sky_cheese_pack_small_convertible: { sky_cheese: 2 },
  extra_rich_sky_cheese_pack_small_convertible: { extra_rich_sky_cheese: 2 },
  pirate_cheese_pack_small_convertible: { sky_pirate_cheese: 2 },
  first_draft_derby_pack_small_convertible: { first_draft_derby_cheese: 5 },
  second_draft_derby_pack_small_convertible: { second_draft_derby_cheese: 5 },
  final_draft_derby_pack_small_convertible: { final_draft_derby_cheese: 5 },
  grubbeen_pack_small_convertible: { grubbeen_cheese: 5 },
  clamembert_pack_small_convertible: { clamembert_cheese: 5 },
  stormy_clamembert_pack_small_convertible: { stormy_clamembert_cheese: 5 },
  beanster_pack_small_convertible: { beanster_cheese: 5 },
  lavish_beanster_pack_small_convertible: { lavish_beanster_cheese: 5 },
  leaping_lavish_beanster_pack_small_convertible: { leaping_lavish_beanster_cheese: 5 },
  royal_beanster_pack_small_convertible: { royal_beanster_cheese: 5 },
  supply_pack_convertible: {
    super_brie_cheese: 25,
    super_power_trinket: 8,
    magic_essence_craft_item: 3,
  },
  large_supply_pack_convertible: {
    super_brie_cheese: 50,
    super_power_trinket: 20,
    rare_map_dust_stat_item: 1,
  },
  winter_hunt_2016_floating_crate_convertible: {
    animate_snow_stat_item: 10,
    pecan_pecorino_cheese: 5,
  },
};

/** Items that bring an aura in place of rewards. */
export const AURAS: Record<string, { message: string; aura: Aura } | undefined> = {
  unstable_ember_gadget_convertible: {
    message: "It hums, it glows, and now <b>you</b> glow as well.",
    aura: {
      status: "active",
      name: "Ember Glow",
      activeDescription: "You can read at night. So can the mice.",
      thumbnail: "/images/item/unstable_ember_gadget_convertible.svg",
      expiry: "the next full moon",
    },
  },
};

/** The contents of eggs, and of items that have no entry above. */
const SURPRISE: Rewards = { gold_stat_item: 1500, eggstra_trinket: 2, super_brie_cheese: 1 };

/**
 * The contents of one item; a caller that opens several has to multiply. "small_gift" gives 250
 * gold and 3 brie, while a type without an entry gives 1500 gold, 2 eggstra_trinket and 1 super
 * brie. The result is therefore never undefined, and a misspelt type shows up as a surprise, not
 * as an error. The record is the table's own and not a copy: changing it would change what later
 * openings of that type yield, and for SURPRISE that of all types without an entry.
 */
export const contentsOf = (type: string): Rewards => CONTENTS[type] ?? SURPRISE;
