/*
 * Checks which notices reach the phone, at what time and under which number. The clock stands
 * still at `NOW`, which is in seconds, while the phone takes milliseconds, so expected times are
 * multiplied by 1000. The tests read the calls that the fake phone has recorded.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { Client } from "#core/Client";
import { NotificationManager } from "#core/NotificationManager";
import type { SettingKey } from "#core/UserSettings";

const phone = await vi.hoisted(() => import("../phone"));

const NOW = 1_700_000_000;
const notice = { alias: "premiumshop", message: "New deals", time_secs: NOW + 60 };
const switchOff = (key: SettingKey) => Client.localStorage.setItem(`UserSettings::${key}`, false);

beforeEach(() => {
  phone.resetPhone();
  vi.useFakeTimers({ now: NOW * 1000 });
  Object.assign(Client.properties, { isAppNative: true });
});

// Numbers are given out from 10 upwards when an alias is first seen: "a" gets 10 and "premiumshop"
// 11. A number alone is no notice, so cancelling "a" returns false and doesn't reach the phone.
test("an alias keeps its number, and its notice can be cancelled once", () => {
  expect(NotificationManager.getIdForString("a")).toBe(10);
  expect(NotificationManager.setNotification(notice)).toBe(true);
  expect(NotificationManager.getIdForString("a")).toBe(10);
  expect(phone.argumentsOf("LocalNotification.schedule")).toEqual([
    [{ id: 11, text: "New deals", at: (NOW + 60) * 1000 }],
  ]);
  phone.resetPhone();
  expect(NotificationManager.cancelNotification("a")).toBe(false);
  expect(NotificationManager.cancelNotification("premiumshop")).toBe(true);
  expect(NotificationManager.cancelNotification("premiumshop")).toBe(false);
  expect(phone.argumentsOf("LocalNotification.cancel")).toEqual([[11]]);
});

// A time that has passed is moved to two seconds from now. Without a time the delay counts.
test.each([
  [{ time_secs: NOW - 60 }, 2000],
  [{ time_secs: undefined, delay_msecs: 5000 }, 5000],
])("with %o it comes in %i ms", (times, delay) => {
  NotificationManager.setNotification({ ...notice, ...times });
  const [[scheduled] = []] = phone.argumentsOf("LocalNotification.schedule");
  expect(scheduled).toMatchObject({ at: NOW * 1000 + delay });
});

// `override` gets past the switch for updates, but not past the one for all notifications.
test.each<[SettingKey, override: boolean, isSet: boolean]>([
  ["isSoundsEnabled", false, false],
  ["isUpdatesNotificationEnabled", false, false],
  ["isUpdatesNotificationEnabled", true, true],
  ["isNotificationsEnabled", true, false],
])("with %s off and override %s it is set: %s", (key, override, isSet) => {
  switchOff(key);
  expect(NotificationManager.setNotification({ ...notice, override })).toBe(isSet);
  expect(phone.argumentsOf("LocalNotification.schedule")).toHaveLength(isSet ? 1 : 0);
});
