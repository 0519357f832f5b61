/** Item types by what they have in common. */
type Groups = Record<string, string>;

/** Where each crafting item stands in the pantry. What is missing here stands under "General". */
const SHELVES: Groups = {
  "Cheese Making": `stale_cheese vanilla_bean faceted_sugar cold_fusion ice_curd crimson_curd cloud_curd
    sky_pirate_cheese_curd tasty_spider_mould`,
  "Leaves and Petals": `cavern_fungus cave_nightshade mild_spice medium_spice hot_spice flaming_spice ember_root
    dreamfluff_herbs plumepearl_herbs dewthief_petal duskshade_petal graveblossom_petal lunaria_petal arcanevine
    shadowvine`,
  "Stones and Metals": `meteorite_piece mineral gemstone diamond crystal_crucible ember_stone geyserite tungsten
    limestone molten_glass`,
  "Trap Parts": `spiked_base_blueprints plate_of_fealty tech_power_core infused_plate powercore_hammer cork_bark
    rubber coconut_timber rift_battery_piece`,
  Essences:
    "essence_a essence_b essence_c essence_d essence_e essence_f essence_g essence_h essence_i",
  "Scrolls and Paper": "sacred_scroll ancient_scholar_scroll papyrus",
};

/** The places where items come from. */
const SOURCES: Groups = {
  "Any Cheese Shoppe has it, wrapped or by the wheel.":
    "cheddar_cheese marble_cheese swiss_cheese brie_cheese gouda_cheese",
  "The premium shop, a kind friend, or the daily chest.": "super_brie_cheese",
  "Trade flour for it at the Windmill.": "grilled_cheese grilled_cheese_pack_convertible",
  "Crafted from what the mice of the Mountain carry.":
    "abominable_asiago_cheese ice_curd_crafting_item faceted_sugar_crafting_item",
  "Brewed from better bait. Wear gloves.": `radioactive_blue_cheese magical_radioactive_blue_cheese
    super_radioactive_blue_cheese polluted_parmesan_cheese riftiago_cheese ancient_string_cheese runic_string_cheese
    rain_cheese wind_cheese terre_ricotta_cheese`,
  "The mice of the Laboratory lose them when they run.":
    "radioactive_blue_cheese_potion greater_radioactive_blue_cheese_potion laboratory_map_piece",
  "Crafted from curd that falls in the Mousoleum at night.":
    "crimson_cheese crimson_curd_crafting_item",
  "Catch mice in the Fungal Cavern, one bait deeper each time.": `glowing_gruyere_cheese mineral_cheese gemstone_cheese
    diamond_cheese cavern_fungus_crafting_item cave_nightshade_crafting_item mineral_crafting_item
    gemstone_crafting_item diamond_crafting_item crystal_crucible_crafting_item`,
  "Pumped, spiced and bottled in Queso Canyon.": `bland_queso_cheese mild_queso_cheese medium_queso_cheese
    hot_queso_cheese flaming_queso_cheese mild_spice_crafting_item medium_spice_crafting_item hot_spice_crafting_item
    flaming_spice_crafting_item nachore_stat_item wild_tonic_stat_item`,
  "Sold on the other side of a rift.":
    "brie_string_cheese swiss_string_cheese marble_string_cheese raw_rift_crystal_stat_item",
  "Any Charm Shoppe has a drawer full of them.": `weak_power_trinket power_trinket super_power_trinket wax_trinket
    sticky_trinket charm_level_1_trinket_slot`,
  "Dropped by mice who bathe against their will.": "soap_trinket super_soap_trinket",
  "The docks of the Sunken City sell them, still wet.":
    "anchor_trinket water_jet_trinket oxygen_stat_item fishy_fromage_cheese",
  "The armourer of the Fiery Warpath, between two waves.": `flame_march_archer_trinket flame_march_cavalry_trinket
    flame_march_general_trinket flame_march_mage_trinket flame_march_scout_trinket flame_march_warrior_trinket
    super_flame_march_archer_trinket super_flame_march_cavalry_trinket super_flame_march_general_trinket
    super_flame_march_mage_trinket super_flame_march_scout_trinket super_flame_march_warrior_trinket`,
  "Your instructor gives one to every new hunter.":
    "high_tension_spring_weapon hot_tub_weapon wooden_base",
  "Any Trapsmith will build it while you wait.":
    "stone_base 500_pound_spiked_crusher_weapon lantern_in_the_attic_weapon chess_clock_weapon",
  "Crafted from blueprints, patience and a plaster for the thumb.":
    "spiked_base wheel_of_cutlery_weapon garden_gate_skin harbour_miniature_collectible",
  "The trapsmith of a far place, and only for hunters of rank.": `ancient_box_trap_weapon crystal_tower_weapon
    steam_laser_mk_i_weapon quarrelling_wands_weapon wyrms_molar_weapon sheriffs_gavel_weapon thief_base
    mist_meter_regulator_base`,
  "A gift of the season. Whoever missed it asks the marketplace.": `red_velvet_cake_base new_years_2023_base
    snow_golem_trap_weapon bedtime_story_weapon festive_ultimate_luck_power_trinket`,
  "The premium shop, by the yard.":
    "toy_box_skin bubble_bath_skin amethyst_tower_skin golden_shield_convertible",
  "The King pays his prizes in it, and his inn takes it back.": "prize_credit_stat_item",
  "Every mouse at the Windmill is covered in it.": "flour_stat_item",
  "Torn out by a mouse in a hurry. The rest of the book is still missing.":
    "millers_diary_torn_page cooks_book_torn_page ships_log_torn_page",
  "From a friend who thought of you.": "small_gift large_gift passing_parcel_message_item",
};

/**
 * Turns a table of groups inside out, from group → types in one text to type → group.
 * "sacred_scroll ancient_scholar_scroll papyrus" becomes three entries that all lead to "Scrolls
 * and Paper". Splitting at any run of white space lets a list go over several indented lines. A
 * list must not begin or end with white space, though, because that would add an empty type. If a
 * type stands in two groups, the later one wins. The return type keeps each entry a pair, as Map
 * needs it, instead of an array of any length.
 */
const byItem = (groups: Groups): Map<string, string> =>
  new Map(
    Object.entries(groups).flatMap(([group, types]) =>
      types.split(/\s+/).map((type): [string, string] => [type, group]),
    ),
  );

/**
 * The keys are short names such as "vanilla_bean", without the ending that the item types have.
 * Looking up "vanilla_bean_crafting_item" directly finds nothing, so go through shelfOf with a
 * whole type.
 */
export const shelves = byItem(SHELVES);
/**
 * Here the keys are whole item types, unlike those of the shelves: ice_curd there is
 * ice_curd_crafting_item here. The group's name is the very sentence that the item builder stores
 * as obtain_hint, so rewording it changes the hint of each type in its list. A type in no list
 * gives undefined, and its item has no hint unless its own facts bring one.
 */
export const sources = byItem(SOURCES);

/**
 * Cuts "_crafting_item" or the shorter "_craft_item" from the end and looks up the rest:
 * "mineral_crafting_item" becomes "mineral", which stands under "Stones and Metals". A type with
 * neither ending is looked up unchanged. The fallback makes the result a text even for an item on
 * no shelf, so the category of a crafting item is not undefined.
 */
export const shelfOf = (type: string): string =>
  shelves.get(type.replace(/_craft(ing)?_item$/, "")) ?? "";
