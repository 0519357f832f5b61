export interface FuromaRiftLocationStats {
  in_pagoda?: boolean;
  /** The batteries. Each number counts the energy of the batteries below, too. */
  droid?: { requiredCombatEnergy?: number }[];
  /** Index in `droid` of the battery in use. */
  charge_level?: number;
  /** Index in `droid` of the best battery built. */
  unlocked_charge_level?: number;
  remaining_energy?: number;
}
