/*
 * Charges a droid outside with collected enerchi and then spends that energy hunt by hunt in the
 * pagoda. Entering takes the full charge of a chosen level; hunts drain it, and the level sinks as
 * thresholds are passed, lowering boost and loot. The stay ends when the energy is gone or the
 * player leaves, and both put the same home values back while the unlocked batteries remain.
 */
import type { FuromaRiftLocationStats } from "#models/locationStats/rift_furoma";
import { charge } from "../award";
import { place } from "../place";
import { give, take } from "../player";
import { refuse } from "../protocol";

type Rift = FuromaRiftLocationStats & { unlocked_charge_level: number };

const ENERCHI = "combat_energy_stat_item";
const PIECE = "rift_battery_piece_crafting_item";
const CIRCUITRY = "rift_circuitry_stat_item";
const STRINGS = ["marble", "swiss", "brie", "magical", "maki"].map(kind => `${kind}_string_cheese`);
const MASTERS = [
  "rift_master_cheese",
  "rift_combat_cheese",
  "rift_glutter_cheese",
  "rift_susheese",
  "rift_rumble_cheese",
  "rift_onyx_cheese",
];

/** The enerchi for each number of batteries. */
const CHARGES = [100, 300, 600, 1000, 1600, 2400, 3500, 5000];
const PER_HUNT = 20;

/**
 * A level without a battery costs 0. The hunt depends on this when it asks for the level below 0.
 */
const chargeOf = (rift: Rift, level: number): number =>
  rift.droid[level]?.requiredCombatEnergy ?? 0;

/**
 * The fields that belong to one stay. Unlocked levels and the refund rate are left out, so a reset
 * keeps them.
 */
const HOME = { in_pagoda: false, charge_level: 0, starting_charge_level: 0, remaining_energy: 0 };

export const rift_furoma = place<Rift>({
  first: {
    ...HOME,
    droid: CHARGES.map((requiredCombatEnergy, level) => ({
      requiredCombatEnergy,
      unlockRequirements: { [PIECE]: 5 * level, [CIRCUITRY]: 2 * level * level },
      power: 250 * (level + 1),
      luck: 2 * level,
    })),
    unlocked_charge_level: 1,
    recover_percent: 0.75,
  },
  states: {
    "many batteries": { unlocked_charge_level: 5 },
    pagoda: {
      in_pagoda: true,
      unlocked_charge_level: 4,
      starting_charge_level: 3,
      charge_level: 2,
      remaining_energy: 480,
    },
  },
  supplies: {
    [ENERCHI]: 340,
    [PIECE]: 25,
    [CIRCUITRY]: 9,
    maki_string_cheese: 40,
    rift_combat_cheese: 12,
    rift_rumble_cheese: 2,
    rift_onyx_cheese: 0,
    rift_furoma_energy_trinket: 25,
  },

  // Levels count from 0: the first battery gives 1.125, the eighth gives 2.
  boost: ({ in_pagoda, charge_level }) => (in_pagoda ? 1 + (charge_level + 1) / 8 : 1),

  /** Outside, the mice eat string cheese, inside the masters' own. */
  lure: ({ in_pagoda }, { bait, locals }) =>
    (in_pagoda ? MASTERS : STRINGS).includes(bait) ? locals : [],

  hunted(rift, { isCaught, charm, chance, find }) {
    if (!rift.in_pagoda) {
      const isCharmed = charm === "rift_furoma_energy_trinket";
      // Between 15 and 29 enerchi, or 30 to 58 with the charm.
      if (isCaught) find(ENERCHI, (15 + Math.floor(chance() * 15)) * (isCharmed ? 2 : 1));
      if (isCaught && chance() < 0.4) find(PIECE);
      return;
    }
    // Paid by the level before this hunt's loss is taken off.
    if (isCaught) find(CIRCUITRY, 1 + rift.charge_level);
    // A miss costs 40 energy, twice as much as a catch.
    rift.remaining_energy -= isCaught ? PER_HUNT : 2 * PER_HUNT;
    // The level falls once the energy is down to the charge of the level below. At level 2 with
    // 480 left it holds until 300, then becomes 1. At level 0 the limit is 0, so empty energy
    // leads to -1, which ends the loop before the reset.
    while (rift.charge_level >= 0 && rift.remaining_energy <= chargeOf(rift, rift.charge_level - 1))
      rift.charge_level -= 1;
    if (rift.remaining_energy <= 0) Object.assign(rift, HOME);
  },

  quests: {
    rift_furoma: {
      enter(rift, { player, world, form }) {
        const level = form.number("index");
        // The lookup also turns away negative, fractional and non-numeric levels, which the
        // comparison alone would let through.
        if (rift.in_pagoda || level > rift.unlocked_charge_level || !rift.droid[level])
          refuse("The droid can't be charged like that.");
        const remaining_energy = chargeOf(rift, level);
        take(player, world.idOf(ENERCHI), remaining_energy);
        Object.assign(rift, {
          in_pagoda: true,
          charge_level: level,
          starting_charge_level: level,
          remaining_energy,
        });
      },
      construct(rift, call) {
        const level = call.form.number("index");
        const battery = rift.droid[level];
        // Batteries are unlocked strictly in order, and past the last one there is no entry to
        // build.
        if (rift.in_pagoda || !battery || level !== rift.unlocked_charge_level + 1)
          refuse("One battery after the other.");
        // Level 2 costs 10 pieces and 8 circuitry.
        charge(call, battery?.unlockRequirements ?? {});
        rift.unlocked_charge_level = level;
      },
      leave(rift, { player, world }) {
        if (!rift.in_pagoda) refuse("The droid is here already.");
        // Has to come before the reset, which sets the energy to 0. From 480 left, 360 come back.
        give(player, world.idOf(ENERCHI), Math.floor(rift.remaining_energy * rift.recover_percent));
        Object.assign(rift, HOME);
      },
    },
  },
});
