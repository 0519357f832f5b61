/*
 * Maps the season code to its name and draws the amplifier against its maximum. An unlisted code
 * leaves the first line empty; reaching the maximum adds the pulse.
 */
import { readSeasonalGarden } from "#models/locationStats/seasonal_garden";
import { GREEN_PULSE_ONCE, type MakeFace, told } from "#views/area_progress/face";

const SEASONS: Record<string, string> = { sg: "Spring", sr: "Summer", fl: "Fall", wr: "Winter" };

export const face: MakeFace = told(readSeasonalGarden, ({ season, amplifier, max_amplifier }) => ({
  lines: [SEASONS[season ?? ""] ?? "", `Tower Amplifier ${amplifier}%`],
  progress: [amplifier, max_amplifier],
  className: amplifier === max_amplifier ? GREEN_PULSE_ONCE : "",
}));
