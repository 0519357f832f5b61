/*
 * Shows the oxygen count whether or not the user is diving. Under water the distance replaces the
 * docks line and the face gains its icy class.
 */
import { readSunkenCity } from "#models/locationStats/sunken_city";
import { countOf, type MakeFace, thousands, told } from "#views/area_progress/face";

export const face: MakeFace = told(readSunkenCity, ({ is_diving, distance_traveled }, user) => {
  const item = "oxygen_stat_item";
  const oxygen = `${thousands(countOf(user, item))} O₂`;
  if (!is_diving) return { lines: ["Sunken City Docks", oxygen], item };
  const way = `Underwater (${thousands(distance_traveled)}m)`;
  return { lines: [way, oxygen], className: "icy deep", item };
});
