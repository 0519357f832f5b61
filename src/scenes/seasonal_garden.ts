/*
 * Builds one picture of a garden as a string, chosen from four by season. The exported state looks
 * up its key in a table of functions, calls the one that matches and, outside winter, adds a dark
 * band of grass on top. Each of those functions joins its parts from back to front: background,
 * trees, glass house, near ground, then flowers or leaves and the mouse. What is joined later
 * covers what came before, so the order of the terms is part of the drawing.
 */
import {
  air,
  cast,
  cloud,
  flat,
  glow,
  ground,
  hang,
  line,
  mouse,
  move,
  piece,
  ridge,
  round,
  scene,
  shadow,
  silhouette,
  sky,
  stand,
  states,
  thing,
  walking,
} from "#drawings/scene";
import type { MaterialName } from "#drawings/thing";
import { land } from "#scenes/parts/land";
import { snowfall, snowyPine, winter } from "#scenes/parts/winter";

/** A round tree with what hangs in it. */
const tree = (x: number, foot: number, size: number, crown: MaterialName, dots: string): string =>
  move(
    shadow(0, 0, 60) +
      piece("M-7 0q4-20 1-40h12q-3 20 1 40z", "wood") +
      piece(
        "M-34-44q-12-20 8-30 4-22 26-20 24-4 28 16 20 6 10 28-10 14-28 8-16 8-30 0-10 4-14-2z",
        crown,
        {
          inside: flat(
            [
              [-20, -56],
              [-4, -70],
              [14, -58],
              [24, -72],
              [2, -48],
            ]
              .map(([dx = 0, y = 0]) => round(dx, y, 3.6))
              .join(""),
            dots,
          ),
        },
      ),
    x,
    foot,
    size / 96,
  );

/**
 * Everything hangs on `foot`, the y at which the stalk starts. With a foot of 206 the stalk rises
 * to 192 and the cup reaches down to 194, so the cup, drawn second, hides the end of the stalk.
 */
const tulip = (x: number, foot: number, material: MaterialName): string =>
  line(`M${x} ${foot}v-14M${x} ${foot - 1}q-7-2-8-10M${x} ${foot - 1}q7-2 8-10`, "#3f7c24", 2.4) +
  piece(`M${x - 7} ${foot - 27}l4 4 3-6 3 6 4-4q3 15-7 15t-7-15z`, material, { line: 1.3 });

/** A house of glass, in which it is always warm. */
const glasshouse = (isWinter: boolean): string =>
  cast(186, 170, 100, 50) +
  move(
    piece("M172 170v-50q0-36 50-36t50 36v50z", "ice", {
      inside:
        flat("M186 168q-4-22 8-34 8 8 6 34zM226 168q-4-30 12-44 10 14 4 44z", "#6fae4a", 0.8) +
        line(
          "M188 92v78M205 86v84M222 84v86M239 86v84M256 92v78M172 120h100M172 145h100",
          "#ffffff",
          2,
          0.85,
        ),
    }) +
      piece("M213 170v-30h18v30z", "gold") +
      (isWinter ? piece("M176 104q8-24 46-24t46 24q-12-6-22-2t-24-4-24 4-22 2z", "snow") : ""),
    -36,
    0,
  );

/**
 * The keys must match the `season` list in the export, for the lookup has no fallback. The entries
 * are functions, so only the season that is asked for gets built.
 */
const SEASONS = {
  // `land` supplies the background here, where summer and autumn build theirs with `scene`. Tree
  // sizes are divided by 96, so 92 draws at about 0.96 and 66 at about 0.69. Tulips take turns by
  // index: the first, third and fifth are "petal", the second and fourth "cloth".
  sg: () =>
    land("seasonal_garden", 5) +
    cloud(110, 50, 50) +
    tree(48, 156, 92, "petal", "#fff0f6") +
    tree(112, 148, 66, "petal", "#fff0f6") +
    glasshouse(false) +
    ground(
      [
        [-10, 184],
        [160, 176],
        [360, 186],
      ],
      ["#aad074", "#5f9434"],
      "#e6f4ac",
    ) +
    [
      [40, 206],
      [70, 212],
      [162, 210],
      [196, 206],
      [228, 212],
    ]
      .map(([x = 0, foot = 0], index) => tulip(x, foot, index % 2 ? "cloth" : "petal"))
      .join("") +
    walking("fur", 118, 208, 60, {
      hat: thing("skimmer-hat", "gold"),
      held: thing("watering-can", "iron"),
    }),
  // Only the backdrop goes through `scene`; the rest is joined on behind it. The glow and the disc
  // of the sun share the centre 70, 40 and must move together.
  sr: () =>
    scene(
      sky("#3f9fe0", "#a0daf0", "#fff4be"),
      glow(70, 40, 130, "#fffbd0", 0.9),
      flat(round(70, 40, 17), "#fffbe0"),
      ridge("hills", 6, 96, 30, "#a8cf70"),
      air("#fff4be", 92, 0.4),
      ground(
        [
          [-10, 150],
          [180, 142],
          [360, 150],
        ],
        ["#9cc84c", "#6a9c2c"],
      ),
    ) +
    tree(48, 158, 94, "leaf", "#f05a4a") +
    tree(112, 150, 68, "leaf", "#f05a4a") +
    glasshouse(false) +
    ground(
      [
        [-10, 184],
        [160, 176],
        [360, 186],
      ],
      ["#b0d45c", "#5a8a24"],
      "#eef8a8",
    ) +
    [
      [36, 210],
      [166, 212],
      [204, 208],
      [236, 214],
    ]
      .map(([x = 0, foot = 0]) => hang("sunflower", "gold", x, foot, 34))
      .join("") +
    mouse("fur", 110, 210, 58, {
      hat: thing("skimmer-hat", "gold"),
      held: thing("watermelon", "cloth"),
    }),
  // Seven leaves share one list: five lie at y 206 to 214, and the last two, at 90, 130 and 150,
  // 104, are still in the air. Even indexes are gold and odd ones ember. The pumpkin is joined
  // last and so covers any leaf it meets.
  fl: () =>
    scene(
      sky("#c08858", "#eebb80", "#ffeab8"),
      ridge("hills", 4, 96, 32, "#d8a45c"),
      air("#ffeab8", 90, 0.4),
      ground(
        [
          [-10, 150],
          [180, 142],
          [360, 150],
        ],
        ["#cc8c44", "#8a5424"],
      ),
    ) +
    tree(48, 158, 94, "ember", "#ffd27a") +
    tree(112, 150, 68, "gold", "#e8783a") +
    glasshouse(false) +
    ground(
      [
        [-10, 184],
        [160, 176],
        [360, 186],
      ],
      ["#d89c50", "#7a4418"],
      "#ffd898",
    ) +
    [
      [30, 206],
      [74, 214],
      [160, 206],
      [196, 214],
      [240, 206],
      [90, 130],
      [150, 104],
    ]
      .map(([x = 0, foot = 0], index) =>
        hang("maple-leaf", index % 2 ? "ember" : "gold", x, foot, 15),
      )
      .join("") +
    walking("fur", 116, 210, 60, {
      hat: thing("outback-hat", "leaf"),
      held: thing("rake", "wood"),
    }) +
    stand("pumpkin", "ember", 216, 208, 30),
  // Passing true to `glasshouse` lays a cap of snow on its roof. `snowfall` has to stay last so
  // that the flakes pass before the mouse and the snowman, and as the export adds no grass for
  // "wr", nothing covers them.
  wr: () =>
    winter(7) +
    snowyPine(50, 158, 84) +
    snowyPine(116, 148, 58) +
    glasshouse(true) +
    ground(
      [
        [-10, 184],
        [160, 176],
        [360, 186],
      ],
      ["#ffffff", "#b4c8ec"],
      "#ffffff",
    ) +
    stand("snowman", "snow", 196, 210, 56) +
    walking("fur", 126, 210, 60, {
      hat: thing("winter-hat", "cloth"),
      held: thing("carrot", "ember"),
    }) +
    snowfall,
};

/**
 * Before a house of glass a mouse keeps the garden through the year.
 * `season`: the record's own; the room at the right belongs to the amplifier.
 */
export default states(
  { season: ["sg", "sr", "fl", "wr"] },
  ({ season }) =>
    SEASONS[season]() +
    (season === "wr"
      ? ""
      : silhouette("high-grass", season === "fl" ? "#5a3014" : "#355c1c", 12, 226, 42)),
);
