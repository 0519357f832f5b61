/*
 * Counts of caught mice come from the player's rows joined with the groups of the catalogue, and
 * badges from the number of catches alone. The helper catches gives its numbers to the mice 1, 2,
 * 3 and so on.
 */
import { beforeEach, expect, test } from "vitest";
import { UserMouseCollection } from "#collections/UserMouseCollection";
import { UserMouseModel } from "#models/UserMouseModel";
import { giveCatalogue } from "../catalogue";

beforeEach(() => {
  giveCatalogue({
    mice_groups: [{ type: "forest" }, { type: "event" }],
    mice: [
      { mouse_id: 1, group: "forest" },
      { mouse_id: 2, group: "forest" },
      { mouse_id: 3, group: "event", subgroup: "prize" },
      { mouse_id: 4, group: "event", subgroup: "winter" },
      { mouse_id: 5, group: "hidden" },
    ],
  });
});

test("caught breeds are counted by group, afresh after every catch", () => {
  const mice = new UserMouseCollection();
  const catches = (...counts: number[]) =>
    mice.set(counts.map((num_catches, i) => ({ mouse_id: i + 1, num_catches }) as never));
  const counts = () => [
    ...["forest", "event", "hidden"].map(group => mice.getNumGroupBreedsCaught(group)),
    mice.getNumEventMiceCaught(),
  ];

  // The mice 1, 3, 5 and 6 are caught: 4 breeds and 9 + 1 + 1 + 1 = 12 catches. Mouse 5 adds
  // nothing to "hidden", which isn't among the mice_groups, and mouse 3 with the subgroup "prize"
  // isn't counted as an event mouse.
  catches(9, 0, 1, 0, 1, 1);
  expect(counts()).toEqual([1, 1, 0, 0]);
  expect([mice.getNumBreedsCaught(), mice.getTotalNumCatches()]).toEqual([4, 12]);
  // Mice 2 and 4 are new, so both groups rise to 2; the earlier counts must not be reused.
  catches(9, 1, 1, 1);
  expect(counts()).toEqual([2, 2, 0, 1]);
});

test.each([
  [undefined, "none"],
  [9, "none"],
  [10, "bronze"],
  [999, "gold"],
  [2500, "diamond"],
])("%j catches give the badge %s", (num_catches, badge) => {
  expect(new UserMouseModel({ num_catches }).getBadgeType()).toBe(badge);
});
