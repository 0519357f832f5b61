/*
 * Paints the market from the far side to the near one: the land and two domed buildings, a strip
 * of ground, the stalls, a nearer strip, then those who walk on it. The order of the arguments is
 * what puts one thing before another. The table of states is empty, so there is only one picture.
 * A mirrored figure names its x twice, once for itself and once for the mirror, and both must
 * change together.
 */
import { land } from "../landscape.ts";
import {
  flat,
  ground,
  hang,
  INK,
  line,
  mirror,
  mouse,
  piece,
  rod,
  scene,
  silhouette,
  stand,
  states,
  stones,
  thing,
  walking,
} from "../scene.ts";
import type { MaterialName } from "../thing.ts";

/** A stall under a striped cloth. */
const stall = (
  x: number,
  foot: number,
  width: number,
  cloth: MaterialName,
  wares: readonly [string, MaterialName][],
): string => {
  const half = width / 2;
  // The light stripes take every second eighth of the cloth: at a width of 104 each is 13 wide,
  // and they begin 9, 35, 61 and 87 from the left end of the counter.
  const stripe = width / 8;
  // Later strings paint over earlier ones, so the counter hides the lower ends of the posts and
  // the cloth their tops. Each ware stands in the middle of an equal share of the width: four on
  // 104 come 13, 39, 65 and 91 from the left end.
  return [
    rod(`M${x - half + 4} ${foot}v-70M${x + half - 4} ${foot}v-70`, 3.4, "#8f5730", "#e9ba8a"),
    piece(`M${x - half} ${foot}v-28h${width}v28z`, "wood", {
      inside: line(`M${x - half} ${foot - 14}h${width}`, INK, 1, 0.4),
    }),
    ...wares.map(([icon, material], index) =>
      hang(icon, material, x - half + ((index + 0.5) * width) / wares.length, foot - 27, 22),
    ),
    piece(
      `M${x - half - 7} ${foot - 62}l10-22h${width - 6}l10 22${Array.from({ length: 7 }, () => `q${-stripe / 2 - 0.9} 9 ${-stripe - 1.8} 0`).join("")}z`,
      cloth,
      {
        inside: flat(
          [1, 3, 5, 7]
            .map(index => `M${x - half + index * stripe - 4} ${foot - 90}h${stripe}v50h${-stripe}z`)
            .join(""),
          "#fff6e2",
          0.85,
        ),
      },
    ),
  ].join("");
};

/** Between striped stalls merchants cry their wares, and a camel carries more to them. */
export default states({}, () =>
  scene(
    land("bazaar", 7),
    piece("M226 152v-42h26v42zM292 152v-54h30v54z", "bone", { inside: stones(226, 98, 96, 54, 4) }),
    piece("M222 112q0-22 17-28 17 6 17 28zM288 100q0-26 19-32 19 6 19 32z", "gold"),
    ground(
      [
        [-10, 160],
        [176, 152],
        [360, 160],
      ],
      ["#ecc684", "#b88a4a"],
    ),
    stall(70, 178, 104, "cloth", [
      ["round-bottom-flask", "petal"],
      ["cheese-wedge", "cheese"],
      ["magic-lamp", "gold"],
      ["painted-pottery", "ember"],
    ]),
    stall(202, 172, 92, "night", [
      ["gem-pendant", "ice"],
      ["scroll-unfurled", "bone"],
      ["chili-pepper", "cloth"],
    ]),
    ground(
      [
        [-10, 188],
        [176, 182],
        [360, 190],
      ],
      ["#f0d090", "#a8783c"],
      "#fff0c8",
    ),
    stand("camel", "fur", 300, 202, 92),
    walking("fur", 128, 212, 62, {
      hat: thing("turban", "cloth"),
      held: thing("swap-bag", "gold"),
    }),
    mirror(
      mouse("bone", 212, 212, 56, {
        hat: thing("turban", "petal"),
        held: thing("magic-lamp", "gold"),
      }),
      212,
    ),
    mirror(walking("iron", 262, 214, 44, { hat: thing("turban", "leaf") }), 262),
    silhouette("palm-tree", "#6a4a20", 8, 228, 90),
  ),
);
