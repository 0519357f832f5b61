import { place } from "../place";

export const rift_furoma = place({
  first: {
    in_pagoda: false,
    droid: [100, 250, 500].map(requiredCombatEnergy => ({ requiredCombatEnergy })),
    charge_level: 0,
    remaining_energy: 0,
    unlocked_charge_level: 1,
  },
});
