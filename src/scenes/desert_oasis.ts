import {
  air,
  box,
  cast,
  cloud,
  fade,
  flat,
  glints,
  ground,
  INK,
  line,
  mouse,
  piece,
  ridge,
  round,
  scene,
  silhouette,
  sky,
  stand,
  states,
  thing,
  walking,
} from "#drawings/scene";
import { land } from "#scenes/parts/land";

const TANK = "M196 70h92q6 34-8 62h-76q-14-28-8-62z";

/** A glass tank on legs. In the twisted garden it has a red and a yellow side. */
const tank = (isFilled: boolean, isPouring: boolean, isTwisted: boolean): string =>
  [
    cast(242, 178, 80, 44),
    piece("M206 130h8l-6 48h-9zM270 130h8l7 48h-9z", "wood"),
    piece(TANK, "ice", {
      inside: !isFilled
        ? ""
        : isTwisted
          ? flat(box(190, 100, 52, 70), "#e0483a", 0.9) +
            flat(box(242, 100, 52, 70), "#f4c430", 0.95) +
            line("M242 100V140", INK, 2)
          : fade(box(190, 100, 104, 70), ["#7fd8f4", "#2f8fd0"]) +
            flat(round(220, 112, 4) + round(252, 120, 3), "#ffffff", 0.7),
    }),
    piece("M190 62h104v9H190z", "wood"),
    isPouring
      ? fade(
          "M168 114h8q4 38-2 70h-14q8-30 8-70z",
          isTwisted ? ["#f08a3a", "#f4c430"] : ["#8fe0f8", "#3f9fd8"],
        )
      : "",
    // The tap.
    piece("M198 103v9h-21v7h-10v-16z", "gold"),
  ].join("");

/**
 * In the desert's garden dew is kept in a tank; when it pours, thirsty mice come running.
 * `free`: the tank is empty, for a screen that lays the liquid over it. `is_corrupted`: the twisted garden with
 * its red and yellow drops.
 */
export default states(
  { free: [false, true], pouring: [false, true], is_corrupted: [false, true] },
  ({ free, pouring, is_corrupted: corrupted }) =>
    scene(
      corrupted ? sky("#4a2f5c", "#b8627a", "#f6c08a") : land("desert_oasis", 5),
      corrupted
        ? ridge("mesas", 4, 96, 34, "#a35a6a") +
            air("#f6c08a", 90, 0.4) +
            ground(
              [
                [-10, 146],
                [120, 138],
                [360, 142],
              ],
              ["#9a7a4a", "#4f4a2a"],
            )
        : cloud(110, 46, 50),
      stand(corrupted ? "dead-wood" : "palm-tree", corrupted ? "petal" : "leaf", 66, 160, 96),
      stand(corrupted ? "dead-wood" : "palm-tree", corrupted ? "night" : "leaf", 326, 156, 72),
      fade(
        "M86 196q-4-18 40-20t88 4 34 18-80 16-82-18z",
        corrupted ? ["#d8763a", "#8a3a2a"] : ["#8fe0e8", "#2f9fc0"],
      ),
      glints(4, 100, 186, 120, 18),
      tank(!free, pouring, corrupted),
      stand(
        corrupted ? "carnivorous-plant" : "lotus-flower",
        corrupted ? "cloth" : "petal",
        262,
        200,
        32,
      ),
      stand(
        corrupted ? "carnivorous-plant" : "sunflower",
        corrupted ? "petal" : "gold",
        300,
        198,
        36,
      ),
      pouring
        ? walking("fur", 122, 208, 52) + walking("iron", 76, 204, 46) + walking("bone", 38, 196, 38)
        : mouse(
            "fur",
            72,
            208,
            58,
            {
              hat: thing("skimmer-hat", "gold"),
              held: thing("cotton-flower", corrupted ? "cloth" : "ice"),
            },
            "up",
          ),
      silhouette("high-grass", corrupted ? "#2a1a2a" : "#3f5a1c", 326, 224, 44),
    ),
);
