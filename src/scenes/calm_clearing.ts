import {
  air,
  glow,
  ground,
  hang,
  line,
  mirror,
  mouse,
  rod,
  scene,
  silhouette,
  sky,
  sleeping,
  somebody,
  stand,
  states,
  steam,
  thing,
  wood,
} from "#drawings/scene";
import { tent } from "#scenes/parts/furniture";

/** Between old trees one hunter sleeps before his tent, and another keeps the fire. */
export default states({}, () =>
  scene(
    sky("#3c6f80", "#86b49c", "#f0e4ac"),
    glow(230, 70, 120, "#fff6cc", 0.7),
    wood("#7aa890", 70, 150, 110),
    wood("#7aa890", 180, 146, 90),
    wood("#7aa890", 300, 150, 110),
    air("#f0e4ac", 84, 0.4),
    ground(
      [
        [-10, 152],
        [170, 144],
        [360, 152],
      ],
      ["#7ca65a", "#44703a"],
    ),
    stand("pine-tree", "leaf", 34, 168, 108),
    stand("pine-tree", "leaf", 320, 166, 118),
    stand("pine-tree", "leaf", 274, 156, 70),
    stand("pine-tree", "leaf", 84, 154, 60),
    tent(172, 174, 96, 66, "bone"),
    ground(
      [
        [-10, 188],
        [170, 178],
        [360, 188],
      ],
      ["#8ab45e", "#3a6030"],
      "#d4ec98",
    ),
    sleeping("fur", 96, 208, 76, { hat: thing("phrygian-cap", "night") }),
    somebody(line("M82 148h8l-8 10h8M98 130h11l-11 13h11", "#ffffff", 2.4, 0.9)),
    glow(220, 190, 52, "#ffae4a", 0.65),
    stand("campfire", "ember", 220, 210, 42),
    steam([
      [222, 164, 4],
      [226, 154, 6],
      [222, 142, 7],
    ]),
    rod("M200 208l10-44M240 208l-10-44M206 168h28", 2.4, "#8f5730", "#e9ba8a"),
    hang("camp-cooking-pot", "iron", 220, 188, 20),
    mirror(
      mouse("iron", 274, 208, 58, {
        hat: thing("outback-hat", "leaf"),
        held: thing("spoon", "wood"),
      }),
      274,
    ),
    silhouette("high-grass", "#1f3a1e", 12, 226, 50),
    silhouette("high-grass", "#1f3a1e", 340, 228, 50),
  ),
);
