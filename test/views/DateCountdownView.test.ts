/*
 * Draws the full and the mini countdown of one event at a chosen moment and compares what both
 * show. The draw helper moves the fake clock instead of the event, so fake timers have to be
 * installed before it runs. It returns the full text, the filled part of the track, the mini text
 * and the hue, in that order, with undefined for whatever wasn't drawn.
 */
import { beforeEach, expect, test, vi } from "vitest";
import type { CountdownOptions } from "#utils/EventCountdown";
import { DateCountdownMiniView } from "#views/DateCountdownMiniView";
import { DateCountdownView } from "#views/DateCountdownView";

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
/**
 * Date.UTC counts months from 0, so 2 is March and END equals EVENT.end_date.
 */
const END = Date.UTC(2023, 2, 20, 15);
const EVENT = { start_date: "2023-03-10T15:00:00Z", end_date: "2023-03-20T15:00:00Z" };

function draw(event: CountdownOptions, secondsLeft: number): (string | undefined)[] {
  vi.setSystemTime(END - secondsLeft * 1000);
  const full = new DateCountdownView(event).render().element;
  const mini = new DateCountdownMiniView(event).render().element;
  return [
    full.querySelector(".dates b")?.textContent,
    full.querySelector<HTMLElement>(".track")?.style.getPropertyValue("--part"),
    mini.textContent?.trim(),
    mini
      .querySelector("span")
      ?.getAttribute("style")
      ?.match(/hsl\((\d+)/)?.[1],
  ].map(text => text ?? undefined);
}

beforeEach(() => {
  vi.useFakeTimers();
});

test.each([
  [3 * DAY + HOUR + 20 * MINUTE, "3 days 1 hour", "3 days"],
  [2 * DAY + 23 * HOUR, "2 days 23 hours", "2 days"],
  [DAY, "1 day 0 hours", "1 day"],
  [HOUR, "1 hour 0 minutes", "1 hour"],
  [HOUR + MINUTE, "1 hour 1 minute", "1 hour"],
  [59 * MINUTE, "59 minutes", "59 mins"],
  [90, "1 minute", "1 min"],
  [30, "0 minutes", "0 mins"],
])("with %i seconds left it reads %s", (seconds, full, mini) => {
  const [fullText, , miniText] = draw(EVENT, seconds);
  expect([fullText, miniText]).toEqual([full, mini]);
});

// The event lasts 10 days: with 11 left it hasn't begun, with 5 left the part is 0.5. The hue
// follows as 15 + 120 × part, so 0.5 gives 75.
test.each([
  ["before", EVENT, 11 * DAY, ["Event not started.", "1", "--", "135"]],
  ["half-way", EVENT, 5 * DAY, ["5 days 0 hours", "0.5", "5 days", "75"]],
  ["after", EVENT, -1, ["Event ending soon.", "0", "Soon!", "15"]],
  [
    "shut down",
    { ...EVENT, is_shutdown_enabled: 1 },
    5 * DAY,
    ["Event ended.", "0.5", "Ended!", "75"],
  ],
  [
    "without a date",
    { start_date: null, end_date: EVENT.end_date },
    DAY,
    [undefined, undefined, "", undefined],
  ],
])("%s", (_, event, seconds, expected) => {
  expect(draw(event, seconds)).toEqual(expected);
});
