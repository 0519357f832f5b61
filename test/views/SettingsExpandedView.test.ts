/*
 * Taps switches on the settings pages and compares the page, the stored UserSettings, the message
 * boxes and what is sent to the server. Client.properties decide which kind of phone the page
 * believes it runs on, and the phone helper answers its permission calls. Both are shared by all
 * tests, so they are put back after each one.
 */
import { afterEach, expect, test, vi } from "vitest";
import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { type SettingKey, UserSettings } from "#core/UserSettings";
import { SettingsExpandedView } from "#views/SettingsExpandedView";
import {
  GAME_SETTINGS,
  NOTIFICATION_SETTINGS,
  type SettingsTree,
  SOUND_SETTINGS,
} from "#views/settingsTrees";
import { answer, requests } from "../server";

/**
 * vi.hoisted runs before the static imports, so whatever the helper sets up is there when the
 * modules under test load.
 */
const phone = await vi.hoisted(() => import("../phone"));

const boxes: unknown[] = [];
Dispatcher.on("ui.showMessageBox", ({ title }) => boxes.push(title));

function open(settings: SettingsTree) {
  answer("action/settings", {});
  const { element } = new SettingsExpandedView(settings).render();
  const find = (key: SettingKey) =>
    element.querySelector<HTMLElement>(`[data-settingkey=${key}]`) as HTMLElement;
  return {
    tap: (key: SettingKey) => find(key).click(),
    isOn: (key: SettingKey) => find(key).getAttribute("aria-checked") === "true",
    // An element with the inert attribute shuts off all that lies within it, so one on any
    // ancestor is enough to make a switch unreachable.
    canReach: (key: SettingKey) => !find(key).closest("[inert]"),
  };
}

afterEach(() => {
  phone.resetPhone();
  boxes.length = 0;
  Object.assign(Client.properties, { isAppNative: null, operatingSystem: null });
});

// The refusal matters in the first row alone: on ios the gift notice stays off and the player is
// told. On android, and for the early notification among the game settings, the switch goes on
// without a message.
test.each([
  ["ios", NOTIFICATION_SETTINGS, "isGiftNotificationEnabled", false, ["Notifications"]],
  ["android", NOTIFICATION_SETTINGS, "isGiftNotificationEnabled", true, []],
  ["ios", GAME_SETTINGS, "isEarlyNotificationEnabled", true, []],
] as const)("a phone with %s that allows no notices, %#", (system, settings, key, isOn, told) => {
  Object.assign(Client.properties, { isAppNative: true, operatingSystem: system });
  phone.answerCall("LocalNotification.requestPermission", () => false);
  const page = open(settings);
  page.tap(key);
  expect([page.isOn(key), UserSettings.isEnabled(key)]).toEqual([isOn, isOn]);
  expect(boxes).toEqual(told);
});

test("a notice needs the phone's permission to be switched on, and none to be switched off", () => {
  Object.assign(Client.properties, { isAppNative: true, operatingSystem: "ios" });
  phone.answerCall("LocalNotification.requestPermission", () => true);
  const page = open(NOTIFICATION_SETTINGS);
  page.tap("isGiftNotificationEnabled");
  page.tap("isNewsNotificationEnabled");
  // Two taps but one question: the gift notice is switched on and asks, while the news notice was
  // on and is switched off without asking.
  expect(phone.argumentsOf("LocalNotification.requestPermission")).toHaveLength(1);
  expect(requests.map(({ fields }) => fields.settings)).toEqual([{ 10: "true" }, { 21: "false" }]);
});

test("settings below a switch that is off can't be reached, and keep their values", () => {
  const page = open(SOUND_SETTINGS);
  page.tap("isMusicEnabled");
  page.tap("isSoundsEnabled");
  expect(page.canReach("isHuntingSoundEnabled")).toBe(false);
  page.tap("isSoundsEnabled");
  expect(page.canReach("isHuntingSoundEnabled")).toBe(true);
  // Switching sounds off and on again restores no defaults: hunting sounds are still on, and the
  // music that was turned off by hand stays off.
  expect([page.isOn("isHuntingSoundEnabled"), page.isOn("isMusicEnabled")]).toEqual([true, false]);
});
