/*
 * Walks the footprints in and out on a fake clock and checks the order of their sounds, with the
 * final callback written into the same log.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { FootprintView } from "#views/FootprintView";

let log: string[];
// Vitest hoists this above the imports; log is read when a sound plays, after beforeEach has
// filled it.
vi.mock("#utils/SoundUtil", () => ({ play: (sound: string) => log.push(sound) }));

beforeEach(() => {
  vi.useFakeTimers();
  log = [];
});

const WALK_IN = "sneak_1 sneak_2 sneak_3 sneak_4 sneak_5";

test.each([
  ["on to the trap, after a rest", "finishLeft", 3000, "sneak_5 sneak_6 sneak_7 sneak_8"],
  ["away, after a rest", "finishRight", 3000, "footprints_away"],
  ["away while still walking in: in a hurry", "finishRight", 500, "footprints_away"],
] as const)("%s", (_name, finish, when, sounds) => {
  const view = new FootprintView();
  vi.advanceTimersByTime(when);
  view[finish](() => log.push("end"));
  vi.advanceTimersByTime(2000);
  expect(log.join(" ")).toBe(`${WALK_IN} ${sounds} end`);
  expect(view.element.className).toContain("hide");
});
