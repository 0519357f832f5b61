/*
 * Draws a snowy landscape and the things that go with it: falling flakes, a pine under snow and a
 * giant of snow. The landscape changes only in its peaks, which take the seed. The pine and the
 * giant are drawn round a foot at (0, 0) and then moved and scaled as a whole, so their inner
 * numbers stay the same at every size. The giant is built from back to front, and the wooden rack
 * is put behind him as soon as one of his three parts is missing; legs and arms share one flag,
 * though the torso is drawn between them.
 */
import {
  air,
  flat,
  glow,
  ground,
  INK,
  LANDMARK,
  line,
  move,
  piece,
  ridge,
  rod,
  round,
  scene,
  shadow,
  sky,
} from "#drawings/scene";

/** Snow in a cold morning. */
export const winter = (seed: number): string =>
  scene(
    sky("#4f78c0", "#a8b8e4", "#f6d8dc"),
    glow(286, 24, 120, "#ffffff", 0.6),
    ridge("peaks", seed, 68, 60, "#b8c4e6", "#9cacd8"),
    air("#f6e0e6", 84, 0.5),
    LANDMARK,
    ground(
      [
        [-10, 146],
        [130, 134],
        [250, 142],
        [360, 132],
      ],
      ["#f4f8ff", "#b4c8ea"],
      "#ffffff",
    ),
  );

/**
 * Built once when the module loads, so each use shows the same flakes. They are joined into one
 * path and filled together, which gives them one colour and one opacity. The index lets the radius
 * cycle through 1.4, 1.9 and 2.4.
 */
export const snowfall = flat(
  [
    [30, 30],
    [70, 62],
    [104, 20],
    [140, 88],
    [180, 40],
    [214, 70],
    [250, 22],
    [292, 60],
    [330, 34],
    [20, 110],
    [160, 130],
    [300, 112],
    [338, 90],
    [60, 140],
    [236, 116],
  ]
    .map(([x = 0, y = 0], index) => round(x, y, 1.4 + (index % 3) * 0.5))
    .join(""),
  "#ffffff",
  0.85,
);

/**
 * Three tiers of needles go from the lowest to the highest, each overlapping the one before, with
 * its snow on top. Their tips lie 46, 64 and 84 above the foot, so dividing by 86 makes `size`
 * roughly the height: a size of 43 halves everything and puts the tip at 42.
 */
export const snowyPine = (x: number, foot: number, size: number): string =>
  move(
    shadow(0, 0, 60) +
      rod("M0 0v-12", 8, "#8f5730", "#e9ba8a") +
      [
        [-10, 40, 30],
        [-30, 32, 28],
        [-50, 23, 28],
      ]
        .map(
          ([y = 0, half = 0, height = 0]) =>
            piece(
              `M${-half} ${y}q${half * 0.6}-${height * 0.3} ${half}-${height + 6}q${half * 0.4} ${height * 0.7 + 6} ${half} ${height + 6}q-${half} 8-${2 * half} 0z`,
              "leaf",
            ) +
            flat(
              `M${-half * 0.5} ${y - height * 0.42}q${half * 0.44}-${height * 0.4} ${half * 0.5}-${height * 0.72}q${half * 0.1} ${height * 0.4} ${half * 0.5} ${height * 0.72}q-${half * 0.25} 7-${half * 0.4} 0t-${half * 0.3} 1-${half * 0.3}-1z`,
              "#ffffff",
            ),
        )
        .join(""),
    x,
    foot,
    size / 86,
  );

/** The parts of a giant. */
type Built = Record<"head" | "torso" | "limb", boolean>;

/** The frame of wood on which a giant is put together. */
const rack = [
  piece("M-46-6h92v8h-92z", "wood"),
  rod("M0-4v-144", 9, "#8f5730", "#e9ba8a"),
  rod("M-62-106h124", 8, "#8f5730", "#e9ba8a"),
].join("");

/** A giant of snow, 130 × 170, standing on his feet. While parts are missing, a frame holds the others. */
export const golem = (
  x: number,
  foot: number,
  size: number,
  { head, torso, limb }: Built = { head: true, torso: true, limb: true },
): string =>
  move(
    [
      shadow(0, 0, 110),
      head && torso && limb ? "" : rack,
      limb ? piece("M-44 0q-8-40 14-46h18l6 46zM44 0q8-40-14-46H12L6 0z", "snow") : "",
      torso
        ? piece("M-52-40q-16-50 12-74h80q28 24 12 74-24 14-52 14t-52-14z", "snow", {
            inside:
              line("M-10-86l-10 16 12 12M14-60l12 12-8 14", "#7f9cd0", 2.4) +
              flat(round(0, -98, 3) + round(0, -84, 3), INK),
          })
        : "",
      limb
        ? piece(
            "M-40-112q-36-6-42 30-4 34 8 54 14 8 24-4-8-24 0-46zM40-112q36-6 42 30 4 34-8 54-14 8-24-4 8-24 0-46z",
            "snow",
          ) + piece("M-74-108l4-26 12 14 8-22 12 26zM74-108l-4-26-12 14-8-22-12 26z", "ice")
        : "",
      head
        ? piece(round(0, -136, 30, 28), "snow") +
          flat(round(-11, -142, 4.6, 5.6) + round(11, -142, 4.6, 5.6), INK) +
          piece("M-2-136l26 5-24 6z", "ember", { line: 1.4 }) +
          line("M-10-120q10 6 20 0", INK, 2.2) +
          piece("M-30-116q30 16 60 0l2 12q-32 16-64 0z", "cloth") +
          piece("M14-106l16-4 8 34-14 5z", "cloth")
        : "",
    ].join(""),
    x,
    foot,
    size / 170,
  );
