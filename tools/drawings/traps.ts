/*
 * Holds SVG drawings for particular trap types, each joined once from strings of shapes when the
 * module loads. Later shapes cover earlier ones, so the order within a drawing decides what stands
 * in front. TRAPS maps the type to its drawing, and drawTrap passes it through inked, or gives
 * undefined for a type that has none here.
 */
import { flat, INK, inked, line, lit, part, round, twice } from "#drawings/kit";

/* Weapons and skins that no single material can show, each in a square of 100 on whose foot it stands. */

const GOLD = "efb63c";
const BARK = "a5693c";
const CREAM = "fbf1dc";

/** A bar with ink at both sides. */
const bar = (path: string, colour: string, width: number): string =>
  line(path, "", width + 7) + line(path, `#${colour}`, width);

/**
 * Eleven overlapping circles in one path. The gate first strokes the path and then fills it, so
 * the fill hides the strokes inside and ink remains only around the whole hedge.
 */
const LEAVES = [
  [11, 52, 8],
  [12, 39, 9],
  [18, 26, 10],
  [29, 15, 10],
  [43, 10, 10],
  [57, 10, 10],
  [71, 15, 10],
  [82, 26, 10],
  [88, 39, 9],
  [89, 52, 8],
  [90, 64, 6],
]
  .map(([x = 0, y = 0, size]) => round(x, y, size as number))
  .join("");

const blossom = (x: number, y: number, colour: string): string =>
  part(`#${colour}`, round(x, y, 7)) + flat("#ffd24a", round(x, y, 3));

/**
 * Each picket is 13 wide and stands directly beside the next, from x 24 to 76. The second, for
 * example, starts at 37, rises from 95 to 45, has its tip at 37 and goes down 50 again. The slant
 * up and down cancels out, so the last stroke must be 95 - top.
 */
const pickets = [52, 45, 45, 52]
  .map((top, index) => part(lit(CREAM), `M${24 + index * 13} 95V${top}l6.5-8 6.5 8v${95 - top}z`))
  .join("");

/**
 * Built from back to front: posts, rails, pickets over the rails, the knob, and at last the hedge
 * with its blossoms over the post tops.
 */
const gate =
  twice(part(lit(BARK), "M8 44h10v53H8z")) +
  part(lit(CREAM), "M18 58h64v8H18zM18 80h64v8H18z") +
  pickets +
  part(lit(GOLD), round(69, 72, 4)) +
  line(LEAVES, "", 7) +
  flat(lit("6fae3c"), LEAVES) +
  line("M16 36q5-2 7-6M34 16q5 2 9-1M60 12q4 4 9 3M80 34q4 4 9 3M12 50q3 2 6 0", "#3f7424", 3) +
  blossom(25, 20, "f27a9a") +
  blossom(50, 9, "fff3e0") +
  blossom(75, 19, "f27a9a") +
  blossom(88, 47, "fff3e0") +
  blossom(11, 44, "f27a9a");

const PAPER = "M58 26c20 0 32 11 32 26S78 78 58 78 26 67 26 52s12-26 32-26z";

/**
 * The lamp hangs around x 58, not 50, to leave room for the post on the left. The tassel is drawn
 * before the paper and the caps, so that the lower cap hides its upper end. The two glows are
 * translucent and lie over the paper but under its ribs.
 */
const lantern =
  bar("M13 88V22Q13 6 28 6H58V18", BARK, 5) +
  part(lit(BARK), "M3 88h20q5 0 5 9H-2q0-9 5-9z") +
  bar("M58 84v10", GOLD, 5) +
  part(lit("dc4a38"), PAPER) +
  flat("#ffc65a", round(58, 54, 15, 17), 0.55) +
  flat("#fff0a8", round(58, 56, 8, 11), 0.75) +
  line("M58 27v50M46 28q-20 24 0 48M70 28q20 24 0 48", "#8e2320", 2) +
  part(lit(GOLD), "M44 18h28v9H44zM44 77h28v9H44z");

const molar =
  part(
    lit("f6e7c4"),
    "M50 16C38 2 9 4 9 34c0 18 9 24 11 40 2 14 6 23 12 23 9 0 7-29 18-29s9 29 18 29c6 0 10-9 12-23 2-16 11-22 11-40 0-30-29-32-41-18z",
  ) +
  line("M50 17q2 10-7 14M50 17q0 7 8 11", "#a8875a", 3) +
  part("#7a4f34", "M64 38q9-5 14 2t-5 12q-12 2-9-14z") +
  line("M20 40q-3-16 10-20", "#fff", 4);

/**
 * Drawn upright around x 50 and then turned by degrees about 50 66. Wands turned by 33 and -33
 * cross at that point, and their tips, 66 away from it, come to about 86 11 and 14 11.
 */
const wand = (turn: number, wood: string, stone: string): string =>
  `<g transform="rotate(${turn} 50 66)">${bar("M50 94V28", wood, 6)}${part(lit(GOLD), "M43 66h14v8H43zM42 24h16v7H42z")}${part(lit(stone), "M50 0l9 11-4 13H45l-4-13z")}</g>`;

const wands =
  wand(33, "7a4a8c", "e0529a") +
  wand(-33, "3f6f8c", "45c4d8") +
  part("#ffe477", "M55 2L38 24h10l-5 18 19-24H51z");

/**
 * The lid, the spring and the head come before the front of the box, which hides the foot of the
 * spring, so that the toy seems to jump out of it.
 */
const toyBox =
  part(lit("4f9fc4"), "M14 54L2 36l56-10 14 28z") +
  bar("M32 52q22-3 20-8t-18-3 16-8-12-6", "d8dfe6", 3) +
  part(lit("f2785a"), "M42 2q16 0 16 14T42 30 26 16 42 2z") +
  part(INK, `${round(37, 14, 1)}${round(48, 14, 1)}`) +
  line("M36 21q6 5 12 0", "", 3) +
  bar("M80 74h11V58", "bcc5d2", 4) +
  part(lit("d2402f"), round(91, 56, 5)) +
  part(lit(GOLD), "M8 54h70v43H8z") +
  part(lit("6448b4"), "M16 62h54v27H16z") +
  part("#ffe477", "M43 63l4 8 9 1-7 6 2 9-8-5-8 5 2-9-7-6 9-1z");

/** A round tub on short feet, and what is in it. */
const tub = (wood: string, hoop: string, content: string): string =>
  part(lit(hoop), "M22 86h12v11H22zM66 86h12v11H66z") +
  part(lit(wood), "M8 50h84l-8 38q-34 10-68 0z") +
  line("M26 62l5 30M42 64l2 30M58 64l-2 30M74 62l-5 30", INK, 2) +
  part(lit(hoop), "M12 68q38 12 76 0l-2 9q-36 11-72 0z") +
  part(lit(wood), round(50, 50, 44, 13)) +
  part("#5fc3e0", round(50, 50, 35, 8)) +
  content;

const STEAM = "M32 38q-9-9 0-17t0-16M51 36q-9-9 0-17t0-16M70 38q-9-9 0-17t0-16";
const hotTub = tub(
  "b9783f",
  GOLD,
  flat("#e8f8fc", round(36, 49, 4, 2) + round(58, 52, 5, 2) + round(68, 47, 3, 1)) +
    bar(STEAM, "eef6fa", 4),
);

/**
 * Joined into one path for the same reason as LEAVES: the bath strokes it before filling it, and
 * the bubbles merge into one foam.
 */
const FOAM = [
  [18, 47, 8],
  [30, 42, 10],
  [44, 45, 9],
  [70, 45, 10],
  [82, 48, 7],
  [58, 51, 9],
  [34, 53, 8],
]
  .map(([x = 0, y = 0, size]) => round(x, y, size as number))
  .join("");

/**
 * The duck is painted before the foam, which covers its lower edge and makes it float.
 */
const bubbleBath = tub(
  "c87ad0",
  "f2cf6a",
  part(lit("ffd23f"), "M42 42q-2-16 10-16 0-16 14-16 13 0 13 13 0 7-5 10 5 9-3 14z") +
    part("#f07a24", "M78 18l10 3q-3 6-10 4z") +
    part(INK, round(69, 19, 1)) +
    line(FOAM, "", 7) +
    flat("#f3f7ff", FOAM) +
    part("#e4f2fb", round(22, 20, 6) + round(34, 7, 4)),
);

const ICE = "8fc9ea";
/**
 * Legs, ears and arms come first, so that the body and then the head cover their joints. Moving
 * the body means checking that these still reach under it.
 */
const frostGolem =
  twice(
    part(lit("5f9dcb"), "M34 72h13v25H24z") +
      part(lit("d8f1fc"), "M16 42L7 17l14 9 5-15 10 24z") +
      part(lit(ICE), "M26 36L11 43 3 65l5 20 15-2-2-17 9-14z"),
  ) +
  part(lit(ICE), "M27 37l23-8 23 8 6 21-14 20H35L21 58z") +
  flat("#ffffff", "M30 40l20-7-6 22-18 3z", 0.45) +
  line("M50 58l-8-8M50 58l9-6M50 58v16", "#3f78a8", 3) +
  part(lit("c4e8f8"), "M36 10l14-8 14 8 4 16-10 11H42L32 26z") +
  flat(INK, "M37 17l10 4v5l-8-2zM63 17l-10 4v5l8-2z") +
  line("M43 31l3-2 4 2 4-2 3 2", "", 3);

const TRAPS: Record<string, string> = {
  hot_tub_weapon: hotTub,
  bubble_bath_skin: bubbleBath,
  garden_gate_skin: gate,
  lantern_in_the_attic_weapon: lantern,
  wyrms_molar_weapon: molar,
  quarrelling_wands_weapon: wands,
  toy_box_skin: toyBox,
  golem_frost_skin: frostGolem,
};

/**
 * Object.hasOwn keeps inherited names such as "toString" from counting as drawings. With undefined
 * the caller can tell that there is nothing special to draw.
 */
export const drawTrap = (type: string): string | undefined =>
  Object.hasOwn(TRAPS, type) ? inked(TRAPS[type] as string, 3.6) : undefined;
