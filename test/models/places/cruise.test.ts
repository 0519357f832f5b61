/*
 * Checks where the cruise is after a given distance, and how fast it goes with each charm.
 */
import { expect, test } from "vitest";
import { findPosition, getSpeed, PHASE_NAMES } from "#models/places/cruise";

// A lap is 1,650 km, so 1,651 and 3,301 give the same as 1. Only the very start differs: at 0 the
// next zone is 151 km away, one more than the usual 150.
test.each([
  [0, "Harbour", "Vurazedu Shoreline", 151],
  [1, "Harbour", "Vurazedu Shoreline", 150],
  [150, "Harbour", "Vurazedu Shoreline", 1],
  [151, "Vurazedu Shoreline", "Digby and Lab", 150],
  [1650, "Daredevil Canyon", "Harbour", 1],
  [1651, "Harbour", "Vurazedu Shoreline", 150],
  [3301, "Harbour", "Vurazedu Shoreline", 150],
])("after %i km the cruise is in %s, and %s is %s km away", (progress, here, ahead, km) => {
  const { zone, next, distance } = findPosition(progress);
  expect([PHASE_NAMES[zone], PHASE_NAMES[next], distance]).toEqual([here, ahead, km]);
});

test("only fireworks make the ship faster", () => {
  const charms = [
    "snakebite_trinket",
    "cny_nitropop_trinket",
    "firecracker_trinket",
    "power_trinket",
    undefined,
  ];
  expect(charms.map(getSpeed)).toEqual([25, 9, 3, 1, 1]);
});
