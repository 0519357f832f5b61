import { flat, mirror, round, states, thing, walking } from "#drawings/scene";

/** A grubling of the hungry pack, 60 × 54, on its way to the left with dust behind it. */
export default states(
  { fur: ["fur", "bone"] },
  ({ fur }) =>
    flat(round(46, 44, 7, 6) + round(54, 46, 5, 4) + round(51, 39, 4), "#fff0cc", 0.8) +
    mirror(walking(fur, 26, 51, 44, { hat: thing("hood", "gold") }), 26),
  [60, 54],
);
