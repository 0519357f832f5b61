/*
 * Lists the convertible items by type, with a few shared sets of facts for lines that behave
 * alike. A line is either a description alone, and then the name is made from the type, or a name,
 * a description and perhaps facts, which replace the defaults that items/index.ts gives to a
 * convertible. The order matters: this is the first table there, so small_gift becomes 1001 and
 * large_gift 1002, and a line put between them would renumber the rest. The spring eggs begin at
 * 1500, which leaves room for 499 lines here. Names and descriptions are HTML text.
 */
import type { ItemTable } from "./lines";

/**
 * Items are not givable unless their facts say so, so this flag is what lets a hunter send the
 * parcel on. The verb replaces the default "Open", while the default action description stays.
 * Several lines share this one object; that works because the item builder spreads facts into a
 * new record and doesn't change them.
 */
const gift = { is_givable: true, action_verb: "Unwrap" };
/**
 * Says nothing about giving, so an egg with these facts alone stays with its finder; the Century
 * Egg and the Explorer's Egg spread it and add is_givable. Five of the eggs below, such as
 * workshop_egg_convertible, also have a hint in eggs.ts under "interface". Their types have to
 * stay as they are, or the hints would point to no item.
 */
const egg = { action_verb: "Crack" };
/**
 * Tags are plain texts here; the item builder turns each into an object, so "adventuring" becomes
 * one with the type "adventuring". Spreading is shallow: a line that spreads this and then writes
 * tags of its own replaces the whole list, and has to name "adventuring" again to keep it.
 */
const adventuring = { tags: ["adventuring"] };
/**
 * For the cases that begin a treasure map. It sets no verb, so they keep the default "Open". The
 * two flags are independent of each other: the wanted poster and the shield crate are single-open
 * without being scroll cases.
 */
const scroll = { ...adventuring, is_scroll_case: true, is_single_open: true };
/**
 * For the chests at the end of a map. The verb equals the default of convertibles, but the
 * description replaces "Something Stays With You!". A chest that takes only the adventuring facts,
 * as arduous_treasure_chest_s6_convertible does, has the same tag and verb but keeps that default
 * description.
 */
const chest = {
  ...adventuring,
  action_verb: "Open",
  action_description: "Your Treasure Is Yours!",
};

/** Chests, packs and eggs: things that one opens to find something else. */
export const convertible: ItemTable = {
  small_gift: ["Small Gift", "Rattles. It is probably not glass.", gift],
  large_gift: ["Large Gift", "Does not rattle. It is probably something enormous.", gift],
  grilled_cheese_pack_convertible: [
    "Grilled Cheese Pack",
    "Still warm, wrapped by a proud miller.",
  ],
  crude_pollutinum_convertible: [
    "Barrel of Crude Pollutinum",
    "Lift with your knees. Breathe elsewhere.",
    { action_verb: "Refine" },
  ],
  dragonshard_egg_convertible: [
    "Dragonshard Egg",
    "Warm, heavy, and it moved just now.",
    { action_verb: "Hatch" },
  ],
  unstable_ember_gadget_convertible: "The instructions are on fire.",
  iceberg_supply_chest_convertible: "Left behind by an expedition in a hurry.",
  iceberg_treasure_chest_convertible: "Thaw gently.",
  iceberg_strongbox_convertible: "The ice was the weaker lock.",
  bag_of_living_essences_convertible: "It hops. Hold the string.",
  living_chest_convertible: "Feed it before you open it.",
  fungal_farming_kit_convertible: "Spores, a small rake and a large warning.",
  nightshade_basket_convertible: "Gathered with gloves, by the dozen.",
  wanted_poster_convertible: [
    "Sealed Wanted Poster",
    "Five faces, one reward. Break the seal.",
    { action_verb: "Unseal", is_single_open: true },
  ],
  arduous_treasure_chest_s6_convertible: [
    "Arduous Treasure Chest",
    "You earned each of its hinges.",
    adventuring,
  ],
  new_year_scroll_case_convertible: [
    "New Year Scroll Case",
    "A fresh map for a fresh start.",
    scroll,
  ],
  "2_pack_gauntlet_string_cheese_convertible": [
    "Gauntlet String Twin Pack",
    "One for the stairs, one for the view.",
  ],
  dewthief_camembert_4_convertible: ["Four Dewthief Camemberts", "Four. Count them again."],
  duskshade_camembert_4_convertible: ["Four Duskshade Camemberts", "Four, as far as one can see."],
  graveblossom_camembert_4_convertible: ["Four Graveblossom Camemberts", "Four, resting in peace."],
  lunaria_camembert_4_convertible: ["Four Lunaria Camemberts", "A full moon, in quarters."],
  queso_keg_small_convertible: ["Small Queso Keg", "A snack."],
  queso_keg_medium_convertible: ["Medium Queso Keg", "A meal."],
  queso_keg_large_convertible: ["Large Queso Keg", "A bath."],
  bloom_spice_medium_convertible: ["Blooming Spice Plant", "Shake the leaves into your bag."],
  bloom_rubber_plant_convertible: ["Blooming Rubber Plant", "Shake it, and it shakes you."],
  sky_cheese_pack_small_convertible: ["Small Sky Cheese Pack", "Tied down with string."],
  extra_rich_sky_cheese_pack_small_convertible: [
    "Small Extra Rich Sky Pack",
    "Tied down with rope.",
  ],
  pirate_cheese_pack_small_convertible: [
    "Small Pirate Cheese Pack",
    "Fell off the back of an airship.",
  ],
  first_draft_derby_pack_small_convertible: ["Small First Draft Pack", "Crossed out, but edible."],
  second_draft_derby_pack_small_convertible: [
    "Small Second Draft Pack",
    "See notes in the margin.",
  ],
  final_draft_derby_pack_small_convertible: ["Small Final Draft Pack", "Bound in rind."],
  grubbeen_pack_small_convertible: ["Small Grubbeen Pack", "Wriggles in transit."],
  clamembert_pack_small_convertible: ["Small Clamembert Pack", "Opens itself at high tide."],
  stormy_clamembert_pack_small_convertible: [
    "Small Stormy Clamembert Pack",
    "Store away from masts.",
  ],
  beanster_pack_small_convertible: ["Small Beanster Pack", "Do not water."],
  lavish_beanster_pack_small_convertible: [
    "Small Lavish Beanster Pack",
    "Do not water with champagne.",
  ],
  leaping_lavish_beanster_pack_small_convertible: [
    "Small Leaping Beanster Pack",
    "Open it indoors.",
  ],
  royal_beanster_pack_small_convertible: ["Small Royal Beanster Pack", "Kneel, then open."],
  century_egg_convertible: [
    "The Century Egg",
    "A hundred years old and not a day wiser.",
    { ...egg, is_givable: true },
  ],
  explorers_egg_convertible: [
    "The Explorer&#39;s Egg",
    "Rolled further than you have walked.",
    { ...egg, is_givable: true },
  ],
  freshly_painted_egg_convertible: [
    "The Freshly Painted Egg",
    "It says <i>wet</i>. Everybody has to check.",
    egg,
  ],
  market_mogul_egg_convertible: ["The Market Mogul&#39;s Egg", "Bought low.", egg],
  workshop_egg_convertible: ["The Workshop Egg", "Held together by four screws.", egg],
  novice_journeyman_zurerirori_convertible: [
    "Zurerirori Egg",
    "For those who dig and do not give up.",
    egg,
  ],
  winter_hunt_2016_floating_crate_convertible: [
    "Floating Crate",
    "Drifted in with the ice. Finders, keepers.",
  ],
  golden_shield_convertible: [
    "Golden Shield Crate",
    "Two weeks of luck, polished daily. Luck not included on day fifteen.",
    {
      action_verb: "Strap On",
      action_description: "Your Shield Is Shining!",
      is_single_open: true,
      golden_shield_seconds: 14 * 86_400,
    },
  ],
  supply_pack_convertible: ["Hunter&#39;s Supply Pack", "The label says &quot;Various&quot;."],
  large_supply_pack_convertible: ["Large Supply Pack", "The label says &quot;Very various&quot;."],
  // Scrolls that begin a treasure map, and the chests at its end.
  errand_scroll_case_convertible: [
    "Miller&#39;s Scroll Case",
    "Twelve errands, all of them with whiskers.",
    scroll,
  ],
  voyage_scroll_case_convertible: [
    "Sailor&#39;s Scroll Case",
    "Smells of salt, tar &amp; treasure.",
    scroll,
  ],
  relic_scroll_case_convertible: [
    "Relic Scroll Case",
    "Her hat is in it. She will want it back.",
    scroll,
  ],
  errand_treasure_chest_convertible: [
    "Miller&#39;s Treasure Chest",
    "Flour on the outside, gold on the inside.",
    chest,
  ],
  rare_errand_treasure_chest_convertible: [
    "Rare Miller&#39;s Treasure Chest",
    "Finer flour, more gold.",
    chest,
  ],
  voyage_treasure_chest_convertible: ["Sailor&#39;s Treasure Chest", "X was here.", chest],
  rare_voyage_treasure_chest_convertible: [
    "Rare Sailor&#39;s Treasure Chest",
    "XX was here.",
    chest,
  ],
  new_year_treasure_chest_convertible: [
    "New Year Treasure Chest",
    "Last year&#39;s luck, hardly used.",
    chest,
  ],
  rare_new_year_treasure_chest_convertible: [
    "Rare New Year Treasure Chest",
    "Luck for two years.",
    chest,
  ],
  rare_arduous_treasure_chest_s6_convertible: [
    "Rare Arduous Treasure Chest",
    "You earned each of its hinges twice.",
    chest,
  ],
  bandit_bounty_convertible: [
    "Bandits&#39; Bounty",
    "The King keeps his word, in small coins.",
    { action_verb: "Count" },
  ],
  rare_bandit_bounty_convertible: [
    "Rare Bandits&#39; Bounty",
    "The King keeps his word twice, in slightly larger coins.",
    { action_verb: "Count", tags: ["unfound"] },
  ],
  consolation_parcel_convertible: ["Consolation Parcel", "Something warm for a cold trail.", gift],
};
