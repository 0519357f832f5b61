/*
 * Draws a quarry in which only the spice changes: it sets the canyon, and its place in `SPICES`
 * says how strongly the rock glows. The rock, its light and the chips come first, then the ground
 * hides the foot of the rock, and rails, wagon and mice follow in front.
 */
import {
  flat,
  glow,
  ground,
  hang,
  INK,
  line,
  mirror,
  piece,
  rod,
  scene,
  silhouette,
  stand,
  states,
  thing,
  walking,
} from "#drawings/scene";
import { canyon, SPICES } from "#scenes/parts/canyon";

/**
 * Closed outlines in the coordinates of the whole picture, not of the rock. If the rock is moved,
 * these have to move too.
 */
const CORN = [
  "M132 118l10-6 8 8-8 8z",
  "M196 96l9-7 9 7-9 9z",
  "M228 132l8-6 8 6-7 9z",
  "M164 142l8-6 8 7-9 8z",
  "M210 160l9-6 7 8-8 7z",
  "M148 168l8-7 9 6-8 9z",
];

/**
 * Mice break crisp golden chips out of the red rock and bring them away on rails.
 * `spice`: that of the armed cheese; the hotter, the more the rock glows.
 */
export default states({ spice: SPICES }, ({ spice }) => {
  const heat = SPICES.indexOf(spice);
  // The mildest spice, at 0, gives no glow. At 1 it has a radius of 70 and an opacity of 0.28.
  // From 2 on bright cracks join it, 2.2 wide at first and 0.6 wider with each step. The chips are
  // painted after both, so the light does not cover them.
  return scene(
    canyon(spice, 2),
    piece("M86 184l10-52 22-20 8-34 40-10 24-18 36 14 16 34 26 16 8 70z", "ember", {
      inside:
        line(
          "M126 78l10 34-16 26M166 68l4 30 26 10M226 64l-8 36 20 20M96 132l28 10 6 40M250 116l-22 24 10 40",
          INK,
          1.2,
          0.35,
        ) + flat("M226 64l16 34 26 16 8 70h-30l-10-44-22-30z", "#4a1608", 0.3),
    }),
    heat > 0 ? glow(186, 130, 60 + heat * 10, "#ffb43a", 0.15 + heat * 0.13) : "",
    heat > 1
      ? line("M120 138l20 14 12 28M230 104l-12 24 14 30 -6 24", "#ffd25a", 1 + heat * 0.6)
      : "",
    ...CORN.map(d => piece(d, "gold", { line: 1.3 })),
    // A gallows with a bucket on its rope.
    rod("M278 182V66h-44M278 88l-20-22", 5, "#8f5730", "#e9ba8a"),
    line("M238 68v52", "#5e3518", 1.6),
    hang("empty-metal-bucket", "iron", 238, 140, 22),
    ground(
      [
        [-10, 180],
        [170, 176],
        [360, 182],
      ],
      ["#c8743e", "#7c3c20"],
      "#f6b888",
    ),
    line("M-10 204h370M-10 212h370", "#3a2418", 2.4),
    line(
      "M10 202l-4 12M50 202l-4 12M90 202l-4 12M130 202l-4 12M170 202l-4 12M210 202l-4 12M250 202l-4 12M290 202l-4 12M330 202l-4 12",
      "#6a4328",
      3,
    ),
    walking("fur", 70, 196, 58, {
      hat: thing("mining-helmet", "gold"),
      held: thing("war-pick", "iron"),
    }),
    stand("mine-wagon", "wood", 212, 210, 62),
    hang("nachos", "gold", 212, 180, 34),
    mirror(walking("iron", 284, 208, 56, { hat: thing("mining-helmet", "gold") }), 284),
    silhouette("stone-pile", "#3a140c", 22, 226, 50),
  );
});
