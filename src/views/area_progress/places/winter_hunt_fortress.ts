/*
 * Adds one line of fortress news to the shared winter face: active cannons while the shield has
 * health, the Frost King once it has none. Missing cannons or shield give SAME_FACE.
 */
import { readWinterMachines } from "#models/locationStats/winter_hunt";
import { type MakeFace, SAME_FACE } from "#views/area_progress/face";
import { countActive, winterFace } from "#views/area_progress/winter";

export const face: MakeFace = user => {
  const { cannons, shield } = user.read("location_stats", readWinterMachines);
  if (!cannons || !shield) return SAME_FACE;
  const { snow_cannon, cinnamon_cannon, charm_cannon } = cannons;
  const defence =
    shield.health > 0
      ? `Cannons Active: ${countActive(snow_cannon, cinnamon_cannon, charm_cannon)}`
      : "Catch Frost King!";
  return winterFace(user, "winter_hunt_fortress", "Hailstones", "hailstone_stat_item", defence);
};
