/*
 * Looks at the train_station page, both as the timetable and on board a train in its various
 * phases. The helper board sets on_train and adds the fields of the phase to be tested. Many of
 * the stats are deliberately sparse, so the tests also show that the page copes with missing
 * fields.
 */
import { expect, test, vi } from "vitest";
import { settled, tap, textOf } from "../../screen";
import { answer, requests } from "../../server";
import { visit } from "./visit";

const board = (train: object) =>
  visit("train_station", { stats: { train: { on_train: true, ...train } } });

// Each row leaves out most fields. A goal of 0 would give a division by zero, and wave 1 means
// that no wave has been defeated so far.
test.each<[object, words: string]>([
  [{ points: 40, total_goal: 0, name: "Night Train" }, "now at Night Train"],
  [{ phase_seconds_remaining: 25 * 3600 + 30 }, "Time Left: 1:00"],
  [{ current_phase: "complete" }, "come to a complete stop!"],
  [{ current_phase: "boarding", minigame: { wave: 1 } }, "Waves Defeated 0"],
  [{ current_phase: "bridge_jump", minigame: { fuel_nuggets: 3 } }, "3/20"],
])("the train at %j", async (train, words) => {
  const { page } = await board(train);
  expect(textOf(page)).toContain(words);
  // A missing field or a sum with one would betray itself in the markup, also in attributes that
  // textOf doesn't show.
  expect(page.innerHTML).not.toMatch(/NaN|undefined/);
});

test("the train's time runs on while no reply comes", async () => {
  // Only Date is faked. The clock stands still until the test moves it, while other timers run as
  // usual.
  vi.useFakeTimers({ toFake: ["Date"] });
  const { page, view } = await board({ phase_seconds_remaining: 7230 });
  vi.setSystemTime(Date.now() + 3_600_000);
  view.render();
  // An hour less than 7230 seconds is 3630, so one hour remains without any new data from the
  // server.
  expect(textOf(page)).toContain("Time Left: 1:00");
});

// Boarding appears twice: trouble at the rails holds the train up, trouble at the door doesn't.
test.each([
  [{ current_phase: "supplies" }, false],
  [{ current_phase: "boarding", minigame: { trouble_area: "door" } }, true],
  [{ current_phase: "boarding", minigame: { trouble_area: "rails" } }, false],
  [{ current_phase: "bridge_jump" }, true],
])("the train moves while nothing holds it up: %j", async (train, isMoving) => {
  const { page } = await board(train);
  expect(page.querySelector(".scene .train") !== null).toBe(isMoving);
});

test("only the charm against the trouble can be armed, and what is armed can be taken off", async () => {
  const charm = (area: string) => `trouble_area_${area}_trinket`;
  const buttons = async (minigame: object) => {
    const { page } = await board({ current_phase: "boarding", minigame });
    return [...page.querySelectorAll(".armButton")].map(
      button => `${textOf(button)} ${/green|red|disabled/.exec(button.className)}`,
    );
  };
  const trinkets = { [charm("roof")]: 2, [charm("door")]: 1 };
  // The trouble is at the door, so its charm alone can be armed. The two roof charms don't help.
  expect(await buttons({ trouble_area: "door", trinkets })).toEqual([
    "Arm disabled",
    "Arm green",
    "Arm disabled",
  ]);
  // The armed rails charm is wrong for this trouble and isn't in the bag, yet it can still be
  // taken off.
  expect(await buttons({ trouble_area: "door", trinket: charm("rails"), trinkets })).toEqual([
    "Arm disabled",
    "Arm green",
    "Disarm red",
  ]);
});

test("crates are loaded while there are any", async () => {
  answer("action/quest/train_station", {});
  await board({ current_phase: "supplies", minigame: { supply_crates: 0 } });
  tap("Load Crates");
  // With no crates left the tap sends nothing.
  expect(requests).toEqual([]);
  // Clears away the first page, so that the next tap can't find its button.
  document.body.replaceChildren();
  await board({ current_phase: "supplies", minigame: { supply_crates: 1 } });
  tap("Load Crates");
  await settled();
  expect(requests.at(-1)?.fields.action).toBe("loadSupply");
});

test("the timetable: when trains leave, or that there are none", async () => {
  const train = { tournament_id: 7, tournament_name: "Mail", duration: 7200 };
  const { page } = await visit("train_station", {
    stats: {
      schedule: [
        { ...train, starts_in: 0 },
        { ...train, starts_in: 90_061 },
      ],
    },
  });
  // Cuts each row's text from "Depart" up to the word before "Length", since the rest of the row
  // isn't of interest.
  expect(
    [...page.querySelectorAll("a")].map(row => textOf(row)?.match(/Depart.*?(?= Length)/)?.[0]),
  ).toEqual(["Departing", "Departs in: 1d 1h"]);
  // 90,061 seconds are 1 day, 1 hour, 1 minute and 1 second, and 0 means that the train is leaving
  // now. The link carries the tournament_id.
  expect(page.querySelector("a")?.getAttribute("href")).toBe("#/train/7");
  const { page: empty } = await visit("train_station", { stats: { schedule: [] } });
  expect(textOf(empty)).toContain("No trains scheduled");
});
