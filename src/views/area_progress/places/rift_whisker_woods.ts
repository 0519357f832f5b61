/*
 * Shows the three rage levels on one line, pulsing red as soon as any one of them is exactly 50.
 */
import { readRiftWhiskerWoods } from "#models/locationStats/rift_whisker_woods";
import { type MakeFace, RED_PULSE, told } from "#views/area_progress/face";

const FULL_RAGE = 50;

export const face: MakeFace = told(readRiftWhiskerWoods, ({ rage_levels }) => {
  const { clearing, tree, lagoon } = rage_levels;
  return {
    lines: [`Rage: ${clearing} / ${tree} / ${lagoon}`],
    className: [clearing, tree, lagoon].includes(FULL_RAGE) ? RED_PULSE : "",
  };
});
