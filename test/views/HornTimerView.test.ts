import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { WexholtEventTracker } from "#core/WexholtEventTracker";
import { UserModel } from "#models/UserModel";
import type { UserRecord } from "#models/UserRecord";
import { View } from "#ui/View";
import * as IntroV2Util from "#utils/IntroV2Util";
import { HornTimerView } from "#views/HornTimerView";
import { giveCatalogue } from "../catalogue";
import { textOf } from "../screen";

interface Turn {
  success: () => void;
  error: () => unknown;
  client_id?: string;
}

const turns: Turn[] = [];
vi.mock("#views/HuntResultOverlayView", () => ({
  HuntResultOverlayView: class extends View {
    processActiveTurn = (turn: Turn) => turns.push(turn);
  },
}));

let user: UserModel;
let horn: HornTimerView;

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
async function tap(view = horn): Promise<void> {
  view.element.querySelector("button")?.click();
  await vi.dynamicImportSettled();
  vi.advanceTimersByTime(0);
}
const pass = (seconds: number) => vi.advanceTimersByTime(seconds * 1000);

beforeEach(() => {
  vi.useFakeTimers();
  giveCatalogue({});
});

afterEach(() => {
  horn.close();
  Dispatcher.off();
  Session.clearUser();
  turns.length = 0;
});

describe("what it shows", () => {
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
    pass(1.1);
    expect(text()).toBe("Next Hunt: 0:02");
    pass(3);
    expect(shows("readyToHunt")).toBe(true);
    expect(vi.getTimerCount()).toBe(0);

    user.set({ last_activeturn_timestamp: 2, next_activeturn_seconds: 900 });
    expect(text()).toBe("Next Hunt: 15:00");
  });

  test("a friend's horn makes it rest, too", () => {
    open({ next_activeturn_seconds: 0 });
    user.set({ next_activeturn_seconds: 900 });
    expect(text()).toBe("Next Hunt: 15:00");
  });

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
    Dispatcher.trigger("ui.config", { showHorn: false });
    expect([text(), vi.getTimerCount()]).toEqual(["", 0]);
    Dispatcher.trigger("ui.config", { showGold: true });
    expect(text()).toBe("");
    Dispatcher.trigger("ui.config", { showHorn: true });
    expect(text()).toBe("Next Hunt: 1:00");
  });
});

describe("a tap", () => {
  test("sounds it once, however often it is tapped", async () => {
    open();
    const events: string[] = [];
    Dispatcher.on("ui.removeMessageBox", () => events.push("room"));
    Dispatcher.on("ui.showOverlayView", () => events.push("scene"));
    Dispatcher.on("ui.hornResultOverlayOpened", () => events.push("opened"));
    horn.element.querySelector("button")?.click();
    expect(shows("loading")).toBe(true);
    await tap();
    await tap();
    expect([turns.length, events]).toEqual([1, ["room", "scene", "opened"]]);
  });

  test.each([
    ["too early", () => user.set({ last_activeturn_timestamp: 2, next_activeturn_seconds: 60 })],
    ["while hidden", () => Dispatcher.trigger("ui.config", { showHorn: false })],
  ])("%s does nothing", async (_, prepare) => {
    open();
    prepare();
    horn.onClick();
    await tap();
    expect([turns.length, shows("loading")]).toEqual([0, false]);
  });

  test("success: the hunt is announced, then it counts down again", async () => {
    vi.spyOn(IntroV2Util, "hasPurchasedTrap").mockReturnValue(true);
    open();
    await tap();
    const seen: unknown[] = [];
    Dispatcher.on("user.hornSuccess", player => seen.push(player, shows("countdown")));
    // Without a new time of the last hunt, only the end of the turn changes the horn.
    user.set({ next_activeturn_seconds: 900 });
    turns[0]?.success();
    expect(seen).toEqual([user, false]);
    expect(text()).toBe("Next Hunt: 15:00");
    expect(IntroV2Util.hasCaughtStrongMouse()).toBe(true);
  });

  test("failure: it can be tapped again, and the failure is handed on", async () => {
    open();
    await tap();
    expect(turns[0]?.error()).toBe(false);
    await tap();
    expect(turns.length).toBe(2);
  });

  test("it comes back when nobody answers", async () => {
    open();
    await tap();
    pass(19.9);
    expect(shows("loading")).toBe(true);
    pass(0.2);
    expect(shows("readyToHunt")).toBe(true);
  });

  test("the first five horns are logged", async () => {
    const log = vi.spyOn(WexholtEventTracker, "logEvent");
    for (const num_active_turns of [0, 4, 5]) {
      open({ num_active_turns });
      await tap();
      horn.close();
    }
    expect(log.mock.calls).toEqual([["click_first_horn"], ["click_fifth_horn"]]);
  });
});

describe("a horn that stands nowhere", () => {
  test("ends with its hunt", async () => {
    open();
    const widget = new HornTimerView({ model: user, client_id: "Widget:iOS" });
    widget.onClick();
    await tap(widget);
    expect([turns[0]?.client_id, widget.isClosed]).toEqual(["Widget:iOS", false]);
    turns[0]?.success();
    expect(widget.isClosed).toBe(true);
  });

  test("ends at once when it is too early", () => {
    open({ next_activeturn_seconds: 60 });
    const widget = new HornTimerView({ model: user });
    widget.onClick();
    expect(widget.isClosed).toBe(true);
  });
});

test("once closed, neither a late answer nor its clock wakes it", async () => {
  open();
  await tap();
  horn.close();
  const announce = vi.fn();
  Dispatcher.on("user.hornSuccess", announce);
  user.set({ last_activeturn_timestamp: 2, next_activeturn_seconds: 900 });
  turns[0]?.success();
  expect([announce.mock.calls.length, vi.getTimerCount()]).toEqual([0, 0]);
});

test.each([
  ["with bait", 5, 1],
  ["without bait", 0, 0],
])("a lesson brings it back and, if there is bait, points at it: %s", (_, quantity, arrows) => {
  open({ trap: { bait_id: 1 }, inventory: [{ item_id: 1, quantity }] });
  Dispatcher.trigger("ui.config", { showHorn: false });
  const point = vi.fn();
  Dispatcher.on("ui.showGuideArrow", point);
  Dispatcher.trigger("ui.pointToHorn");
  expect([point.mock.calls.length, shows("readyToHunt")]).toEqual([arrows, true]);
});
