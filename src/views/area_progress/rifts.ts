/*
 * Keeps the faces of six rifts in one table keyed by place. Five pass their stats reader to told
 * along with a function that builds the face; Duvidaz needs only the user's bait and item counts.
 * Within an entry the order of the tests matters, because the first match hides the later ones.
 */
import { readRiftBristleWoods } from "#models/locationStats/rift_bristle_woods";
import { readRiftBurroughs } from "#models/locationStats/rift_burroughs";
import { readFuromaRift } from "#models/locationStats/rift_furoma";
import { readRiftValour } from "#models/locationStats/rift_valour";
import { readRiftWhiskerWoods } from "#models/locationStats/rift_whisker_woods";
import {
  baitOf,
  countOf,
  EMPTY_FACE,
  ENDLESS_RED_PULSE,
  type Face,
  type Faces,
  line,
  nameOf,
  RED_PULSE,
  short,
  thousands,
  told,
} from "#views/area_progress/face";

const FULL_MIST = 20;
const FULL_RAGE = 50;

export const rifts: Faces = {
  rift_bristle_woods: told(readRiftBristleWoods, stats => {
    const { chamber_type, chamber_name, minigame, progress_remaining, progress_goal } = stats;
    // The two special chambers leave early, so the portal test below never sees their
    // progress_remaining.
    if (chamber_type === "entrance_chamber") return { lines: ["Enter the Rift Acolyte Tower!"] };
    if (chamber_type === "acolyte_chamber") {
      const { acolyte_status, obelisk_charge, obelisk_max } = minigame.acolyte_chamber;
      // A full obelisk replaces the charge bar with the call to catch the Acolyte.
      if (acolyte_status === "obelisk_full") return { lines: ["Catch the Acolyte!"] };
      return {
        lines: [chamber_name, `${obelisk_charge}/${obelisk_max}`],
        progress: [obelisk_charge, obelisk_max],
      };
    }
    // Zero remaining asks for a portal instead of showing an empty countdown.
    if (progress_remaining === 0)
      return { lines: ["Pick a Portal!"], className: ENDLESS_RED_PULSE };
    return { lines: [chamber_name, `${progress_remaining}/${progress_goal}`] };
  }),

  rift_burroughs: told(readRiftBurroughs, ({ mist_level, mist_on }, user) => {
    // Both conditions are needed: at level 0 with the mist on, the bar is shown as 0/20.
    if (mist_level === 0 && !mist_on) {
      const item = "mist_canister_stat_item";
      return { lines: [`Canisters Collected: ${countOf(user, item)}`], item };
    }
    // Also covers levels above 20, so the bar below stays under its maximum.
    if (mist_level >= FULL_MIST) return { lines: ["Mist level", "MAXED!"], className: RED_PULSE };
    return {
      lines: ["Mist level", `${mist_level}/${FULL_MIST}`],
      progress: [mist_level, FULL_MIST],
    };
  }),

  rift_duvidaz: user => {
    const count = (label: string, item: string): Face => ({
      lines: [`${label}: ${thousands(countOf(user, item))}`],
      item,
    });
    const potions = count("Riftiago Potions", "riftiago_potion");
    // The four string cheeses share one face object, so a change to it shows for all of them.
    const faces: Record<string, Face> = {
      marble_string_cheese: potions,
      swiss_string_cheese: potions,
      brie_string_cheese: potions,
      magical_string_cheese: potions,
      riftiago_cheese: { lines: ["Collecting items..."] },
      duvidaz_boss_cheese: count("Raw Rift Crystals", "raw_rift_crystal_stat_item"),
    };
    return faces[baitOf(user)] ?? { lines: ["Check your setup!"] };
  },

  rift_furoma: told(readFuromaRift, (stats, user) => {
    const { in_pagoda, droid, charge_level, remaining_energy, unlocked_charge_level } = stats;
    // Gives undefined for a level the droid has no entry for, and callers must handle that.
    const energyOf = (level: number) => droid[level]?.requiredCombatEnergy;
    if (!in_pagoda) {
      const item = "combat_energy_stat_item";
      const energy = countOf(user, item);
      // An unknown requirement counts as infinite, so the prompt stays away. The energy must
      // exceed the requirement; equalling it still shows the training grounds.
      if (energy > (energyOf(unlocked_charge_level) ?? Number.POSITIVE_INFINITY))
        return { lines: ["Enter the Pagoda!"], className: RED_PULSE, item };
      return { lines: ["Training Grounds", `${short(energy)} Enerchi`], item };
    }
    // Level 0 has no level beneath it, so its bar starts from 0.
    const below = charge_level ? energyOf(charge_level - 1) : 0;
    const full = energyOf(charge_level);
    // Without both bounds there is no bar to draw, so no face is returned.
    if (below === undefined || full === undefined) return undefined;
    // Progress is measured within the level: bounds of 100 and 250 with 180 remaining give 80/150.
    const [left, top] = [remaining_energy - below, full - below];
    return { lines: ["Pagoda", `${left}/${top}`], progress: [left, top] };
  }),

  rift_valour: told(readRiftValour, ({ can_claim, state, floor, hunts_remaining }, user) => {
    if (can_claim) return { lines: ["Claim Cache!"] };
    const item = "gauntlet_string_cheese";
    const faces: Record<string, Face> = {
      farming: { lines: [line`${nameOf(item)}: ${countOf(user, item)}`], item },
      tower: { lines: [`Floor: ${floor}`, `Hunts Left: ${hunts_remaining}`] },
    };
    // A missing state looks up the empty key, which has no entry, and ends in EMPTY_FACE.
    return faces[state ?? ""] ?? EMPTY_FACE;
  }),

  rift_whisker_woods: told(readRiftWhiskerWoods, ({ rage_levels }) => {
    const { clearing, tree, lagoon } = rage_levels;
    // One clearing, tree or lagoon level of exactly 50 is enough for the pulse.
    return {
      lines: [`Rage: ${clearing} / ${tree} / ${lagoon}`],
      className: [clearing, tree, lagoon].includes(FULL_RAGE) ? RED_PULSE : "",
    };
  }),
};
