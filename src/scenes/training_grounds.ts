import {
  cast,
  cloud,
  flat,
  ground,
  INK,
  line,
  mirror,
  mouse,
  piece,
  rod,
  round,
  scene,
  silhouette,
  stand,
  states,
  thing,
  walking,
} from "#drawings/scene";
import { land } from "#scenes/parts/land";

/** Under the red gate a master lets his pupils hit a figure of straw. */
export default states({}, () =>
  scene(
    land("training_grounds", 6),
    cloud(230, 40, 50),
    silhouette("pagoda", "#c8b0c8", 60, 146, 56),
    stand("oak", "petal", 318, 156, 74),
    stand("oak", "petal", 36, 160, 66),
    cast(190, 170, 130, 50),
    rod("M132 162V74M248 162V74", 11, "#b8402e", "#f08a70"),
    piece("M124 170h16v-9h-16zM240 170h16v-9h-16z", "iron"),
    piece("M118 92h144v10H118z", "cloth"),
    piece("M100 62q90 16 180 0l6 12q-96 16-192 0z", "cloth"),
    piece("M98 54q92 16 184 0l4 9q-96 16-192 0z", "night"),
    piece("M180 74h20v20h-20z", "gold"),
    ground(
      [
        [-10, 184],
        [170, 174],
        [360, 186],
      ],
      ["#e0d0a0", "#8fa050"],
      "#f8ecc8",
    ),
    // The figure of straw.
    rod("M190 206v-58M168 166h44", 6, "#8f5730", "#e9ba8a"),
    piece("M174 158h32l4 32h-40z", "gold", {
      inside: line("M180 158v32M188 158v32M196 158v32M172 174h38", "#8a5c14", 1.4, 0.7),
    }),
    piece(round(190, 146, 12), "gold"),
    flat("M184 143h3v3h-3zM193 143h3v3h-3z", INK),
    line("M185 152l3-2 3 2 3-2 3 2", INK, 1.4),
    piece("M174 156q16 6 32 0v5q-16 6-32 0z", "cloth", { line: 1.2 }),
    walking("fur", 130, 208, 58, { hat: thing("ninja-mask", "cloth"), held: thing("bo", "wood") }),
    mirror(
      walking("iron", 246, 208, 56, {
        hat: thing("ninja-mask", "night"),
        held: thing("bo", "wood"),
      }),
      246,
    ),
    mouse("bone", 62, 208, 62, { beard: thing("beard", "bone") }, "learned"),
    silhouette("fern", "#2f5a28", 330, 228, 56),
  ),
);
