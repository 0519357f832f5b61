/*
 * Adds the forge state to the shared winter face. The three parts are counted only while the
 * workshop is active, and stats without a workshop give SAME_FACE before anything is read from it.
 */
import { readWinterMachines } from "#models/locationStats/winter_hunt";
import { type MakeFace, SAME_FACE } from "#views/area_progress/face";
import { countActive, winterFace } from "#views/area_progress/winter";

export const face: MakeFace = user => {
  const { workshop } = user.read("location_stats", readWinterMachines);
  if (!workshop) return SAME_FACE;
  const { is_workshop_active, head, torso, limb } = workshop;
  const forges = is_workshop_active
    ? `Forges Active: ${countActive(head, torso, limb)}`
    : "Forges Inactive";
  const item = "compressed_cinnamon_coal_stat_item";
  return winterFace(user, "winter_hunt_workshop", "Cinnamon", item, forges);
};
