/*
 * Draws the harvest of spices, with the chosen spice setting the canyon and the heat of the field.
 * That heat is the place of the spice in `SPICES`, so the order of that list matters here. Bushes,
 * peppers and flames lie between two strips of ground, and the mice and their full cart are
 * painted in front.
 */
import {
  glow,
  ground,
  hang,
  mirror,
  mouse,
  move,
  scene,
  shadow,
  stand,
  states,
  thing,
  walking,
} from "#drawings/scene";
import { canyon, SPICES } from "#scenes/parts/canyon";

/**
 * Between thorns and peppers two mice bring in the spices.
 * `spice`: that of the armed cheese; the hotter, the more peppers, and at last they burn.
 */
export default states({ spice: SPICES }, ({ spice }) => {
  const heat = SPICES.indexOf(spice);
  return scene(
    canyon(spice, 9),
    stand("cactus", "leaf", 300, 152, 62),
    stand("cactus", "leaf", 40, 150, 46),
    ground(
      [
        [-10, 160],
        [150, 152],
        [360, 160],
      ],
      ["#d98a50", "#a05a30"],
      "#ffca94",
    ),
    // Rows of bushes.
    ...[0, 1, 2, 3, 4].map(index => {
      // The five bushes stand at 60, 118, 176, 234 and 292. The flames further down repeat this
      // sum for the first, third and fifth, so both must change together.
      const x = 60 + index * 58;
      // The mildest spice already gives the first bush its peppers, and a heat of 2 fills the
      // first three. From a heat of 3 the second pepper of each pair is ember.
      return (
        stand("high-grass", "leaf", x, 176, 34) +
        (index <= heat
          ? hang("chili-pepper", "cloth", x - 6, 170, 20) +
            hang("chili-pepper", heat > 2 ? "ember" : "cloth", x + 9, 163, 18)
          : "")
      );
    }),
    heat === 4
      ? [0, 2, 4]
          .map(
            index =>
              glow(60 + index * 58, 158, 34, "#ffb02a", 0.7) +
              hang("flame", "ember", 62 + index * 58, 160, 24),
          )
          .join("")
      : "",
    ground(
      [
        [-10, 186],
        [170, 180],
        [360, 190],
      ],
      ["#c8743e", "#7c3c20"],
      "#f6b888",
    ),
    walking("fur", 112, 208, 62, {
      hat: thing("western-hat", "wood"),
      held: thing("basket", "gold"),
    }),
    // The cart is full.
    shadow(214, 210, 56),
    move(hang("wheelbarrow", "wood", 0, 0, 70), 216, 218, 1, -20),
    hang("chili-pepper", "cloth", 206, 184, 26),
    hang("chili-pepper", "ember", 226, 182, 26),
    hang("bell-pepper", "gold", 216, 178, 18),
    mirror(mouse("iron", 286, 210, 56, { hat: thing("skimmer-hat", "gold") }), 286),
  );
});
