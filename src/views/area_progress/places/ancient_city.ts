/*
 * Shows the remaining stealth of the current district, except in district type "n", where the
 * lair's name replaces the number.
 */
import { readAncientCity } from "#models/locationStats/ancient_city";
import { type MakeFace, told } from "#views/area_progress/face";

export const face: MakeFace = told(readAncientCity, ({ district_type, stealth_remaining }) => ({
  lines: [
    district_type === "n" ? "Lair of the Minotaur" : `Stealth Remaining: ${stealth_remaining}`,
  ],
  className: "orange",
}));
