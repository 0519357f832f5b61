import { lookBy } from "#models/places/lookBy";
import { byKey, list, number, optional, type Read, record, yes } from "#utils/read";

const battery = {
  /** The energy that fills this battery and all below it. */
  requiredCombatEnergy: number,
  /** The price: item type → number. */
  unlockRequirements: byKey(number),
  /** The power and the luck that the battery adds to the trap while it is in use. */
  power: number,
  luck: number,
};
export type DroidBattery = Read<typeof battery>;

export const readFuromaRift = record({
  in_pagoda: yes,
  droid: list(battery),
  /** Index in `droid` of the battery in use. */
  charge_level: number,
  /** Index in `droid` of the best battery with which the droid went in. */
  starting_charge_level: number,
  /** Index in `droid` of the best battery built. Undefined: none is known. */
  unlocked_charge_level: optional(number),
  /** The energy that is left in the droid, counted as in `requiredCombatEnergy`. */
  remaining_energy: number,
  /** The part of it that a recall gives back, from 0 to 1. */
  recover_percent: number,
});
export type FuromaRiftLocationStats = Read<typeof readFuromaRift>;

/** The number of lights on the droid's chest, which stand for all batteries. */
const LIGHTS = 3;

/** How many of them shine. */
export const getLights = (charged: number, batteries: number): number =>
  Math.ceil((LIGHTS * charged) / (batteries || 1));

export const look = lookBy(readFuromaRift, ({ in_pagoda, charge_level, droid }) => ({
  in_pagoda,
  charge: in_pagoda ? getLights(charge_level + 1, droid.length) : 0,
}));
