import type { Rewards } from "../award";

export interface MapKind {
  name: string;
  /** The class of the map. A hunter can be on one map of each class. */
  map_class: string;
  description?: string;
  /** The item that begins the map. */
  scroll: string;
  /**
   * The chest at the map's end, and the one that dust makes of it. Without the second, dust has no effect.
   */
  chest: string;
  rareChest?: string;
  /** Groups of mice, of which each mouse is on the map. */
  groups?: string[];
  /**
   * The mice of a gang, in place of groups. The last one is its ringleader, whom nobody meets before the
   * others are caught.
   */
  mice?: string[];
  /** The class of maps that excludes this one. */
  notWith?: string;
  /** Types of items that are to be found, too. */
  items?: string[];
  seats: number;
}

export const MAP_KINDS: Record<string, MapKind> = {
  errand: {
    name: "Miller's Errand Map",
    map_class: "treasure",
    scroll: "errand_scroll_case_convertible",
    chest: "errand_treasure_chest_convertible",
    rareChest: "rare_errand_treasure_chest_convertible",
    groups: ["millers", "town"],
    seats: 5,
  },
  poster: {
    name: "Wanted: The Bread Bandits",
    map_class: "poster",
    description: "Whoever has seen these faces is asked to look again, with a trap.",
    scroll: "wanted_poster_convertible",
    chest: "bandit_bounty_convertible",
    rareChest: "rare_bandit_bounty_convertible",
    mice: ["card_sharp", "saloon_singer", "train_raider", "stampede_driver", "bread_baron"],
    notWith: "treasure",
    seats: 3,
  },
  newYear: {
    name: "New Year's Map",
    map_class: "event",
    description: "A fresh map for a fresh start: find the mice before the year finds you.",
    scroll: "new_year_scroll_case_convertible",
    chest: "new_year_treasure_chest_convertible",
    rareChest: "rare_new_year_treasure_chest_convertible",
    groups: ["meadow"],
    items: ["vanilla_bean_crafting_item", "magic_essence_craft_item"],
    seats: 4,
  },
  relic: {
    name: "Relic Hunter's Map",
    map_class: "relic",
    scroll: "relic_scroll_case_convertible",
    chest: "arduous_treasure_chest_s6_convertible",
    rareChest: "rare_arduous_treasure_chest_s6_convertible",
    groups: ["undead", "forest"],
    seats: 5,
  },
  voyage: {
    name: "Map of the Long Voyage",
    map_class: "voyage",
    scroll: "voyage_scroll_case_convertible",
    chest: "voyage_treasure_chest_convertible",
    rareChest: "rare_voyage_treasure_chest_convertible",
    groups: ["pirates", "meadow"],
    seats: 5,
  },
};

/** The contents of the chests. */
export const CHESTS: Record<string, Rewards> = {
  errand_treasure_chest_convertible: {
    gold_stat_item: 8000,
    super_brie_cheese: 10,
    flour_stat_item: 40,
  },
  voyage_treasure_chest_convertible: {
    gold_stat_item: 12_000,
    sand_dollar_stat_item: 30,
    vanilla_stilton_cheese: 10,
  },
  new_year_treasure_chest_convertible: {
    gold_stat_item: 5000,
    lunar_new_year_2017_cheese: 20,
    super_power_trinket: 10,
  },
  arduous_treasure_chest_s6_convertible: {
    gold_stat_item: 10_000,
    ancient_relic_collectible: 1,
    super_brie_cheese: 25,
  },
  bandit_bounty_convertible: { gold_stat_item: 3000, fools_gold_stat_item: 15, power_trinket: 5 },
  consolation_parcel_convertible: { gold_stat_item: 600, brie_cheese: 10 },
};

export const SEASON = {
  name: 6,
  maxMaps: 30,
  chest: "arduous_treasure_chest_s6_convertible",
  /** The rarer rewards. */
  rewards: [
    "hot_tub_weapon",
    "bubble_bath_skin",
    "spiked_base",
    "harbour_miniature_collectible",
    "ss_huntington_iii_miniature_collectible",
  ],
  hint: "near a place with a very large clock. <b>Somebody</b> saw the hat.",
};
