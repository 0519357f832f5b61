import {
  air,
  glow,
  ground,
  light,
  mirror,
  moon,
  mouse,
  ridge,
  scene,
  sky,
  stand,
  stars,
  states,
  thing,
  walking,
} from "#drawings/scene";
import { torch } from "#scenes/parts/furniture";
import { hut, totem } from "#scenes/parts/tribes";

/** Among red dunes the tribe drums and dances round its fire. */
export default states({}, () =>
  scene(
    sky("#4a1c44", "#b8483c", "#ffa860"),
    stars(6, 26, 60),
    moon(70, 40, 14),
    ridge("hills", 4, 90, 36, "#b85438"),
    air("#ffa860", 88, 0.4),
    ground(
      [
        [-10, 150],
        [110, 134],
        [230, 148],
        [360, 132],
      ],
      ["#d86c40", "#943a24"],
    ),
    hut(54, 164, 64, "cloth"),
    hut(304, 156, 60, "cloth"),
    totem(116, 168, 84, ["cloth", "night", "cloth"]),
    totem(250, 168, 84, ["night", "cloth", "night"]),
    ground(
      [
        [-10, 186],
        [180, 176],
        [360, 186],
      ],
      ["#e07c48", "#7c2c1c"],
      "#ffc088",
    ),
    glow(184, 176, 90, "#ffb040", 0.7),
    stand("campfire", "ember", 184, 204, 62),
    walking("fur", 128, 208, 62, {
      hat: thing("tribal-mask", "cloth"),
      held: thing("stone-axe", "iron"),
    }),
    mirror(
      walking("iron", 242, 208, 60, {
        hat: thing("tribal-mask", "night"),
        held: thing("stone-axe", "iron"),
      }),
      242,
    ),
    mouse("bone", 62, 212, 54, { hat: thing("feather", "cloth"), hugged: thing("drum", "cloth") }),
    mirror(
      mouse("fur", 306, 212, 48, {
        hat: thing("feather", "cloth"),
        hugged: thing("maracas", "ember"),
      }),
      306,
    ),
    light(184, 170, 270, "#240818", 0.4),
    torch(22, 190, 22),
    torch(329, 188, 22),
  ),
);
