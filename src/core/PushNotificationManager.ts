import { Client } from "#core/Client";
import { HelpShiftManager } from "#core/HelpShiftManager";
import { RESTClient } from "#core/RESTClient";
import { goTo } from "#core/screen/goTo";
import { readJSON, storeJSON } from "#core/storedJSON";
import { globals } from "#globals";
import { Push, type PushNotification } from "#plugins/Push";
import { now } from "#utils/DateUtil";

const TOKEN_KEY = "PushNotificationManager::DeviceToken";
const LAST_SENT_KEY = "PushNotificationManager::LastSent";
const RESEND_AFTER_MSECS = 12 * 60 * 60 * 1000;

/** Where a tap on a push leads, by its type. */
const SCREENS: Record<string, string | undefined> = {
  map: "treasuremap/invites",
  gift: "gifts/list",
  marketplace: "marketplace/mylist",
  team: "teaminvite",
  tournament: "tournamentinvite",
  profilecorkboard: "profile/me",
  teamcorkboard: "team",
  mapcorkboard: "treasuremap/activeMap",
  friend_invite_accepted: "friends",
  friend_invite_pending: "friendinvites",
};

let isWatching = false;

/** Notices that the game server sends to this phone. */
export const PushNotificationManager = {
  /** Runs after every login: the phone's token then reaches the server for the new player. */
  initialize(): void {
    if (!Client.isNative()) return;
    if (Client.isAndroid())
      Push.createChannel({
        id: "PushPluginChannel",
        description: "Social Notifications",
        importance: 3,
        vibration: true,
      });
    if (!isWatching) {
      isWatching = true;
      Push.watchTokens(onToken);
      Push.watchNotifications(onNotification);
    }
    Push.register({
      android: { icon: "icon_white", iconColor: "transparent", forceShow: true },
      ios: { alert: true, badge: true, sound: true, clearBadge: true },
    });
  },

  clearNotificationTokenLocalStorage(): void {
    Client.localStorage.removeItem(TOKEN_KEY);
    Client.localStorage.removeItem(LAST_SENT_KEY);
  },
};

function onToken(token: string): void {
  HelpShiftManager.registerDeviceToken(token);
  const lastSent = new Date(readJSON<string | number>(LAST_SENT_KEY, 0)).getTime();
  const isRecent = now().getTime() - lastSent <= RESEND_AFTER_MSECS;
  if (isRecent && Client.localStorage.getItem(TOKEN_KEY) === token) return;
  RESTClient.post("action/devicenotificationtoken", {
    data: { notificationToken: token, platform: Client.getOperatingSystem() },
    success: (_reply, _statusText, request) => {
      // Another player has logged in meanwhile, and for them the server doesn't know this phone yet.
      if (request.loginToken !== globals.loginToken) return;
      Client.localStorage.setItem(TOKEN_KEY, token);
      storeJSON(LAST_SENT_KEY, now());
    },
    // A failure is repaired by the next registration.
    error: () => {},
  });
}

function onNotification({ additionalData }: PushNotification): void {
  const type = additionalData?.type ?? "";
  const screen = Object.hasOwn(SCREENS, type) && SCREENS[type];
  if (screen && !additionalData?.foreground) goTo(screen);
}
