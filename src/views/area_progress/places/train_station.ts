/*
 * Asks for a team first, then shows the current phase's task. Being off the train or in an
 * unlisted phase both end in the boarding prompt.
 */
import { readTrainStation } from "#models/locationStats/train_station";
import type { MakeFace } from "#views/area_progress/face";

export const face: MakeFace = user => {
  if (!user.get("has_hunting_team")) return { lines: ["Join a Team to Board a Train!"] };
  const phases: Record<string, string> = {
    supplies: "Collect Supplies!",
    boarding: "Defend the Train!",
    bridge_jump: "Make the Jump!",
  };
  const { train } = user.read("location_stats", readTrainStation);
  const phase = train.on_train && train.current_phase;
  return { lines: [(phase && phases[phase]) || "Board a Train!"] };
};
