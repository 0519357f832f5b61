/*
 * Compares combat energy with the droid's per-level requirements, outside the pagoda to prompt
 * entry and inside it to draw progress.
 */
import { readFuromaRift } from "#models/locationStats/rift_furoma";
import { countOf, type MakeFace, RED_PULSE, short, told } from "#views/area_progress/face";

export const face: MakeFace = told(readFuromaRift, (stats, user) => {
  const { in_pagoda, droid, charge_level, remaining_energy, unlocked_charge_level } = stats;
  // A missing level becomes -1, which finds no entry and leaves the requirement undefined.
  const energyOf = (level = -1) => droid[level]?.requiredCombatEnergy;
  if (!in_pagoda) {
    const item = "combat_energy_stat_item";
    const energy = countOf(user, item);
    if (energy > (energyOf(unlocked_charge_level) ?? Number.POSITIVE_INFINITY))
      return { lines: ["Enter the Pagoda!"], className: RED_PULSE, item };
    return { lines: ["Training Grounds", `${short(energy)} Enerchi`], item };
  }
  const below = charge_level ? energyOf(charge_level - 1) : 0;
  const full = energyOf(charge_level);
  if (below === undefined || full === undefined) return undefined;
  // Requirements of 100 and 250 with 180 energy remaining give 80/150.
  const [left, top] = [remaining_energy - below, full - below];
  return { lines: ["Pagoda", `${left}/${top}`], progress: [left, top] };
});
