/*
 * Checks two clocks that depend on nothing but the time, at the edges of their phases. Each case
 * adds an offset to a whole number of cycles and expects the phase and the moment when it changes.
 */
import { expect, test } from "vitest";
import { getTide } from "#models/locationStats/balacks_cove";
import { getGate } from "#models/locationStats/forbidden_grove";

test.each<[second: number, isOpen: boolean, left: number]>([
  [0, true, 57_600],
  [57_599, true, 1],
  [57_600, false, 14_400],
  [71_999, false, 1],
])("the Grove's gate, %i seconds after it opened", (second, isOpen, left) => {
  // A cycle lasts 72,000 seconds: 57,600 open, then 14,400 closed.
  const now = 23_000 * 72_000 + second;
  expect(getGate(now)).toEqual({ isOpen, changesAt: now + left });
});

test.each<[minute: number, level: string, turn: string, left: number, height: number]>([
  [0, "high", "falls", 20, 100],
  [20, "medium", "falls", 60, 75],
  [79, "medium", "falls", 1, 25.83],
  [80, "low", "rises", 960, 0],
  [560, "low", "rises", 480, 0],
  [1040, "medium", "rises", 60, 25],
  [1100, "high", "falls", 40, 100],
  [1119, "high", "falls", 21, 100],
])("the Cove's tide, %i minutes after high water", (minute, level, turn, left, height) => {
  // A cycle lasts 67,200 seconds, or 1,120 minutes. High water spans its seam, so at minute 1,100
  // there are 20 minutes left in this cycle and 20 in the next.
  const now = 25_000 * 67_200 + minute * 60;
  expect(getTide(now)).toEqual({
    level,
    turn,
    height: expect.closeTo(height),
    changesAt: now + left * 60,
  });
});
