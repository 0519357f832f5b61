/*
 * Draws a meadow where one mouse digs while another walks off with an egg, as one fixed scene.
 * `egg` and `shovel` are drawn around the origin, and `move` then puts them in place and turns
 * them. The mound, the dark hole, the egg in it and the digging mouse with the shovel are laid
 * over each other in that order. The walking mouse is placed at x 250 but mirrored about 262, so
 * it ends up around 274.
 */
import {
  cloud,
  flat,
  ground,
  INK,
  line,
  mirror,
  mouse,
  move,
  piece,
  rod,
  round,
  scene,
  stand,
  states,
  thing,
  walking,
} from "#drawings/scene";
import { land } from "#scenes/parts/land";

/**
 * The origin lies near the middle of the egg, which reaches from 13 above it to 12 below. The
 * zigzag spans the full width from -10 to 10, so a wider shell needs a longer one.
 */
const egg = (x: number, y: number, turn: number): string =>
  move(
    piece("M0-13c6 0 10 9 10 15s-4 10-10 10-10-4-10-10 4-15 10-15z", "petal", {
      line: 1.4,
      inside: line("M-10 0l5 4 5-4 5 4 5-4", "#fff6e2", 2.4),
    }),
    x,
    y,
    1,
    turn,
  );

/**
 * The origin is near the top of the blade: the handle rises 44 above it, and the tip is 22 below.
 * The blade comes last and covers the handle's lower end.
 */
const shovel = (x: number, y: number, turn: number): string =>
  move(
    rod("M0-44V0", 4, "#8f5730", "#e9ba8a") +
      rod("M-7-46H7", 4, "#b33a2c", "#f5a99b") +
      piece("M-9-4H9v12q0 10-9 14-9-4-9-14z", "iron", { line: 1.4 }),
    x,
    y,
    1,
    turn,
  );

/** One mouse digs, another one has carried off what was there. */
export default states({}, () =>
  scene(
    land("meadow", 8),
    cloud(38, 44, 60),
    cloud(232, 36, 74),
    stand("pine-tree", "leaf", 24, 148, 50),
    piece("M296 160q-6-26 2-44h14q8 18 4 44z", "wood"),
    piece("M262 110q-14-22 10-32 6-26 34-22 28-6 34 20 22 10 8 32-14 16-42 6-28 10-44-4z", "leaf", {
      inside: flat(
        [
          [280, 92],
          [300, 76],
          [322, 88],
          [310, 104],
          [336, 98],
        ]
          .map(([x = 0, y = 0]) => round(x, y, 4))
          .join(""),
        "#fff6e2",
        0.9,
      ),
    }),
    ground(
      [
        [-10, 160],
        [120, 152],
        [240, 164],
        [360, 156],
      ],
      ["#b4d66a", "#6f9c3c"],
      "#e4f4a4",
    ),
    // The hole, and what came out of it.
    piece("M112 184q10-18 30-14 22-6 34 12z", "wood", { line: 1.4 }),
    flat(round(196, 186, 26, 7), INK, 0.7),
    egg(196, 180, 8),
    mouse("fur", 84, 192, 70, { hat: thing("skimmer-hat", "cheese") }, "up"),
    shovel(124, 176, 24),
    mirror(
      walking("iron", 250, 194, 66, {
        hat: thing("flower-hat", "petal"),
        held: thing("easter-egg", "gold"),
      }),
      262,
    ),
    [
      [40, 176],
      [150, 200],
      [296, 178],
      [338, 174],
    ]
      .map(([x = 0, y = 0], index) =>
        flat(
          round(x, y, 2.6) + round(x + 8, y - 5, 2.4) + round(x + 15, y + 1, 2.4),
          index % 2 ? "#fff6e2" : "#f4a0b8",
        ),
      )
      .join(""),
  ),
);
