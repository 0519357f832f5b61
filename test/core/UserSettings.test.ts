/*
 * Checks how settings are kept on the device, changed, sent to the server and loaded from it. Each
 * setting has its own storage key, and the device's value is what isEnabled reads. A change goes
 * out at once and is repeated if its answer is lost, while a load writes the server's values over
 * the device's. Tests that need a state from before write to the storage directly, which sends and
 * announces nothing.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { type SettingKey, UserSettings } from "#core/UserSettings";
import { globals } from "#globals";
import { GAME_SETTINGS, NOTIFICATION_SETTINGS, SOUND_SETTINGS } from "#views/settingsTrees";
import { boxes } from "../screen";
import { answer, loseAnswer, requests } from "../server";

/**
 * Takes the keys of the parents and of their direct children, which is as deep as this goes.
 */
const KEYS = [SOUND_SETTINGS, GAME_SETTINGS, NOTIFICATION_SETTINGS]
  .flatMap(tree => Object.entries(tree))
  .flatMap(([key, { children }]) => [key, ...Object.keys(children ?? {})]) as SettingKey[];

const stored = (key: string) => Client.localStorage.getItem(`UserSettings::${key}`);
const store = (key: string, value: unknown) =>
  Client.localStorage.setItem(`UserSettings::${key}`, value);
const load = () => new Promise<void>(resolve => UserSettings.load(resolve));

afterEach(() => {
  UserSettings.off();
  Dispatcher.off();
});

test("a fresh device has everything on but three", () => {
  // Guards the check below: if the trees were empty or cut short, a list of disabled keys would
  // say little.
  expect(KEYS.length).toBeGreaterThanOrEqual(28);
  expect(KEYS.filter(key => !UserSettings.isEnabled(key)).sort()).toEqual([
    "isAutoUpdateUser",
    "isEarlyNotificationEnabled",
    "isGiftNotificationEnabled",
  ]);
});

test("only the word true is on", () => {
  // The stored value is compared with the word "true", so "1" counts as off here, although a load
  // accepts it from the server.
  store("isMusicEnabled", "1");
  store("isAutoUpdateUser", "true");
  expect(UserSettings.isEnabled("isMusicEnabled")).toBe(false);
  expect(UserSettings.isEnabled("isAutoUpdateUser")).toBe(true);
});

// The first three settings go out under a number, the last one under its own name. In each case
// the value is sent as the string "false".
test.each([
  ["isMusicEnabled", { 5: "false" }],
  ["isAutoUpdateUser", { 15: "false" }],
  ["isTreasureMapHUDEnabled", { 25: "false" }],
  ["isOpenMapInvite", { isOpenMapInvite: "false" }],
] as const)("a change of %s is kept, announced and sent", async (key, settings) => {
  answer("action/settings", {});
  const announced = vi.fn();
  UserSettings.on(`change:${key}`, announced);
  UserSettings.setEnabled(key, false);
  expect(UserSettings.isEnabled(key)).toBe(false);
  expect(announced).toHaveBeenCalledExactlyOnceWith(false);
  expect(requests[0]?.fields).toEqual({ settings });
});

test("a change whose answer is lost goes out again, as the device has it by then", async () => {
  vi.useFakeTimers();
  answer("action/settings", () => {
    // requests already includes the one being answered, so the first two answers are lost and the
    // third arrives.
    if (requests.length < 3) loseAnswer();
    return {};
  });
  UserSettings.setEnabled("isMusicEnabled", false);
  await vi.advanceTimersByTimeAsync(6000);
  // Both lost attempts fall within the first 6 seconds. The third reads the storage again when it
  // goes out, and so carries "true" instead of the value of the original change.
  store("isMusicEnabled", true);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(requests.map(({ fields }) => fields.settings)).toEqual([
    { 5: "false" },
    { 5: "false" },
    { 5: "true" },
  ]);
  expect(boxes).toHaveLength(0);
});

describe("loading", () => {
  // isAutoUpdateUser is off and isHornNotificationEnabled on by default, so these opposite values
  // show whether a load kept, replaced or reset them.
  beforeEach(() => {
    store("isAutoUpdateUser", true);
    store("isHornNotificationEnabled", false);
    store("isOpenItemTransfer", false);
  });

  test.each([true, 1, "1", "true"])("%j is on", async yes => {
    // One setting comes under the number 7 and one under its name, and both accept each of the
    // four forms of yes.
    answer("get/settings", { setting: { 7: yes, isOpenItemTransfer: yes } });
    await load();
    expect(UserSettings.isEnabled("isHornNotificationEnabled")).toBe(true);
    expect(UserSettings.isEnabled("isOpenItemTransfer")).toBe(true);
  });

  test("takes the server's values; what it lacks is the default again", async () => {
    const announced = vi.fn();
    UserSettings.on("change:isMusicEnabled", announced);
    // A null value counts like a missing one: number 7 returns to its default, on, and
    // isAutoUpdateUser, which isn't in the reply, to off.
    answer("get/settings", { setting: { 5: false, 7: null, isOpenMapInvite: false } });
    await load();
    expect(UserSettings.isEnabled("isMusicEnabled")).toBe(false);
    expect(UserSettings.isEnabled("isAutoUpdateUser")).toBe(false);
    expect(UserSettings.isEnabled("isHornNotificationEnabled")).toBe(true);
    expect(UserSettings.isEnabled("isOpenMapInvite")).toBe(false);
    expect(UserSettings.isEnabled("isOpenItemTransfer")).toBe(false);
    // Loading replaces values silently; change events are for setEnabled.
    expect(announced).not.toHaveBeenCalled();
  });

  test("keeps the device's values when the server has none", async () => {
    // No settings at all is another matter than a record with gaps: here nothing is reset to its
    // default.
    answer("get/settings", { setting: null });
    await load();
    expect(UserSettings.isEnabled("isAutoUpdateUser")).toBe(true);
  });

  test("takes none that the last player asked for", async () => {
    answer("get/settings", { setting: { 5: false } });
    const loaded = load();
    // The login changes while the reply is on its way. The reply is then dropped, but the callback
    // still runs, or the await below would never end.
    globals.loginToken = "somebody else";
    await loaded;
    expect(UserSettings.isEnabled("isMusicEnabled")).toBe(true);
    globals.loginToken = null;
  });

  test("offers another try or the device's values after a failure", async () => {
    answer("get/settings", {}, { status: 500 });
    const callback = vi.fn();
    UserSettings.load(callback);
    await vi.waitFor(() => expect(boxes).toHaveLength(1));
    // The box's main button tries again, which fails too and brings the second box. The callback
    // waits until the extra button accepts the device's values.
    boxes[0]?.buttonCallback?.(() => {});
    await vi.waitFor(() => expect(boxes).toHaveLength(2));
    expect(callback).not.toHaveBeenCalled();
    boxes[1]?.extraButtons?.[0]?.buttonCallback?.(() => {});
    expect(callback).toHaveBeenCalledTimes(1);
    expect(UserSettings.isEnabled("isAutoUpdateUser")).toBe(true);
  });
});

describe("the record of an older version", () => {
  // This reply has no settings, so the load leaves alone what was taken over from the old record.
  beforeEach(() => answer("get/settings", {}));

  // The old record was one JSON object for all settings. Once parsed, its values move to their own
  // keys and it is removed, even if it was just null. Broken JSON stays where it is and doesn't
  // stop the load.
  test.each([
    { legacy: '{"isMusicEnabled":false}', music: "false", isKept: false },
    { legacy: "null", music: null, isKept: false },
    { legacy: '{"isMusicEnabled":fal', music: null, isKept: true },
  ])("$legacy", async ({ legacy, music, isKept }) => {
    Client.localStorage.setItem("UserSettings", legacy);
    await load();
    expect(stored("isMusicEnabled")).toBe(music);
    expect(Client.localStorage.getItem("UserSettings")).toBe(isKept ? legacy : null);
  });
});
