/*
 * Describes the three pieces that make up a hunter's trap picture and strength: bases, weapons,
 * and skins that dress a weapon. The tables are data only, and the one link between them is
 * component_type, with which a skin repeats the key of its weapon. A weapon's key must therefore
 * be changed in both places at once. Most skins change only the looks and bring a marketing_text;
 * the three golem skins also carry figures of their own. How the figures of a base, a weapon and a
 * skin are combined is not settled here.
 */
import type { ItemTable } from "./lines";

/**
 * A base has no power_type; that belongs to the weapons. A field that is left out is absent from
 * the line, not zero, so wooden_base states its power of 35 and says nothing of luck. The bonuses
 * are written as fractions, 0.05 up to 0.1 here, while power and luck are whole numbers, so a 5 in
 * power_bonus would be a hundred times 0.05. Under parts stand item types with their quantities:
 * the spiked base lists 3 of tungsten_crafting_item. A min_title may stand without min_points, as
 * on the thief base.
 */
export const base: ItemTable = {
  wooden_base: ["Wooden Base", "Four planks and a promise.", { power: 35 }],
  stone_base: [
    "Stone Base",
    "Nobody will carry it away, you included.",
    { power: 150, cheese_effect: "Fresh", parts: { limestone_crafting_item: 2 } },
  ],
  spiked_base: [
    "Spiked Base",
    "Mind your toes while you set it up.",
    { power: 250, luck: 1, power_bonus: 0.05, parts: { tungsten_crafting_item: 3 } },
  ],
  thief_base: [
    "Thief Base",
    "Has a pocket. The pocket has a pocket.",
    { power: 300, luck: 4, power_bonus: 0.08, min_title: "hero" },
  ],
  mist_meter_regulator_base: [
    "Mist Meter Regulator Base",
    "Keeps the mist where you want it: <i>around</i> you, not <i>in</i> you.",
    { power: 250, luck: 6, power_bonus: 0.1, cheese_effect: "Fresh", min_title: "hero" },
  ],
  red_velvet_cake_base: [
    "Red Velvet Cake Base",
    "Structurally sound until somebody brings a fork.",
    { power: 200, attraction_bonus: 0.1, cheese_effect: "Very Fresh", limited_edition: true },
  ],
  new_years_2023_base: [
    "New Year&#39;s 2023 Base",
    "Counts down from ten whenever a mouse steps on it.",
    {
      power: 230,
      luck: 5,
      power_bonus: 0.1,
      attraction_bonus: 0.05,
      cheese_effect: "Extremely Fresh",
      limited_edition: true,
      is_new: true,
    },
  ],
};

/**
 * Every weapon states a power_type and a power; the rest is optional. The type is a short code
 * that must be copied letter for letter, as in phscl or hdr. Points and title are separate
 * conditions: the Ancient Box Trap asks for 40,000 points alone, the Crystal Tower for the same
 * points and the title of hero. The limited editions ask for neither. Against the Snow Golem's
 * power of 2800 and luck of 12, its frost skin has 4200 and 18, and the stone and shadow skins
 * bring another power_type too. A key that begins with a digit needs its quotation marks.
 */
export const weapon: ItemTable = {
  high_tension_spring_weapon: [
    "High Tension Spring",
    "Quick, strong, and as nervous as you are.",
    { power_type: "phscl", power: 120 },
  ],
  hot_tub_weapon: [
    "Hot Tub Trap",
    "They climb in by themselves. Towels are extra.",
    { power_type: "hdr", power: 110, luck: 1, attraction_bonus: 0.05, cheese_effect: "Stale" },
  ],
  "500_pound_spiked_crusher_weapon": [
    "500 Pound Spiked Crusher",
    "Falls only once, but thoroughly.",
    { power_type: "phscl", power: 600, parts: { plate_of_fealty_crafting_item: 2 } },
  ],
  ancient_box_trap_weapon: [
    "Ancient Box Trap",
    "Nobody remembers what is inside. The mice wonder, too.",
    {
      power_type: "frgttn",
      power: 2300,
      luck: 9,
      power_bonus: 0.05,
      cheese_effect: "Very Stale",
      min_points: 40_000,
    },
  ],
  crystal_tower_weapon: [
    "Crystal Tower",
    "Sings when the rift is near.",
    {
      power_type: "rift",
      power: 3200,
      luck: 8,
      power_bonus: 0.1,
      cheese_effect: "Fresh",
      min_points: 40_000,
      min_title: "hero",
    },
  ],
  snow_golem_trap_weapon: [
    "Snow Golem Trap",
    "Give it a hat &amp; a purpose.",
    {
      power_type: "hdr",
      power: 2800,
      luck: 12,
      power_bonus: 0.05,
      cheese_effect: "Insanely Fresh",
      limited_edition: true,
    },
  ],
  steam_laser_mk_i_weapon: [
    "Steam Laser Mk. I",
    "Version one. Stand behind something that is not version one.",
    { power_type: "hdr", power: 2200, luck: 5, min_points: 600_000, min_title: "lord_lady" },
  ],
  wheel_of_cutlery_weapon: [
    "Wheel of Cutlery",
    "Spoons on the outside, out of politeness.",
    { power_type: "phscl", power: 950, luck: 3, parts: { mineral_crafting_item: 4 } },
  ],
  lantern_in_the_attic_weapon: [
    "Lantern in the Attic",
    "It went out years ago. Something still glows.",
    { power_type: "shdw", power: 1700, luck: 6, min_points: 250_000, min_title: "grandmaster" },
  ],
  chess_clock_weapon: [
    "Chess Clock of Doom",
    "The mouse always runs out of time first.",
    { power_type: "tctcl", power: 1650, luck: 6, min_points: 250_000, min_title: "master" },
  ],
  quarrelling_wands_weapon: [
    "Quarrelling Wands",
    "Each insists that the other one started it.",
    { power_type: "arcn", power: 2050, luck: 7, attraction_bonus: 0.05, min_points: 500_000 },
  ],
  wyrms_molar_weapon: [
    "Wyrm&#39;s Molar",
    "The dragon got a better one and gave this away.",
    {
      power_type: "drcnc",
      power: 2900,
      luck: 10,
      power_bonus: 0.08,
      cheese_effect: "Extremely Stale",
      min_points: 1_200_000,
    },
  ],
  sheriffs_gavel_weapon: [
    "Sheriff&#39;s Gavel",
    "Order! <b>Order!</b> One small cheese, please.",
    { power_type: "law", power: 2450, luck: 8, power_bonus: 0.05, min_points: 900_000 },
  ],
  bedtime_story_weapon: [
    "Bedtime Story",
    "Nobody has ever heard how it ends.",
    {
      power_type: "prntl",
      power: 900,
      luck: 15,
      attraction_bonus: 0.1,
      cheese_effect: "Uber Fresh",
      limited_edition: true,
    },
  ],
};

/** `component_type` is the weapon that the skin fits. */
export const skin: ItemTable = {
  puzzlebox_infinite_labyrinth_skin: [
    "Infinite Labyrinth Skin",
    "There is a way out. It leads in.",
    {
      component_type: "ancient_box_trap_weapon",
      marketing_text:
        "Four walls, then four more, then the first four again. <b>No mouse</b> has asked for the way twice: they were all still looking for the first answer.",
    },
  ],
  toy_box_skin: [
    "Toy Box Skin",
    "The same old trap, now with a handle to crank.",
    {
      component_type: "ancient_box_trap_weapon",
      marketing_text:
        "Round goes the handle, up goes the tune, and everybody knows what comes next. Everybody but the mouse.",
    },
  ],
  bubble_bath_skin: [
    "Bubble Bath Skin",
    "Ducks included. The ducks are armed.",
    {
      component_type: "hot_tub_weapon",
      marketing_text:
        "Lavender, a rubber duck and a <i>very</i> firm lid. Your mice have never been so clean, or so cross.",
    },
  ],
  garden_gate_skin: [
    "Garden Gate Skin",
    "It squeaks, which only makes them curious.",
    {
      component_type: "high_tension_spring_weapon",
      marketing_text: "Behind every garden gate there is a vegetable bed. Nearly every.",
    },
  ],
  amethyst_tower_skin: [
    "Amethyst Tower Skin",
    "The tower in its evening dress.",
    {
      component_type: "crystal_tower_weapon",
      marketing_text:
        "Purple from cellar to spire, and it sings an octave lower. The neighbours have asked for an encore.",
    },
  ],
  surprise_parcel_skin: [
    "Surprise Parcel Skin",
    "Signed for by the mouse.",
    {
      component_type: "high_tension_spring_weapon",
      marketing_text:
        "Brown paper, red string, and the mouse&#39;s own name on the label. It has been expecting something.",
    },
  ],
  tea_time_skin: [
    "Tea Time Laser Skin",
    "One lump or two?",
    {
      component_type: "steam_laser_mk_i_weapon",
      marketing_text: "Whistles when it is ready. So will you.",
    },
  ],
  golem_frost_skin: [
    "Frozen Golem Skin",
    "He came as he is.",
    {
      component_type: "snow_golem_trap_weapon",
      power_type: "hdr",
      power: 4200,
      power_bonus: 0.1,
      luck: 18,
      marketing_text: "Ice from head to foot, and a heart of slightly warmer ice.",
    },
  ],
  golem_stone_skin: [
    "Stone Golem Skin",
    "He came through the wall.",
    {
      component_type: "snow_golem_trap_weapon",
      power_type: "phscl",
      power: 4600,
      power_bonus: 0.12,
      luck: 15,
      marketing_text: "Snow on the outside, granite below. Snowball fights have become one-sided.",
    },
  ],
  golem_shadow_skin: [
    "Midnight Golem Skin",
    "He came in the dark. Listen: he is still there.",
    {
      component_type: "snow_golem_trap_weapon",
      power_type: "shdw",
      power: 4400,
      power_bonus: 0.1,
      luck: 20,
      marketing_text: "Made of the snow that falls when nobody is looking.",
    },
  ],
};
