/*
 * Turns the chamber state into a face. The entrance and acolyte chambers return early, so the
 * portal test and the countdown apply to the other chambers alone.
 */
import { readRiftBristleWoods } from "#models/locationStats/rift_bristle_woods";
import { ENDLESS_RED_PULSE, type MakeFace, told } from "#views/area_progress/face";

export const face: MakeFace = told(readRiftBristleWoods, stats => {
  const { chamber_type, chamber_name, minigame, progress_remaining, progress_goal } = stats;
  if (chamber_type === "entrance_chamber") return { lines: ["Enter the Rift Acolyte Tower!"] };
  if (chamber_type === "acolyte_chamber") {
    const { acolyte_status, obelisk_charge, obelisk_max } = minigame.acolyte_chamber;
    if (acolyte_status === "obelisk_full") return { lines: ["Catch the Acolyte!"] };
    return {
      lines: [chamber_name, `${obelisk_charge}/${obelisk_max}`],
      progress: [obelisk_charge, obelisk_max],
    };
  }
  // Tested before the counter below, so that line never reads 0/50 for a finished chamber.
  if (progress_remaining === 0) return { lines: ["Pick a Portal!"], className: ENDLESS_RED_PULSE };
  return { lines: [chamber_name, `${progress_remaining}/${progress_goal}`] };
});
