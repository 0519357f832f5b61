/*
 * Checks the number helpers: grouping and reading back, short forms for large counts, removal of
 * floating-point errors, and clamping. Most expected values sit right at a limit where the result
 * changes form.
 */
import { expect, test } from "vitest";
import {
  clamp,
  formatCount,
  formatShortHand,
  numberFormat,
  safeMathOperation,
  undoNumberFormat,
} from "#utils/MathUtil";

// Halves are rounded upwards, so 1234.5 gives 1,235 but -1234.5 gives -1,234. What cannot be read
// as a number becomes 0.
test.each<[made: string, text: string]>([
  [numberFormat(1_234_567), "1,234,567"],
  [numberFormat(999), "999"],
  [numberFormat(-123), "-123"],
  [numberFormat(1234.5), "1,235"],
  [numberFormat(-1234.5), "-1,234"],
  [numberFormat("12,345"), "12,345"],
  [numberFormat("1,234.5"), "1,235"],
  [numberFormat("none"), "0"],
  [numberFormat(undefined), "0"],
  [numberFormat(1.5, 2), "1.50"],
  [numberFormat(1234.567, 2), "1,234.57"],
  [numberFormat(1234.5, 1, ",", "."), "1.234,5"],
])("grouped number %j", (made, text) => {
  expect(made).toBe(text);
});

// Short forms cut and never round up: 1999 is 1.9k, not 2k. From 100 of a unit on, the decimal is
// dropped.
test.each([
  [-5000, "-5000"],
  [999.9, "999.9"],
  [1000, "1k"],
  [1250, "1.2k"],
  [1999, "1.9k"],
  [99_999, "99.9k"],
  [100_000, "100k"],
  [999_999, "999k"],
  [1_550_000, "1.5m"],
  [99_999_999, "99.9m"],
  [100_000_000, "100m"],
  [999_999_999, "999m"],
  [1_000_000_000, "1b"],
  [2_345_678_901, "2.3b"],
])("short hand of %d", (value, text) => {
  expect(formatShortHand(value)).toBe(text);
});

test("a count is short from 100,000 on, however it is written below that", () => {
  expect([99_999, 100_000, 1_234_567_890].map(value => formatCount(value))).toEqual([
    "99,999",
    "100k",
    "1.2b",
  ]);
  // The second argument writes counts below the limit in place of the usual grouping.
  expect(formatCount(99_999, String)).toBe("99999");
});

test("a grouped number is read back", () => {
  expect(undoNumberFormat("1,234.9")).toBe(1234);
  expect(undoNumberFormat("")).toBe(0);
  expect(undoNumberFormat("none")).toBeNaN();
});

test("only the error of a calculation is taken out", () => {
  // In floating point 1.1 * 100 is slightly above 110, and rounding that up would give 111.
  expect(Math.ceil(safeMathOperation(1.1 * 100))).toBe(110);
  expect(safeMathOperation(0.999_999_9)).toBe(1);
  expect(safeMathOperation(-1.5)).toBe(-1.5);
  expect(safeMathOperation(2.01)).toBe(2.01);
});

// In the last two rows min is above max. The lower bound is looked at first, so 1 gives 1, while 2
// passes it and is cut to 0.
test.each([
  [5, 1, 10, 5],
  [0, 1, 10, 1],
  [11, 1, 10, 10],
  [1, 1, 0, 1],
  [2, 1, 0, 0],
])("%i between %i and %i", (value, min, max, result) => {
  expect(clamp(value, min, max)).toBe(result);
});
