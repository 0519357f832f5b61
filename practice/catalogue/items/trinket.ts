/*
 * Lists the charms with what each one states about power, luck, bonuses or its effect on cheese.
 * Two small constants supply the tags that groups of charms have in common, and each line spreads
 * one of them into its own facts. Other tables depend on the keys: potion recipes consume or
 * produce power_trinket, firecracker_trinket, cny_nitropop_trinket and monkey_fling_trinket, and
 * the Super Power Charm names power_trinket, 2 of them, among its parts. Renaming one of those
 * means following it there, because the recipes hold plain strings that the compiler cannot match
 * against these keys.
 */
import type { ItemTable } from "./lines";

/**
 * Spread first, so that whatever a line writes after it would win. The Eggstra Charm thus ends up
 * with the event tag and a luck of 1. The spread copies only the outer object: all these charms
 * hold the very same tags array, and adding to it through one charm would add to every other. Tags
 * do not add up either. A line that spread this and then the constant below would keep only
 * "unfound", since the later tags replace the earlier; a charm needing both must write out an
 * array with both.
 */
const festive = { tags: ["event"] };
/**
 * Goes last in the facts of four super charms, though the order has no effect there, because none
 * of them sets tags itself. Their figures are written out, not reckoned from the lesser charm: the
 * archer goes from 90 to 180, but the Power Charm goes from 200 to 500 and the Soap Charm from 300
 * to 900. So a change to a plain charm leaves its super form as it was. The cavalry and mage super
 * charms do not carry this tag. Numbers at the start of a key, as in the 2023 charm, call for
 * quotation marks.
 */
const unfound = { tags: ["unfound"] };

/** The charms. */
export const trinket: ItemTable = {
  weak_power_trinket: ["Weak Power Charm", "A friendly nudge for your trap.", { power: 100 }],
  power_trinket: ["Power Charm", "A firm push for your trap.", { power: 200 }],
  super_power_trinket: [
    "Super Power Charm",
    "Stand back.",
    { power: 500, parts: { power_trinket: 2 } },
  ],
  soap_trinket: ["Soap Charm", "For mice who work in dirty places. They hate it.", { power: 300 }],
  super_soap_trinket: [
    "Super Soap Charm",
    "Bubbles the size of the mouse.",
    { power: 900, luck: 2 },
  ],
  wax_trinket: ["Wax Charm", "Lets your trap slide a little closer.", { attraction_bonus: 0.05 }],
  sticky_trinket: ["Sticky Charm", "Lets your trap stay exactly where it is.", { luck: 2 }],
  staling_trinket: [
    "Staling Charm",
    "Makes good bait go bad. You have your reasons.",
    { cheese_effect: "Stale" },
  ],
  super_staling_trinket: [
    "Super Staling Charm",
    "Makes bad bait go worse.",
    { cheese_effect: "Ultimately Stale" },
  ],
  anchor_trinket: [
    "Anchor Charm",
    "Slows your dive, so that you can look around.",
    { power: 250, cheese_effect: "Fresh" },
  ],
  water_jet_trinket: [
    "Water Jet Charm",
    "Hurries your dive. Hold your hat.",
    { power: 100, luck: 1 },
  ],
  rotten_charm: [
    "Rotten Charm",
    "It was a charm once. Then it was forgotten in a pocket.",
    { power: 50, cheese_effect: "Very Stale" },
  ],
  super_rotten_charm: [
    "Super Rotten Charm",
    "The pocket is gone, too.",
    { power: 75, cheese_effect: "Uber Stale" },
  ],
  eggstra_trinket: ["Eggstra Charm", "One more egg than you deserve.", { ...festive, luck: 1 }],
  eggstra_charge_trinket: [
    "Eggstra Charge Charm",
    "Shake well before hunting.",
    { ...festive, luck: 2 },
  ],
  birthday_factory_trinket: [
    "Factory Charm",
    "Stamped, counted and wished many happy returns.",
    { ...festive, power: 100, luck: 1 },
  ],
  sponge_trinket: [
    "Sponge Charm",
    "Wicks the dew off a mouse before it can shake itself.",
    { luck: 1 },
  ],
  red_sponge_trinket: [
    "Red Sponge Charm",
    "Fills the red half of the tank and stains your gloves.",
    { luck: 2 },
  ],
  yellow_sponge_trinket: [
    "Yellow Sponge Charm",
    "Fills the yellow half and smells of lemons.",
    { luck: 2 },
  ],
  searcher_trinket: [
    "Searcher Charm",
    "Its little lens finds what a curse has hidden.",
    { attraction_bonus: 0.05 },
  ],
  bravery_trinket: [
    "Bravery Charm",
    "Against the curse of fear. Comes with a tiny cape.",
    { power: 200 },
  ],
  clarity_trinket: [
    "Clarity Charm",
    "Against the curse of mist. Wipe it now and then.",
    { luck: 3 },
  ],
  shine_trinket: [
    "Shine Charm",
    "Against the curse of darkness. Do not look into it.",
    { attraction_bonus: 0.08 },
  ],
  grubling_chow_trinket: [
    "Grubling Chow Charm",
    "What a stampede runs towards.",
    { attraction_bonus: 0.1 },
  ],
  grub_salt_trinket: [
    "Grub Salt Charm",
    "One pinch per hunt. The King Grub is a large dish.",
    { power: 150 },
  ],
  grub_scent_trinket: [
    "Grub Scent Charm",
    "Eau de dune. A drop is plenty.",
    { attraction_bonus: 0.15 },
  ],
  forgotten_trinket: [
    "Forgotten Charm",
    "You had a use for it. It will come back to you.",
    { power: 180, power_bonus: 0.05 },
  ],
  book_warmer_trinket: [
    "Book Warmer Charm",
    "Keeps a cold library readable.",
    { cheese_effect: "Fresh" },
  ],
  calming_trinket: ["Calming Charm", "Breathe in. Breathe out. Put down the axe.", { luck: 4 }],
  cherry_trinket: [
    "Cherry Charm",
    "For clearings, picnics and one particular giant.",
    { power: 120, luck: 1 },
  ],
  gnarled_trinket: [
    "Gnarled Charm",
    "Carved from a branch that did not want to be carved.",
    { power: 240 },
  ],
  wicked_gnarly_trinket: [
    "Wicked Gnarly Charm",
    "The same branch, after it went to sea.",
    { power: 480, luck: 1 },
  ],
  flame_march_archer_trinket: [
    "Flame March Archer Charm",
    "The archers will think that you mean them.",
    { power: 90 },
  ],
  flame_march_cavalry_trinket: [
    "Flame March Cavalry Charm",
    "Shaped like a very small, very proud hoof.",
    { power: 130 },
  ],
  super_flame_march_cavalry_trinket: [
    "Super Flame March Cavalry Charm",
    "Four of them. You can hear it gallop.",
    { power: 260, luck: 2 },
  ],
  flame_march_general_trinket: [
    "Flame March General Charm",
    "Salute it, or it will not work.",
    { power: 300, luck: 3 },
  ],
  flame_march_mage_trinket: [
    "Flame March Mage Charm",
    "Burns blue when the mages are near.",
    { power: 130 },
  ],
  super_flame_march_mage_trinket: [
    "Super Flame March Mage Charm",
    "Burns blue, red, and a colour without a name.",
    { power: 260, luck: 2 },
  ],
  flame_march_scout_trinket: [
    "Flame March Scout Charm",
    "A scout always looks twice. Catch him at the second look.",
    { power: 90 },
  ],
  flame_march_warrior_trinket: [
    "Flame March Warrior Charm",
    "A shield on a string, for a warrior on a string.",
    { power: 90 },
  ],
  rift_furoma_energy_trinket: [
    "Enerchi Charm",
    "Gathers calm in a restless place.",
    { power: 200, luck: 2 },
  ],
  train_black_powder_trinket: [
    "Train Black Powder Charm",
    "Against raiders. Keep it away from the engine.",
    { power: 350 },
  ],
  train_coal_trinket: [
    "Train Coal Charm",
    "For the engine. Keep it away from the raiders.",
    { power: 150 },
  ],
  train_magmatic_crystal_trinket: [
    "Train Magmatic Crystal Charm",
    "Coal with ambitions.",
    { power: 200, luck: 2 },
  ],
  trouble_area_door_trinket: [
    "Barred Door Charm",
    "There is trouble at the door. Hang this there.",
    { power: 180 },
  ],
  trouble_area_rails_trinket: [
    "Clear Track Charm",
    "There is trouble on the rails. Mind the gap.",
    { power: 180 },
  ],
  trouble_area_roof_trinket: [
    "Low Tunnel Charm",
    "There is trouble on the roof. Duck for tunnels.",
    { power: 180 },
  ],
  gilded_trinket: ["Gilded Charm", "More gold on the outside, more gold afterwards.", { luck: 5 }],
  snowball_trinket: ["Snowball Charm", "Never melts, always drips.", { ...festive, power: 250 }],
  festive_ultimate_luck_power_trinket: [
    "Festive Ultimate Charm",
    "For the mouse that got away.",
    { ...festive, power: 1600, power_bonus: 0.2, luck: 20, cheese_effect: "Ultimately Fresh" },
  ],
  "2023_trinket": [
    "2023 Charm",
    "A whole year on one small string.",
    { ...festive, power: 230, luck: 3 },
  ],
  rift_2023_trinket: [
    "Rift 2023 Charm",
    "The same year, seen from the other side.",
    { ...festive, power: 320, luck: 3 },
  ],
  firecracker_trinket: ["Firecracker Charm", "Pop!", { ...festive, power: 140 }],
  cny_nitropop_trinket: [
    "Nitropop Charm",
    "Pop! Pop! <b>POP!</b>",
    { ...festive, power: 420, luck: 1 },
  ],
  cny_dragon_breath_trinket: [
    "Dragon Breath Charm",
    "Mints do not help.",
    { ...festive, power: 600, power_bonus: 0.05 },
  ],
  snakebite_trinket: [
    "Snakebite Charm",
    "Bites the mouse, not you. Usually.",
    { ...festive, power: 210 },
  ],
  horse_power_trinket: [
    "Horse Power Charm",
    "Exactly one horse.",
    { ...festive, power: 260, attraction_bonus: 0.05 },
  ],
  ramming_speed_trinket: [
    "Ramming Speed Charm",
    "The drummer has been told.",
    { ...festive, power: 310 },
  ],
  monkey_fling_trinket: [
    "Monkey Fling Charm",
    "He volunteered.",
    { ...festive, power: 190, luck: 2 },
  ],
  super_flame_march_archer_trinket: [
    "Super Flame March Archer Charm",
    "Comes with a target. Wear it elsewhere.",
    { power: 180, luck: 1, ...unfound },
  ],
  super_flame_march_scout_trinket: [
    "Super Flame March Scout Charm",
    "Looks three times, and once behind you.",
    { power: 180, luck: 1, ...unfound },
  ],
  super_flame_march_warrior_trinket: [
    "Super Flame March Warrior Charm",
    "Two shields on two strings.",
    { power: 180, luck: 1, ...unfound },
  ],
  super_flame_march_general_trinket: [
    "Super Flame March General Charm",
    "It expects to be saluted back.",
    { power: 600, luck: 5, ...unfound },
  ],
};
