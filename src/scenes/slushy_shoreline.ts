/*
 * Draws a single winter shore with a ship coming in, painted from back to front. The ship is made
 * once in its own coordinates, then moved by 108, 70 and set in the water before the nearer floes
 * and the snowy ground are laid over it. Flakes come last. The sentry on the right gives 236 both
 * to `walking` and to `mirror`, so change the two together.
 */
import {
  air,
  box,
  fade,
  flat,
  glints,
  glow,
  ground,
  INK,
  mirror,
  mouse,
  move,
  piece,
  planks,
  ridge,
  rod,
  round,
  scene,
  sky,
  stand,
  states,
  sunk,
  thing,
  walking,
} from "#drawings/scene";
import { snowfall, snowyPine } from "#scenes/parts/winter";

/**
 * Mast, sail, hull and shields, in that order, so each covers the one behind. The mast at x 74
 * lands at 182 after the move, the same x that `sunk` is given. Shields alternate iron and gold
 * from the left, and at y 62 they overlap the rim at 56.
 */
const longship = [
  rod("M74 60V-6", 4, "#8f5730", "#e9ba8a"),
  piece("M40 0h68q8 22-2 44H44q-12-20-4-44z", "cloth", {
    inside: flat("M54 0h13v46H52zM82 0h13v46H84z", "#fff6e2", 0.9),
  }),
  piece(
    "M-6 30q-14-10-6-24 8-6 14 2-4 2-4 8 4 32 30 40h92q28-8 32-34 0-10-8-10 4-12 16-4 6 12-4 28-10 46-42 54H34Q4 82-6 30z",
    "wood",
    { inside: planks(-10, 52, 180, 50, 8, true) },
  ),
  ...[36, 58, 80, 102].map(
    (x, index) =>
      piece(round(x, 62, 9), index % 2 ? "gold" : "iron", { line: 1.3 }) +
      flat(round(x, 62, 2.6), INK),
  ),
].join("");

/** Between ice floes the longship of the frost mice lands, and a sentry in the snow has seen it. */
export default states({}, () =>
  scene(
    sky("#5088c4", "#a8d0e8", "#f4f4ec"),
    glow(60, 20, 130, "#ffffff", 0.7),
    ridge("peaks", 6, 72, 54, "#cce0f0", "#b4cee4"),
    air("#f4f8fc", 82, 0.5),
    fade(box(0, 122, 350, 100), ["#7cc0d8", "#2f78a4", "#1c4f80"]),
    glints(4, 0, 126, 350, 60),
    piece("M14 146l20-8 40 2 14 8-16 7H28z", "snow"),
    piece("M284 142l16-8 34 2 20 8-10 7h-48z", "snow"),
    piece("M300 130l8-14 12 6 8 10z", "ice"),
    sunk(move(longship, 108, 70), 182, 150, 150),
    piece("M96 176l14-7 34 1 12 7-12 6h-36z", "snow"),
    piece("M256 184l16-8 36 1 14 8-14 6h-40z", "snow"),
    ground(
      [
        [-10, 172],
        [60, 168],
        [130, 198],
        [230, 206],
        [360, 190],
      ],
      ["#ffffff", "#b0c8ea"],
      "#ffffff",
    ),
    snowyPine(26, 184, 62),
    mouse("fur", 78, 208, 62, {
      hat: thing("winter-hat", "cloth"),
      held: thing("hunting-horn", "gold"),
    }),
    stand("wooden-crate", "wood", 286, 212, 36),
    stand("barrel", "wood", 322, 212, 34),
    mirror(
      walking("bone", 236, 214, 52, {
        hat: thing("viking-helmet", "iron"),
        held: thing("fish-bucket", "iron"),
      }),
      236,
    ),
    snowfall,
  ),
);
