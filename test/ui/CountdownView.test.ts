/*
 * Drives a countdown with fake timers. `to` takes an end in seconds and gives back the element
 * that shows the rest, while `ended` counts how often the end is told. The same end is told once,
 * a new one again, and closing the view silences it.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { CountdownView } from "#ui/CountdownView";
import { time } from "#utils/DateUtil";

const ended = vi.fn();
let view: CountdownView;

beforeEach(() => {
  vi.useFakeTimers();
  ended.mockClear();
  view = new CountdownView({ ended });
});
afterEach(() => vi.useRealTimers());

test("counts to its end, which comes once however often the screen is redrawn", () => {
  const end = time() + 61;
  // Each call hands the same end to the view again, as a redraw does.
  const text = () => view.to(end).textContent;
  expect(text()).toBe("1m 1s");
  vi.advanceTimersByTime(2000);
  expect(text()).toBe("59s");
  vi.advanceTimersByTime(120_000);
  // `text()` redraws when the end has long passed, and the count still stays at 1.
  expect([text(), ended.mock.calls.length]).toEqual(["0s", 1]);
  view.to(time() + 5);
  vi.advanceTimersByTime(5000);
  expect(ended).toHaveBeenCalledTimes(2);
});

test("a time that is over ends after the screen is drawn, and once", () => {
  view.to(time() - 1);
  expect(ended).not.toHaveBeenCalled();
  vi.advanceTimersByTime(5000);
  expect(ended).toHaveBeenCalledTimes(1);
});

test("ends with its screen", () => {
  view.to(time() + 2);
  view.close();
  vi.advanceTimersByTime(5000);
  expect(ended).not.toHaveBeenCalled();
});
