/*
 * Holds the item lines for several kinds of items, one table for each kind, keyed by item type. A
 * line is bare text where the description is enough; a list adds a name, and its third place takes
 * the facts peculiar to that one item. The tables are plain data, apart from the torn pages, whose
 * two texts pass through a small helper that turns them into facts. Names and texts are written as
 * markup, so apostrophes, quotation marks and ampersands inside them stand as entities.
 */
import type { ItemTable } from "./lines";

/**
 * A bare string leaves the name to be read from the key, so a new key there means a new name as
 * well. Where the key says too much, the name is spelt out:
 * marketplace_buy_regal_stool_collectible is simply the Regal Stool, which also lists 3 of
 * coconut_timber_crafting_item as its parts. The lantern's key lacks the usual ending, so the
 * table an item stands in tells its kind more surely than the ending does.
 */
export const collectible: ItemTable = {
  ancient_relic_collectible: "Somebody is looking for this. She wears a hat.",
  library_point_collectible: ["Library Point", "For borrowing, returning and whispering."],
  captains_trousers_collectible: [
    "Captain&#39;s Trousers",
    "He has been on deck without them since Tuesday.",
  ],
  tournament_trophy_gold_collectible: [
    "Golden Tournament Trophy",
    "First! Lift it with both hands.",
  ],
  tournament_trophy_silver_collectible: ["Silver Tournament Trophy", "Second, and better dressed."],
  tournament_trophy_bronze_collectible: ["Bronze Tournament Trophy", "Third is a medal, too."],
  tournament_badge_challenger_collectible: ["Challenger Badge", "For almost."],
  tournament_badge_competitor_collectible: [
    "Competitor Badge",
    "For a good deal of running about.",
  ],
  tournament_badge_participant_collectible: [
    "Participant Badge",
    "For turning up &amp; staying to the end.",
  ],
  marketplace_buy_regal_stool_collectible: [
    "Regal Stool",
    "Sit on it and bargain like a king.",
    { parts: { coconut_timber_crafting_item: 3 } },
  ],
  marketplace_sell_regal_display_case_collectible: [
    "Regal Display Case",
    "Everything looks dearer behind glass.",
  ],
  birthday_fifteen_journal_theme_collectible: [
    "Fifteenth Birthday Journal",
    "Fifteen candles on every page.",
  ],
  harbour_miniature_collectible: "Tiny ships, tiny gulls, full-sized smell.",
  vurazedu_shoreline_miniature_collectible: "The tide goes out twice a shelf.",
  digby_lab_miniature_collectible: "The green light is still on.",
  iceberg_miniature_collectible: "Nine tenths of it are under the shelf.",
  sunken_city_miniature_collectible: "Shake it. Look: fish.",
  tribal_isles_miniature_collectible: "Three islands, one very small drum.",
  zugzwang_island_miniature_collectible: "White to move.",
  acolyte_realm_miniature_collectible: "Do not put it beside the bed.",
  hollow_heights_miniature_collectible: "Hollow. You checked, didn&#39;t you?",
  ss_huntington_iii_miniature_collectible: [
    "S.S. Huntington III Miniature",
    "Sinks only in a bathtub.",
  ],
  vurazedu_express_miniature_collectible: "On time, for once.",
  labyrinth_lantern: [
    "Labyrinth Lantern",
    "Shows you the next corner, and that there is another one behind it.",
    { tags: ["unfound"] },
  ],
};

/**
 * One object serves two lines below by reference, so a change here reaches both. Because it is not
 * written in place, TypeScript does not check it for surplus keys: a misspelt field beside a
 * correct one would pass unnoticed.
 */
const equipment = { tags: ["equipment"], buttonText: "Use" };

/**
 * Each of these carries a buttonText, either its own or the shared "Use". Only the parcel adds a
 * message, which may hold tags just as the description may. An item that needs another label
 * writes its own facts, as the cake does, and leaves the shared object alone.
 */
export const message_item: ItemTable = {
  kings_calibrator_message_item: [
    "King&#39;s Calibrator",
    "Adjusts your daily luck by a royal notch.",
    equipment,
  ],
  egg_detector_message_item: [
    "Dovivezodad",
    "Ticks faster near eggs, and near breakfast.",
    equipment,
  ],
  magical_birthday_cake_message_item: [
    "Magical Birthday Cake",
    "One wish a year. It keeps count.",
    { buttonText: "Blow Out" },
  ],
  passing_parcel_message_item: [
    "Passing Parcel",
    "Unwrap a layer, pass it along.",
    {
      buttonText: "Unwrap a Layer",
      message:
        "Under the paper there is <b>more paper</b>. It says: &quot;Not yours yet. Pass me on!&quot;",
    },
  ],
};

/**
 * Names are given here because the keys would yield other words: sunken_city_loot_event is shown
 * as Sunken City Salvage.
 */
export const event: ItemTable = {
  dojo_double_loot_event: ["Double Loot at the Dojo", "Two lessons for the price of one."],
  sunken_city_loot_event: ["Sunken City Salvage", "The sea gives it back, for a while."],
};

/**
 * Bare strings throughout, so the keys are also the source of the names and must stay readable
 * words.
 */
export const achievement: ItemTable = {
  first_catch_achievement: "Everybody remembers the first one. So does the mouse.",
  hundred_horns_achievement: "A hundred horns sounded, and the neighbours moved away.",
  full_larder_achievement: "Ten kinds of cheese in one bag. Open a window.",
};

/**
 * A given name need not follow its key: rift_detector_map_piece is called Rift Detector, without
 * the last two words that its neighbours have.
 */
export const map_piece: ItemTable = {
  laboratory_map_piece: ["Laboratory Map Piece", "The stain <i>is</i> the laboratory."],
  tattered_mousoleum_map_piece: ["Tattered Mousoleum Map Piece", "Torn where it gets interesting."],
  rift_detector_map_piece: ["Rift Detector", "Points at things that are not there yet."],
  harbour_map_piece: ["Harbour Map Piece", "The anchor marks the spot, or the lunch."],
};

/**
 * The key counts a level and the player reads Charm Conduit, so the name cannot be left to the
 * key.
 */
export const trinket_slot: ItemTable = {
  charm_level_1_trinket_slot: [
    "Charm Conduit",
    "A small brass hook, and your trap can wear a charm.",
  ],
};

/**
 * Only descriptions are given, which makes the wording of a key visible to players through the
 * name.
 */
export const readiness_item: ItemTable = {
  spare_bootlaces_readiness_item: "Every great journey has ended for want of them.",
  dry_matches_readiness_item: "Three left. There are always three left.",
};

/** The texts on both sides of a page. Its pictures go by its type. */
const sides = (pageTextFront: string, pageTextBack: string) => ({ pageTextFront, pageTextBack });

/**
 * The call to sides fills the third place of each line, where the facts go. Its arguments are
 * front first, then back; both are strings, so the compiler cannot notice a swap. For the miller's
 * page, Monday becomes pageTextFront and Tuesday pageTextBack. The helper uses its parameter names
 * as field names, so renaming a parameter there would rename the field on every page.
 */
export const torn_page: ItemTable = {
  millers_diary_torn_page: [
    "The Miller&#39;s Diary, Page 12",
    "&quot;Flour gone again. Paw prints. Hm.&quot;",
    sides(
      "<i>Monday.</i> Flour gone again. Small white paw prints lead to the bakery. I have written to the baker.",
      "<i>Tuesday.</i> The baker has answered. His handwriting is very small, and he signs with a tail.",
    ),
  ],
  cooks_book_torn_page: [
    "The Cook&#39;s Book, Page 40",
    "The good recipe was on the next page.",
    sides(
      "<b>Soup for forty.</b> Take one onion, forty bowls and a good excuse.",
      "For the <b>secret sauce</b> take three spoons of&hellip; <i>(The rest has been eaten.)</i>",
    ),
  ],
  ships_log_torn_page: [
    "The Ship&#39;s Log, Page 3",
    "&quot;Calm sea. Too calm. No cheese.&quot;",
    sides(
      "Day 3. Calm sea. Too calm. The cook says that there is no cheese left. The cook is very round.",
      "Day 4. We have hidden the treasure where nobody will look: <b>all of it on the left side.</b>",
    ),
  ],
};

/**
 * A key cannot show an apostrophe, so Horn Blower's Share needs its name written out, while the
 * crumb does without.
 */
export const bonus_loot: ItemTable = {
  crumb_of_luck_bonus_loot: "Smaller than a crumb of cheese and worth more.",
  horn_blowers_share_bonus_loot: ["Horn Blower&#39;s Share", "For whoever woke the others."],
};

/**
 * These names are orders to the hunter, such as Free the Windmill for windmill_quest, and no key
 * could supply the verb.
 */
export const quest: ItemTable = {
  windmill_quest: ["Free the Windmill", "The sails are stuck. The mice are not sorry."],
  harbour_quest: ["Find the Pirate Crew", "They left a trail of crumbs and one boot."],
  mountain_quest: ["Clear the Boulder", "One charm at a time."],
};

/**
 * The last key ends in _adv and its name shares no word with it, so that line has to keep its
 * name; the two above it take theirs from the key.
 */
export const adventure: ItemTable = {
  the_long_way_round_adventure: "Twelve places, one pair of boots.",
  a_taste_of_the_sea_adventure: "Salt, pirates &amp; stilton.",
  complete_floating_islands_adv: ["Above the Clouds", "You have seen it all, except for the top."],
};
