/*
 * Runs dives through a row of zones. At the docks catches bring oxygen; under water each hunt uses
 * up a canister, and a mouse moves the player on. `dive` starts the distance at 0, `hunted`
 * advances it and derives the zones still ahead, and both `surface` and an empty oxygen supply go
 * back to SURFACED.
 */
import type { SunkenCityLocationStats } from "#models/locationStats/sunken_city";
import { place } from "../place";
import { owned, take } from "../player";
import { refuse } from "../protocol";

const OXYGEN = "oxygen_stat_item";
const DIVE_COST = 10;

/** Metres for a catch, and for a mouse that got away. */
const SPEED = 150;
const SLOW_SPEED = 40;
const SPEEDS: Record<string, number> = { anchor_trinket: 10, water_jet_trinket: 500 };

/**
 * The order of the keys is the order of the dive, since each start is a sum of the lengths before
 * it: Coral Arcade begins at 600 + 900 = 1500.
 */
const LENGTHS = {
  shallow_shoals: ["Shallow Shoals", 600],
  sunken_suburb: ["Sunken Suburb", 900],
  coral_arcade: ["Coral Arcade", 1200],
  kelp_boulevard: ["Kelp Boulevard", 1800],
  drowned_cathedral: ["Drowned Cathedral", 2500],
  lantern_trench: ["Lantern Trench", 4000],
  the_last_stairs: ["The Last Stairs", 89_000],
} as const;

/** The zones of the city, each beginning where the one before it ends. */
const ZONES = Object.entries(LENGTHS).map(([type, [name, length]], index, all) => ({
  type,
  name,
  length,
  start: all.slice(0, index).reduce((sum, [, [, before]]) => sum + before, 0),
}));

/**
 * Keeps the current zone and those after it. At exactly 600 metres the first zone is already gone.
 */
const zonesFrom = (distance: number) =>
  ZONES.filter(({ start, length }) => start + length > distance);

/**
 * Leaves out `record`, which therefore outlasts the dive.
 */
const SURFACED = { is_diving: false, distance_traveled: 0, zones: [] };

export const sunken_city = place<SunkenCityLocationStats>({
  first: { ...SURFACED, record: 0 },
  supplies: {
    oxygen_stat_item: 24,
    fishy_fromage_cheese: 20,
    anchor_trinket: 5,
    water_jet_trinket: 5,
  },

  /** Under water the fishy cheese attracts no mice. */
  lure: ({ is_diving }, { bait, locals }) =>
    is_diving && bait === "fishy_fromage_cheese" ? [] : locals,

  hunted(city, { player, world, mouse, isCaught, bait, charm, chance, find }) {
    if (!city.is_diving) {
      if (isCaught) find(OXYGEN, bait === "fishy_fromage_cheese" ? 4 : 2);
      return;
    }
    if (isCaught) {
      // Uses the distance before this catch: at 2300 metres it finds 3.
      find("sand_dollar_stat_item", 1 + Math.floor(city.distance_traveled / 1000));
      const finds = ["mouse_scale", "barnacle", "damaged_coral"];
      find(`${finds[Math.floor(chance() * finds.length)]}_crafting_item`, 2);
    }
    const speed = SPEEDS[charm] ?? SPEED;
    // The minimum keeps an anchor at 10 metres even when the mouse escapes. Without a mouse there
    // is no movement.
    if (mouse) city.distance_traveled += isCaught ? speed : Math.min(speed, SLOW_SPEED);
    // Has to precede the surfacing below, which sets the distance back to 0.
    city.record = Math.max(city.record, city.distance_traveled);
    city.zones = zonesFrom(city.distance_traveled);
    const canister = world.idOf(OXYGEN);
    if (owned(player, canister) > 0) take(player, canister);
    // Using the last canister ends the dive within the same hunt.
    if (owned(player, canister) === 0) Object.assign(city, SURFACED);
  },

  quests: {
    sunken_city: {
      dive(city, { player, world }) {
        if (city.is_diving) refuse("You are as wet as can be.");
        const canister = world.idOf(OXYGEN);
        if (owned(player, canister) < DIVE_COST) refuse("You need ten Oxygen Canisters to dive.");
        take(player, canister, DIVE_COST);
        Object.assign(city, { is_diving: true, distance_traveled: 0, zones: zonesFrom(0) });
      },
      surface(city) {
        if (!city.is_diving) refuse("You are at the docks already.");
        Object.assign(city, SURFACED);
      },
    },
  },
});
