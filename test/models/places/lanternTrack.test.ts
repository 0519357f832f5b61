/*
 * Checks the lantern's place on its track, the rows with their rewards, and the part of the track
 * that is shown. Events are passed through readLunarNewYear first, as partial records laid over a
 * common start, and the result goes to readTrack or getStart.
 */
import { expect, test } from "vitest";
import { readLunarNewYear } from "#models/events/lunarNewYear";
import { getStart, readTrack } from "#models/places/lanternTrack";

const track = {
  max_luck: 4,
  candle_per_bonus: 10,
  lit_lantern: 0,
  current_row: 0,
  row_position: 0,
};

// Even rows run to the right and odd ones to the left, while top falls from 60 to -40 along a row:
// 15 lit at 10 a row is half of row 1, hence 10. With exactly 10 lit the lantern hangs at the end
// of row 0, not at the start of row 1.
test.each([
  ["has not begun", {}, { left: -6, top: 60 }],
  ["is on its way to the right", { lit_lantern: 5, row_position: 5 }, { left: 44.5, top: 10 }],
  ["hangs at the right end", { lit_lantern: 10 }, { left: 92, top: -40 }],
  [
    "is on its way to the left",
    { lit_lantern: 15, current_row: 1, row_position: 5 },
    { left: 45, top: 10 },
  ],
  ["hangs at the left end", { lit_lantern: 20, current_row: 1 }, { left: -3, top: -40 }],
  [
    "hangs at the end of a row of another length",
    { lit_lantern: 8, candle_per_bonus: 8 },
    { left: 94.8, top: -40 },
  ],
])("the lantern %s", (_, event, place) => {
  const { lantern } = readTrack(readLunarNewYear({ ...track, ...event }));
  expect(lantern).toMatchObject({ ...place, row: (event as typeof track).current_row ?? 0 });
});

test("the end of a row shows its items, else a step of luck; each is claimed in its own way", () => {
  // The keys are counts of lit candles: 20 is the end of row 1 and 30 that of row 2. As the last
  // claimed height is 20, the items at 30 are still open although their row is full.
  const rewards = { 20: [["brie_cheese", 5]], 30: [["power_trinket"]] };
  const event = { lit_lantern: 35, current_row: 3, row_position: 5, last_claimed_height: 20 };
  const { rows } = readTrack(readLunarNewYear({ ...track, ...event, rewards }));
  expect(rows.map(row => [row.index, row.percent, row.rewards, row.isClaimed])).toEqual([
    [3, 50, [], false],
    [2, 100, ["power_trinket"], false],
    [1, 100, ["brie_cheese"], true],
    [0, 100, [], true],
  ]);
});

// Each row adds 50 to the start: from 2 rows to 20, with the lantern in row 0, it goes from -85 to
// 815. A short track thus has a start below zero.
test.each([
  [20, 0, 815],
  [20, 15, 135],
  [20, 19, 0],
  [2, 0, -85],
])(
  "of %i rows with the lantern in row %i the part below %i is shown",
  (max_luck, current_row, start) => {
    expect(getStart(readLunarNewYear({ max_luck, current_row }), 215)).toBe(start);
  },
);
