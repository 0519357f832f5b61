/*
 * Sets a hut, a witch and two kettles into a night scene that grows livelier with `spook`. The
 * number is used as a threshold: 1 and 2 light the windows, 3 adds chimney smoke and the left
 * lantern, 4 the right lantern and a pale ghost. With `free` the kettles go, and so do the two
 * ghosts above them. Windows, lanterns, candles and ghosts come after the `light` that dims the
 * scene. Each lantern is hung at the exact place and size of a plain pumpkin, so the two must be
 * moved together.
 */
import {
  air,
  fade,
  flat,
  glow,
  ground,
  hang,
  INK,
  light,
  line,
  lit,
  moon,
  mouse,
  move,
  piece,
  planks,
  ridge,
  rod,
  round,
  scene,
  silhouette,
  sky,
  stand,
  stars,
  states,
  steam,
  thing,
} from "#drawings/scene";
import { kettle } from "#scenes/halloween_event_location_cauldron";

/**
 * Position and size of each window in the hut's own coordinates. The scene moves the hut by 86 and
 * lights the windows later, outside `hut`, so it adds the same 86 itself: x 66 becomes 152 and 118
 * becomes 204. `spook` cuts the list, so 0 lights none, 1 the left one, and 2 or more both.
 */
const WINDOWS = [
  [66, 124, 12],
  [118, 124, 12],
];

/** The hut. Its chimney smokes when it is cosy inside. */
const hut = (spook: number): string =>
  [
    ...[74, 110].map(
      x =>
        rod(
          `M${x} 138l8 14-8 14M${x} 166l-14 5M${x} 166l-3 7M${x} 166l11 5`,
          4,
          "#cc8a1d",
          "#ffeaa2",
        ) + piece(`M${x - 9} 134h18l-3 12q-6 5-11 0z`, "fur", { line: 1.6 }),
    ),
    piece("M112 26h16v44h-16z", "iron"),
    spook > 2
      ? steam([
          [120, 18, 6],
          [128, 8, 8],
        ])
      : "",
    piece("M44 84h90l-6 54H52z", "wood", { inside: planks(40, 84, 100, 54, 9, true) }),
    piece("M28 92q26-12 34-38 6-26 40-32 6 22 22 40t32 28q-60 12-128 2z", "petal", {
      inside: line("M46 80q50 10 96 0M60 60q34 8 66 0", INK, 1, 0.35),
    }),
    piece("M82 138v-26a10 10 0 0 1 20 0v26z", "night"),
  ].join("");

/**
 * Drawn around its own foot at 0, 0 with its head near y -86, then moved to `x`, `foot` and
 * scaled. A `size` of 90 would be full scale; 38 gives about 0.42. The first colour also tints the
 * glow, and the face comes last so that it lies on the body.
 */
const ghost = (x: number, foot: number, size: number, colours: [string, string]): string =>
  move(
    glow(0, -44, 60, colours[0], 0.5) +
      fade(
        "M-12 0q-4-10 2-18-18-10-16-36 2-30 28-32 28 2 28 32 0 22-12 32-10 8 0 22-14-2-18-8-6 8-12 8z",
        colours,
      ) +
      flat(round(-6, -56, 4, 6) + round(10, -56, 4, 6) + round(2, -40, 5, 7), "#1f4a1c"),
    x,
    foot,
    size / 90,
  );

/**
 * A hut on hen's legs, and before it a small witch between her two kettles.
 * `spook`: the more the armed cheese frightens, the more windows and lanterns shine. `free`: the
 * kettles are those that a screen lays over the picture. `incense`: its candles burn.
 */
export default states(
  { spook: [2, 0, 1, 3, 4], free: [false, true], incense: [false, true] },
  ({ spook, free, incense }) =>
    scene(
      sky("#1f1848", "#5a3578", "#d0708a"),
      stars(8, 40, 90),
      moon(138, 40, 14),
      ridge("hills", 4, 92, 32, "#472a66", "#3a2156"),
      air("#c06a8a", 90, 0.35),
      silhouette("dead-wood", "#33204e", 304, 140, 64),
      silhouette("graveyard", "#3a2456", 44, 142, 46),
      ground(
        [
          [-10, 148],
          [120, 140],
          [360, 150],
        ],
        ["#5f3c70", "#2e1c42"],
      ),
      move(hut(spook), 86, 0),
      ground(
        [
          [-10, 180],
          [150, 174],
          [360, 184],
        ],
        ["#6a447c", "#24143a"],
        "#a878b0",
      ),
      free ? "" : kettle(86, 202, 92, "cheese") + kettle(264, 202, 92, "potion"),
      // The witch's spoon.
      rod("M150 128l18 66", 3.4, "#8f5730", "#e9ba8a"),
      mouse("iron", 176, 208, 60, { hat: thing("pointy-hat", "petal") }, "learned"),
      stand("pumpkin", "ember", 16, 208, 30),
      stand("pumpkin", "ember", 334, 206, 32),
      light(176, 186, 280, "#0c0624", 0.5),
      ...WINDOWS.slice(0, spook).map(([x = 0, y = 0, size = 0]) => lit(x + 86, y, size)),
      spook > 2
        ? glow(16, 196, 30, "#ffae3a", 0.6) + hang("pumpkin-lantern", "ember", 16, 208, 30)
        : "",
      spook > 3
        ? glow(334, 194, 30, "#ffae3a", 0.6) +
            hang("pumpkin-lantern", "ember", 334, 206, 32) +
            ghost(278, 92, 38, ["#e8e0ff", "#b8a8e8"])
        : "",
      incense
        ? [38, 120, 240]
            .map(x => glow(x, 62, 30, "#ffd24a", 0.75) + hang("candle-flame", "bone", x, 76, 26))
            .join("")
        : "",
      free
        ? ""
        : ghost(86, 122, 52, ["#b8f47a", "#6ac84a"]) + ghost(264, 122, 46, ["#e0b0ff", "#9a5ad8"]),
    ),
);
