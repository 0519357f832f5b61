/*
 * Draws a number of equal things on a clear picture of 160 × 120, to be laid over an island of
 * that size. The layer's name picks a function from `LAYERS`, which hands its places, the count
 * and a way to draw one thing to `each`. A name without an entry gives an empty picture.
 */
import { cloud, glow, hang, line, move, peep, piece, stand, states } from "#drawings/scene";

type Place = readonly [x: number, foot: number];

/**
 * Takes the first `count` places, so the order of a list matters: going from 2 to 3 adds the third
 * place and leaves the first two where they were. Each list holds four places; a higher count
 * would still draw four.
 */
const each = (
  places: readonly Place[],
  count: number,
  draw: (x: number, foot: number) => string,
): string =>
  places
    .slice(0, count)
    .map(([x, foot]) => draw(x, foot))
    .join("");

/** Things over an island, from the far to the near. */
const LAYERS: Record<string, (count: number) => string> = {
  // The cheese hangs at `x + 17`, half the cloud's size of 34; change the two together.
  skyCurd: (count: number) =>
    each(
      [
        [34, 26],
        [116, 32],
        [2, 112],
        [124, 108],
      ],
      count,
      (x, foot) => cloud(x, foot, 34) + hang("cheese-wedge", "cheese", x + 17, foot - 7, 13),
    ),
  // The boat is drawn from 0 to 32 with its mast at 16, hence `x - 16`.
  pirates: (count: number) =>
    each(
      [
        [124, 32],
        [26, 36],
        [20, 60],
        [126, 20],
      ],
      count,
      (x, foot) =>
        move(
          piece("M0 0q16 6 32 0-2 12-10 13H10Q2 12 0 0z", "wood", { line: 1.3 }) +
            line("M16 0v-20", "#5e3518", 2) +
            piece("M16-20q14 8 12 16H16z", "night", { line: 1.3 }) +
            peep(9, -2, 10, "iron"),
          x - 16,
          foot,
          0.8,
        ),
    ),
  // The glow goes first so that it shines from behind the stone.
  wardenShrine: (count: number) =>
    each(
      [
        [44, 73],
        [116, 73],
        [62, 76],
        [98, 76],
      ],
      count,
      (x, foot) =>
        glow(x, foot - 10, 14, "#8affd0", 0.7) + stand("rune-stone", "iron", x, foot, 18),
    ),
  paragonCache: (count: number) =>
    each(
      [
        [112, 76],
        [48, 76],
        [96, 78],
        [64, 78],
      ],
      count,
      (x, foot) =>
        glow(x, foot - 8, 15, "#ffe27a", 0.8) + stand("locked-chest", "petal", x, foot, 18),
    ),
  treasure: (count: number) =>
    each(
      [
        [58, 77],
        [102, 77],
        [38, 74],
        [122, 74],
      ],
      count,
      (x, foot) => stand("open-treasure-chest", "gold", x, foot, 17),
    ),
  skyGlass: (count: number) =>
    each(
      [
        [32, 74],
        [128, 73],
        [50, 77],
        [110, 77],
      ],
      count,
      (x, foot) => stand("crystal-growth", "ice", x, foot, 18),
    ),
  // These places lie at 94 to 106, on the rock below the ground, where the standing things have
  // their feet at 73 to 78.
  skyOre: (count: number) =>
    each(
      [
        [52, 94],
        [102, 94],
        [70, 104],
        [88, 106],
      ],
      count,
      (x, foot) => hang("ore", "gold", x, foot, 13),
    ),
};

/** A layer over an island's picture, with one thing more for each time that its mod occurs. */
export default states(
  { layer: Object.keys(LAYERS), count: [1, 2, 3, 4] },
  ({ layer, count }) => LAYERS[layer]?.(count) ?? "",
  [160, 120],
);
