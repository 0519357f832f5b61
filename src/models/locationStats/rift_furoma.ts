export interface DroidBattery {
  /** The energy that fills this battery and all below it. */
  requiredCombatEnergy?: number;
  /** The price: item type → number. */
  unlockRequirements?: Record<string, number>;
  /** The power and the luck that the battery adds to the trap while it is in use. */
  power?: number;
  luck?: number;
}

export interface FuromaRiftLocationStats {
  in_pagoda?: boolean;
  droid?: DroidBattery[];
  /** Index in `droid` of the battery in use. */
  charge_level?: number;
  /** Index in `droid` of the best battery with which the droid went in. */
  starting_charge_level?: number;
  /** Index in `droid` of the best battery built. */
  unlocked_charge_level?: number;
  /** The energy that is left in the droid, counted as in `requiredCombatEnergy`. */
  remaining_energy?: number;
  /** The part of it that a recall gives back, from 0 to 1. */
  recover_percent?: number;
}
