/*
 * Paints a drowned temple behind a mouse on the sea floor, with the boat in one of three places.
 * The boat and the ruins are strings made once, when the module loads, and each state places them
 * anew. "surface" stands first in its list, so it is also what a missing or unknown `boat` shows.
 */
import {
  box,
  fade,
  flat,
  glow,
  hang,
  INK,
  line,
  mouse,
  move,
  peep,
  piece,
  rod,
  round,
  scene,
  silhouette,
  sky,
  stand,
  states,
  thing,
} from "../scene.ts";

/**
 * The bow is on the right, where the lamp is. The hull covers the lower ends of periscope and
 * tower, so it has to follow them. At this place its middle lies near y 144, and the scene lifts
 * it from there: by 72 to about 72, where the waves are, or by 20 to dive.
 */
const submarine = move(
  [
    rod("M62 6V-12h14", 5, "#cc8a1d", "#ffeaa2"),
    piece("M46 8h36l4 14H42z", "gold"),
    piece("M4 44q4-28 56-28 54 0 62 28-8 28-62 28-52 0-56-28z", "gold", {
      inside: line("M28 22q-8 22 0 46M98 22q8 22 0 46", INK, 1.2, 0.5),
    }),
    piece("M4 44l-16-18 4 18-4 18z", "cloth"),
    ...[46, 74].map(x => piece(round(x, 42, 11), "iron") + flat(round(x, 42, 8), "#9ae4f4")),
    peep(74, 44, 15, "fur"),
    flat(round(108, 40, 5), "#fff6b0"),
  ].join(""),
  150,
  104,
  0.9,
);

/**
 * All feet stand at 206, a little below the edge of the sand, which the scene paints later and
 * which buries them. The gold beam follows wall and roof to cover the seam between them.
 */
const ruins = [
  piece("M232 206v-62h74v62z", "bone", {
    inside: line("M244 146v60M258 146v60M272 146v60M286 146v60", INK, 1.2, 0.4),
  }),
  piece("M222 146l46-30 48 30z", "bone"),
  piece("M222 144h96v8h-96z", "gold"),
  piece("M36 206v-40l10 6 10-8v42z", "bone"),
  piece("M70 206v-58h18v58z", "bone", { inside: line("M76 148v58M82 148v58", INK, 1, 0.35) }),
  piece("M66 142h26v8H66z", "bone"),
].join("");

/**
 * Over a drowned temple a mouse in a golden boat looks for its gate.
 * `boat`: at the surface, below it, or none, for a screen that has its own.
 */
export default states({ boat: ["surface", "diving", "none"] }, ({ boat }) => {
  // Only this state has a sky and a wavy edge to the water; in both others water fills the whole
  // frame. The wave is written twice, as the top of the water and as its white line, and the two
  // must stay alike.
  const isUp = boat === "surface";
  return scene(
    isUp
      ? sky("#4fa0d4", "#a8dcec", "#f6f4dc") +
          glow(30, 10, 130, "#ffffff", 0.7) +
          silhouette("island", "#8fc0a8", 300, 70, 64)
      : "",
    fade(isUp ? "M-10 66q30-8 60 0t60 0 60 0 60 0 60 0 60 0V224H-10z" : box(-10, -10, 370, 234), [
      "#5fd0dc",
      "#2a8cb0",
      "#125080",
      "#0a2c54",
    ]),
    isUp ? line("M-10 66q30-8 60 0t60 0 60 0 60 0 60 0 60 0", "#ffffff", 2.2, 0.9) : "",
    flat("M40 60l60 160H20zM150 60l50 160h-70zM250 60l90 160h-80z", "#ffffff", 0.07),
    silhouette("greek-temple", "#2a7c9c", 150, 190, 66),
    ruins,
    fade("M-10 202q60-12 130-2t120-4 120 6v24H-10z", ["#d8c890", "#6a6a58"]),
    stand("algae", "leaf", 20, 212, 52),
    stand("coral", "cloth", 116, 210, 34),
    stand("coral", "petal", 330, 212, 40),
    stand("algae", "leaf", 206, 208, 34),
    hang("tropical-fish", "gold", 66, 118, 24),
    hang("tropical-fish", "cloth", 96, 134, 18),
    hang("tropical-fish", "gold", 314, 102, 20),
    isUp
      ? move(submarine, 0, -72) + line("M140 70q40 8 80 0t60 0", "#ffffff", 2, 0.8)
      : boat === "diving"
        ? glow(262, 142, 50, "#fff6b0", 0.5) + move(submarine, 0, -20)
        : "",
    mouse("iron", 164, 212, 50, {
      hat: thing("diving-helmet", "gold"),
      held: thing("trident", "gold"),
    }),
    flat(
      [
        [140, 150],
        [146, 138],
        [138, 126],
        [284, 92],
        [290, 80],
        [180, 160],
        [186, 148],
      ]
        .map(([x = 0, y = 0], index) => round(x, y, 2 + (index % 3)))
        .join(""),
      "#ffffff",
      0.55,
    ),
  );
});
