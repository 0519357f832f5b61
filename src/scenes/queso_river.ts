/*
 * Stacks SVG fragments from back to front: canyon, waterfall, river, pump house, barrels, angler.
 * The fall and river are fixed strings built once on import, while the pump level reaches the
 * house, where it sets the steam, and the slice of HEAP. HEAP has ten places for levels up to 10
 * and lists lower rows first, so no barrel hangs without those beneath it.
 */
import {
  cast,
  fade,
  flat,
  glints,
  hang,
  INK,
  line,
  piece,
  planks,
  rod,
  round,
  scene,
  shadow,
  silhouette,
  states,
  steam,
  thing,
} from "#drawings/scene";
import { angler } from "#scenes/parts/angler";
import { canyon } from "#scenes/parts/canyon";

/** The places of the barrels, in a heap that grows from the ground. */
const HEAP = [
  [326, 208],
  [300, 210],
  [274, 211],
  [248, 212],
  [313, 187],
  [287, 188],
  [261, 190],
  [300, 166],
  [274, 167],
  [287, 145],
];

/**
 * The bright stream ends at y 138, four units below the river's top edge at 134, so no gap shows
 * where they meet.
 */
const fall = [
  piece("M96 136l6-62 14-8h58l12 10 8 60z", "ember", {
    inside: line("M112 76l-4 60M182 84l4 50M100 100l8 2M184 106l8-2", INK, 1, 0.3),
  }),
  fade("M122 66h46q4 34 2 72h-50q4-40 2-72z", ["#fff6b0", "#ffd24a", "#f0a82c"]),
  line("M132 70q2 30 0 62M146 68q-2 34 0 66M158 70q4 30 2 60", "#fffbe0", 2, 0.8),
].join("");

/**
 * The dark line retraces both banks of the filled shape but leaves its top and bottom open; change
 * the two paths together.
 */
const river =
  fade("M112 134h66q10 12-18 18t-8 18q74 8 66 54H44q4-40 56-50t20-22q-16-8-8-18z", [
    "#ffe27a",
    "#f6bc38",
    "#e0942a",
  ]) +
  line(
    "M112 134q-8 10 8 18t-20 22q-52 10-56 50M178 134q10 12-18 18t-8 18q74 8 66 54",
    "#7a3c14",
    1.6,
    0.8,
  ) +
  flat(
    round(92, 196, 8, 4) + round(150, 210, 10, 5) + round(130, 184, 5, 2.6) + round(70, 212, 6, 3),
    "#c97a1c",
    0.8,
  ) +
  line("M88 184q20-8 44-4M110 204q20 6 46-2M140 192q14 4 30 2", "#fff6c0", 1.8, 0.8);

/**
 * Steam grows by one puff per three levels: level 3 gives 2 + 1 = 3 puffs, level 4 gives 4, level
 * 10 gives 6.
 */
const house = (level: number): string =>
  [
    cast(262, 162, 100, 40),
    piece("M276 48h16v44h-16z", "iron"),
    steam(
      Array.from(
        { length: 2 + Math.ceil(level / 3) },
        (_, puff) => [286 + puff * 7, 40 - puff * 8, 5 + puff * 1.6] as const,
      ),
    ),
    piece("M222 98h88v64h-88z", "wood", { inside: planks(222, 98, 88, 64, 9) }),
    piece("M212 100l16-32h76l16 32z", "cloth", {
      inside: line("M210 84h120M206 93h120", INK, 1, 0.3),
    }),
    piece("M262 162v-26q10-14 20 0v26z", "night"),
    // The wheel in the river.
    hang("cartwheel", "wood", 212, 186, 58),
    rod("M310 122h18v16", 8, "#c98a1c", "#ffeaa2"),
    fade("M324 142h8v44h-8z", ["#ffe27a", "#f0b030"]),
  ].join("");

/**
 * In the canyon of the cheese river a mouse fishes below the pump.
 * `pump`: its level; each fills one barrel more.
 */
export default states({ pump: [3, 1, 2, 4, 5, 6, 7, 8, 9, 10] }, ({ pump }) =>
  scene(
    canyon("plain", 3),
    fall,
    river,
    glints(5, 100, 150, 60, 14, "#fffbe0", 5),
    house(pump),
    ...HEAP.slice(0, pump).map(
      ([x = 0, foot = 0]) =>
        (foot > 200 ? shadow(x, foot, 24) : "") + hang("barrel", "wood", x, foot, 25),
    ),
    angler("fur", 66, 188, 58, { hat: thing("western-hat", "wood"), tip: [118, 148], depth: 46 }),
    silhouette("cactus", "#4a1c14", 26, 224, 50),
  ),
);
