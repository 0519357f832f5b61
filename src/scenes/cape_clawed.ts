import {
  box,
  cloud,
  fade,
  glints,
  glow,
  ground,
  mirror,
  mouse,
  ridge,
  scene,
  silhouette,
  sky,
  stand,
  states,
  thing,
  walking,
} from "#drawings/scene";
import { hut, totem } from "#scenes/parts/tribes";

/** At the cape three tribes have their common market; a traveller greets the chief. */
export default states({}, () =>
  scene(
    sky("#4aa8d0", "#a4dce0", "#fdf2c8"),
    glow(40, 20, 140, "#ffffff", 0.7),
    cloud(200, 46, 52),
    ridge("hills", 5, 100, 22, "#a8cfb0"),
    fade(box(0, 124, 350, 40), ["#7fd4dc", "#2f98b8"]),
    glints(4, 0, 130, 350, 20),
    ground(
      [
        [-10, 150],
        [90, 142],
        [220, 150],
        [360, 138],
      ],
      ["#d8cc80", "#a8a04c"],
      "#f4ecb4",
    ),
    hut(74, 166, 66, "gold"),
    hut(286, 160, 60, "leaf"),
    hut(224, 154, 42, "cloth"),
    totem(158, 170, 92, ["ice", "gold", "cloth"]),
    stand("palm-tree", "leaf", 330, 160, 80),
    ground(
      [
        [-10, 186],
        [170, 176],
        [360, 186],
      ],
      ["#e8d890", "#8c9440"],
      "#fbf4c0",
    ),
    glow(206, 194, 40, "#ffb04a", 0.5),
    stand("campfire", "ember", 206, 208, 32),
    mirror(
      mouse("fur", 264, 208, 66, {
        hat: thing("tribal-mask", "gold"),
        held: thing("wizard-staff", "wood"),
      }),
      264,
    ),
    walking("iron", 112, 208, 60, {
      hat: thing("outback-hat", "leaf"),
      held: thing("gift-of-knowledge", "gold"),
    }),
    mouse("bone", 50, 210, 44, { hat: thing("feather", "cloth") }),
    silhouette("high-grass", "#5c6420", 336, 226, 42),
  ),
);
