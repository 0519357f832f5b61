/*
 * Shows the pump level and bland queso, or the ember count when the boss cheese is armed.
 */
import { readQuesoCanyon } from "#models/locationStats/queso_canyon";
import {
  baitOf,
  countOf,
  line,
  type MakeFace,
  nameOf,
  thousands,
  told,
} from "#views/area_progress/face";

export const face: MakeFace = user => {
  const ember = "unstable_ember_gadget_convertible";
  if (baitOf(user) === "queso_river_boss_cheese" && nameOf(ember))
    return { lines: [line`${nameOf(ember)}: ${countOf(user, ember)}`], item: ember };
  return pump(user);
};

/**
 * Defined after face, which works because face reads it only when called, once the module has
 * loaded.
 */
const pump = told(readQuesoCanyon, ({ pump_level }, user) => {
  const item = "bland_queso_cheese";
  return {
    lines: [`Pump Level: ${pump_level}`, `Bland Queso: ${thousands(countOf(user, item))}`],
    item,
  };
});
