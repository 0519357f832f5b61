/*
 * Runs the horn timer under a fake clock, reading its state from its text and CSS classes. `open`
 * puts a user into the session, mounts a view for that user and starts it; a test then moves the
 * clock, changes the user's record or reconfigures the frame. Horn calls arrive as `ui.openHunt`
 * requests, which `beforeEach` collects in `hunts`. A hunt goes on until its `cancel` is called,
 * by the test or by `afterEach`. The helpers read the shared `user` and `horn`, so `open` has to
 * come first.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { Dispatcher, type HuntRequest } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { configureFrame } from "#core/screen/frameParts";
import { WexholtEventTracker } from "#core/WexholtEventTracker";
import { UserModel } from "#models/UserModel";
import type { UserRecord } from "#models/UserRecord";
import { HornTimerView } from "#views/HornTimerView";
import { giveCatalogue } from "../catalogue";
import { textOf } from "../screen";

/** The hunts that have begun. Each ends by `cancel`. */
const hunts: HuntRequest[] = [];

let user: UserModel;
let horn: HornTimerView;

/**
 * The given fields override the defaults. With no `next_activeturn_seconds` among them the horn
 * can be sounded at once, which is why the tap tests call `open()` bare.
 */
function open(record: Partial<UserRecord> = {}): void {
  user = new UserModel({ sn_user_id: "wx_1", user_id: 1, last_activeturn_timestamp: 1, ...record });
  Session.setUser(user);
  horn = new HornTimerView({ model: user });
  const area = document.createElement("div");
  area.className = "hornArea";
  area.append(horn.element);
  document.body.append(area);
  horn.start();
}

const shows = (state: string) => horn.element.classList.contains(state);
const text = () => textOf(horn.element);
/**
 * Advancing by 0 ms lets promises and timers due now finish, so the hunt request has arrived when
 * this returns. Without a button nothing is clicked, which suits a hidden horn.
 */
async function tap(): Promise<void> {
  horn.element.querySelector("button")?.click();
  await vi.advanceTimersByTimeAsync(0);
}
/**
 * Fires the due timers synchronously but doesn't wait for promises; use the async variant where a
 * test depends on those.
 */
const pass = (seconds: number) => vi.advanceTimersByTime(seconds * 1000);

beforeEach(() => {
  vi.useFakeTimers();
  giveCatalogue({});
  configureFrame({ showHorn: true });
  Dispatcher.on("ui.openHunt", hunt => hunts.push(hunt));
});

afterEach(() => {
  horn.close();
  // `splice(0)` empties the array while handing over its items, so every hunt is ended and the
  // next test counts from none.
  for (const { cancel } of hunts.splice(0)) cancel();
  Dispatcher.off();
  Session.clearUser();
});

describe("what it shows", () => {
  // Minutes don't roll over into hours: 75 s is 1 × 60 + 15, hence 1:15, while 3600 s stays 60:00.
  test.each([
    [5, "Next Hunt: 0:05"],
    [75, "Next Hunt: 1:15"],
    [3600, "Next Hunt: 60:00"],
    [0, "Sound!"],
  ])("%i seconds before the hunt", (next_activeturn_seconds, shown) => {
    open({ next_activeturn_seconds });
    expect(text()).toBe(shown);
  });

  test("it counts down, becomes the horn and rests until the next hunt is known", () => {
    open({ next_activeturn_seconds: 3 });
    // The extra 0.1 s puts the check clearly behind a tick: 3 s less one tick shows 0:02. After 3
    // s more, 4.1 s have passed and the wait is over.
    pass(1.1);
    expect(text()).toBe("Next Hunt: 0:02");
    pass(3);
    expect(shows("readyToHunt")).toBe(true);
    // A horn that is ready keeps no timer running. Only new data, as set below, starts the
    // countdown again.
    expect(vi.getTimerCount()).toBe(0);

    user.set({ last_activeturn_timestamp: 2, next_activeturn_seconds: 900 });
    expect(text()).toBe("Next Hunt: 15:00");
  });

  test("whoever plays by ear hears once that it is ready", () => {
    const isTold = () => horn.element.getAttribute("aria-live") === "polite";
    open({ next_activeturn_seconds: 3 });
    pass(1.1);
    expect(isTold()).toBe(false);
    pass(3);
    expect(isTold()).toBe(true);
    // The map hides the horn.
    configureFrame({ showHorn: false });
    // Hiding and showing draws the horn anew in the ready state. Had `aria-live` stayed, a screen
    // reader could announce the same horn twice.
    configureFrame({ showHorn: true });
    expect(isTold()).toBe(false);
  });

  test("a friend's horn makes it rest, too", () => {
    open({ next_activeturn_seconds: 0 });
    // `last_activeturn_timestamp` stays as it was, so the new number of seconds alone has to
    // restart the countdown.
    user.set({ next_activeturn_seconds: 900 });
    expect(text()).toBe("Next Hunt: 15:00");
  });

  // Both conditions count: the tournament has to be active, and its type must not be "train".
  test.each([
    ["an active tournament", { status: "active", tournament_type: "race" }, true],
    ["a tournament to come", { status: "pending", tournament_type: "race" }, false],
    ["a train", { status: "active", tournament_type: "train" }, false],
  ])("%s", (_, tournament, isMarked) => {
    open();
    user.set({ current_tournament: tournament as UserRecord["current_tournament"] });
    expect(shows("tournament")).toBe(isMarked);
  });

  test("a lesson hides it and brings it back", () => {
    open({ next_activeturn_seconds: 60 });
    configureFrame({ showHorn: false });
    // Hiding clears the text and stops the clock as well.
    expect([text(), vi.getTimerCount()]).toEqual(["", 0]);
    // A change to another part of the frame must not bring the horn back.
    configureFrame({ showGold: true });
    expect(text()).toBe("");
    configureFrame({ showHorn: true });
    expect(text()).toBe("Next Hunt: 1:00");
  });
});

describe("a tap", () => {
  test("sounds it once, however often it is tapped", async () => {
    open();
    const events: string[] = [];
    Dispatcher.on("ui.removeMessageBox", () => events.push("room"));
    Dispatcher.on("ui.openHunt", () => events.push("hunt"));
    // Clicked without waiting: "loading" has to be there synchronously, since it is what the
    // player sees before the request goes out. With the two taps below that makes three clicks for
    // one hunt.
    horn.element.querySelector("button")?.click();
    expect(shows("loading")).toBe(true);
    await tap();
    await tap();
    expect(events).toEqual(["room", "hunt"]);
  });

  test.each([
    ["too early", () => user.set({ last_activeturn_timestamp: 2, next_activeturn_seconds: 60 })],
    ["while hidden", () => configureFrame({ showHorn: false })],
  ])("%s does nothing", async (_, prepare) => {
    open();
    prepare();
    // Clicks the element itself, as `tap` reaches only a button inside it.
    horn.element.click();
    await tap();
    expect([hunts.length, shows("loading")]).toEqual([0, false]);
  });

  test("it sounds until the hunt has begun, also in a header that comes meanwhile", async () => {
    open();
    await tap();
    // The second view is built while the hunt runs, so it has to learn of the sounding from state
    // outside the first view. The new waiting time alone ends nothing; `cancel` releases both
    // views.
    const other = new HornTimerView({ model: user });
    other.start();
    user.set({ next_activeturn_seconds: 900 });
    expect(other.element.classList.contains("loading")).toBe(true);
    hunts[0]?.cancel();
    expect([text(), textOf(other.element)]).toEqual(["Next Hunt: 15:00", "Next Hunt: 15:00"]);
    other.close();
  });

  test("it goes on sounding when a minute passes meanwhile", async () => {
    open();
    await tap();
    await vi.advanceTimersByTimeAsync(100);
    Dispatcher.trigger("ui.timePassed");
    await vi.advanceTimersByTimeAsync(0);
    expect(shows("sounding")).toBe(true);
  });

  test("it comes back when nobody answers, and the end of that hunt doesn't end the next one", async () => {
    open();
    await tap();
    // The horn gives up waiting between 19.9 s and 20.1 s.
    pass(19.9);
    expect(shows("loading")).toBe(true);
    pass(0.2);
    expect(shows("readyToHunt")).toBe(true);
    await tap();
    // The first hunt ends late, when the second is already under way. Its `cancel` may only end
    // its own sounding.
    hunts[0]?.cancel();
    expect([hunts.length, shows("loading")]).toEqual([2, true]);
  });

  test("the first five horns are logged", async () => {
    const log = vi.spyOn(WexholtEventTracker, "logEvent");
    // The count is that of the hunts before this one: 0 logs the first horn, 4 the fifth, and 5
    // nothing.
    for (const num_active_turns of [0, 4, 5]) {
      open({ num_active_turns });
      await tap();
      // Without this the horn would still be sounding when the next round opens its view, and the
      // tap would be ignored.
      hunts.at(-1)?.cancel();
      horn.close();
    }
    expect(log.mock.calls).toEqual([["click_first_horn"], ["click_fifth_horn"]]);
  });
});

test("once closed, neither the end of the hunt nor its clock wakes it", async () => {
  open();
  await tap();
  horn.close();
  user.set({ last_activeturn_timestamp: 2, next_activeturn_seconds: 900 });
  hunts[0]?.cancel();
  expect(vi.getTimerCount()).toBe(0);
});

// The trap names bait 1 in both cases, so the quantity in the inventory decides on the arrow. The
// horn comes back either way, although the frame had hidden it.
test.each([
  ["with bait", 5, 1],
  ["without bait", 0, 0],
])("a lesson brings it back and, if there is bait, points at it: %s", (_, quantity, arrows) => {
  open({ trap: { bait_id: 1 }, inventory: [{ item_id: 1, quantity }] });
  configureFrame({ showHorn: false });
  const point = vi.fn();
  Dispatcher.on("ui.showGuideArrow", point);
  Dispatcher.trigger("ui.pointToHorn");
  expect([point.mock.calls.length, shows("readyToHunt")]).toEqual([arrows, true]);
});
