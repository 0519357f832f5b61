/*
 * Keeps a mist level between 0 and 20 that rises while canisters feed it and falls otherwise. The
 * cheese and the level together decide which mice come, and the level also adds to the loot. A
 * hunt pays out loot first and moves the mist afterwards, and the quest switches the mist on or
 * off.
 */
import type { RiftBurroughsLocationStats } from "#models/locationStats/rift_burroughs";
import { isStringCheese } from "#models/places/stringCheeses";
import { type PlaceHunt, place, times } from "../place";
import { owned, take } from "../player";
import { refuse } from "../protocol";

const CANISTER = "mist_canister_stat_item";
const REGULATOR = "mist_meter_regulator_base";
const MENACE = "menace_of_the_rift";
const MOST_MIST = 20;

/**
 * Green covers 6 to 18 and red 19 to 20, so the two never overlap.
 */
const isGreen = (level: number): boolean => level >= 6 && level < 19;
const isRed = (level: number): boolean => level >= 19;

function loot(mist: number, { mouse, bait, chance, find }: PlaceHunt): void {
  if (isStringCheese(bait)) {
    // Gives 1 to 4 canisters for a chance from 0 up to but not including 1.
    find(CANISTER, 1 + Math.floor(chance() * 4));
    if (chance() < 0.3) find("terre_ricotta_potion");
  } else if (bait === "terre_ricotta_cheese" && chance() < 0.4) find("polluted_parmesan_potion");
  if (isRed(mist)) find("rift_circuitry_stat_item");
  if (mouse?.type === MENACE) find("null_gauntlet_stat_item");
}

export const rift_burroughs = place<RiftBurroughsLocationStats>({
  first: { mist_level: 7, mist_on: true },
  states: {
    "without mist": { mist_level: 0, mist_on: false },
    "a little mist": { mist_level: 3 },
    danger: { mist_level: 20 },
  },
  supplies: {
    [CANISTER]: 40,
    brie_string_cheese: 50,
    terre_ricotta_cheese: 15,
    polluted_parmesan_potion: 1,
    null_gauntlet_stat_item: 0,
    rift_circuitry_stat_item: 0,
    [REGULATOR]: 1,
    crystal_tower_weapon: 1,
  },

  lure({ mist_level }, { bait, locals }) {
    // The slices below go by position, so the order of the local mice decides which cheese draws
    // which.
    const others = locals.filter(type => type !== MENACE);
    if (isStringCheese(bait)) return others.slice(0, 8);
    // String cheese works without mist; the other cheeses need a level of at least 1.
    if (mist_level === 0) return [];
    if (bait === "terre_ricotta_cheese") return others.slice(8, 18);
    if (bait !== "polluted_parmesan_cheese") return [];
    return [...others.slice(18, 24), ...times(isRed(mist_level) ? 6 : 0, MENACE)];
  },

  hunted(burrow, hunt) {
    const { player, world } = hunt;
    // Uses the level at which the mouse was caught, before this hunt changes it.
    if (hunt.isCaught) loot(burrow.mist_level, hunt);
    // In the green range the regulator holds the level still, at two canisters a hunt instead of
    // one.
    const isHeld = player.trap.base_id === world.idOf(REGULATOR) && isGreen(burrow.mist_level);
    const canisters = isHeld ? 2 : 1;
    const canister = world.idOf(CANISTER);
    if (burrow.mist_on && owned(player, canister) >= canisters) {
      take(player, canister, canisters);
      if (!isHeld) burrow.mist_level = Math.min(MOST_MIST, burrow.mist_level + 1);
    } else {
      // Too few canisters also end up here. With the regulator holding and one canister left, that
      // canister is kept, the mist goes off and the level drops by one.
      burrow.mist_on = false;
      burrow.mist_level = Math.max(0, burrow.mist_level - 1);
    }
  },

  quests: {
    rift_burroughs: {
      toggle(burrow, { player, world }) {
        if (!burrow.mist_on && owned(player, world.idOf(CANISTER)) === 0)
          refuse("There is no mist left to release.");
        burrow.mist_on = !burrow.mist_on;
      },
    },
  },
});
