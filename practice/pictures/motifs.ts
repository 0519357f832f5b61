/*
 * Chooses the picture of an item, a title or a power type. An item is first offered to the drawers
 * that build it from parts, the traps before all others, and their result is scaled up to the
 * common square. What none of them draws becomes a motif: a tile colour with a drawing, and at
 * times an emblem or a material, found in a table of exceptions or by the ending of the type.
 * Titles and power types need no such search and come from plain tables with a default. The tables
 * of patterns are read from the top and the first match counts, so narrow patterns must stay above
 * wide ones.
 */
import { drawCharm } from "../../tools/drawings/charms.ts";
import { drawCheese } from "../../tools/drawings/cheeses.ts";
import { drawEgg } from "../../tools/drawings/eggs.ts";
import { drawShared } from "../../tools/drawings/things.ts";
import { drawTrap } from "../../tools/drawings/traps.ts";
import { findDrawing } from "./drawings";
import { baseMaterial } from "./materials";
import { figure, type Motif, type Tint } from "./tile";

/**
 * The pattern does two jobs: it picks the kind, and the part it matches is cut off before the rest
 * is looked up as a drawing. It should therefore cover the whole ending and nothing of the item's
 * own name.
 */
interface Kind {
  type: RegExp;
  tint: Tint;
  drawing: string;
  /**
   * Every item of the kind shows the kind's drawing, with its own in front; otherwise its own takes the
   * place.
   */
  isBody?: boolean;
}

/** Looks of items: the first kind counts whose ending the type has. */
const KINDS: Kind[] = [
  { type: /_?(cheese|susheese)$/, tint: "parchment", drawing: "cheese-wedge", isBody: true },
  {
    type: /(?<=^greater_.+)_cheese_potion$/,
    tint: "berry",
    drawing: "round-potion",
    isBody: true,
  },
  { type: /(_cheese)?_potion$/, tint: "berry", drawing: "standing-potion", isBody: true },
  { type: /_trinket_slot$/, tint: "sky", drawing: "necklace-display" },
  { type: /_(trinket|charm)$/, tint: "sky", drawing: "gem-pendant", isBody: true },
  {
    type: /(_cheese)?(_pack|_pack_small|_4)_convertible$|_cheese_convertible$/,
    tint: "wood",
    drawing: "cardboard-box-closed",
    isBody: true,
  },
  { type: /_egg_convertible$/, tint: "parchment", drawing: "big-egg", isBody: true },
  {
    type: /_scroll_case_convertible$/,
    tint: "wood",
    drawing: "tied-scroll",
    isBody: true,
  },
  { type: /_convertible$/, tint: "wood", drawing: "wooden-crate" },
  { type: /_gift$/, tint: "wood", drawing: "present" },
  { type: /_weapon$/, tint: "wood", drawing: "wolf-trap" },
  { type: /_base$/, tint: "parchment", drawing: "flat-platform", isBody: true },
  { type: /_skin$/, tint: "night", drawing: "large-paint-brush" },
  { type: /^gold_stat_item$/, tint: "parchment", drawing: "coins" },
  { type: /_craft(ing)?_item$/, tint: "moss", drawing: "swap-bag" },
  { type: /_stat_item$/, tint: "steel", drawing: "token" },
  { type: /_(collectible|achievement)$/, tint: "berry", drawing: "trophy-cup" },
  { type: /_map_piece$/, tint: "parchment", drawing: "treasure-map" },
  { type: /$/, tint: "parchment", drawing: "swap-bag" },
];

/** Things of the sky islands and of the beanstalk, which look like the place where they are found. */
const OF_THE_SKY: Record<string, Motif | undefined> = {
  floating_islands_sky_ore_stat_item: { tint: "wood", drawing: "ore", material: "gold" },
  floating_islands_cloud_gem_stat_item: { tint: "night", drawing: "cut-diamond" },
  cloud_curd_crafting_item: { tint: "sky", drawing: "fluffy-cloud", material: "cheese" },
  sky_pirate_cheese_curd_crafting_item: {
    tint: "berry",
    drawing: "fluffy-cloud",
    material: "night",
  },
  bottled_wind_stat_item: { tint: "sky", drawing: "whirlwind" },
  sky_scrambler_stat_item: { tint: "sky", drawing: "rolling-dices" },
  airship_rocket_fuel_stat_item: { tint: "night", drawing: "bottled-bolt" },
  cloudstone_bangle_stat_item: { tint: "berry", drawing: "ring", material: "cloth" },
  sky_sprocket_stat_item: { tint: "gold", drawing: "cog", material: "gold" },
  skysoft_silk_stat_item: { tint: "parchment", drawing: "rolled-cloth", material: "petal" },
  enchanted_wing_stat_item: { tint: "sky", drawing: "feathered-wing" },
  magic_bean_stat_item: { tint: "parchment", drawing: "jelly-beans", material: "leaf" },
  lavish_lapis_bean_stat_item: { tint: "gold", drawing: "jelly-beans", material: "ice" },
  royal_ruby_bean_stat_item: { tint: "parchment", drawing: "jelly-beans", material: "cloth" },
  golden_goose_egg_stat_item: { tint: "parchment", drawing: "big-egg", material: "gold" },
  golden_goose_feather_stat_item: { tint: "sky", drawing: "feather", material: "gold" },
  golden_goose_stat_item: { tint: "sky", drawing: "goose", material: "gold" },
};

/** Traps that the word for their drawing or its usual material would tell wrongly. */
const TRAPS: Record<string, Motif | undefined> = {
  amethyst_tower_skin: { tint: "night", drawing: "crystal-shrine", material: "petal" },
  golem_shadow_skin: { tint: "night", drawing: "golem-head", material: "night" },
};

export function itemMotif(type: string): Motif {
  // Exceptions go by the full type and are returned as they are, with no search by name and no
  // emblem.
  const known = OF_THE_SKY[type] ?? TRAPS[type];
  if (known) return known;
  // The cast holds because the last kind matches every type; it must stay last, or the kinds below
  // it would never be reached. The patterns carry no g flag, with which test would remember its
  // position from one call to the next.
  const { tint, drawing, isBody, type: end } = KINDS.find(kind => kind.type.test(type)) as Kind;
  // "brie_cheese_potion" loses "_cheese_potion" and is looked up as "brie". With the greater_
  // pattern, the lookbehind checks the beginning without matching it, so
  // "greater_brie_cheese_potion" keeps "greater_brie".
  const own = findDrawing(type.replace(end, ""));
  // For bases the platform itself tells them apart: "spiked_base" gives an iron platform, with the
  // drawing found for "spiked", if any, in front.
  if (type.endsWith("_base")) return { tint, drawing, emblem: own, material: baseMaterial(type) };
  // If no own drawing is found, both branches come down to the drawing of the kind alone.
  return isBody ? { tint, drawing, emblem: own } : { tint, drawing: own ?? drawing };
}

/** Items that are drawn from parts of their own, in a square of 100. */
const DRAWN: [type: RegExp, draw: (type: string) => string][] = [
  [/^rare_.+_treasure_chest|^arduous_treasure_chest/, () => drawShared("chest-royal")],
  [/^new_year_treasure_chest/, () => drawShared("chest-gold")],
  [/^voyage_treasure_chest/, () => drawShared("chest-silver")],
  [/^errand_treasure_chest/, () => drawShared("chest")],
  [/^wanted_poster/, () => drawShared("wanted")],
  [/^(?!dragonshard).+_egg_convertible$|^novice_journeyman_zurerirori/, drawEgg],
  [/(_cheese|susheese)$/, drawCheese],
  [/^gold_stat_item$/, () => drawShared("coin-stacks")],
  [/^large_gift$/, () => drawShared("gift")],
  [/_throwable_snowball_/, () => drawShared("snowball")],
  [/^snowball_showdown_upgrade_/, () => drawShared("snow-dust")],
  [/_admission_ticket_/, () => drawShared("ticket")],
  [/^spooky_shuffle_upgrade_/, () => drawShared("ghost-dust")],
  [/_eggscavation_shovel_/, () => drawShared("egg-shovel")],
  [/_eggscavation_upgrade_/, () => drawShared("fertilizer")],
  [/^kings_prize_key_/, () => drawShared("prize-key")],
  [/^lny_2023_lantern/, () => drawShared("lantern")],
  [/^lny_unlit_lantern_2018/, () => drawShared("candle-red")],
  [/^lny_unlit_lantern/, () => drawShared("candle-white")],
  [/^queso_keg_/, type => drawShared(`keg-${type.split("_")[2]}`)],
  [/^\w+_spice_crafting_item$/, type => drawShared(`spice-${type.split("_")[0]}`)],
  [/_(trinket|charm)$/, type => drawCharm(type, findDrawing(type))],
];

/**
 * Brings a square of 100 to one of 512, slightly oversized: the middle, 50, lands at 50 × 5.64 −
 * 26 = 256 across and 252 down, while the left and right edges land at −26 and 538. About 4.6
 * units on either side thus lie beyond the square. SVG reads "-26-30" as two numbers.
 */
const enlarge = (drawn: string): string =>
  `<g transform="translate(-26-30) scale(5.64)">${drawn}</g>`;

/** An item in a square of 512. */
export function itemFigure(type: string): string {
  // Only null or undefined from drawTrap leads on to the table. Many types fit both DRAWN and
  // KINDS, such as cheeses and charms; here DRAWN decides, and the entry in KINDS serves those who
  // ask itemMotif directly.
  const drawn = drawTrap(type) ?? DRAWN.find(([end]) => end.test(type))?.[1](type);
  return drawn ? enlarge(drawn) : figure(itemMotif(type));
}

/**
 * For callers that know the name of a shared drawing; it has no motif to fall back on.
 */
export const sharedFigure = (name: string): string => enlarge(drawShared(name));

const TITLES: Record<string, string> = {
  novice: "bindle",
  recruit: "walking-boot",
  apprentice: "cowled",
  initiate: "robe",
  journeyman: "backpack",
  master: "wolf-trap",
  grandmaster: "hunting-horn",
  legendary: "laurels-trophy",
  hero: "winged-shield",
  knight: "visored-helm",
  lord_lady: "knight-banner",
  baron_baroness: "lion",
  count_countess: "griffin-symbol",
  duke_dutchess: "eagle-emblem",
  grand_duke: "condor-emblem",
  archduke_archduchess: "fleur-de-lys",
  viceroy: "queen-crown",
  elder: "old-king",
  sage: "owl",
  fabled: "book-aura",
};

/**
 * The keys of TITLES must be spelt just as the types that come in; any other title gets the
 * laurels.
 */
export const titleMotif = (type: string): Motif => ({
  tint: "parchment",
  drawing: TITLES[type] ?? "laurels",
});

const POWER_TYPES: Record<string, [Tint, string]> = {
  arcn: ["night", "magic-swirl"],
  drcnc: ["berry", "dragon-head"],
  frgttn: ["moss", "rune-stone"],
  hdr: ["sky", "water-drop"],
  law: ["gold", "gavel"],
  phscl: ["wood", "fist"],
  prntl: ["parchment", "baby-bottle"],
  rift: ["night", "magic-portal"],
  shdw: ["night", "evil-moon"],
  tctcl: ["steel", "chess-knight"],
};

export function powerTypeMotif(type: string): Motif {
  // Each entry is a pair, first the tile colour and then the drawing, and the default for an
  // unknown type keeps that order.
  const [tint, drawing] = POWER_TYPES[type] ?? ["wood", "wolf-trap"];
  return { tint, drawing };
}
