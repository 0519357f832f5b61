import { Client } from "#core/Client";
import { RESTClient } from "#core/RESTClient";
import { closeThen, showBox } from "#core/screen/showBox";
import { postSetting } from "#core/server/postSetting";
import { globals } from "#globals";
import { Events } from "#utils/Events";
import { anything, byKey, optional, record, yes } from "#utils/read";

/** The server knows these settings by their index in this list. */
const NUMBERED_KEYS = [
  "isHuntingAnimationEnabled",
  "isSoundsEnabled",
  "isHunterHornSoundEnabled",
  "isHuntingSoundEnabled",
  "isNavigationSoundEnabled",
  "isMusicEnabled",
  "isNotificationsEnabled",
  "isHornNotificationEnabled",
  "isInactiveNotificationEnabled",
  "isUpdatesNotificationEnabled",
  "isGiftNotificationEnabled",
  "isTreasureMapNotificationEnabled",
  "isAdventureBookEnabled",
  "isVideoRewardsEnabled",
  "isEarlyNotificationEnabled",
  "isAutoUpdateUser",
  "isMarketplaceNotificationEnabled",
  "isTeamNotificationEnabled",
  "isTournamentNotificationEnabled",
  "isCorkboardNotificationEnabled",
  "isSuppliesNotificationEnabled",
  "isNewsNotificationEnabled",
  "isDailyRewardNotificationEnabled",
  "isGoldenShieldNotificationEnabled",
  "isFriendRequestNotificationEnabled",
  "isTreasureMapHUDEnabled",
] as const;

/** The server knows these by their name. */
const NAMED_KEYS = ["isOpenMapInvite", "isOpenItemTransfer"] as const;

export type SettingKey = (typeof NUMBERED_KEYS)[number] | (typeof NAMED_KEYS)[number];

/** Settings that are off on a device which has no value for them. Every other setting is on. */
const OFF_BY_DEFAULT: readonly SettingKey[] = [
  "isGiftNotificationEnabled",
  "isEarlyNotificationEnabled",
  "isAutoUpdateUser",
];

const readSettings = record({ setting: optional(byKey(anything)) });

/** Older versions kept all settings in one record under this key. */
const LEGACY_KEY = "UserSettings";

type UserSettingsEvents = {
  [Key in SettingKey as `change:${Key}`]: [isEnabled: boolean];
};

const storageKey = (key: string): string => `UserSettings::${key}`;

/** The player's switches: kept on the device, and on the server for the player's other devices. */
class UserSettingsClass extends Events<UserSettingsEvents> {
  isEnabled = (key: SettingKey): boolean => {
    const value = Client.localStorage.getItem(storageKey(key));
    return value === null ? !OFF_BY_DEFAULT.includes(key) : value === "true";
  };

  setEnabled(key: SettingKey, isEnabled: boolean): void {
    Client.localStorage.setItem(storageKey(key), isEnabled);
    this.trigger(`change:${key}`, isEnabled);
    const index = (NUMBERED_KEYS as readonly string[]).indexOf(key);
    postSetting("action/settings", () => ({
      settings: { [index < 0 ? key : index]: this.isEnabled(key) },
    }));
  }

  /** Takes over the server's settings. Announces nothing, so music that plays goes on. */
  load(callback: () => void): void {
    const legacy = Client.localStorage.getItem(LEGACY_KEY);
    if (legacy) this.loadFromData(legacy);
    const { loginToken } = globals;
    RESTClient.post("get/settings", {
      read: readSettings,
      success: ({ setting }) => {
        // Another player may have logged in meanwhile: these settings aren't theirs.
        if (setting && loginToken === globals.loginToken) store(setting);
        callback();
      },
      error: () => {
        if (loginToken !== globals.loginToken) return;
        showBox("Settings", "Could not load your settings", {
          // With `replace` the box would close together with the first screen's loader.
          replace: false,
          buttonText: "Retry",
          buttonCallback: closeThen(() => this.load(callback)),
          extraButtons: [
            {
              buttonText: "Use Default",
              buttonClassName: "blue medium fluid",
              buttonCallback: closeThen(callback),
            },
          ],
        });
      },
    });
  }

  /** Moves the record of an older version to the keys of today. A record that can't be read stays. */
  loadFromData(legacy: string): void {
    let values: Record<string, unknown>;
    try {
      values = JSON.parse(legacy) ?? {};
    } catch {
      return;
    }
    for (const [key, value] of Object.entries(values))
      Client.localStorage.setItem(storageKey(key), value);
    Client.localStorage.removeItem(LEGACY_KEY);
  }
}

function store(setting: Record<string, unknown>): void {
  const keep = (key: SettingKey, value: unknown) =>
    Client.localStorage.setItem(storageKey(key), yes(value));
  for (const [index, key] of NUMBERED_KEYS.entries()) {
    const value = setting[index];
    if (value == null) Client.localStorage.removeItem(storageKey(key));
    else keep(key, value);
  }
  for (const key of NAMED_KEYS) if (setting[key] != null) keep(key, setting[key]);
}

export const UserSettings = new UserSettingsClass();
