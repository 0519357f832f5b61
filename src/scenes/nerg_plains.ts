import {
  air,
  flat,
  glow,
  ground,
  hang,
  LANDMARK,
  mirror,
  mouse,
  ridge,
  round,
  scene,
  silhouette,
  sky,
  states,
  thing,
  walking,
} from "#drawings/scene";
import { hut, totem } from "#scenes/parts/tribes";

/** In the high yellow grass hunters of the tribe stalk with spears. */
export default states({}, () =>
  scene(
    sky("#e8a84a", "#f8d480", "#fff6cc"),
    glow(284, 50, 130, "#fffbe0", 0.9),
    flat(round(284, 50, 18), "#fffbe6"),
    ridge("mesas", 7, 88, 38, "#dcb468"),
    air("#fff6cc", 90, 0.4),
    silhouette("oak", "#b88c3c", 120, 146, 50),
    LANDMARK,
    ground(
      [
        [-10, 150],
        [170, 142],
        [360, 150],
      ],
      ["#e4c45c", "#b08c34"],
    ),
    hut(54, 168, 76, "gold"),
    hut(128, 158, 50, "gold"),
    totem(312, 170, 86, ["gold", "wood", "gold"]),
    ...[20, 160, 196, 232, 268, 344].map(x => hang("wheat", "gold", x, 176, 34)),
    ground(
      [
        [-10, 188],
        [170, 180],
        [360, 188],
      ],
      ["#ecd068", "#9c7a28"],
      "#fff4b0",
    ),
    walking("fur", 132, 206, 62, {
      hat: thing("tribal-mask", "wood"),
      held: thing("stone-spear", "iron"),
    }),
    walking("iron", 206, 210, 56, {
      hat: thing("feather", "gold"),
      held: thing("stone-spear", "iron"),
    }),
    mirror(mouse("bone", 276, 208, 46, { held: thing("drum", "wood") }), 276),
    ...[30, 84, 168, 250, 322].map((x, index) =>
      silhouette("high-grass", index % 2 ? "#9c7424" : "#84601c", x, 228, 46),
    ),
  ),
);
