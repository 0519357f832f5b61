/*
 * Shows the iceberg phase with the depth in feet, where the order of checks matters.
 */
import { getPhaseName, isAtGeneral, readIceberg } from "#models/locationStats/iceberg";
import { type MakeFace, told } from "#views/area_progress/face";

export const face: MakeFace = told(readIceberg, ({ user_progress: feet, in_bonus_zone }) => {
  const phase = getPhaseName(feet, in_bonus_zone);
  if (feet > 1800) return { lines: [phase, "1800+ feet"], className: "icy" };
  // The start and the 1800 mark show the phase alone, and are settled before the general check.
  if (feet === 1800 || feet === 0) return { lines: [phase], className: "icy" };
  if (isAtGeneral(feet)) return { lines: [phase, "At a General!"], className: "icy textPulseBlue" };
  return { lines: [phase, feet === 1 ? "1 foot" : `${feet} feet`], className: "icy" };
});
