/*
 * Runs a cycle of three states: boulder, bait and boss. Catches with power charms wear the boulder
 * down to 0, which opens the claim; claiming restores the boulder and moves the state on to bait.
 * There lure offers the lesser bosses not yet in beaten, and once hunted has recorded them all,
 * the state becomes boss. Catching that boss leads back to boulder with an empty list.
 */
import type { MountainLocationStats } from "#models/locationStats/mountain";
import { award, type Rewards } from "../award";
import { place, times } from "../place";
import { refuse } from "../protocol";
import { chanceToCatch, measureTrap } from "../trap";

/** Charm → the percentage of the boulder that each catch removes. */
const BLOWS: Record<string, number> = {
  weak_power_trinket: 5,
  power_trinket: 10,
  super_power_trinket: 25,
};
const LESSER_BOSSES = ["craggy_ore", "slope_swimmer", "mountain"];
const BOSS = "abominable_snow";
/** Names of the lesser bosses' difficulties, each up to a chance to catch them. */
const DIFFICULTIES = ["Hard", "Difficult", "Tough", "Medium", "Easy"];

const RUBBLE: Rewards = {
  ice_curd_crafting_item: 6,
  faceted_sugar_crafting_item: 6,
  cheddore_cheese: 5,
  power_trinket: 5,
};

interface MountainStats extends MountainLocationStats {
  /** The lesser bosses that the player has caught since the boulder broke. */
  beaten?: string[];
}

export const mountain = place<MountainStats>({
  first: { state: "boulder", boulder_percent: 100, boulder_status: "", mice: {}, beaten: [] },
  states: {
    cracked: { boulder_percent: 35 },
    claim: { boulder_percent: 0, boulder_status: "can_claim" },
    bosses: { state: "bait" },
    boss: { state: "boss" },
  },
  supplies: {
    charm_level_1_trinket_slot: 1,
    laboratory_map_piece: 0,
    abominable_asiago_cheese: 12,
  },

  update(peak, visit) {
    const trap = measureTrap(visit);
    for (const type of LESSER_BOSSES) {
      const mouse = visit.world.findMouse(type);
      const chance = mouse ? chanceToCatch(trap, mouse) : 0;
      // Five equal bands of chance: 0.5 gives index 2, Tough. A chance of 1 gives 5, which the cap
      // turns into 4, Easy.
      const difficulty = DIFFICULTIES[Math.min(4, Math.floor(chance * 5))] ?? "";
      peak.mice[type] = { difficulty };
    }
  },

  lure({ state, beaten }, { bait, locals }) {
    const climbers = locals.filter(type => type !== BOSS && !LESSER_BOSSES.includes(type));
    const isBossHere = state === "boss" && bait === "abominable_asiago_cheese";
    // Bosses already in beaten drop out, so none is recorded twice and the length comparison in
    // hunted holds.
    const bosses = state === "bait" ? LESSER_BOSSES.filter(type => !beaten.includes(type)) : [];
    return [
      ...climbers,
      ...bosses.flatMap(type => times(2, type)),
      ...times(isBossHere ? 4 : 0, BOSS),
    ];
  },

  hunted(peak, { mouse, isCaught, charm, find }) {
    if (!mouse || !isCaught) return;
    // A charm without an entry removes nothing. The floor matters because the next line tests for
    // exactly 0: with 10 percent left, a blow of 25 must not give -15.
    peak.boulder_percent = Math.max(0, peak.boulder_percent - (BLOWS[charm] ?? 0));
    if (peak.boulder_percent === 0) peak.boulder_status = "can_claim";
    if (peak.state === "bait" && LESSER_BOSSES.includes(mouse.type)) {
      peak.beaten.push(mouse.type);
      find("ice_curd_crafting_item", 2);
      if (peak.beaten.length === LESSER_BOSSES.length) peak.state = "boss";
    }
    if (mouse.type === BOSS) {
      find("laboratory_map_piece");
      // The percentage is left alone, since charms wear the boulder down in the other states too.
      Object.assign(peak, { state: "boulder", beaten: [] });
    }
  },

  quests: {
    mountain: {
      claim(peak, call) {
        if (peak.boulder_status !== "can_claim") refuse("The boulder still stands.");
        award(call, RUBBLE);
        Object.assign(peak, { boulder_percent: 100, boulder_status: "" });
        // A claim made during bait or boss keeps that state, so the bosses beaten so far still
        // count.
        if (peak.state === "boulder") peak.state = "bait";
        return { rewards: Object.entries(RUBBLE).map(([item, qty]) => ({ item, qty })) };
      },
    },
  },
});
