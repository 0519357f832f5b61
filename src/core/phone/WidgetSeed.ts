import { Client } from "#core/Client";
import { showBox } from "#core/screen/showBox";
import { type SettingKey, UserSettings } from "#core/UserSettings";
import { globals } from "#globals";
import type { UserModel } from "#models/UserModel";
import { ZFDataBridge } from "#plugins/ZFDataBridge";

const KEY = "Session::seededWidget";

const areEnabled = (...keys: SettingKey[]): boolean => keys.every(UserSettings.isEnabled);

/** Login data, token included, with which the widget on the phone's home screen acts for the player. */
export const WidgetSeed = {
  isGiven: (): boolean => Client.localStorage.getItem(KEY) === "true",

  give(user: UserModel | null, showBoxes: boolean, logout: () => void): void {
    if (!Client.isNative()) return;
    if (!globals.loginToken) {
      const message = "Log in again, then try tapping the widget to activate it.";
      if (showBoxes) showBox("Login Needed", message, { onClose: logout });
      return;
    }
    const seed = {
      sn_user_id: user?.get("sn_user_id") ?? null,
      login_token: globals.loginToken,
      notifications: areEnabled("isNotificationsEnabled", "isHornNotificationEnabled"),
      inactive_notifications: areEnabled("isNotificationsEnabled", "isInactiveNotificationEnabled"),
    };
    ZFDataBridge.seedWidget(seed, isSeeded => {
      if (!isSeeded) return;
      Client.localStorage.setItem(KEY, true);
      // The app may just be refreshing after its resume, with a loader. If the box replaced that loader, it
      // would close with it.
      if (showBoxes)
        showBox("Widget Activated", "The widget has been activated.", { replace: false });
    });
  },

  takeBack(): void {
    ZFDataBridge.seedWidget({ sn_user_id: null, login_token: null }, () =>
      Client.localStorage.setItem(KEY, false),
    );
  },
};
