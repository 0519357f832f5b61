/*
 * Checks that what getLook makes of a player's stats can be drawn. The first test runs through the
 * practice places in all their states and holds each part of the look against the states that the
 * scene lists. The second pins down the look for chosen stats.
 */
import { expect, test } from "vitest";
import { findScene } from "#drawings/findScene";
import { getLook } from "#models/places/getLook";
import { places } from "../../../practice/places";
import { givePracticeCatalogue, playerAt } from "../../views/area_progress/playerAt";

const records = Object.entries(places).flatMap(([place, rules]) =>
  Object.entries({ "": {}, ...rules?.states }).map(
    ([state, stats]) => [place, state, { ...rules?.first, ...stats }] as const,
  ),
);

test.each(records)("%s %s looks in a way that its scene knows", async (place, _, stats) => {
  givePracticeCatalogue();
  const { states } = await findScene(place);
  const unknown = Object.entries(getLook(playerAt(place, { stats })) ?? {}).filter(
    ([part, value]) => {
      // A part that the scene doesn't list has no known values and therefore fails, whatever its
      // value.
      const known = states[part] ?? [];
      // Numbers aren't compared one by one: a single number among the scene's values lets any
      // number pass.
      return typeof value === "number"
        ? !known.some(each => typeof each === "number")
        : !known.includes(value);
    },
  );
  expect(unknown).toEqual([]);
});

// Wall strength is a percentage, 50 of 200 being 25, and a maximum of 0 means no wall instead of a
// division by zero.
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
  ["floating_islands", { airship: {} }, { site: "launch_pad_island", ship: true }],
  ["harbour", { status: "searchStarted" }, { ships: "pirates" }],
  ["iceberg", { user_progress: 1801 }, { depth: "lair" }],
  ["iceberg", { user_progress: 640 }, { depth: 640 }],
  ["sunken_city", { is_diving: true }, { boat: "diving" }],
])("%s with %o", (place, stats, look) => {
  givePracticeCatalogue();
  expect(getLook(playerAt(place, { stats }))).toMatchObject(look);
});
