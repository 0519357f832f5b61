import {
  box,
  cloud,
  fade,
  glints,
  glow,
  ground,
  hang,
  line,
  mirror,
  mouse,
  piece,
  ridge,
  rod,
  scene,
  sky,
  somebody,
  stand,
  states,
  sunk,
  thing,
} from "#drawings/scene";
import { hut, totem } from "#scenes/parts/tribes";

/** On the blue shore a fisher of the tribe comes home in his canoe. */
export default states({}, () =>
  scene(
    sky("#3f98d8", "#9cdcec", "#eefaf0"),
    glow(60, 20, 130, "#ffffff", 0.7),
    cloud(130, 44, 50),
    cloud(280, 62, 40),
    ridge("hills", 9, 98, 22, "#8cc8b8"),
    fade(box(0, 120, 350, 100), ["#8ce4e8", "#2f9cc8", "#1c6ca0"]),
    glints(6, 0, 126, 350, 70),
    sunk(
      mouse("fur", 112, 150, 54, { hat: thing("feather", "ice") }) +
        piece("M58 132q6 8 20 8h70q14 0 20-10-2 26-20 30H80q-18-4-22-28z", "ice", {
          inside: line("M62 146q50 10 102 0", "#ffffff", 2.4, 0.8),
        }),
      112,
      156,
      126,
    ),
    rod("M140 126l26 40", 3, "#8f5730", "#e9ba8a"),
    somebody(hang("tropical-fish", "gold", 92, 142, 16)),
    ground(
      [
        [190, 232],
        [220, 168],
        [290, 146],
        [360, 140],
      ],
      ["#f4e0a4", "#c8a060"],
      "#ffffff",
    ),
    hut(304, 158, 64, "ice"),
    totem(250, 172, 76, ["ice", "night", "ice"]),
    stand("palm-tree", "leaf", 334, 166, 100),
    ground(
      [
        [130, 232],
        [200, 196],
        [280, 184],
        [360, 186],
      ],
      ["#fbeebc", "#c09858"],
      "#fffbe8",
    ),
    mirror(
      mouse("iron", 270, 210, 56, {
        hat: thing("tribal-mask", "ice"),
        held: thing("harpoon-trident", "ice"),
      }),
      270,
    ),
    somebody(hang("sea-star", "ember", 320, 212, 18), hang("spiral-shell", "petal", 222, 210, 16)),
  ),
);
