/*
 * Gives the land without its train, which `train_station.ts` draws over it.
 */
import { fade, flat, line, piece, rod, scene, stand, states } from "#drawings/scene";
import { canyon, hill, plain, rails } from "#scenes/parts/train";

/**
 * The cliffs come after the gorge and its river, whose sides they cover by a few units. The rails
 * stop at 102 and go on at 182, so the gap has to be changed in the cliffs, the rails and the
 * broken beams together.
 */
const gorge = [
  canyon,
  fade("M96 130h90v100H96z", ["#b9704a", "#6b3550"]),
  fade("M100 196q40-8 86 0v34h-86z", ["#8fd0e0", "#3d7fa0"]),
  piece("M-10 142h112l-8 24 10 26-8 40H-10z", "wood", {
    inside: flat("M-10 166h110v8H-10zM-10 196h110v8H-10z", "#8a4426", 0.5),
  }),
  piece("M360 142H182l8 26-10 24 10 40h170z", "wood", {
    inside: flat("M180 166h180v8H180zM180 196h180v8H180z", "#8a4426", 0.5),
  }),
  rod("M100 146l12 5-4 6", 4, "#8f5730", "#e9ba8a"),
  rod("M184 146l-14 6 4 7", 4, "#8f5730", "#e9ba8a"),
  line("M-10 143h112M182 143h178", "#7f8894", 2.6),
  stand("wooden-sign", "wood", 76, 142, 26),
  flat("M-10 220v-20l50 6 30 14zM360 220v-24l-40 10-24 14z", "#4a2418"),
].join("");

/** The land through which the train drives: a plain, or a canyon whose bridge is broken. */
export default states({ land: ["plain", "canyon"] }, ({ land }) =>
  scene(land === "canyon" ? gorge : [canyon, plain, rails(160), hill].join("")),
);
