/*
 * Checks the texts made from times and dates against a clock that stands still at noon UTC on 20
 * December 2022. Lengths for the count-down and the clock are in seconds, while elapsed times are
 * taken off NOW in milliseconds.
 */
import { beforeEach, expect, test, vi } from "vitest";
import {
  getStringMonth,
  time,
  toClockString,
  toCountDownString,
  toTimeAgoString,
} from "#utils/DateUtil";
import { toLocalMonthAndDay, toMonthAndDay } from "#utils/toMonthAndDay";

const NOW = Date.parse("2022-12-20T12:00:00Z");
beforeEach(() => {
  vi.useFakeTimers({ now: NOW });
});

test("time is the nearest whole second", () => {
  vi.setSystemTime(NOW + 500);
  expect(time()).toBe(NOW / 1000 + 1);
});

const [Z, H, C, L] = ["zeros", "hidden seconds", "compact", "long"];
/**
 * One day, hour, minute and second make 90,061 seconds, so each unit shows up as 1.
 */
const ONE_OF_EACH = 86_400 + 3600 + 60 + 1;
test.each([
  [ONE_OF_EACH, [], "1d 1h 1m 1s"],
  [3600, [], "1h"],
  [3600, [Z], "0d 1h 0m 0s"],
  [ONE_OF_EACH, [C], "1d 1h"],
  [3661, [C], "1h 1m"],
  [61, [C], "1m 1s"],
  [61, [H], "1m"],
  [ONE_OF_EACH, [H, C, L], "1 days 1 hours"],
  [3661, [Z, H, C], "0d 1h 1m"],
  [30, [H], ""],
  [0, [Z, H, C], "0s"],
  [-5, [L], "0 seconds"],
  [Number.NaN, [], "0s"],
])("count-down of %i with %j", (seconds, flags, text) => {
  const has = (flag?: string) => flags.includes(flag as never);
  // The four switches go by position, so their order here must match the function's.
  expect(toCountDownString(seconds, has(Z), has(H), has(C), has(L))).toBe(text);
});

const SECOND = 1000;
const HOUR = 3600 * SECOND;
test.each([
  [90 * SECOND, " ago", false, "1 minute ago"],
  [60 * SECOND, " ago", false, "60 seconds ago"],
  [24 * HOUR, " ago", false, "24 hours ago"],
  [36 * HOUR, " ago", false, "1 day ago"],
  [300 * SECOND, "", true, "5 mins"],
  [20 * SECOND, "", true, "20 secs"],
  [400 * 24 * HOUR, " ago", false, "1 year ago"],
  [500, " ago", false, "1 second ago"],
  [-HOUR, "", true, "1 sec"],
])("%i ms ago", (elapsed, suffix, isShort, text) => {
  // A larger unit starts only above one whole of it: 60 seconds stay seconds, 90 become 1 minute.
  // The rest is cut off, so 36 hours are 1 day. A time in the future counts as 1 second.
  expect(toTimeAgoString(NOW - elapsed, suffix, isShort)).toBe(text);
});

test.each([
  ["2022-12-20 09:00:00", "3 hours ago"],
  ["2022-12-20T09:00:00", "3 hours ago"],
  ["2022-12-20T09:00:00+01:00", "4 hours ago"],
  ["2022-12-17", "3 days ago"],
  ["0000-00-00 00:00:00", "Never"],
  ["", "Never"],
  [null, "Never"],
  [undefined, "Never"],
])("a date text %j is in UTC", (date, text) => {
  // Nine o'clock without a zone is 3 hours before NOW; with +01:00 it is 08:00 UTC, which makes 4.
  expect(toTimeAgoString(date)).toBe(text);
});

test.each([
  [3725, "1:02"],
  [90_000, "1:00"],
  [59, "0:00"],
  [86_400, "0:00"],
  [-1, "0:00"],
])("clock of %i", (seconds, text) => {
  // Whole days are dropped: 90,000 seconds are 25 hours and show as 1:00.
  expect(toClockString(seconds)).toBe(text);
});

test("months", () => {
  // Months count from 0, and a number outside 0 to 11 gives Jan.
  expect([5, 8, 11, 12, -1].map(getStringMonth)).toEqual(["June", "Sept", "Dec", "Jan", "Jan"]);
});

test("a day is written in the server's zone, or on the player's calendar", () => {
  expect(["2022-01-05", "2022-12-31 23:30:00", "soon", "", null].map(toMonthAndDay)).toEqual([
    "Jan 5",
    "Dec 31",
    "",
    "",
    "",
  ]);
  // This date is built from local parts, so the result holds in whatever zone the test runs.
  expect(toLocalMonthAndDay(new Date(2022, 2, 9, 23, 59))).toBe("Mar 9");
});
