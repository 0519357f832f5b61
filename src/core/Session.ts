import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { HelpShiftManager } from "#core/HelpShiftManager";
import { NotificationManager } from "#core/NotificationManager";
import { PushNotificationManager } from "#core/PushNotificationManager";
import { Attribution } from "#core/phone/Attribution";
import { NativeMessages } from "#core/phone/NativeMessages";
import { comingNotices } from "#core/phone/PauseNotices";
import { WidgetSeed } from "#core/phone/WidgetSeed";
import { playing } from "#core/player/playing";
import { RESTClient } from "#core/RESTClient";
import { goTo } from "#core/screen/goTo";
import { showLoader } from "#core/screen/showLoader";
import { showStartStep } from "#core/screen/showStartStep";
import { fetchPlayer } from "#core/server/fetchPlayer";
import { PLAYER } from "#core/server/handshake";
import { readLoginToken, TOKEN_KEY } from "#core/server/loginToken";
import { runAction } from "#core/server/runAction";
import { type ServerRequest, sendRequest } from "#core/server/ServerRequest";
import { UserSettings } from "#core/UserSettings";
import { globals } from "#globals";
import { UserModel } from "#models/UserModel";
import type { SentUser } from "#models/UserRecord";
import { Facebook, type FacebookAnswer } from "#plugins/Facebook";
import { LocalNotification } from "#plugins/LocalNotification";
import type { NativeMessage } from "#plugins/ZFDataBridge";
import { setAmbientMusic } from "#utils/SoundUtil";
import { JOIN_THE_HUNT } from "#vars/AudioIdentifiers";

interface FetchCallbacks {
  success?: (user: UserModel) => void;
  error?: (user: UserModel, request: ServerRequest) => void;
}

const ANONYMOUS_KEY = "Session::isAnonymous";
export const SETTING_UP = "Setting up your campsite...";
const FETCH_TIMEOUT = 30_000;

const nothing = () => {};

const nativeMessages = new NativeMessages({
  PLEASE_SEND_SEED: () => Session.seedWidget(),
  // The timeout lets the screen that is just being opened come first.
  PLEASE_REFRESH: () => setTimeout(Session.refreshUser),
  NAVIGATE: fragment => setTimeout(() => goTo(fragment)),
});

/** Who plays, and with which login. */
export const Session = {
  getUser: (): UserModel | null => playing.user,
  /** Whether the player's record is here: before that the model is empty. */
  hasUser: (): boolean => Boolean(playing.user?.get("sn_user_id")),

  setUser(player: UserModel | null): void {
    playing.user = player;
    if (!Client.isNative()) return;
    // Adding the same listener again changes nothing, so several logins leave one of each.
    const change = player ? "addEventListener" : "removeEventListener";
    document[change](Client.isAndroid() ? "pause" : "resign", Session.scheduleNotifications);
    document[change]("resume", onAppResume);
  },
  clearUser: (): void => Session.setUser(null),

  /**
   * Takes in the player's record from a reply, whole or in part. Returns false when the record is another
   * player's.
   */
  updateUser(record: SentUser): boolean {
    const { user } = playing;
    if (!user || !Session.hasUser()) return false;
    // A late reply can be about the player who was here before. The `sn_user_id` changes when an account is connected.
    const isSame = (id: "user_id" | "sn_user_id") => String(record[id]) === String(user.get(id));
    if (!isSame("sn_user_id") && !(record.user_id && isSame("user_id"))) return false;
    user.set(user.parse(record));
    return true;
  },

  async refreshUser(): Promise<void> {
    const endLoader = showLoader("Updating...");
    await fetchPlayer({
      error: () => {
        endLoader();
        return false;
      },
    });
    endLoader();
  },

  setLoginToken(token: string | null): void {
    // With another login the server has to learn anew whose phone this is.
    if (token !== globals.loginToken) PushNotificationManager.clearNotificationTokenLocalStorage();
    globals.loginToken = token;
    if (token) Client.localStorage.setItem(TOKEN_KEY, token);
    else Client.localStorage.removeItem(TOKEN_KEY);
  },
  /**
   * Keeps a new login of the player's account, for instance after a change of password. A reply without a
   * token leaves the old one valid.
   */
  keepLogin(token: string | null | undefined, player: UserModel | null = playing.user): void {
    // The player may have logged out before the reply came.
    if (player?.get("sn_user_id") !== playing.user?.get("sn_user_id")) return;
    if (token) {
      Session.setLoginToken(token);
      Session.renewWidget();
    }
    Session.setAnonymous(false);
  },
  /** Removes the login, so that the next player finds nothing of this one. */
  clearLoginTokens(): void {
    // Another tab may have stored a login of its own meanwhile.
    if (Client.localStorage.getItem(TOKEN_KEY) === globals.loginToken)
      Client.localStorage.removeItem(TOKEN_KEY);
    globals.loginToken = null;
    for (const typed of ["account_name", "email"]) Client.localStorage.removeItem(typed);
    PushNotificationManager.clearNotificationTokenLocalStorage();
    Session.unseedWidget();
  },

  /** A guest's account has no login of its own yet. It may have got one by an action whose answer was lost. */
  isAnonymous: (): boolean =>
    Client.localStorage.getItem(ANONYMOUS_KEY) === "1" && !playing.user?.hasAccountName(),
  setAnonymous(isAnonymous: boolean): void {
    if (isAnonymous) Client.localStorage.setItem(ANONYMOUS_KEY, 1);
    else Client.localStorage.removeItem(ANONYMOUS_KEY);
  },

  /** Opens the game with the stored token: at start-up, and again after a relaunch. */
  start(callbacks: FetchCallbacks): void {
    Session.clearUser();
    showStartStep("Locating camp...");
    Session.startGameSession(callbacks);
  },

  startGameSession({ success, error }: FetchCallbacks): void {
    console.log("Starting Wexholt Game session...");
    Dispatcher.trigger("session.starting");
    showStartStep(SETTING_UP);
    Session.fetchUser({
      success: player => {
        success?.(player);
        Dispatcher.trigger("session.started", player);
      },
      error,
    });
  },

  /** Fetches the player to whom the login token belongs. */
  fetchUser({ success, error }: FetchCallbacks): void {
    const player = new UserModel();
    Session.setUser(player);
    sendRequest<SentUser>(`${globals.callbackurl}api/${PLAYER}`, {
      data: { login_token: globals.loginToken },
      timeout: FETCH_TIMEOUT,
      success: (record, _statusText, request) => {
        player.set(player.parse(record));
        // A reply without an id holds no player.
        if (player.get("sn_user_id")) success?.(player);
        else error?.(player, request);
      },
      error: request => error?.(player, request),
    });
  },

  /** Starts the phone's services, the settings and the music for the player who has just logged in. */
  settleIn(player: UserModel): void {
    HelpShiftManager.initialize(player);
    PushNotificationManager.initialize();
    Session.renewWidget();
    UserSettings.load(() => setAmbientMusic(JOIN_THE_HUNT));
  },

  isFacebookConnected: (): boolean => Facebook.getAccessToken() !== undefined,

  logout: (): Promise<boolean> =>
    runAction("logout", {
      message: "Logging out...",
      success: () => Session.end(),
      // The server may refuse a suspended player everything, so that logging out here is their only way out.
      failed: record => RESTClient.isUserAccessError(record) && Session.end(),
    }),

  /** The login has ended on the server: forget it here, too. */
  end(): void {
    logOutOfFacebook();
    HelpShiftManager.logout();
    Session.clearLoginTokens();
    Dispatcher.trigger("session.logout");
    // Views that are closing now may still ask for the player.
    setTimeout(Session.clearUser);
  },

  seedWidget: (showBoxes = true): void => WidgetSeed.give(playing.user, showBoxes, Session.logout),
  unseedWidget: (): void => WidgetSeed.takeBack(),
  /** Hands the present login to the widget. On iOS it gets its first seed without a request of its own. */
  renewWidget(): void {
    if (WidgetSeed.isGiven()) Session.seedWidget(false);
    else if (Client.isiOS()) Session.seedWidget();
  },

  /** Keeps messages that were fetched before anybody had logged in. */
  setPendingMessageStack: (messages: NativeMessage[] | null): void =>
    nativeMessages.setPending(messages),
  /** The callback hears whether there was any message. Without a player it never runs. */
  processOrFetchMessages(callback?: (hadMessages: boolean) => void): void {
    if (Session.hasUser()) nativeMessages.processOrFetch(callback);
  },

  /** When the app goes to the background, the phone takes over the reminding. */
  scheduleNotifications(): void {
    const { user } = playing;
    if (!user || !Session.hasUser() || !UserSettings.isEnabled("isNotificationsEnabled")) return;
    const notices = comingNotices(user);
    if (notices.length > 0) LocalNotification.schedule(notices);
  },
};

readLoginToken();
Dispatcher.on("session.started", onSessionStarted);

function logOutOfFacebook(): void {
  const leave = ({ status }: FacebookAnswer) => {
    if (status === "connected") Facebook.logout(nothing);
  };
  Facebook.getLoginStatus(true, leave, nothing);
}

function onSessionStarted(): void {
  Session.processOrFetchMessages();
  Attribution.switchAnalytics();
  Attribution.reportDeepLink();
}

function onAppResume(): void {
  Attribution.reportDeepLink();
  NotificationManager.cancelAllIfNecessary();
}
