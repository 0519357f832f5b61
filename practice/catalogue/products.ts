/**
 * Describes what the stores sell as one hand-written table, in which a product's key is its root
 * type and its line holds the text, price, contents and placement. Nothing is computed here:
 * numbers that appear in a name or a text are typed separately from the quantities in the items,
 * so the two have to be changed together. The category and place lists are shared constants that
 * many lines point to. Order matters, and it holds because no key is a bare whole number: "15sb"
 * stays where it is written, whereas JavaScript would move a key like "500" ahead of all the
 * others.
 */
interface ProductLine {
  /**
   * The name is not a key. 500sb and 500sb_discounted carry the same one and differ in text,
   * price, category and tags, so a product has to be told apart by its root type. Names use the
   * same character references as the descriptions, for example for the apostrophe in the Hunter's
   * Supply Pack, so they are HTML text and not plain text. Amounts above 999 have a comma in the
   * name, as in 1,600, but none in the key or the quantity.
   */
  name: string;
  /** A description that holds markup. */
  about: string;
  /** The price in US dollars. */
  price: number;
  /** Item type to quantity, the main item first. */
  items?: Record<string, number>;
  /** The contents of a pack of surprises, each with its least and its greatest number. */
  surprises?: Record<string, [least: number, most: number]>;
  /**
   * A list, because a product can stand in more than one category: the Beanstalk Supply Ship joins
   * two of the constants below into a new array. Other lines point straight at a constant, so code
   * that changed such an array in place would change it for every product that shares it. The
   * field can be absent, as it is for the discounted cheese, the two unlocks without items and
   * each product that has a limit.
   */
  categories?: string[];
  /**
   * Plain strings, so the compiler accepts a misspelt tag. The table uses four of them, "popular",
   * "special", "gift" and "value", each on a single product. A tag belongs to its own line and
   * does not pass to a sibling: 500sb is "popular", while 500sb_discounted, with the same name and
   * contents, has no tag at all.
   */
  tags?: string[];
  /** Types of the places for which the product is recommended. */
  places?: string[];
  /** The number of times that a player can buy it. */
  limit?: number;
  /**
   * The endings of the product's types. "type": both stores sell it by one type; "root": each store has even
   * a root type of its own.
   */
  marks?: "type" | "root";
}

/**
 * Every product in this category holds super_brie_cheese and nothing else. The reverse does not
 * hold: the special offer, the King's leftovers and the four discounted sizes are pure cheese as
 * well but have no category. A discounted size is a separate line with a price of its own, not a
 * percentage of the regular one: 500 pieces cost 48.99 instead of 49.99, 1600 cost 94.99 instead
 * of 99.99, 3500 cost 189.99 instead of 199.99 and 7500 cost 374.99 instead of 399.99. A change to
 * a regular price therefore leaves its discounted twin as it was.
 */
const CHEESE = ["MobilePremiumShop"];
/**
 * Bundles come in two forms. A kit or basket lists its real contents as items, such as 1 Rare Map
 * Dust and 50 cheese. A supply pack has a single convertible as its item, and the surprises beside
 * it give the range of what is inside, for example 20 to 30 cheese in the small pack and 45 to 60
 * in the large one. Equal ends mean a fixed number, as with [3, 3]. The two treasure hunting kits
 * also spell out their contents in the description, so a new quantity has to be written in both
 * places.
 */
const BUNDLE = ["MobilePremiumBundleShop"];
/**
 * Both skins cost 3.99 and hold one piece of one item. The word "skin" changes sides between the
 * two types: the product skin_toy_box gives the item toy_box_skin. Neither is derived from the
 * other, so a new skin needs both written out.
 */
const SKIN = ["MobilePremiumSkinShop"];
/**
 * Being featured and being tied to a place are independent. The Golden Shield is featured and
 * names no place, Rare Map Dust is featured and recommended for the train station without the
 * category for places, and the Beanstalk Supply Ship has both categories. That last line spreads
 * the two constants into a fresh array, which leaves the shared ones unchanged.
 */
const FEATURED = ["MobilePremiumFeaturedShop"];
/**
 * Each product with this category also lists its places, and a new one should do the same. The
 * compiler will not ask for it, since both fields are optional and are not linked by the type. The
 * places can be one, as for Torch Fuel, or several, as for Glowing Gruyere, which names two. The
 * category alone does not say where a product belongs; that is in the places.
 */
const PLACE = ["MobilePremiumEnvironmentSpecificShop"];
/** Goods for the staff alone. */
export const TEST = ["MobilePremiumMobileTest"];

/**
 * The four places of the canyon as one list, used by Wild Tonic. Magic Cork Dust does not use it,
 * because it is meant for the geyser alone and names that place itself. A place added here would
 * thus reach the tonic but not the dust.
 */
const CANYON = ["queso_river", "queso_plains", "queso_quarry", "queso_geyser"];
/**
 * Seven products share this one array, from the snowballs to the golem hats. Adding or removing a
 * place here changes the recommendation for all of them at once. A product that suits just one of
 * the three places needs a list of its own instead of an edit to this one.
 */
const WINTER = ["winter_hunt_grove", "winter_hunt_workshop", "winter_hunt_fortress"];

/** The stores' products by root type. New ones go to the end, because a product's id counts them. */
export const PRODUCTS: Record<string, ProductLine> = {
  "15sb": {
    name: "15 VEZEV|orez+",
    about: "A handful of the King&#39;s own cheese. It won&#39;t stay a handful.",
    price: 1.99,
    items: { super_brie_cheese: 15 },
    categories: CHEESE,
  },
  "75sb": {
    name: "75 VEZEV|orez+",
    about: "Enough for a long evening and for one very large mouse.",
    price: 9.99,
    items: { super_brie_cheese: 75 },
    categories: CHEESE,
  },
  "150sb": {
    name: "150 VEZEV|orez+",
    about: "A small wheel. It rolls home by itself.",
    price: 17.99,
    items: { super_brie_cheese: 150 },
    categories: CHEESE,
    marks: "root",
  },
  "500sb": {
    name: "500 VEZEV|orez+",
    about: "The hunters&#39; favourite. The mice voted for it as well.",
    price: 49.99,
    items: { super_brie_cheese: 500 },
    categories: CHEESE,
    tags: ["popular"],
  },
  "1600sb": {
    name: "1,600 VEZEV|orez+",
    about: "Please give the delivery mule a rest before you ask for more.",
    price: 99.99,
    items: { super_brie_cheese: 1600 },
    categories: CHEESE,
  },
  "30sb_special": {
    name: "30 VEZEV|orez+ Special",
    about: "Twice the cheese, once only. The King was in a good mood.",
    price: 1.99,
    items: { super_brie_cheese: 30 },
    tags: ["special"],
  },
  sb_gift_basket: {
    name: "Gift Basket",
    about: "Something for your friends and something for the way to them.",
    price: 4.99,
    items: { large_gift: 5, super_brie_cheese: 35 },
    categories: BUNDLE,
    tags: ["gift"],
  },
  rare_map_dust: {
    name: "Rare Map Dust",
    about: "One pinch, and the map asks for rarer mice and hides better things.",
    price: 4.99,
    items: { rare_map_dust_stat_item: 1 },
    categories: FEATURED,
    places: ["train_station"],
  },
  treasure_hunting_kit: {
    name: "Treasure Hunting Kit",
    about:
      "Dust for the map and cheese for whoever is on it.<br/>You&#39;ll receive:<br/>1 Rare Map Dust<br/>50 VEZEV|orez+",
    price: 9.99,
    items: { rare_map_dust_stat_item: 1, super_brie_cheese: 50 },
    categories: BUNDLE,
  },
  favourite_setup_slot: {
    name: "Extra Trap Setup",
    about: "One more shelf for one more trap that you can&#39;t part with.",
    price: 0.99,
  },
  recipe_unlock: {
    name: "Recipe Unlock",
    about: "The cook looks away. You look at his book.",
    price: 0.99,
  },
  skin_toy_box: {
    name: "Toy Box Skin",
    about: "Wind it up, stand back and hum along.",
    price: 3.99,
    items: { toy_box_skin: 1 },
    categories: SKIN,
  },
  skin_bubble_bath: {
    name: "Bubble Bath Skin",
    about: "Warm water, soft towels, no way out.",
    price: 3.99,
    items: { bubble_bath_skin: 1 },
    categories: SKIN,
  },
  "100glowing_gruyere": {
    name: "100 Glowing Gruyere",
    about: "Lamp and lunch in one.",
    price: 4.99,
    items: { glowing_gruyere_cheese: 100 },
    categories: PLACE,
    places: ["moussu_picchu", "fungal_cavern"],
  },
  "15torch_fuel": {
    name: "15 Torch Fuel",
    about: "Fifteen hunts with a little more light and a lot more company.",
    price: 1.99,
    items: { tiki_fuel_stat_item: 15 },
    categories: PLACE,
    places: ["moussu_picchu"],
  },
  "100rift_gauntlet_fuel": {
    name: "100 Gauntlet Fuel",
    about: "The stairs are long. This makes them shorter.",
    price: 9.99,
    items: { rift_gauntlet_fuel_stat_item: 100 },
    categories: PLACE,
    places: ["rift_valour"],
  },
  "1_magic_cork_dust": {
    name: "Magic Cork Dust",
    about: "Sprinkle it on the cork before the geyser has its say.",
    price: 1.99,
    items: { magic_cork_dust_stat_item: 1 },
    categories: PLACE,
    places: ["queso_geyser"],
  },
  "15_coggy_colby": {
    name: "15 Coggy Colby",
    about: "Fresh from the belt. Mind the springs.",
    price: 1.99,
    items: { coggy_colby_cheese: 15 },
    categories: PLACE,
    places: ["super_brie_factory"],
  },
  "15_speedy_coggy_colby": {
    name: "15 Speedy Coggy Colby",
    about: "Fresh from the belt, which was still running.",
    price: 2.99,
    items: { speed_coggy_colby_cheese: 15 },
    categories: PLACE,
    places: ["super_brie_factory"],
  },
  lost_chest_recovery_kit: {
    name: "Puzzle Box Recovery Kit",
    about: "Three fresh starts for a maze that remembers your face.",
    price: 4.99,
    items: { labyrinth_scramble_clues_stat_item: 3 },
    categories: PLACE,
    places: ["labyrinth", "ancient_city"],
  },
  "50_throwable_snowballs": {
    name: "50 Throwable Snowballs",
    about: "Hand-rolled, cold-stored, ready to fly.",
    price: 4.99,
    items: { "2014_throwable_snowball_stat_item": 50 },
    categories: PLACE,
    places: WINTER,
  },
  "1_snowball_showdown_dust": {
    name: "Showdown Dust",
    about: "For a snowball fight with better prizes.",
    price: 1.99,
    items: { snowball_showdown_upgrade_stat_item: 1 },
    categories: PLACE,
    places: WINTER,
  },
  spooky_shuffle_pack: {
    name: "20 Spooky Shuffle Tickets",
    about: "Twenty wrong guesses, paid in advance.",
    price: 4.99,
    items: { "2014_spooky_shuffle_admission_ticket_stat_item": 20 },
    categories: PLACE,
    places: ["halloween_event_location"],
  },
  spooky_shuffle_upgrade: {
    name: "Spooky Shuffle Dust",
    about: "The cards are the same. What is behind them isn&#39;t.",
    price: 1.99,
    items: { spooky_shuffle_upgrade_stat_item: 1 },
    categories: PLACE,
    places: ["halloween_event_location"],
  },
  "10_zurerirori_shovels": {
    name: "10 Egg Shovels",
    about: "They bend at the first stone, and there are ten.",
    price: 1.99,
    items: { eggstreme_eggscavation_shovel_stat_item: 10 },
    categories: PLACE,
    places: ["special_event_location"],
  },
  magical_zurerirori_fertilizer: {
    name: "Egg Field Fertilizer",
    about: "Water well. Come back with a bigger basket.",
    price: 1.99,
    items: { eggstreme_eggscavation_upgrade_stat_item: 1 },
    categories: PLACE,
    places: ["special_event_location"],
  },
  "3500sb": {
    name: "3,500 VEZEV|orez+",
    about: "Comes with a wheelbarrow. The wheelbarrow is cheese.",
    price: 199.99,
    items: { super_brie_cheese: 3500 },
    categories: CHEESE,
  },
  "7500sb": {
    name: "7,500 VEZEV|orez+",
    about: "The King will want to know who you are.",
    price: 399.99,
    items: { super_brie_cheese: 7500 },
    categories: CHEESE,
    tags: ["value"],
  },
  "500sb_discounted": {
    name: "500 VEZEV|orez+",
    about: "The same wheel, while the King looks the other way.",
    price: 48.99,
    items: { super_brie_cheese: 500 },
  },
  "1600sb_discounted": {
    name: "1,600 VEZEV|orez+",
    about: "The same cartload, while the King looks the other way.",
    price: 94.99,
    items: { super_brie_cheese: 1600 },
  },
  "3500sb_discounted": {
    name: "3,500 VEZEV|orez+",
    about: "The same wheelbarrow, while the King looks the other way.",
    price: 189.99,
    items: { super_brie_cheese: 3500 },
  },
  "7500sb_discounted": {
    name: "7,500 VEZEV|orez+",
    about: "The King has stopped looking altogether.",
    price: 374.99,
    items: { super_brie_cheese: 7500 },
  },
  mobile_supply_pack: {
    name: "Hunter&#39;s Supply Pack",
    about:
      "Packed in the dark by somebody in a hurry. Inside you&#39;ll find: a bit of everything.",
    price: 4.99,
    items: { supply_pack_convertible: 1 },
    surprises: {
      super_brie_cheese: [20, 30],
      super_power_trinket: [5, 10],
      magic_essence_craft_item: [3, 3],
    },
    categories: BUNDLE,
    marks: "root",
  },
  mobile_supply_pack_large: {
    name: "Large Supply Pack",
    about:
      "Packed in the dark by two people in a hurry. Inside you&#39;ll find: more of everything.",
    price: 9.99,
    items: { large_supply_pack_convertible: 1 },
    surprises: {
      super_brie_cheese: [45, 60],
      super_power_trinket: [15, 25],
      rare_map_dust_stat_item: [1, 1],
    },
    categories: BUNDLE,
    marks: "root",
  },
  jumbo_treasure_hunting_kit: {
    name: "Jumbo Treasure Hunting Kit",
    about:
      "For a whole table of friends around one map.<br/>You&#39;ll receive:<br/>5 Rare Map Dust<br/>250 VEZEV|orez+",
    price: 39.99,
    items: { rare_map_dust_stat_item: 5, super_brie_cheese: 250 },
    categories: BUNDLE,
  },
  zavir_beanstalk_supply_ship: {
    name: "Beanstalk Supply Ship",
    about: "It could not sail up a beanstalk, so they sent it with a rope.",
    price: 14.99,
    items: { fabled_fertilizer_stat_item: 25, royal_beanster_cheese: 40 },
    categories: [...FEATURED, ...PLACE],
    places: ["bountiful_beanstalk"],
  },
  golden_shield: {
    name: "Golden Shield",
    about: "Polished luck, worn on the arm. Mice see themselves in it and stay.",
    price: 2.99,
    items: { golden_shield_convertible: 1 },
    categories: FEATURED,
  },
  map_makers_special: {
    name: "Map Maker&#39;s Special",
    about: "The map maker is moving house and would rather not carry it.",
    price: 2.99,
    items: { rare_map_dust_stat_item: 2, map_clue_stat_item: 10 },
    limit: 2,
  },
  "20_bottled_wind": {
    name: "20 Bottled Wind",
    about: "Bottled on a Tuesday, when it was at its best.",
    price: 4.99,
    items: { bottled_wind_stat_item: 20 },
    categories: PLACE,
    places: ["floating_islands"],
  },
  "25_jingle_bells": {
    name: "25 Festive Jingle Bells",
    about: "Ring one, and a golem drops everything and comes home.",
    price: 3.99,
    items: { jingle_bell_stat_item: 25 },
    categories: PLACE,
    places: WINTER,
  },
  "50_insidious_incense": {
    name: "50 Insidious Incense",
    about: "The smoke spells out your name. It is nearly right.",
    price: 4.99,
    items: { insidious_incense_stat_item: 50 },
    categories: PLACE,
    places: ["halloween_event_location"],
  },
  "25_wild_tonic": {
    name: "25 Wild Tonic",
    about: "Shake, pour, and hold the pump with both hands.",
    price: 4.99,
    items: { wild_tonic_stat_item: 25 },
    categories: PLACE,
    places: CANYON,
  },
  sunken_city: {
    name: "Diver&#39;s Kit",
    about: "Smelly bait for the docks and proper cheese for the deep.",
    price: 4.99,
    items: { fishy_fromage_cheese: 50, super_brie_cheese: 25 },
    categories: PLACE,
    places: ["sunken_city"],
    marks: "type",
  },
  fungal_cavern: {
    name: "Cavern Kit",
    about: "Spores, petals and something that glows, in a bag that breathes.",
    price: 4.99,
    items: { fungal_farming_kit_convertible: 3, nightshade_basket_convertible: 3 },
    categories: PLACE,
    places: ["fungal_cavern"],
    marks: "type",
  },
  rift_whisker_woods: {
    name: "Woodland Rage Kit",
    about: "To annoy three corners of the wood at once.",
    price: 4.99,
    items: { calming_trinket: 10, magical_string_cheese: 50 },
    categories: PLACE,
    places: ["rift_whisker_woods"],
    marks: "type",
  },
  rift_furoma: {
    name: "Pupil&#39;s Lunch Box",
    about: "String cheese for the body, and more string cheese for the spirit.",
    price: 4.99,
    items: { maki_string_cheese: 25, magical_string_cheese: 50 },
    categories: PLACE,
    places: ["rift_furoma"],
    marks: "type",
  },
  rift_duvidaz: {
    name: "Rift Starter Kit",
    about: "Everything that you need on the other side, except for a way back.",
    price: 4.99,
    items: { magical_string_cheese: 75, riftiago_potion: 1 },
    categories: PLACE,
    places: ["rift_duvidaz"],
    marks: "type",
  },
  rift_bristle_woods: {
    name: "Time Traveller&#39;s Kit",
    about: "You have already bought it. Thank you for coming back.",
    price: 4.99,
    items: { rift_hourglass_sand_stat_item: 10, rift_scramble_portals_stat_item: 5 },
    categories: PLACE,
    places: ["rift_bristle_woods"],
    marks: "type",
  },
  staff_cheddar: {
    name: "One Cheddar, for Testing",
    about: "If you can read this, you work here.",
    price: 0.99,
    items: { cheddar_cheese: 1 },
    categories: TEST,
  },
  kings_leftovers: {
    name: "The King&#39;s Leftovers",
    about: "He couldn&#39;t finish it. Neither could his guests.",
    price: 0.99,
    items: { super_brie_cheese: 40 },
    limit: 1,
  },
  charm_makers_special: {
    name: "Charm Maker&#39;s Special",
    about: "She dropped the box. They all still work, and some now work together.",
    price: 4.99,
    items: { super_power_trinket: 50 },
    limit: 3,
  },
  quartermasters_crate: {
    name: "Quartermaster&#39;s Crate",
    about:
      "Whatever a long hunt needs, and nothing that rattles.<br/>You&#39;ll receive:<br/>cheese, charms, dust and a shield",
    price: 19.99,
    items: {
      super_brie_cheese: 1500,
      super_power_trinket: 40,
      rare_map_dust_stat_item: 3,
      golden_shield_convertible: 1,
    },
    limit: 5,
  },
  "20_pecan_pecorino": {
    name: "20 Pecan Pecorino",
    about: "Golem parts come running for it.",
    price: 2.99,
    items: { pecan_pecorino_cheese: 20 },
    categories: PLACE,
    places: WINTER,
  },
  "10_glazed_pecan_pecorino": {
    name: "10 Glazed Pecan Pecorino",
    about: "The same with more glaze, more crunch and more parts.",
    price: 4.99,
    items: { glazed_pecan_pecorino_cheese: 10 },
    categories: PLACE,
    places: WINTER,
  },
  "20_festive_spirit": {
    name: "20 Festive Spirit",
    about: "Uncork, hum along, and find twice as much.",
    price: 4.99,
    items: { festive_spirit_stat_item: 20 },
    categories: PLACE,
    places: WINTER,
  },
  "5_magical_hats": {
    name: "5 Magical Golem Hats",
    about: "A golem with a hat thinks of more to bring home.",
    price: 3.99,
    items: { golem_magical_hat_stat_item: 5 },
    categories: PLACE,
    places: WINTER,
  },
  condensed_creativity: {
    name: "Condensed Creativity",
    about: "A flask of pure ideas. Burns twice as bright in the <b>forest of tales</b>.",
    price: 4.99,
    items: { condensed_creativity_stat_item: 50 },
    categories: PLACE,
    places: ["foreword_farm", "prologue_pond", "table_of_contents", "bountiful_beanstalk"],
  },
  "25_reactive_reagent": {
    name: "25 Reactive Reagent",
    about: "For witches who can&#39;t wait. Don&#39;t lean over the pot.",
    price: 4.99,
    items: { cauldron_instant_finish_stat_item: 25 },
    categories: PLACE,
    places: ["halloween_event_location"],
  },
  "50_factory_charms": {
    name: "50 Factory Charms",
    about: "The night shift made too many. The day shift made these.",
    price: 4.99,
    items: { birthday_factory_trinket: 50 },
    categories: PLACE,
    places: ["super_brie_factory"],
  },
  "15firecrackers": {
    name: "15 Firecracker Charms",
    about: "Light one and the ship goes faster. Light all, and it flies.",
    price: 1.99,
    items: { firecracker_trinket: 15 },
    categories: PLACE,
    places: ["special_event_location"],
  },
};
