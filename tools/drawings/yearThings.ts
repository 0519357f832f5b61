/*
 * Composes SVG markup for seasonal pictures and collects it in YEAR_THINGS under their names. Each
 * kind has one builder, and its states or grades differ only in the arguments: colour, glow,
 * flame, size or sign. The strings are made once, when the module loads, and their order is the
 * order of painting. They are not passed through inked here; that is left to whoever draws them.
 */
import { darker, flat, INK, lighter, line, lit, part, round, twice } from "#drawings/kit";

/*
 * What the year's events bring, each in a square of 100: lanterns and candles of the new year, kegs and
 * leaves of the spice shack, banners of the challenges.
 */

const GOLD = "efb63c";
const WOOD = "b4723c";
/**
 * Used by candles, kegs and leaves. Lanterns and challenges do without it.
 */
const SHADOW = flat(INK, round(50, 95, 34, 4), 0.22);

/** A rabbit looks out of the paper. Who burns inside shines through it. */
const lantern = (paper: string, glow = ""): string =>
  (glow && flat(`#${glow}`, round(50, 52, 49), 0.35)) +
  line("M50 2v10", "", 9) +
  line("M50 2v10", `#${GOLD}`, 3) +
  part(lit(paper), "M50 18c28 0 42 14 42 33S78 84 50 84 8 70 8 51s14-33 42-33z") +
  line(
    "M50 18c-16 8-22 18-22 33s6 25 22 33M50 18c16 8 22 18 22 33s-6 25-22 33",
    `#${darker(paper)}`,
    2,
  ) +
  part(lit(GOLD), "M34 11h32v9H34zM36 81h28v8H36z") +
  line("M42 90v8M50 90v9M58 90v8", "", 7) +
  line("M42 90v8M50 90v9M58 90v8", `#${GOLD}`, 3) +
  part(
    glow ? "#fffbe8" : `#${lighter(paper)}`,
    "M50 74c-13 0-18-7-18-14 0-6 4-10 9-12-5-8-6-19-1-21 5-1 8 8 8 19h4c0-11 3-20 8-19 5 2 4 13-1 21 5 2 9 6 9 12 0 7-5 14-18 14z",
  ) +
  flat(INK, `${round(43, 58, 2, 3)}${round(57, 58, 2, 3)}`) +
  part("#e8857a", round(50, 64, 2));

/**
 * From back to front: a faint glow, the flame and its bright core. It fits a wick that ends at 50
 * 32.
 */
const flame =
  flat("#ffd75e", round(50, 18, 20), 0.4) +
  part(lit("f07a24"), "M50 2c3 9 13 13 13 24 0 8-5 13-13 13s-13-5-13-13C37 18 47 12 50 2z") +
  flat("#ffe88a", "M50 18c2 5 6 7 6 12 0 4-2 6-6 6s-6-2-6-6c0-5 4-7 6-12z");

/**
 * A lit candle differs from an unlit one only by the flame. That goes over the wick but under the
 * wax, whose top edge bulges to about y 42 and hides the foot of the wick at 44.
 */
const candle = (wax: string, isLit = false): string =>
  SHADOW +
  line("M50 44V32", "", 4) +
  (isLit ? flame : "") +
  part(lit(wax), "M33 46q17-7 34 0v38q-17 8-34 0z") +
  part(
    `#${lighter(wax)}`,
    "M33 46q17-8 34 0 1 6-3 7-3 0-3 6-1 5-5 4-3-1-3-7-5 3-8 0-1 11-6 10-4-1-3-11-3-2-3-9z",
  ) +
  part(lit(GOLD), "M22 82q28 12 56 0 2 12-28 12T22 82z");

/** Bland queso, in three sizes. `scale`: against the largest. */
const keg = (scale: number): string => {
  // Drawn at full size. Only the group around it shrinks, so the shadow keeps its size for all
  // three kegs.
  const drawn =
    part(lit(WOOD), "M22 14q28-9 56 0 13 36 0 72-28 9-56 0-13-36 0-72z") +
    line("M36 12q-7 38 0 76M50 10v80M64 12q7 38 0 76", `#${darker(WOOD)}`, 2) +
    part(lit("9aa7b6"), "M18 24q32 9 64 0l2 9q-34 9-68 0zM16 67q34 9 68 0l-2 9q-32 9-64 0z") +
    part(lit("f7cf5a"), "M30 58l32-17q10 2 11 14l-1 8-42 2z") +
    flat(`#${darker("f7cf5a")}`, `${round(47, 58, 3)}${round(61, 55, 3)}`);
  // Keeps the middle at x 50: at a scale of 0.8 the shift is 10, and 50 * 0.8 + 10 is 50 again.
  const place = 50 - 50 * scale;
  // The second shift keeps the kegs on one floor, as y 92 of the drawing always comes to about 94.
  // For 0.8 it is 94 - 73.6 = 20.4, rounded to 20; for 0.62 it is 37.
  return `${SHADOW}<g transform="translate(${place.toFixed()} ${(94 - 92 * scale).toFixed()}) scale(${scale})">${drawn}</g>`;
};

/** Hotter leaves have more points. */
const leaf = (colour: string): string =>
  SHADOW +
  part(
    lit(colour),
    "M50 4l10 20 18-8-4 20 20 4-14 14 12 14-20 2 0 16-16-6-6 12-6-12-16 6 0-16-20-2 12-14L6 40l20-4-4-20 18 8z",
  ) +
  line("M50 22v72M50 46l16-12M50 46L34 34M50 64l18-6M50 64l-18-6", `#${darker(colour)}`, 4);

/** A task of the King's. */
const challenge = (cloth: string, sign: string): string =>
  line("M50 6v90", "", 11) +
  line("M50 6v90", `#${WOOD}`, 5) +
  part(lit(cloth), "M14 14h72v58L50 60 14 72z") +
  line("M20 20h60v42L50 52 20 62z", `#${GOLD}`, 3) +
  sign +
  part(lit(GOLD), "M8 8h84v8H8z") +
  part(lit(GOLD), round(50, 5, 5));

/**
 * Only the right half, closed along x 50; twice completes it. Like the tick and the lock, it must
 * fit inside the golden line of the banner.
 */
const crown = twice(part(lit(GOLD), "M50 22l7 12 12-8-3 22H50z"));
const tick = line("M36 36l10 11 19-21", "", 11) + line("M36 36l10 11 19-21", "#fffbe8", 5);
/**
 * The shackle ends at y 34 and the body starts at 33, so the body, drawn later, covers its open
 * ends.
 */
const lock =
  line("M42 34v-5q0-8 8-8t8 8v5", "", 10) +
  line("M42 34v-5q0-8 8-8t8 8v5", "#c3ccd8", 4) +
  part(lit("9aa7b6"), "M36 33h28v18H36z");

export const YEAR_THINGS: Record<string, string> = {
  lantern: lantern("d2402f"),
  "lantern-white": lantern("f08a3c", "ffe9a0"),
  "lantern-red": lantern("f2603c", "ff9a5a"),
  "candle-white": candle("f6efe0"),
  "candle-red": candle("d2402f"),
  "candle-white-lit": candle("f6efe0", true),
  "candle-red-lit": candle("d2402f", true),
  "keg-small": keg(0.62),
  "keg-medium": keg(0.8),
  "keg-large": keg(1),
  "spice-mild": leaf("8fc24a"),
  "spice-medium": leaf("e8a02c"),
  "spice-hot": leaf("e0562c"),
  "spice-flaming": leaf("b02a4a"),
  challenge: challenge("4f78c4", crown),
  "challenge-done": challenge("5f9a3a", tick),
  "challenge-locked": challenge("8d8a94", lock),
};
