/*
 * Draws the mouse, the boat and the float alone on a small canvas, where only the rod changes.
 */
import { flat, move, piece, planks, round, states, thing } from "#drawings/scene";
import { angler } from "#scenes/parts/angler";

const hull =
  piece("M4 40h106q-6 26-22 30H26Q8 64 4 40z", "wood", {
    inside: planks(0, 40, 120, 30, 9, true),
  }) + flat("M12 40h90l-4 5H16z", "#3a2010");

/**
 * The keys are the values of `rod`. The tip at 30 and the depth of 80 meet the float at 110.
 */
const RODS = {
  wood: [2, "#8f5730", "#e9ba8a"],
  carbon: [2.8, "#3a4250", "#9fb0c8"],
} as const;

/** A mouse fishes from a boat. 150 × 120. `rod`: of wood, or of something better. */
export default states(
  { rod: ["wood", "carbon"] },
  ({ rod: made }) =>
    [
      angler("fur", 54, 92, 62, {
        hat: thing("outback-hat", "leaf"),
        tip: [116, 30],
        depth: 80,
        made: RODS[made],
      }),
      move(hull, 2, 44),
      flat(round(118, 110, 3.6), "#d5493f"),
    ].join(""),
  [150, 120],
);
