/*
 * Shows collected pollutinum against the maximum given by the stats, with the item count taken
 * from the user; without pollution data there is no face.
 */
import { readPollutionOutbreak } from "#models/locationStats/pollution_outbreak";
import { countOf, GREEN_PULSE, type MakeFace, told } from "#views/area_progress/face";

export const face: MakeFace = told(readPollutionOutbreak, ({ pollution, max_pollutinum }, user) => {
  if (!pollution) return undefined;
  const item = "crude_pollutinum_stat_item";
  const collected = countOf(user, item);
  return {
    lines: [`Pollutinum Collected: ${collected}/${max_pollutinum}`],
    progress: [collected, max_pollutinum],
    className: GREEN_PULSE,
    item,
  };
});
