/*
 * Checks when a device token told by the phone goes to the server, and which pushes lead to a
 * navigation. The tests drive the manager through the phone helper's callbacks and read the
 * outcome from the recorded requests or from Dispatcher's events. The count from receiveToken adds
 * up within a test, so the same number twice in a row means that nothing was sent the second time.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { PushNotificationManager } from "#core/PushNotificationManager";
import { globals } from "#globals";
import { answer, requests } from "../server";

/**
 * Hoisted above the static imports, so the phone helper is loaded before the core modules run.
 */
const phone = await vi.hoisted(() => import("../phone"));

const PATH = "action/devicenotificationtoken";
const HOUR = 60 * 60 * 1000;

/** Returns the number of times that the token has gone to the server. */
async function receiveToken(token: string): Promise<number> {
  phone.tell("Push.watchTokens", token);
  await vi.advanceTimersByTimeAsync(1);
  return requests.filter(({ path }) => path === PATH).length;
}

beforeEach(() => {
  vi.useFakeTimers();
  Object.assign(Client.properties, { isAppNative: true, operatingSystem: "ios" });
  PushNotificationManager.initialize();
});
afterEach(() => {
  Dispatcher.off();
});

test("a token goes to the server when it is new, every 12 hours, and after a logout", async () => {
  // A token whose request got a 500 doesn't count as delivered: the same "a" goes out again as
  // request 2, and only then stays quiet.
  answer(PATH, {}, { status: 500 });
  expect(await receiveToken("a")).toBe(1);
  answer(PATH, {});
  expect(await receiveToken("a")).toBe(2);
  expect(await receiveToken("a")).toBe(2);
  expect(await receiveToken("b")).toBe(3);
  vi.advanceTimersByTime(12 * HOUR);
  expect(await receiveToken("b")).toBe(4);
  PushNotificationManager.clearNotificationTokenLocalStorage();
  expect(await receiveToken("b")).toBe(5);
});

test("a token that was on its way during a logout is sent anew for the next player", async () => {
  let reply = (_: object) => {};
  answer(PATH, () => new Promise(resolve => (reply = resolve)));
  await receiveToken("a");
  // The reply to the first request now arrives under another login, so it must not mark "a" as
  // sent for that login.
  globals.loginToken = "next";
  reply({});
  await vi.advanceTimersByTimeAsync(1);
  expect(await receiveToken("a")).toBe(2);
});

test("only a tapped push opens its screen, and after two logins it does so once", () => {
  // beforeEach has already initialized the manager once, so listeners that pile up would navigate
  // twice here.
  PushNotificationManager.initialize();
  const navigate = vi.fn();
  Dispatcher.on("route.navigate", navigate);
  const push = (type: string, foreground: boolean) =>
    phone.tell("Push.watchNotifications", { additionalData: { type, foreground } });
  push("gift", true);
  push("weather", false);
  // Plain objects inherit a property of this name, so a bare lookup by type would find something
  // for it.
  push("constructor", false);
  expect(navigate).not.toHaveBeenCalled();
  push("gift", false);
  expect(navigate.mock.calls).toEqual([["gifts/list", { trigger: true }]]);
});
