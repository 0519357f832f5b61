/*
 * Shows the wave and streak for the early waves, and for wave 4 and the portal the wardens still
 * standing or the leader to capture.
 */
import { globals } from "#globals";
import { readDesertWarpath } from "#models/locationStats/desert_warpath";
import { EMPTY_FACE, type MakeFace, told } from "#views/area_progress/face";

export const face: MakeFace = told(readDesertWarpath, ({ wave, streak_count, wave_population }) => {
  const guard = globals.objectFactory.getMouseByType("desert_elite_gaurd")?.get("mouse_id");
  // Keyed by mouse id, so a count of 0 or no entry selects the leader text.
  const wardens = wave_population[guard ?? ""];
  const defence = (leader: string) =>
    wardens ? `Theurgy Wardens: ${wardens}` : `Capture the ${leader} Mouse!`;
  // Handled ahead of the numeric comparison because this wave is a string.
  if (wave === "portal") return { lines: ["Fiery Warpath", defence("Artillery Commander")] };
  if (wave < 4) return { lines: ["Fiery Warpath", `Wave: ${wave}`, `Streak: ${streak_count}`] };
  return wave === 4 ? { lines: ["Wave 4", defence("Warmonger")] } : EMPTY_FACE;
});
