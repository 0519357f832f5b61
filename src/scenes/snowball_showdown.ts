/*
 * Paints a single snowball fight from back to front. The left mouse comes before its fort, so the
 * wall hides its lower part, and the snowfall closes the list. Each ball's trail is a path of its
 * own that starts at the ball's centre, as with 226, 92, so both must be changed together.
 */
import {
  cast,
  flat,
  ground,
  INK,
  line,
  mirror,
  mouse,
  move,
  piece,
  round,
  scene,
  shadow,
  states,
  thing,
  walking,
} from "#drawings/scene";
import { snowfall, snowyPine, winter } from "#scenes/parts/winter";

/** A ball of snow on its way. */
const ball = (x: number, y: number, size: number, trail: string): string =>
  line(trail, "#ffffff", size * 0.9, 0.5) + piece(round(x, y, size), "snow", { line: 1.4 });

/** A wall of snow, from behind which one throws. */
const fort = (x: number, foot: number): string =>
  piece(`M${x} ${foot}v-26q8-8 18-6 6-8 18-5 8-6 18 0 12-2 18 6v31z`, "snow", {
    inside: line(
      `M${x + 4} ${foot - 14}h64M${x + 18} ${foot - 26}v12M${x + 42} ${foot - 28}v14M${x + 30} ${foot - 14}v14M${x + 56} ${foot - 14}v14`,
      "#7f9cd0",
      1.4,
      0.7,
    ),
  });

/**
 * All heights count up from `foot`. For a foot of 172 the head is centred at 126 and spans 111 to
 * 141, while the body begins at 135, so the two overlap by 6. The scarf comes last to hide that
 * seam, and the hat's brim at 114 sits 3 below the top of the head.
 */
const snowman = (x: number, foot: number): string =>
  shadow(x, foot, 44) +
  piece(round(x, foot - 18, 22, 19), "snow") +
  piece(round(x, foot - 46, 15), "snow") +
  flat(round(x - 5, foot - 50, 2) + round(x + 5, foot - 50, 2), INK) +
  piece(`M${x} ${foot - 46}l16 4-16 2z`, "ember", { line: 1.2 }) +
  piece(`M${x - 12} ${foot - 58}h24v-5h-5v-14h-14v14h-5z`, "night") +
  piece(`M${x - 14} ${foot - 36}q14 7 28 0l1 6q-15 7-30 0z`, "cloth", { line: 1.4 });

/** Two mice and a fight that nobody loses. */
export default states({}, () =>
  scene(
    winter(9),
    snowyPine(28, 146, 70),
    snowyPine(70, 140, 48),
    snowyPine(318, 148, 80),
    snowyPine(278, 140, 46),
    ground(
      [
        [-10, 166],
        [120, 156],
        [230, 168],
        [360, 158],
      ],
      ["#ffffff", "#bcd0f0"],
      "#ffffff",
    ),
    cast(176, 172, 40, 26),
    snowman(176, 172),
    mouse("fur", 66, 186, 68, { hat: thing("winter-hat", "cloth") }, "fierce"),
    fort(26, 196),
    mirror(walking("iron", 70, 190, 70, { hat: thing("winter-hat", "leaf") }), 176),
    ball(226, 92, 9, "M226 92Q262 92 272 128"),
    ball(126, 84, 7, "M126 84Q98 88 88 120"),
    move(
      piece(round(0, 0, 8) + round(18, 0, 8) + round(9, -12, 8), "snow", { line: 1.4 }),
      216,
      184,
    ),
    snowfall,
  ),
);
