/*
 * Gives svg paths to `readOutline` and checks the holes it finds, the rounded path and the box
 * around it.
 */
import { expect, test } from "vitest";
import { readOutline } from "../../tools/drawings/outline";

// The first hole comes back in relative steps: from y 80, `V20` turns into `v-60`.
test.each([
  ["a hole", "M0 0h100v100H0zm20 20v60h60V20z", "M20 20v60h60v-60z"],
  [
    "a round hole, its flags without spaces",
    "M0 0h30h30h30v30v30v30h-45h-9h-9h-9h-9h-9zm45 25a20 20 0 00-.1 40 20 20 0 00.1-40z",
    "M45 25a20 20 0 0 0 0 40a20 20 0 0 0 0-40z",
  ],
  ["two shapes side by side, lines for a move's further points", "M0 0 10 0 10 10zM20 0h9v9z", ""],
])("what fills %s", (_, path, holes) => {
  expect(readOutline(path).holes).toBe(holes);
});

test("rounding never adds up", () => {
  // A hundred steps of 0.4 must still reach 40; rounded one by one, they would all become 0.
  const { path, box } = readOutline(`M0 0${"l.4.4".repeat(100)}z`);
  expect(path).toMatch(/^M0 0.*z$/);
  expect([...path.matchAll(/l(\d+)/g)].reduce((sum, [, step]) => sum + Number(step), 0)).toBe(40);
  expect(box).toEqual({ left: 0, top: 0, right: expect.closeTo(40), bottom: expect.closeTo(40) });
});
