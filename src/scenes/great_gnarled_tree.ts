import {
  cast,
  climbing,
  flat,
  ground,
  line,
  lit,
  mirror,
  mouse,
  peep,
  piece,
  rod,
  round,
  scene,
  silhouette,
  stand,
  states,
  thing,
  walking,
  wood,
} from "#drawings/scene";
import { land } from "#scenes/parts/land";

/** In a tree as old as the wood a whole village lives; somebody climbs home. */
export default states({}, () =>
  scene(
    land("great_gnarled_tree", 5),
    wood("#84aa80", 50, 144, 80),
    wood("#84aa80", 306, 144, 84),
    cast(176, 182, 130, 70),
    piece("M70 192q38-8 44-44 4-30-4-62h106q-10 32-4 62 8 36 46 44z", "wood", {
      inside: line(
        "M134 90q10 40 0 92M166 90q6 16 2 26M188 140q-4 6-2 14M204 92q-8 30-4 46M212 168q4 10 14 16",
        "#3a2010",
        1.8,
        0.5,
      ),
    }),
    piece(
      "M16 96q-18-20 4-34 0-30 34-28 14-26 48-16 24-20 54-6 26-16 52 0 34-8 48 16 36-4 38 26 24 14 6 38-20 12-42 0-20 14-42 0-22 14-44-2-22 12-44 0-24 14-46 0-24 16-42 4-14 12-24 2z",
      "leaf",
    ),
    flat(
      round(60, 56, 5) +
        round(110, 40, 5) +
        round(162, 56, 5) +
        round(216, 40, 5) +
        round(262, 58, 5) +
        round(86, 80, 4) +
        round(240, 82, 4),
      "#fff0a0",
      0.8,
    ),
    // Doors and windows in the trunk.
    piece("M150 188v-28a15 15 0 0 1 30 0v28z", "cloth"),
    flat(round(174, 174, 1.8), "#ffe27a"),
    lit(150, 136, 12),
    lit(184, 122, 12),
    piece(round(196, 154, 11), "gold"),
    flat(round(196, 154, 8), "#3a2010"),
    peep(196, 156, 16, "bone"),
    rod("M112 96v100M124 96v100", 2.4, "#8f5730", "#e9ba8a"),
    line("M112 110h12M112 124h12M112 138h12M112 152h12M112 166h12M112 180h12", "#8f5730", 2.6),
    climbing("iron", 114, 164, 46),
    ground(
      [
        [-10, 192],
        [176, 186],
        [360, 194],
      ],
      ["#7fa85a", "#355a2a"],
      "#c8e090",
    ),
    stand("mushroom-house", "cloth", 286, 204, 46),
    mirror(
      walking("fur", 240, 212, 54, { hat: thing("hood", "leaf"), held: thing("basket", "gold") }),
      240,
    ),
    mouse("bone", 62, 212, 44, { hat: thing("flower-hat", "petal") }, "up"),
    silhouette("high-grass", "#1f3a1e", 12, 226, 46),
  ),
);
