/*
 * Shows the fort's phase and hit points; a phase other than night or dawn reads as "Day".
 */
import { readFortRox } from "#models/locationStats/fort_rox";
import { EMPTY_FACE, type MakeFace, told } from "#views/area_progress/face";

export const face: MakeFace = user => {
  // Without location stats the empty face is returned before the reader comes into play.
  if (!user.get("location_stats")) return EMPTY_FACE;
  const phases: Record<string, string> = { night: "Night", dawn: "Dawn" };
  return told(readFortRox, ({ current_phase, hp, max_hp }) => ({
    lines: [phases[current_phase] ?? "Day", `Hp: ${hp}/${max_hp}`],
    progress: [hp, max_hp],
  }))(user);
};
