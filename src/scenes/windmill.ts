import {
  cast,
  cloud,
  ground,
  line,
  move,
  scene,
  silhouette,
  stand,
  states,
  thing,
  walking,
} from "#drawings/scene";
import { land } from "#scenes/parts/land";
import { mill, wheel } from "#scenes/parts/valley";

/**
 * A miller in a white hat brings his flour down from the mill.
 * `free`: the sails and the miller are left to a screen that turns them, round (126, 62).
 */
export default states({ free: [false, true] }, ({ free }) =>
  scene(
    land("windmill", 4),
    cloud(200, 50, 56),
    cloud(28, 34, 36),
    stand("pine-tree", "leaf", 26, 150, 46),
    stand("pine-tree", "leaf", 54, 146, 34),
    stand("pine-tree", "leaf", 328, 146, 44),
    cast(126, 178, 70, 70),
    move(mill, 66, 10, 0.6),
    free ? "" : move(wheel, 58, -6, 0.68),
    ground(
      [
        [-10, 184],
        [130, 176],
        [360, 188],
      ],
      ["#a4c862", "#5f8f35"],
      "#e2f0a4",
    ),
    line("M130 178q10 20 70 44M150 178q20 16 90 44", "#d8c890", 2, 0.7),
    stand("wheat", "gold", 26, 208, 44),
    stand("wheat", "gold", 58, 214, 36),
    stand("wheat", "gold", 330, 212, 48),
    free
      ? ""
      : walking("fur", 196, 208, 56, {
          hat: thing("chef-toque", "bone"),
          held: thing("flour", "bone"),
        }),
    silhouette("high-grass", "#3a5c1e", 8, 226, 40),
  ),
);
