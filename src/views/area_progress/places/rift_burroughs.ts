/*
 * Shows collected canisters while the mist is off at zero, and the mist level otherwise. A level
 * of 0 with the mist on still gets the bar, as 0/20.
 */
import { readRiftBurroughs } from "#models/locationStats/rift_burroughs";
import { countOf, type MakeFace, RED_PULSE, told } from "#views/area_progress/face";

const FULL_MIST = 20;

export const face: MakeFace = told(readRiftBurroughs, ({ mist_level, mist_on }, user) => {
  if (mist_level === 0 && !mist_on) {
    const item = "mist_canister_stat_item";
    return { lines: [`Canisters Collected: ${countOf(user, item)}`], item };
  }
  if (mist_level >= FULL_MIST) return { lines: ["Mist level", "MAXED!"], className: RED_PULSE };
  return {
    lines: ["Mist level", `${mist_level}/${FULL_MIST}`],
    progress: [mist_level, FULL_MIST],
  };
});
