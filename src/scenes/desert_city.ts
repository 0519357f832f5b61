/*
 * Draws a desert market of five shops, each of which is on or off by itself, so there are 32
 * different pictures. For every key of `STALLS` the callback draws either the stall or its ruin,
 * both from the same row of that table, so a shop keeps its place and colour. The backdrop and the
 * people are strings built once and laid behind and in front of the shops.
 */
import {
  air,
  box,
  cast,
  cloud,
  flat,
  ground,
  hang,
  INK,
  LANDMARK,
  line,
  mouse,
  piece,
  planks,
  ridge,
  rod,
  round,
  scene,
  shadow,
  sky,
  stand,
  states,
  thing,
  walking,
} from "#drawings/scene";
import type { MaterialName } from "#drawings/thing";

/** The shops' places, the colours of their awnings, and the goods on their counters. */
const STALLS = {
  bait: [52, 170, "gold", "cheese-wedge", "cheese"],
  general: [120, 162, "leaf", "amphora", "wood"],
  trapsmith: [186, 168, "cloth", "wolf-trap", "iron"],
  trinket: [252, 162, "petal", "gem-pendant", "ice"],
  map_piece: [312, 172, "ice", "treasure-map", "bone"],
} as const satisfies Record<string, readonly [number, number, MaterialName, string, MaterialName]>;

/**
 * Taken from the table, so a new row widens the type by itself; the list of states at the end
 * needs the same key added by hand.
 */
type Shop = keyof typeof STALLS;

/**
 * Shared by stall and ruin. An awning is 8 wider, so with 60 between their middles the last two
 * overlap by 2.
 */
const WIDTH = 54;

/**
 * Everything hangs on the row's x and foot, so a stall is moved by its table entry alone.
 */
const stall = (shop: Shop): string => {
  const [x, foot, cloth, ware, material] = STALLS[shop];
  const left = x - WIDTH / 2;
  // For a foot of 170 this is 108; the awning's edge is then at 128 and the counter at 150, with
  // the goods between them.
  const top = foot - 62;
  // The goods end where the counter begins, and the awning comes later to cover the tops of the
  // posts. The five scallops are 12.4 apart, so they fill its lower edge from end to end.
  return [
    cast(x + 10, foot, WIDTH, 18),
    flat(box(left + 3, top + 14, WIDTH - 6, 46), "#5c3620"),
    rod(
      `M${left + 3} ${foot}V${top + 10}M${left + WIDTH - 3} ${foot}V${top + 10}`,
      3.4,
      "#8f5730",
      "#e9ba8a",
    ),
    hang(ware, material, x, foot - 20, 24),
    piece(`M${left - 2} ${foot - 20}h${WIDTH + 4}v20h${-WIDTH - 4}z`, "wood", {
      inside: planks(left - 2, foot - 20, WIDTH + 4, 20, 8),
    }),
    piece(`M${left + 3} ${top}h${WIDTH - 6}l7 20H${left - 4}z`, cloth, {
      inside: flat(
        [0, 1, 2].map(index => `M${left + 8 + index * 16} ${top}h8l1 24h-10z`).join(""),
        "#fff6e2",
        0.85,
      ),
    }),
    flat(
      Array.from({ length: 5 }, (_, index) => round(left + 2 + index * 12.4, top + 20, 6, 5)).join(
        "",
      ),
      "#fff6e2",
    ),
    line(`M${left - 4} ${top + 20}h${WIDTH + 8}`, INK, 1.6),
  ].join("");
};

/**
 * Reads only the first three values of the row: a ruin has no goods, but its torn cloth keeps the
 * shop's colour.
 */
const ruin = (shop: Shop): string => {
  const [x, foot, cloth] = STALLS[shop];
  const left = x - WIDTH / 2;
  // The posts are broken at 34 and 20 above the foot, where those of a whole stall reach 52.
  return [
    shadow(x, foot, WIDTH + 8),
    rod(`M${left + 4} ${foot}l3-34M${left + WIDTH - 6} ${foot}l-8-20`, 3.4, "#7a5236", "#c79a6c"),
    piece(`M${left + 2} ${foot - 30}q14 10 24 4t22 14l-4 10q-22-4-32 0t-14-8z`, cloth),
    piece(`M${left - 3} ${foot - 9}l40-9 3 9-40 9z`, "wood"),
    stand("brick-pile", "bone", x + 14, foot + 2, 22),
  ].join("");
};

/**
 * The peak is above `top` by 0.3 of the size: 78 with size 20 gives 72, where the spire starts.
 * `top` must stay below 118, as the shaded side writes its own minus sign before the difference.
 */
const dome = (x: number, top: number, size: number): string =>
  flat(
    `M${x - size} 150v${top + size - 150}q0-${size} ${size}-${size * 1.3}q${size} ${size * 0.3} ${size} ${size * 1.3}V150z`,
    "#e9bd84",
  ) +
  flat(
    `M${x} ${top - size * 0.3}l2-10 2 10zM${x + size * 0.3} 150v-${118 - top}q${size * 0.6} 2 ${size * 0.7} ${size}V150z`,
    "#d6a468",
  );

/**
 * The ground comes last so that it covers the feet of domes and towers, which end at a flat 150.
 */
const land = [
  sky("#4fb0d8", "#bfe6e4", "#fdf0cc"),
  cloud(60, 48, 62),
  cloud(250, 36, 44),
  ridge("hills", 5, 104, 26, "#f0cf98"),
  dome(80, 78, 20),
  dome(176, 62, 28),
  dome(268, 80, 18),
  flat("M118 150V70h10v80zM228 150V66h10v84zM116 70h14l-7-16zM226 66h14l-7-16z", "#dcae74"),
  air("#fdf0cc", 78, 0.5),
  LANDMARK,
  ground(
    [
      [-10, 150],
      [170, 142],
      [360, 152],
    ],
    ["#eecb8c", "#c58f4c"],
    "#fbe6b8",
  ),
].join("");

/**
 * Their feet are at 208 to 212, lower than any stall's, so they must be drawn after the shops to
 * stand before them.
 */
const people = [
  mouse("fur", 88, 208, 50, { hat: thing("turban", "cloth"), held: thing("trowel", "iron") }),
  walking("iron", 230, 210, 46, { hat: thing("turban", "petal"), held: thing("basket", "wood") }),
  stand("clay-brick", "ember", 60, 210, 18),
  stand("camel", "fur", 164, 212, 40),
  flat("M-10 220v-14q30-6 60 4t40 10zM360 220v-10q-40-4-70 10z", "#8a5a2c"),
].join("");

/**
 * One pair for all five shops; the callback can use each value directly as a condition.
 */
const BUILT = [true, false] as const;

/** A market in the desert, built up again stall by stall. Each shop is in use, or in ruins. */
export default states(
  { bait: BUILT, general: BUILT, trapsmith: BUILT, trinket: BUILT, map_piece: BUILT },
  isBuilt =>
    scene(
      land,
      ...(Object.keys(STALLS) as Shop[]).map(shop => (isBuilt[shop] ? stall(shop) : ruin(shop))),
      people,
    ),
);
