import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { PAUSE_NOTICES } from "#core/phone/PauseNotices";
import { goTo } from "#core/screen/goTo";
import { readJSON, storeJSON } from "#core/storedJSON";
import { UserSettings } from "#core/UserSettings";
import { type LocalNotice, LocalNotification } from "#plugins/LocalNotification";
import { now } from "#utils/DateUtil";

interface NoticeRequest extends Pick<LocalNotice, "command" | "payload"> {
  /** The caller's own name for the notice. */
  alias: string;
  message: string;
  /** Seconds since 1970. */
  time_secs?: number;
  /** The time until the notice; counts when there is no `time_secs`. */
  delay_msecs?: number;
  /** Raises the notice even if the player has switched sounds or update notices off. */
  override?: boolean;
}

/** Smaller numbers belong to the notices of `PauseNotices`. */
const MIN_NON_RESERVED_ID = 10;
const SOONEST_MSECS = 2000;
const IDS_KEY = "NotificationManager::idDefs";
const scheduledKey = (id: number): string => `NotificationManager::notification:${id}`;

/** Notices that the phone raises by itself. */
export const NotificationManager = {
  /**
   * A tap on a notice opens a screen, which needs a player. Until there is one, the phone keeps the tap that
   * started the app.
   */
  initialize(): void {
    Dispatcher.once("session.started", () =>
      LocalNotification.watchTaps(({ id }) =>
        NotificationManager.handleLocalNotificationClicked(id),
      ),
    );
  },

  handleLocalNotificationClicked(id: number | string | undefined): void {
    const notice = PAUSE_NOTICES.find(each => each.id === Number(id));
    if (notice?.opens) goTo(notice.opens);
  },

  /** The notice's number for the phone. An alias keeps its number for good. */
  getIdForString(alias: string): number {
    const table = readIds();
    const known = table.ids[alias];
    if (known !== undefined) return known;
    const id = table.NEXT_AVAILABLE_ID++;
    table.ids[alias] = id;
    storeJSON(IDS_KEY, table);
    return id;
  },

  /** Returns whether the phone will raise the notice. */
  setNotification(request: NoticeRequest): boolean {
    const { alias, message, time_secs, delay_msecs, override, command, payload } = request;
    if (!alias || !message || (time_secs ?? delay_msecs) === undefined) {
      const options = JSON.stringify(request);
      console.error(`No notification set: ${options} is missing required options.`);
      return false;
    }
    const wantsUpdates =
      UserSettings.isEnabled("isSoundsEnabled") &&
      UserSettings.isEnabled("isUpdatesNotificationEnabled");
    if (!override && !wantsUpdates) return false;
    const id = NotificationManager.getIdForString(alias);
    if (!UserSettings.isEnabled("isNotificationsEnabled")) {
      console.log("No notification set - notifications have been disabled in settings by user");
      return false;
    }

    Client.localStorage.setItem(scheduledKey(id), true);
    const clock = now().getTime();
    const wanted = time_secs === undefined ? clock + (delay_msecs ?? 0) : time_secs * 1000;
    const at = Math.max(wanted, clock + SOONEST_MSECS);
    if (!Client.isNative()) {
      const date = new Date(at).toUTCString();
      console.error(`Notification faked (not native): '${message}' [${id}] for ${date}`);
      return false;
    }
    LocalNotification.cancel(id);
    LocalNotification.schedule([{ id, text: message, at, command, payload }]);
    return true;
  },

  /** Returns whether there was such a notice. */
  cancelNotification(alias: string): boolean {
    const id = NotificationManager.getIdForString(alias);
    if (!Client.localStorage.getItem(scheduledKey(id))) return false;
    Client.localStorage.removeItem(scheduledKey(id));
    LocalNotification.cancel(id);
    return true;
  },

  cancelAllIfNecessary(): void {
    if (Client.isNative() && UserSettings.isEnabled("isNotificationsEnabled"))
      NotificationManager.cancelAllNotifications();
  },

  cancelAllNotifications(): void {
    for (const { id } of PAUSE_NOTICES) LocalNotification.cancel(id);
    for (const alias of Object.keys(readIds().ids)) NotificationManager.cancelNotification(alias);
  },
};

const readIds = () =>
  readJSON(IDS_KEY, {
    NEXT_AVAILABLE_ID: MIN_NON_RESERVED_ID,
    ids: {} as Record<string, number>,
  });
