/*
 * Shows the wind and rain levels, one line for each element present, and returns no face when both
 * are missing.
 */
import { readMoussuPicchu } from "#models/locationStats/moussu_picchu";
import { ucfirst } from "#utils/StringUtil";
import { type MakeFace, told } from "#views/area_progress/face";

export const face: MakeFace = told(readMoussuPicchu, ({ elements }) => {
  const { wind, rain } = elements;
  if (!wind && !rain) return undefined;
  const lines = [];
  if (wind) lines.push(`Wind: ${ucfirst(wind.level)}`);
  if (rain) lines.push(`Rain: ${ucfirst(rain.level)}`);
  return { lines, className: "orange" };
});
