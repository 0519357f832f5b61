/*
 * Checks when the game asks for pings, whom a ping reaches and when it is shown. A check asks the
 * server only for the kinds whose news isn't already at hand, and a ping either opens a box at
 * once or is remembered and scheduled on the phone. What was asked and shown is remembered on the
 * device for each player. The clock is fake, so a test moves time itself and then checks again.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { PingManager } from "#core/PingManager";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import { awaitPings } from "#start/awaitPings";
import { View } from "#ui/View";
import { giveCatalogue } from "../catalogue";
import { answer, requests } from "../server";

const phone = await vi.hoisted(() => import("../phone"));

const NOW = 1_700_000_000;
/**
 * The path lists the kinds in a fixed order, and a kind that needn't be asked for drops out of it.
 * The answers are found by the exact path.
 */
const ALL = "get/ping/iap_promotions,pollution_outbreak,premiumshop,fullscreen_zf_placement";
const NEWS = { time: NOW, signal: "", title: "New deals", next_check: 100 };

const boxes = vi.fn();

function play(sn_user_id: string, title_id = 1): void {
  Session.setUser(new UserModel({ sn_user_id, title_id, num_active_turns: 50 }));
}
/**
 * Returns the path of the first request that this check sent, or undefined if it sent none.
 * Earlier requests are cleared first, and the fake clock must move a little for the answer to be
 * handled.
 */
async function check(): Promise<string | undefined> {
  requests.length = 0;
  PingManager.checkPings();
  await vi.advanceTimersByTimeAsync(1);
  return requests[0]?.path;
}

beforeEach(() => {
  phone.resetPhone();
  boxes.mockClear();
  vi.useFakeTimers({ now: NOW * 1000 });
  Object.assign(Client.properties, { isAppNative: true });
  Dispatcher.on("ui.showMessageBox", boxes);
  giveCatalogue({
    titles: [
      { title_id: 1, type: "novice", display_order: 1 },
      { title_id: 2, type: "hero", display_order: 2 },
      { title_id: 3, type: "legend", display_order: 3 },
    ],
    environments: [{ environment_id: 9, type: "pollution_outbreak" }],
  });
  play("a");
});
afterEach(() => {
  Dispatcher.off();
  Session.clearUser();
});

test("everything is asked at first; a ping takes effect once, for each player", async () => {
  // The empty announcement disturbs no other.
  answer(ALL, { pings: { iap_promotions: {}, premiumshop: NEWS } });
  expect(await check()).toBe(ALL);
  expect(boxes).toHaveBeenCalledTimes(1);
  expect(boxes.mock.calls[0]?.[0]).toMatchObject({ message: "New deals", replace: false });

  // Only the shop's ping was taken in, so the other kinds are asked for again, among them the one
  // whose announcement was empty.
  const rest = "get/ping/iap_promotions,pollution_outbreak,fullscreen_zf_placement";
  answer(rest, {});
  expect(await check()).toBe(rest);
  expect(boxes).toHaveBeenCalledTimes(1);

  play("b");
  expect(await check()).toBe(ALL);
  expect(boxes).toHaveBeenCalledTimes(2);
});

test("a ping to come waits for its time, and the phone announces it", async () => {
  const ping = { ...NEWS, time: NOW + 50 };
  // An answer with no news still counts as an answer. Without it these kinds would be asked for
  // again in the second check, which expects no request.
  const none = { ...NEWS, title: "", signal: "nodata" };
  answer(ALL, {
    pings: {
      premiumshop: ping,
      iap_promotions: none,
      pollution_outbreak: none,
      fullscreen_zf_placement: none,
    },
  });
  await check();
  expect(boxes).not.toHaveBeenCalled();
  expect(phone.argumentsOf("LocalNotification.schedule")).toMatchObject([
    [{ text: "New deals", at: (NOW + 50) * 1000, command: "NAVIGATE", payload: "shops/premium" }],
  ]);
  vi.setSystemTime((NOW + 50) * 1000);
  // At its time the ping is shown from memory, with no request.
  expect(await check()).toBeUndefined();
  expect(boxes).toHaveBeenCalledTimes(1);
});

// The signal names the lowest title that the outbreak concerns, compared by `display_order`. Title
// 2 stands below "legend" and gets nothing. A title that the catalogue doesn't know keeps nobody
// out, while "nodata" announces nothing to anybody.
test.each([
  ["legend", 2, 0],
  ["legend", 3, 1],
  ["a title of tomorrow", 1, 1],
  ["nodata", 3, 0],
])("an outbreak for %s reaches title %i with %i notices", async (signal, title, count) => {
  play("a", title);
  answer(ALL, { pings: { pollution_outbreak: { ...NEWS, signal, time: NOW + 50 } } });
  await check();
  expect(phone.argumentsOf("LocalNotification.schedule")).toHaveLength(count);
});

test("a failure shows nothing", async () => {
  answer(ALL, {}, { status: 500 });
  await check();
  expect(boxes).not.toHaveBeenCalled();
});

test("a session asks once its first screen is shown, whose loader would close the news", async () => {
  answer(ALL, { pings: { premiumshop: NEWS } });
  // This only sets up the waiting, so it has to come before the session's start is announced.
  awaitPings();
  Dispatcher.trigger("session.started", new UserModel());
  await vi.advanceTimersByTimeAsync(1);
  expect(requests).toEqual([]);
  Dispatcher.trigger("ui.gameContent", new View());
  await vi.advanceTimersByTimeAsync(1000);
  expect(boxes).toHaveBeenCalledTimes(1);
});

test.each(['"oops"', '{"premiumshop":5}', '{"premiumshop":{"tripped":true}}'])(
  "a damaged memory %s stops no announcement",
  async memory => {
    // The key begins with the player's id. The three values are valid JSON of the wrong shape: a
    // string, a number in place of an entry, and an entry that lacks its other fields.
    Client.localStorage.setItem("a:PingManager::cache", memory);
    answer(ALL, { pings: { premiumshop: NEWS } });
    expect(await check()).toBe(ALL);
    expect(boxes).toHaveBeenCalledTimes(1);
  },
);

test("what was noted while the clock went ahead is asked for again", async () => {
  // The clock is a day ahead when the answer is noted. Once it is set back, that note lies in the
  // future, and trusting it would silence the shop for a day.
  vi.setSystemTime((NOW + 86_400) * 1000);
  answer(ALL, { pings: { premiumshop: { ...NEWS, time: NOW } } });
  await check();
  vi.setSystemTime(NOW * 1000);
  answer(ALL, {});
  expect(await check()).toBe(ALL);
});
