/*
 * Paints a drowned temple with a mouse on the sea floor, in three variants that differ in the
 * water's surface and in the boat. The ruins are the same for each and are built once at load.
 * Sand is laid after them and covers the feet of the columns, then come plants, fish, boat, mouse
 * and bubbles.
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
  piece,
  round,
  scene,
  silhouette,
  sky,
  stand,
  states,
  thing,
} from "#drawings/scene";
import { submarine } from "#scenes/sunken_city_boat";

/**
 * `top` is a y, not a height: the foot is fixed at 210, so 146 gives a column 64 tall. The grooves
 * sit at 35 and 65 per cent of the width.
 */
const column = (x: number, top: number, width: number): string =>
  piece(`M${x} 210V${top}h${width}V210z`, "bone", {
    line: 1.5,
    inside: line(`M${x + width * 0.35} ${top}v90M${x + width * 0.65} ${top}v90`, INK, 1, 0.35),
  });

/**
 * Four columns 13 wide stand 19 apart, so the dark shows through gaps of 6. The gold beam comes
 * after them and hides their tops.
 */
const ruins = [
  // Between the columns it is dark.
  flat("M234 210v-64h70v64z", "#0c2a48"),
  ...[234, 253, 272, 291].map(x => column(x, 146, 13)),
  piece("M222 146l46-30 48 30z", "bone"),
  piece("M222 144h96v8h-96z", "gold"),
  // One column stands, and one is broken.
  column(72, 148, 16),
  piece("M66 142h28v8H66z", "bone"),
  piece("M40 210v-34l6-5 5 4 7-8v43z", "bone", {
    inside: line("M46 172v38M52 176v34", INK, 1, 0.35),
  }),
].join("");

/**
 * Over a drowned temple a mouse in a golden boat looks for its gate.
 * `boat`: at the surface or below it; "free" leaves the surface to a screen on which it moves.
 */
export default states({ boat: ["surface", "diving", "free"] }, ({ boat }) => {
  // True for "free" as well, which shows the same surface but gets no submarine below.
  const isUp = boat !== "diving";
  // When diving, the water fills the whole canvas and sky and wave line drop out. The boat then
  // sits at y 68 instead of 16, with a glow behind it.
  return scene(
    isUp
      ? sky("#4fa0d4", "#a8dcec", "#f6f4dc") +
          glow(30, 10, 130, "#ffffff", 0.7) +
          flat("M256 76q8-18 34-20 30-2 44 20z", "#8fc0a8") +
          silhouette("palm-tree", "#8fc0a8", 294, 60, 44)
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
    boat === "surface" ? move(submarine, 138, 16, 0.9) : "",
    boat === "diving" ? glow(262, 142, 50, "#fff6b0", 0.5) + move(submarine, 138, 68, 0.9) : "",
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
