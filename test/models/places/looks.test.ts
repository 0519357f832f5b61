/*
 * Checks the look of a place from the scene's side: whatever the scene can vary must be told by
 * getLook, with a value that the scene knows. The first test does so for the practice places in
 * all their states. The two others pin down looks that follow from particular stats, or from the
 * bait in the trap alone.
 */
import { expect, test } from "vitest";
import { findScene } from "#drawings/findScene";
import { getLook } from "#models/locationStats";
import { places } from "../../../practice/places";
import { givePracticeCatalogue, playerAt } from "../../views/area_progress/playerAt";

const records = Object.entries(places).flatMap(([place, rules]) =>
  Object.entries({ "": {}, ...rules?.states }).map(
    ([state, stats]) => [place, state, { ...rules?.first, ...stats }] as const,
  ),
);

test.each(records)("%s %s tells all that differs in its scene", async (place, _, stats) => {
  givePracticeCatalogue();
  const look = getLook(playerAt(place, { stats })) ?? {};
  // The look goes along with the place, since a look can name a scene of its own, as fort_rox does
  // in its lair.
  const { states } = await findScene(place, look);
  const untold = Object.entries(states).flatMap(([part, values]) => {
    const value = look[part];
    const isKnown =
      typeof value === "number"
        ? values.some(each => typeof each === "number")
        : !value || values.includes(value);
    // A part must be present as a key even when it has nothing to show: undefined, false or an
    // empty value passes, a missing key doesn't. Zero is a number, so it needs a scene that takes
    // numbers. The part "free" is exempt.
    return part === "free" || (part in look && isKnown) ? [] : `${part}: ${value}`;
  });
  // The message names the file to look into, because the list itself holds only parts and values.
  expect(untold, `"look" of src/models/locationStats/${place}.ts`).toEqual([]);
});

// Several looks need more than a copied field. The tower's floor 9 is looked up by its id in
// floor_data and gives that entry's type, 4. A marker on the last of three steps of the
// beanstalk's path gives 100. A napping boss hides the type of the district, and a numbered
// position in the labyrinth means a hallway, while "exit" means a crossing.
test.each([
  ["fort_rox", { current_phase: "night", hp: 50, max_hp: 200 }, { time: "night", wall: 25 }],
  ["fort_rox", { current_phase: "night", current_night_stage: "stage_five" }, { time: "dark" }],
  ["fort_rox", { current_phase: "day", max_hp: 0 }, { time: "day", wall: "none" }],
  [
    "floating_islands",
    {
      hunting_site_atts: { island_type: "law_island_vault" },
      airship: { hull: { type: "airship_hull_pirate" } },
    },
    { site: "law_island", ship: false },
  ],
  ["floating_islands", { airship: {} }, { ship: true }],
  ["harbour", { status: "searchStarted" }, { ships: "pirates" }],
  ["iceberg", { user_progress: 1801 }, { depth: "lair" }],
  ["iceberg", { user_progress: 640 }, { depth: 640 }],
  ["sunken_city", { is_diving: true }, { boat: "diving" }],
  ["ancient_city", { district_type: "n", boss_status: "napping" }, { district: "napping" }],
  [
    "bountiful_beanstalk",
    {
      in_castle: 1,
      castle: { current_floor: { type: "great_hall_floor" }, noise_level_percent: 70 },
    },
    { place: "great_hall_floor", giant: "restless" },
  ],
  [
    "bountiful_beanstalk",
    { beanstalk: { path: [{}, {}, { marker_state: true }] } },
    { place: 100 },
  ],
  ["fort_rox", { current_phase: "lair", lair_width: 40 }, { scene: "fort_rox_lair", heart: 40 }],
  ["lost_city", { is_cursed: false, is_cursed_fear: true }, { curses: 0 }],
  ["lost_city", { is_corrupted: true, is_cursed_fear: true }, { curses: 1 }],
  ["labyrinth", { position: 7 }, { room: "hallway" }],
  ["labyrinth", { position: "exit" }, { room: "crossing" }],
  ["rift_bristle_woods", { chamber_type: "icy_chamber" }, { chamber: "icy_chamber" }],
  [
    "rift_valour",
    { state: "tower", floor: 9, floor_data: [{ id: 9, type: 4, start: 1, length: 8 }] },
    { floor: 4 },
  ],
  ["rift_valour", { state: "farming", can_claim: true }, { floor: "cache" }],
  [
    "train_station",
    { train: { on_train: 1, current_phase: "bridge_jump", minigame: { boost_amount: 20 } } },
    { phase: "hot" },
  ],
  ["train_station", { train: { on_train: false } }, { phase: "waiting" }],
])("%s with %o", (place, stats, look) => {
  givePracticeCatalogue();
  expect(getLook(playerAt(place, { stats }))).toMatchObject(look);
});

// No stats are given here, so the bait is what sets these looks apart from the place's usual one.
test.each([
  ["fungal_cavern", "gemstone_cheese", { tier: 4 }],
  ["rift_duvidaz", "riftiago_cheese", { bait: "miniboss" }],
  ["mousoleum", "moon_cheese", { visitors: "wolves" }],
  ["queso_plains", "hot_queso_cheese", { spice: "hot" }],
])("%s with %s in the trap", (place, bait, look) => {
  givePracticeCatalogue();
  expect(getLook(playerAt(place, { bait }))).toMatchObject(look);
});
