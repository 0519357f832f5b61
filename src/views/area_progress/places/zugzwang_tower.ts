/*
 * Draws the amplifier against its maximum, adding the one-time pulse when the two are exactly
 * equal.
 */
import { readZugzwangTower } from "#models/locationStats/zugzwang_tower";
import { GREEN_PULSE_ONCE, type MakeFace, told } from "#views/area_progress/face";

export const face: MakeFace = told(readZugzwangTower, ({ amplifier, max_amplifier }) => ({
  lines: [`Tower Amplifier ${amplifier}%`],
  progress: [amplifier, max_amplifier],
  className: amplifier === max_amplifier ? GREEN_PULSE_ONCE : "",
}));
