import {
  bank,
  flat,
  glow,
  INK,
  line,
  mouse,
  piece,
  ridge,
  rod,
  round,
  scene,
  sky,
  stand,
  states,
  thing,
  walking,
} from "#drawings/scene";
import { torch } from "#scenes/parts/furniture";

/** On the highest peak, above the clouds, the greatest master waits for whoever has climbed all the steps. */
export default states({}, () =>
  scene(
    sky("#b84a4a", "#f09a5c", "#ffe8b4"),
    glow(200, 70, 150, "#fff6c8", 0.9),
    flat(round(200, 70, 40), "#fffbe0", 0.9),
    ridge("peaks", 3, 90, 44, "#d8906c", "#c87c5c"),
    bank(4, 122, 13, "#ffe8cc", "#f0b890"),
    piece("M40 224l30-34 34-12 20-26h152l24 22 30 14 30 36z", "iron", {
      inside: line("M108 180l16 40M176 156l-10 40 20 26M262 156l10 40-14 26", INK, 1.2, 0.35),
    }),
    piece("M118 152h164l6 10H112z", "bone"),
    // A hall without walls.
    rod("M138 152V92M262 152V92M168 152V96M232 152V96", 8, "#b8402e", "#f08a70"),
    piece("M104 92q24-6 36-30h120q12 24 36 30-96 14-192 0z", "night", {
      inside: line("M126 82h148M136 72h128", INK, 1, 0.4),
    }),
    piece("M150 62q14-6 18-20h64q4 14 18 20z", "night"),
    piece("M195 42l5-18 5 18z", "gold"),
    mouse(
      "bone",
      200,
      152,
      66,
      {
        hat: thing("samurai-helmet", "gold"),
        behind: thing("cloak", "cloth"),
        held: thing("katana", "iron"),
      },
      "fierce",
    ),
    // The steps.
    ...[0, 1, 2, 3, 4].map(step =>
      piece(`M${96 - step * 14} ${164 + step * 11}h${44 - step}v11h${step - 44}z`, "bone", {
        line: 1.3,
      }),
    ),
    walking("fur", 64, 206, 52, { hat: thing("ninja-mask", "cloth"), held: thing("bo", "wood") }),
    stand("pine-tree", "leaf", 318, 196, 52),
    torch(118, 150, 18),
    torch(284, 152, 18),
    bank(9, 204, 11, "#fff4e4", "#f8cca8"),
  ),
);
