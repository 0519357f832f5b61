export interface DroidBattery {
  /** Fills it and all below it. */
  requiredCombatEnergy?: number;
  /** Item type → how many it takes to build it. */
  unlockRequirements?: Record<string, number>;
  /** What it adds to the trap while it is in use. */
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
  /** What is left in the droid, counted as in `requiredCombatEnergy`. */
  remaining_energy?: number;
  /** The part of it that a recall gives back: 0 to 1. */
  recover_percent?: number;
}
