/*
 * Draws a ship whose `speed` decides both the flames at its stern and the number of steam puffs.
 * The parts are joined from back to front into one string, which is then set in the water.
 */
import {
  flat,
  INK,
  line,
  mouse,
  piece,
  rod,
  round,
  states,
  steam,
  sunk,
  thing,
} from "#drawings/scene";
import { bunting } from "#scenes/parts/tribes";

/**
 * The flames grow towards the left from x 10, where the hull, drawn later, covers their root.
 */
const FLAMES: Record<number, string> = {
  1: "",
  2: piece("M10 98q-12-2-18 4 6 8 18 5z", "ember"),
  3:
    piece("M10 94q-22-4-34 6 14 14 34 9z", "ember") + flat("M8 97q-12-1-18 4 8 6 18 3z", "#ffe27a"),
  4:
    piece("M10 90q-34-10-56 4 10 2 14 6-10 2-14 8 30 12 56 2z", "ember") +
    flat("M8 95q-22-4-34 4 16 8 34 4z", "#ffe27a"),
};

/**
 * `slice` takes as many puffs as `speed`, from the small one at the funnels to the large one
 * farthest off: 2 keeps the radii 7 and 9. A speed without a flame entry would add nothing, as
 * `join` turns undefined into an empty string.
 */
const ship = (speed: number): string =>
  [
    FLAMES[speed],
    steam(
      [
        [66, 18, 7],
        [56, 10, 9],
        [42, 4, 11],
        [24, 0, 13],
      ].slice(0, speed) as [number, number, number][],
    ),
    rod("M132 60V22", 3, "#8f5730", "#e9ba8a"),
    bunting(76, 132, 24, ["#d5493f", "#f0bd4a", "#4a9cc8"]),
    piece("M62 54V26h14v28zM84 54V30h13v24z", "cloth", {
      inside: flat("M56 34h46v6H56z", "#fff6e2"),
    }),
    piece("M42 70V52h70l8 18z", "bone"),
    flat([50, 62, 74, 86, 98].map(x => round(x, 61, 3.4)).join(""), "#4a9cc8"),
    piece("M28 86V68h98l8 18z", "bone"),
    flat([38, 52, 66, 80, 94, 108].map(x => `M${x} 73h8v7h-8z`).join(""), "#ffd978"),
    piece("M6 84h142l14-8q-4 26-22 38H22Q8 104 6 84z", "cloth", {
      inside: flat("M0 84h170v8H0z", "#fff6e2") + line("M10 102h140", INK, 1, 0.3),
    }),
    mouse("fur", 136, 84, 30, { hat: thing("captain-hat-profile", "night") }),
  ].join("");

/** A cruise ship full of light, 170 wide. `speed`: what helps it along, from steam alone to a monkey's fireworks. */
export default states(
  { speed: [1, 2, 3, 4] },
  ({ speed }) => sunk(ship(speed), 80, 108, 130),
  [170, 120],
);
