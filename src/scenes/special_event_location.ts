/*
 * Paints an evening fair from back to front, with a big wheel behind a tent and three mice before
 * them. The places of the cabins are worked out once and used for the spokes, the cabins and their
 * lights. The wheel's centre 232, 84 is written out again in each of its parts, so moving the
 * wheel means changing them all.
 */
import {
  air,
  cast,
  flat,
  glow,
  ground,
  INK,
  light,
  line,
  mirror,
  mouse,
  piece,
  ridge,
  rod,
  round,
  scene,
  sky,
  stars,
  states,
  thing,
  walking,
} from "#drawings/scene";
import { bunting } from "#scenes/parts/tribes";

const COLOURS = ["#d5493f", "#f0bd4a", "#4a9cc8", "#6fae4a", "#a060c0"];

/** In the evening the fair is open: mice ride the wheel, and one has won a balloon. */
export default states({}, () => {
  // One list for three uses keeps spokes, cabins and glows in line.
  const cabins = Array.from({ length: 8 }, (_, index) => {
    // Eight steps of 45 degrees, plus 0.2 radians, about 11 degrees, so that no cabin sits
    // straight above or beside the hub.
    const angle = (index * Math.PI) / 4 + 0.2;
    // Index 0 lands at about 293, 96. `as const` keeps the pair a tuple, so both numbers are known
    // to be there when it is taken apart.
    return [232 + 62 * Math.cos(angle), 84 + 62 * Math.sin(angle)] as const;
  });
  // The dark `light` follows the figures, and the glows of cabins and tent follow it, so the dusk
  // is not laid over them.
  return scene(
    sky("#2c2c78", "#8a5aa8", "#ffb48a"),
    stars(4, 34, 80),
    ridge("hills", 5, 98, 26, "#6a4a8c"),
    air("#ffb48a", 90, 0.35),
    ground(
      [
        [-10, 160],
        [176, 152],
        [360, 160],
      ],
      ["#6f9a54", "#3c5c3c"],
    ),
    // The big wheel.
    rod("M232 84L196 176M232 84l36 92", 7, "#7f8894", "#f2f4f7"),
    line(cabins.map(([x, y]) => `M232 84L${x.toFixed()} ${y.toFixed()}`).join(""), "#f2f4f7", 2.4),
    line(round(232, 84, 62), INK, 6),
    line(round(232, 84, 62), "#f0bd4a", 3.2),
    ...cabins.map(
      ([x, y], index) =>
        piece(
          `M${(x - 12).toFixed()} ${(y + 4).toFixed()}h24q-2 14-12 14t-12-14z`,
          (["cloth", "gold", "ice", "leaf"] as const)[index % 4] ?? "cloth",
          { line: 1.4 },
        ) + piece(`M${(x - 14).toFixed()} ${(y - 4).toFixed()}q14-14 28 0z`, "bone", { line: 1.4 }),
    ),
    piece(round(232, 84, 8), "gold"),
    // A tent with stripes.
    cast(82, 178, 100, 30),
    piece("M36 178v-50h92v50z", "cloth", {
      inside: flat("M50 120h14v60H50zM78 120h14v60H78zM106 120h14v60h-14z", "#fff6e2", 0.9),
    }),
    piece("M24 132q40-16 58-56 18 40 58 56-58 12-116 0z", "cloth", {
      inside: flat("M82 76l-30 60h18zM82 76l10 62h16z", "#fff6e2", 0.9),
    }),
    piece("M80 76V58l18 6-16 6z", "gold"),
    flat("M70 178v-30q12-12 24 0v30z", "#3a1020"),
    bunting(20, 170, 108, COLOURS),
    bunting(280, 360, 130, COLOURS),
    ground(
      [
        [-10, 188],
        [176, 180],
        [360, 190],
      ],
      ["#8aae5c", "#2c4a30"],
      "#d8ec9c",
    ),
    walking("fur", 80, 208, 62, {
      hat: thing("party-hat", "petal"),
      held: thing("balloons", "cloth"),
    }),
    mirror(
      mouse("iron", 250, 210, 54, {
        hat: thing("jester-hat", "gold"),
        held: thing("juggler", "ice"),
      }),
      250,
    ),
    mirror(
      mouse("bone", 306, 210, 50, {
        hat: thing("top-hat", "night"),
        held: thing("ice-cream-cone", "skin"),
      }),
      306,
    ),
    light(150, 140, 280, "#140c40", 0.3),
    ...cabins.map(([x, y]) => glow(x, y, 15, "#ffd27a", 0.55)),
    glow(82, 160, 40, "#ffc060", 0.5),
  );
});
