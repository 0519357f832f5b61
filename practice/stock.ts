/*
 * Turns tables of prices into the listing of what a place sells, sorted by shelf. Goods come from
 * three sources: those of each kind of shop, those of a single place, and the King's Credits
 * prices of one special shop. stockOf merges them into one price per item; listStock then drops
 * what the catalogue doesn't know, picks a shelf for the rest and has termsOf spell out each
 * price. listShops reads the same listing, so whether a shop is open follows from its goods. The
 * functions here only describe prices: they neither check what a player owns nor take payment.
 */
import type { ShopListingEntry, ShopListingRecord } from "#models/ShopListing";
import type { CatalogueItem } from "./catalogue/items/lines";
import { PLACES, type Shop } from "./catalogue/places";
import { HUT_OFFERS } from "./places/halloween_event_location";
import type { World } from "./world";

/** The price of one: gold alone, or more than that. */
type Price =
  | number
  | {
      /**
       * Left out, it counts as zero, and so does the refund. The relic scroll case, for instance,
       * costs four relics and no gold.
       */
      gold?: number;
      /** Items that are paid: type → number. */
      items?: Record<string, number>;
      /** Items that one has to own, and keeps. */
      needs?: Record<string, number>;
    };
/** Item type → price. */
type Stock = Record<string, Price>;

/** The shop where one pays with King's Credits. */
const KINGS_CART = "kings_arms";

/** The part of an item's price in gold that the shop pays back. */
const REFUND = 0.4;

/** Goods that a shop has everywhere. */
const EVERYWHERE: Record<Shop, Stock> = {
  cheese: {
    cheddar_cheese: 10,
    marble_cheese: 50,
    swiss_cheese: 100,
    brie_cheese: 200,
    gouda_cheese: 600,
  },
  trapsmith: {
    "500_pound_spiked_crusher_weapon": 3000,
    wheel_of_cutlery_weapon: { gold: 9500, items: { mineral_crafting_item: 4 } },
    wooden_base: 400,
    stone_base: 2800,
    spiked_base: {
      gold: 7200,
      items: { spiked_base_blueprints_crafting_item: 1, tungsten_crafting_item: 3 },
    },
    surprise_parcel_skin: 4500,
  },
  charms: {
    charm_level_1_trinket_slot: 2000,
    weak_power_trinket: 120,
    power_trinket: 250,
    super_power_trinket: { gold: 350, items: { power_trinket: 1 } },
    wax_trinket: 180,
    sticky_trinket: 300,
    staling_trinket: 90,
  },
  general: {
    stale_cheese_craft_item: 5,
    papyrus_crafting_item: 60,
    limestone_crafting_item: 85,
    supply_pack_convertible: 1200,
  },
  maps: {
    tattered_mousoleum_map_piece: 3500,
    laboratory_map_piece: { gold: 6000, needs: { tattered_mousoleum_map_piece: 1 } },
    rift_detector_map_piece: { gold: 25_000, items: { diamond_crafting_item: 2 } },
    errand_scroll_case_convertible: { items: { ancient_relic_collectible: 1 } },
    relic_scroll_case_convertible: { items: { ancient_relic_collectible: 4 } },
  },
};

/** Golem parts, which the recycler makes of Animated Snow. */
const GOLEM_PARTS: Stock = {
  golem_part_head_stat_item: { items: { animate_snow_stat_item: 30 } },
  golem_part_torso_stat_item: { items: { animate_snow_stat_item: 30 } },
  golem_part_limb_stat_item: { items: { animate_snow_stat_item: 9 } },
};

/** String cheeses, which all mice beyond a rift eat. */
const STRINGS: Stock = {
  marble_string_cheese: 400,
  swiss_string_cheese: 800,
  brie_string_cheese: 1200,
};

/** Goods for the garden, the city and the dunes. */
const DESERT: Stock = {
  sponge_trinket: 400,
  red_sponge_trinket: 700,
  yellow_sponge_trinket: 700,
  searcher_trinket: 500,
  bravery_trinket: 800,
  clarity_trinket: 800,
  shine_trinket: 800,
  grubling_chow_trinket: 600,
  grub_salt_trinket: 900,
  grub_scent_trinket: 4000,
  ...Object.fromEntries(
    Object.entries({
      dewthief: ["dewthief_petal"],
      graveblossom: ["graveblossom_petal"],
      duskshade: ["duskshade_petal", "dreamfluff_herbs"],
      lunaria: ["lunaria_petal", "plumepearl_herbs"],
    }).flatMap(([cheese, plants]): [string, Price][] => {
      // Gold and plants grow by the same factor, so a pack is no cheaper than its pieces. For
      // duskshade, price(4) asks 600 gold, four petals and four dreamfluff herbs, as both plants
      // get the full count.
      const price = (count: number): Price => ({
        gold: 150 * count,
        items: Object.fromEntries(plants.map(plant => [`${plant}_crafting_item`, count])),
      });
      // The number passed to price has to match the size in the item's name. flatMap removes just
      // the outer array, so the pairs of type and price stay whole, and the four cheeses yield
      // eight entries.
      return [
        [`${cheese}_camembert_cheese`, price(1)],
        [`${cheese}_camembert_4_convertible`, price(4)],
      ];
    }),
  ),
};
/** A cheese of the forest, and its pack: with magic essence the same ingredients make twice as much. */
const inPacks = (cheese: string, price: Exclude<Price, number>): Stock => ({
  [`${cheese}_cheese`]: price,
  [`${cheese}_pack_small_convertible`]: {
    gold: (price.gold ?? 0) * 2.5,
    items: {
      ...Object.fromEntries(
        Object.entries(price.items ?? {}).map(([type, count]) => [type, Math.ceil(count * 2.5)]),
      ),
      magic_essence_craft_item: 1,
    },
  },
});

/** Goods that only one place has. */
const LOCAL: Record<string, Stock | undefined> = {
  winter_hunt_grove: GOLEM_PARTS,
  winter_hunt_workshop: GOLEM_PARTS,
  winter_hunt_fortress: GOLEM_PARTS,
  windmill: { grilled_cheese_pack_convertible: { items: { flour_stat_item: 60 } } },
  harbour: {
    voyage_scroll_case_convertible: { items: { ancient_relic_collectible: 3 } },
    harbour_map_piece: 1800,
    harbour_miniature_collectible: 15_000,
  },
  floating_islands: {
    high_altitude_license_stat_item: 10_000,
    sky_cheese: { gold: 100, items: { cloud_curd_crafting_item: 1 } },
    extra_rich_sky_cheese: { gold: 500, items: { sky_cheese: 2 } },
    sky_pirate_cheese: { gold: 200, items: { sky_pirate_cheese_curd_crafting_item: 2 } },
    sky_cheese_pack_small_convertible: {
      gold: 100,
      items: { cloud_curd_crafting_item: 1, magic_essence_craft_item: 1 },
    },
    extra_rich_sky_cheese_pack_small_convertible: {
      gold: 500,
      items: { sky_cheese: 2, magic_essence_craft_item: 1 },
    },
    pirate_cheese_pack_small_convertible: {
      gold: 200,
      items: { sky_pirate_cheese_curd_crafting_item: 2, magic_essence_craft_item: 1 },
    },
  },
  rift_valour: {
    gauntlet_string_cheese: { gold: 150, items: { gauntlet_elixir_stat_item: 1 } },
    "2_pack_gauntlet_string_cheese_convertible": {
      gold: 150,
      items: { gauntlet_elixir_stat_item: 1, magic_essence_craft_item: 1 },
    },
  },
  mountain: { power_trinket: 250, super_power_trinket: 800 },
  town_of_digby: {
    lantern_in_the_attic_weapon: { gold: 61_000, needs: { laboratory_map_piece: 1 } },
  },
  bazaar: { ancient_box_trap_weapon: 240_000, quarrelling_wands_weapon: 198_000 },
  training_grounds: { chess_clock_weapon: 58_000 },
  iceberg: {
    steam_laser_mk_i_weapon: {
      gold: 110_000,
      items: { tech_power_core_crafting_item: 1, tungsten_crafting_item: 12 },
    },
    iceberg_drill_level_one_stat_item: 30_000,
    iceberg_drill_level_two_stat_item: {
      gold: 55_000,
      needs: { iceberg_drill_level_one_stat_item: 1 },
    },
    drill_charge_stat_item: 2500,
  },
  sunken_city: { oxygen_stat_item: 900 },
  fort_rox: { fort_rox_lair_cheese: { gold: 4000, items: { blood_stone_stat_item: 1 } } },
  desert_oasis: DESERT,
  lost_city: DESERT,
  sand_dunes: DESERT,
  halloween_event_location: Object.fromEntries(
    Object.entries(HUT_OFFERS).map(([type, [item, count]]) => [type, { items: { [item]: count } }]),
  ),
  desert_warpath: {
    flame_march_archer_trinket: 300,
    flame_march_scout_trinket: 300,
    flame_march_warrior_trinket: 300,
    flame_march_general_trinket: 4000,
    super_flame_march_archer_trinket: 900,
    super_flame_march_scout_trinket: 900,
    super_flame_march_warrior_trinket: 900,
    super_flame_march_general_trinket: 9000,
    super_brie_cheese: 5000,
  },
  labyrinth: {
    labyrinth_lantern: 25_000,
    labyrinth_lantern_fuel: 750,
    labyrinth_scramble_doors_stat_item: 4000,
    labyrinth_scramble_clues_stat_item: 9000,
  },
  rift_furoma: STRINGS,
  rift_burroughs: STRINGS,
  rift_whisker_woods: STRINGS,
  rift_bristle_woods: STRINGS,
  rift_duvidaz: {
    ...STRINGS,
    crystal_tower_weapon: { gold: 9000, items: { raw_rift_crystal_stat_item: 1 } },
    bag_of_living_essences_convertible: { items: { raw_rift_crystal_stat_item: 1 } },
  },
  claw_shot_city: { sheriffs_gavel_weapon: 285_000 },
  super_brie_factory: {
    birthday_fifteen_journal_theme_collectible: {
      items: { birthday_factory_golden_ticket_stat_item: 1 },
    },
  },
  foreword_farm: {
    papyrus_seed_stat_item: { items: { crop_coin_stat_item: 1 } },
    mythical_mulch_stat_item: { items: { crop_coin_stat_item: 1, ingenuity_grub_stat_item: 2 } },
  },
  prologue_pond: {
    brainstorm_chum_stat_item: { items: { pond_penny_stat_item: 2, ingenuity_grub_stat_item: 5 } },
    ...inPacks("grubbeen", { gold: 100, items: { ingenuity_grub_stat_item: 6 } }),
    ...inPacks("clamembert", { gold: 200, items: { cleverness_clam_stat_item: 5 } }),
    ...inPacks("stormy_clamembert", {
      gold: 400,
      items: { cleverness_clam_stat_item: 5, inspiration_ink_stat_item: 4 },
    }),
  },
  table_of_contents: {
    ...inPacks("first_draft_derby", {
      gold: 100,
      items: { draft_derby_curd_stat_item: 2, parable_papyrus_stat_item: 1 },
    }),
    ...inPacks("second_draft_derby", {
      gold: 200,
      items: { draft_derby_curd_stat_item: 4, inspiration_ink_stat_item: 2 },
    }),
    ...inPacks("final_draft_derby", {
      gold: 400,
      items: { draft_derby_curd_stat_item: 6, inspiration_ink_stat_item: 5 },
    }),
  },
  bountiful_beanstalk: {
    ...inPacks("beanster", { items: { magic_bean_stat_item: 5 } }),
    ...inPacks("lavish_beanster", {
      items: { magic_bean_stat_item: 10, lavish_lapis_bean_stat_item: 2 },
    }),
    ...inPacks("leaping_lavish_beanster", {
      items: { lavish_lapis_bean_stat_item: 4, golden_goose_egg_stat_item: 1 },
    }),
    ...inPacks("royal_beanster", {
      items: { royal_ruby_bean_stat_item: 1, golden_goose_egg_stat_item: 1 },
    }),
  },
};

/** Prices in King's Credits. */
const CREDITS: Record<string, number> = {
  grilled_cheese: 1,
  super_brie_cheese: 2,
  thief_base: 90,
  toy_box_skin: 60,
  tea_time_skin: 60,
  charm_level_1_trinket_slot: 20,
  super_soap_trinket: 3,
  gilded_trinket: 6,
  golden_shield_convertible: 45,
  spiked_base_blueprints_crafting_item: 8,
  marketplace_buy_regal_stool_collectible: 150,
  marketplace_sell_regal_display_case_collectible: 150,
  kings_calibrator_message_item: 250,
  rift_detector_map_piece: 110,
};

/**
 * Gives the merged stock of a place as a new object, so adding or removing entries in the result
 * leaves the tables as they are. The prices in it are still the tables' own objects.
 */
function stockOf(place: string): Stock {
  // This shop is handled before the others, as its goods come from CREDITS alone. Credits are an
  // ordinary item, so a price of 2 becomes two prize_credit_stat_item, with no gold and hence no
  // refund. The same item can cost gold elsewhere: super_brie_cheese is 5000 in the desert_warpath
  // table.
  if (place === KINGS_CART)
    return Object.fromEntries(
      Object.entries(CREDITS).map(([type, credits]) => [
        type,
        { items: { prize_credit_stat_item: credits } },
      ]),
    );
  // A place that PLACES doesn't know has no general shops, but it still gets its entry in LOCAL,
  // if there is one.
  const shops = PLACES[place]?.shops ?? [];
  // Later sources win, so LOCAL has to come last for a place to set its own price. The mountain's
  // super_power_trinket costs 800 gold, and that replaces the general price of 350 gold and a
  // power_trinket as a whole; the two are not mixed. Object.assign skips undefined, so a place
  // without local goods needs no special case.
  return Object.assign({}, ...shops.map(shop => EVERYWHERE[shop]), LOCAL[place]);
}

/** The shop that sells an item. Scroll cases and the licence to fly are the cartographer's. */
export const shelfOf = ({ type, classification, is_scroll_case }: CatalogueItem): string =>
  is_scroll_case || type === "high_altitude_license_stat_item" ? "map_piece" : classification;

/** The shelves of all shops in a place. */
export function listStock({ findItem }: World, place: string): ShopListingRecord {
  // These five shelves exist even when they are empty. Others, such as convertible or map_piece,
  // appear with their first item, so a reader has to expect them to be undefined. findItem is
  // taken out of the world and called on its own, so it must not depend on "this".
  const listing: ShopListingRecord = { bait: {}, weapon: {}, base: {}, skin: {}, trinket: {} };
  // Goods keep the order of the tables, general ones first. An item whose price is replaced by a
  // local one stays at its first position.
  for (const [type, price] of Object.entries(stockOf(place))) {
    const item = findItem(type);
    // An item that the catalogue lacks is left out without an error. A misspelt type in the tables
    // therefore shows up only as goods that are missing from the shop.
    if (!item) continue;
    // Adds the shelf on first use. The variable points to the object inside the listing, so the
    // next line fills the listing itself.
    const shelf = (listing[shelfOf(item)] ??= {});
    // The key is the item's type, while the entry carries its numeric id, so a reader has both at
    // hand.
    shelf[type] = termsOf(item.item_id, price);
  }
  return listing;
}

/** The shops that have something to sell in a place. */
export function listShops(world: World, place: string) {
  const listing = listStock(world, place);
  // Counts the goods instead of looking for the shelf, because the five fixed shelves are there
  // even without goods. One filled shelf among those named is enough.
  const sells = (...shelves: string[]): boolean =>
    shelves.some(shelf => Object.keys(listing[shelf] ?? {}).length > 0);
  // The shelf names have to match what shelfOf returns. An item on a shelf that isn't named here
  // is still listed, but it opens no shop.
  return {
    has_cheese_shop: sells("bait"),
    has_trapsmith: sells("weapon", "base", "skin"),
    has_trinket_shop: sells("trinket_slot", "trinket"),
    has_general_store: sells("stat", "collectible", "convertible", "crafting_item"),
    has_cartographer: sells("map_piece"),
  };
}

function termsOf(item_id: number, price: Price): ShopListingEntry {
  // A bare number is the short form of a price in gold alone. The defaults then fill in what is
  // left out, so 400 for the wooden base becomes 400 gold, no items and no needs.
  const { gold = 0, items = {}, needs = {} } = typeof price === "number" ? { gold: price } : price;
  // The refund is a share of the gold only, rounded down to whole gold; items that were paid don't
  // count. A grubbeen pack costs 100 * 2.5 = 250 gold, 15 grubs and one magic essence, and its
  // refund is 100 gold. The costs and requirements are passed on without copying, so code that
  // uses a listing must not change them: several places can share one price, as the three desert
  // places do.
  return {
    item_id,
    cost: gold,
    refund: Math.floor(gold * REFUND),
    item_costs: items,
    item_requirements: needs,
    css_tag: "",
  };
}
