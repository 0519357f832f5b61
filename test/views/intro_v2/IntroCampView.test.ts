/*
 * Follows a beginner's camp from the first visit to the end of the lessons. `open` renders the
 * camp for a player with three pieces of cheddar; the tests then change the player or the flags of
 * what has been learned, and look at what the page gains or loses. The instructor's messages are
 * answered as soon as they appear, so his speech can't hold up the steps after it.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { globals } from "#globals";
import { UserModel } from "#models/UserModel";
import type { AppRouter } from "#routers/AppRouter";
import { Events } from "#utils/Events";
import {
  setHasCompletedTutorial,
  setHasLearnedStrongMouse,
  setHasLearnedTrapsmith,
  setHasPurchasedBait,
  setHasPurchasedTrap,
} from "#utils/IntroV2Util";
import { IntroCampView } from "#views/intro_v2/IntroCampView";
import { giveCatalogue } from "../../catalogue";
import { redrawn } from "../../redrawn";
import { textOf } from "../../screen";

const CHEDDAR = 1;

let user: UserModel;
let view: IntroCampView;
/** The instructor's messages, which are closed at once. */
const said: string[] = [];
Dispatcher.on("ui.showOverlayView", ({ view: speech }) => {
  said.push(speech.render().element.querySelector(".text")?.textContent ?? "");
  // The click comes after the text is read and lets the introduction go on.
  speech.element.querySelector<HTMLElement>(".button")?.click();
});
const pointed = vi.fn();
Dispatcher.on("ui.pointToHorn", pointed);

function open(num_active_turns: number, gold = 0): void {
  user = new UserModel({
    sn_user_id: "wx_1",
    user_id: 1,
    num_active_turns,
    gold,
    trap: { bait_id: CHEDDAR },
    inventory: [{ item_id: CHEDDAR, quantity: 3 }],
  });
  Session.setUser(user);
  view = new IntroCampView({ model: user }).render();
}

const find = (selector: string) => view.element.querySelector(selector);
const read = (selector: string) => textOf(find(selector));

beforeEach(() => {
  // A plain source of events is all that the camp needs of the router here.
  globals.router = new Events() as AppRouter;
  giveCatalogue({ bait: [{ item_id: CHEDDAR, type: "cheddar_cheese", name: "Cheddar" }] });
});
afterEach(() => {
  view.close();
  Session.clearUser();
});

// A quarter of the price, 750, is where yellow begins, and half of it is green. With 3,500 the bar
// stops at 1 while the text still tells the full sum.
test.each([
  [700, "red", 700 / 3000, "700"],
  [750, "yellow", 0.25, "750"],
  [1500, "green", 0.5, "1,500"],
  [3500, "green", 1, "3,500"],
])("%i gold of 3,000 for the next trap", (gold, colour, part, text) => {
  open(5, gold);
  // The goal is there only between two lessons: not before the strong mouse is known, and no
  // longer once the trap is bought.
  expect(find(".trapGoal")).toBeNull();
  setHasLearnedStrongMouse(true);
  view.render();
  expect(find(".goalBar")?.className).toContain(colour);
  expect(find(".goalBar")?.getAttribute("style")).toBe(`--part: ${part}`);
  expect(read(".trapGoal p")).toBe(`${text}/3,000gold`);
  setHasPurchasedTrap(true);
  view.render();
  expect(find(".trapGoal")).toBeNull();
});

test("the whole camp comes when the last lesson's hunt, and all that follows it, is over", () => {
  const steps: (() => void)[] = [];
  const wentTo: unknown[] = [];
  Dispatcher.on("ui.whenUncovered", step => steps.push(step));
  Dispatcher.on("route.navigate", (...way) => wentTo.push(way));
  open(49);
  setHasCompletedTutorial(false);
  // A change that isn't a hunt must not end the lessons, so no step may be waiting after it.
  user.set({ gold: 10 });
  expect(steps).toEqual([]);
  user.set({ num_active_turns: 50 });
  // The fiftieth turn merely leaves a step to be run later. The way to the camp is taken when the
  // test runs that step, as it would be once nothing covers the page.
  expect(wentTo).toEqual([]);
  for (const step of steps) step();
  expect(wentTo).toEqual([["camp", { force: true, trigger: true }]]);
});

test("trap and cheese lead on when the hunter has learned where to", () => {
  open(3);
  expect([find(".trapLink[href]"), find(".baitLink[href]"), find(".editTrap")]).toEqual([
    null,
    null,
    null,
  ]);
  setHasLearnedTrapsmith(true);
  setHasPurchasedBait(true);
  view.render();
  expect(find(".trapLink")?.getAttribute("href")).toBe("#/trap");
  expect(find(".baitLink")?.getAttribute("href")).toBe("#/inventory/hint/bait");
});

test("the first visit shows the trap, counts out the cheese and ends at the horn", async () => {
  // Set before the view exists, so that its timers run on the fake clock from the start.
  vi.useFakeTimers();
  open(0);
  expect(find(".recentActivity")).toBeNull();
  view.startIntro();
  vi.advanceTimersByTime(1500);
  expect(said).toHaveLength(2);
  const counts = [read(".count")];
  // Looks every tenth of a second for 5.2 seconds and keeps a number only when it differs from the
  // last. That shows the count going through each piece up to the three in the inventory, without
  // a jump.
  for (let wait = 0; wait < 52; wait += 1) {
    vi.advanceTimersByTime(100);
    if (read(".count") !== counts.at(-1)) counts.push(read(".count"));
  }
  expect([counts, pointed.mock.calls]).toEqual([["0", "1", "2", "3"], []]);
  vi.advanceTimersByTime(1000);
  // Two more messages follow the counting, and only then is the horn pointed to.
  expect([said.length, pointed.mock.calls.length]).toEqual([4, 1]);

  user.set(user.parse({ num_active_turns: 1, inventory: [{ item_id: CHEDDAR, quantity: 2 }] }));
  Dispatcher.trigger("user.hornSuccess", user);
  await redrawn();
  expect([read(".count"), find(".recentActivity")]).toEqual(["2", expect.anything()]);
});
