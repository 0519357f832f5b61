import { beforeEach, expect, test, vi } from "vitest";
import { FootprintView } from "#views/FootprintView";

const log: string[] = [];
let start: number;
vi.mock("#utils/SoundUtil", () => ({
  play: (sound: string) => log.push(`${Date.now() - start} ${sound}`),
}));

beforeEach(() => {
  vi.useFakeTimers();
  log.length = 0;
  start = Date.now();
});

const WALK_IN = ["0 sneak_1", "400 sneak_2", "800 sneak_3", "1200 sneak_4", "1600 sneak_5"];

test.each<[string, "finishLeft" | "finishRight", number, string[], number]>([
  [
    "on to the trap, after a rest",
    "finishLeft",
    3000,
    [...WALK_IN, "3000 sneak_5", "3400 sneak_6", "3550 sneak_7", "3700 sneak_8"],
    3850,
  ],
  ["away, after a rest", "finishRight", 3000, [...WALK_IN, "3000 footprints_away"], 4000],
  [
    "away while still walking in: all of it in a hurry",
    "finishRight",
    500,
    [
      "0 sneak_1",
      "400 sneak_2",
      "800 sneak_3",
      "950 sneak_4",
      "1100 sneak_5",
      "1250 footprints_away",
    ],
    2150,
  ],
])("%s", (_name, finish, when, sounds, end) => {
  const view = new FootprintView();
  vi.advanceTimersByTime(when);
  const finished = vi.fn(() => Date.now() - start);
  view[finish](finished);
  vi.advanceTimersByTime(10_000);
  expect(log).toEqual(sounds);
  expect(finished.mock.results.map(({ value }) => value)).toEqual([end]);
  expect(view.element.className).toContain("hide");
});
