import {
  cast,
  cloud,
  flat,
  ground,
  hang,
  line,
  mirror,
  mouse,
  piece,
  round,
  scene,
  silhouette,
  stand,
  states,
  thing,
  walking,
} from "#drawings/scene";
import { tent } from "#scenes/parts/furniture";
import { land } from "#scenes/parts/land";

/** On the first day a young hunter waits behind an oak, and a mouse comes for his cheese. */
export default states({}, () =>
  scene(
    land("meadow", 3),
    cloud(118, 30, 46),
    cloud(278, 64, 38),
    stand("pine-tree", "leaf", 214, 146, 40),
    stand("pine-tree", "leaf", 244, 144, 30),
    cast(66, 172, 70, 70),
    piece("M50 174q12-24 8-70h18q-4 46 12 70z", "wood", {
      inside: line("M62 110q4 30 0 60M72 110q0 30 4 60", "#3a2010", 1.4, 0.5),
    }),
    piece(
      "M14 104q-18-22 6-36 2-34 38-32 26-16 46 4 32 0 28 32 16 22-10 34-18 12-40 2-20 12-38 2-20 8-30-6z",
      "leaf",
      {
        inside: flat(
          round(40, 66, 4) + round(70, 52, 4) + round(96, 78, 4) + round(56, 90, 4),
          "#f05a4a",
        ),
      },
    ),
    tent(304, 168, 74, 52, "bone"),
    ground(
      [
        [-10, 186],
        [150, 176],
        [360, 188],
      ],
      ["#a8cc62", "#5f8f35"],
      "#e4f4a4",
    ),
    ...[
      [40, 206],
      [128, 212],
      [232, 208],
      [318, 212],
    ]
      .map(([x = 0, y = 0], index) =>
        flat(
          round(x, y, 2.6) + round(x + 8, y - 5, 2.4) + round(x + 15, y + 1, 2.4),
          index % 2 ? "#fff6e2" : "#f4a0b8",
        ),
      )
      .join(""),
    mouse("fur", 92, 206, 46, { hat: thing("robin-hood-hat", "leaf") }, "up"),
    stand("wolf-trap", "iron", 190, 208, 56),
    hang("cheese-wedge", "cheese", 190, 190, 26),
    mirror(walking("iron", 262, 208, 54), 262),
    silhouette("high-grass", "#3a5c1e", 334, 226, 44),
  ),
);
