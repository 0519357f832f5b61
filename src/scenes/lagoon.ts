import {
  air,
  fade,
  flat,
  glints,
  glow,
  ground,
  INK,
  line,
  mirror,
  mouse,
  piece,
  round,
  scene,
  silhouette,
  sky,
  stand,
  states,
  sunk,
  thing,
  wood,
} from "#drawings/scene";
import { angler } from "#scenes/parts/angler";

/** Below a waterfall a nymph sings on her stone, and a hunter forgets his rod. */
export default states({}, () =>
  scene(
    sky("#4f9c9c", "#9cd0b4", "#f0f4c8"),
    glow(110, 30, 130, "#ffffff", 0.6),
    wood("#8cc0a0", 44, 140, 90),
    wood("#8cc0a0", 316, 140, 90),
    air("#f0f4c8", 70, 0.3),
    piece("M96 150l6-76 18-26 28-8 20 6 26-8 28 14 16 30 10 68z", "iron", {
      inside:
        line("M120 62l-6 80M236 66l4 76M104 104l14 4M232 110l16-4", INK, 1.2, 0.35) +
        flat("M100 56q30-18 70-12t70 6l10 14q-30-10-50-6t-46-4-54 12z", "#6aa84a"),
    }),
    fade("M148 46h56q8 50 4 106h-66q-2-56 6-106z", ["#ffffff", "#a8e4f4", "#e8fbff"]),
    line("M158 52q-2 50-4 96M176 50v98M194 52q4 50 4 96", "#ffffff", 2.4, 0.8),
    stand("willow-tree", "leaf", 40, 164, 96),
    stand("willow-tree", "leaf", 320, 162, 104),
    fade("M-10 148q100-10 190 0t180-2v78H-10z", ["#a8ecdc", "#3fa0a4", "#1f6070"]),
    flat(round(150, 152, 10, 5) + round(176, 154, 14, 6) + round(202, 152, 10, 5), "#ffffff", 0.9),
    glints(4, 20, 158, 300, 50),
    sunk(piece("M196 196q-6-26 20-30t44 4q20 6 14 26z", "iron"), 236, 190, 96),
    mirror(
      mouse("bone", 236, 172, 62, {
        hat: thing("lotus-flower", "petal"),
        hugged: thing("harp", "gold"),
      }),
      236,
    ),
    flat(round(206, 96, 3) + round(288, 108, 3), "#fff6c8"),
    line("M209 96v-14l8 3M291 108V94l8 3", "#fff6c8", 2),
    stand("lily-pads", "leaf", 160, 198, 36),
    ground(
      [
        [-10, 188],
        [60, 182],
        [120, 204],
        [150, 226],
      ],
      ["#8cbc5c", "#3c6a30"],
      "#d8f0a0",
    ),
    angler("fur", 64, 204, 58, {
      hat: thing("outback-hat", "wood"),
      look: "up",
      tip: [124, 166],
      depth: 34,
    }),
    silhouette("reed", "#1c4038", 326, 226, 56),
  ),
);
