import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { getPlayer } from "#core/player/getPlayer";
import { type ErrorRecord, type IsAnswered, RESTClient } from "#core/RESTClient";
import { SETTING_UP, Session } from "#core/Session";
import { openAnew } from "#core/screen/goTo";
import { showBox, showReason } from "#core/screen/showBox";
import { showLoader } from "#core/screen/showLoader";
import type { Fields } from "#core/server/form";
import { runAction } from "#core/server/runAction";
import { globals } from "#globals";
import type { UserModel } from "#models/UserModel";
import { Apple, type AppleAccount } from "#plugins/Apple";
import { Device } from "#plugins/Device";
import { Facebook, type FacebookAnswer } from "#plugins/Facebook";

interface LoginOptions {
  success?: (user: UserModel) => void;
  /** Answers a refused login. No record: the phone failed. */
  error?: (record?: ErrorRecord) => IsAnswered;
  /** What the game asks of the social network besides the public profile. */
  permissions?: string[];
}

export interface ConnectOptions {
  success?: () => void;
  error?: () => void;
  permissions?: string[];
  do_not_return_to_camp?: boolean;
}

type OnToken = (token: string | null) => void;

const FIRST_IOS_WITH_APPLE_LOGIN = 13;

/** The login that the player waits for. */
let current: Fields | undefined;

/** Ignores all that the server still says about the login under way. */
export function giveUpLogin(): void {
  current = undefined;
}

export const wexholtLogin = (accountName: string, password: string, options: LoginOptions): void =>
  logIn({ account_name: accountName, password }, options, afterLogin(options), SETTING_UP);

export function facebookLogin(options: LoginOptions = {}): void {
  logInWithFacebook(options, afterLogin(options));
}
export function appleLogin(options: LoginOptions = {}): void {
  logInWithApple(options, afterLogin(options));
}

export function connectToFacebook(options: ConnectOptions = {}): void {
  connectFacebook(options, afterConnect("Facebook", "Facebook", options));
}
export function connectToApple(options: ConnectOptions = {}): void {
  connectApple(options, afterConnect("Apple", "Apple ID", options));
}

/** Whether the phone can sign in with Apple. */
export const canAppleConnect = (): boolean =>
  Client.isNative()
    ? Client.isiOS() && Number.parseFloat(Device.version) >= FIRST_IOS_WITH_APPLE_LOGIN
    : Client.isDevMode();

/** What follows a login: the token is kept, and its player comes in. */
const afterLogin =
  (options: LoginOptions) =>
  (token: string | null): void => {
    Session.setLoginToken(token);
    Session.setAnonymous(false);
    const endLoader = showLoader(SETTING_UP);
    Session.fetchUser({
      success: player => {
        endLoader();
        // Another player has logged in meanwhile.
        if (player !== Session.getUser()) return;
        options.success?.(player);
        Dispatcher.trigger("session.login");
        Dispatcher.trigger("session.started", player);
        Session.settleIn(player);
      },
      error: (player, request) => {
        endLoader();
        if (player === Session.getUser()) RESTClient.onError(request);
      },
    });
  };

/** What follows a connect: the token is kept, and the same game goes on under the new login. */
const afterConnect =
  (network: string, login: string, { success, do_not_return_to_camp }: ConnectOptions) =>
  (token: string | null): void => {
    Session.keepLogin(token);
    const showConnected = () =>
      showBox(
        "Logged in",
        `You are now connected with ${network}. Should you reinstall the app, simply login using ${login} to resume your game!`,
        {
          buttonText: do_not_return_to_camp ? "OK" : "Back to Camp",
          buttonClassName: "gold medium fluid",
          onClose: () => {
            const address = do_not_return_to_camp ? location.hash : "camp";
            // The screen is opened anew even at the same address: it still shows the player's old record.
            openAnew(address);
          },
        },
      );
    Session.startGameSession({
      success: () => {
        (success ?? showConnected)();
        // A connected player may have another id.
        Session.renewWidget();
      },
      error: Session.logout,
    });
  };

/** Proves to the server who the player is, and gets the token that stands for the player from then on. */
function logIn(
  proof: Fields,
  options: LoginOptions,
  onToken: OnToken,
  message = "Logging in...",
): void {
  current = proof;
  Dispatcher.trigger("session.starting");
  const endLoader = showLoader(message);
  RESTClient.post<{ login_token?: string }>("login", {
    data: proof,
    success: reply => {
      endLoader();
      if (current === proof) onToken(reply.login_token ?? null);
    },
    error: record => {
      endLoader();
      if (current === proof) return options.error?.(record);
    },
  });
}

function logInWithFacebook(options: LoginOptions, onToken: OnToken): void {
  const endLoader = showLoader("Connecting...");
  requestFacebookAccess(options.permissions, {
    success: accessToken => {
      endLoader();
      logIn({ access_token: accessToken }, options, onToken);
    },
    refused: endLoader,
    failed: () => {
      endLoader();
      onConnectFailure("Facebook", options);
    },
  });
}

function logInWithApple(options: LoginOptions, onToken: OnToken): void {
  const endLoader = showLoader("Connecting...");
  Apple.signIn(
    account => {
      endLoader();
      logIn({ apple_user_data: appleUserData(account) }, options, onToken);
    },
    () => {
      endLoader();
      options.error?.();
    },
  );
}

/** Adds one more way to log in to the account that is playing. */
function connectFacebook(options: ConnectOptions, onToken: OnToken): void {
  if (!isOnPhone("FB")) return;
  const endLoader = showLoader("Contacting the Tome Kingdom...");
  const fail = () => {
    endLoader();
    onConnectFailure("Facebook", options);
  };
  requestFacebookAccess(options.permissions, {
    success: accessToken => {
      endLoader();
      const proof = { access_token: accessToken, login_token: globals.loginToken };
      connect("facebook", proof, onToken);
    },
    refused: fail,
    failed: fail,
  });
}

function connectApple(options: ConnectOptions, onToken: OnToken): void {
  if (!isOnPhone("Apple")) return;
  const endLoader = showLoader("Contacting the Pomme Kingdom...");
  Apple.signIn(
    account => {
      endLoader();
      const proof = { apple_user_data: appleUserData(account) };
      connect("apple", proof, onToken);
    },
    () => {
      endLoader();
      onConnectFailure("Apple", options);
    },
  );
}

/** Whether a phone can answer. If not, the player is told so: a web page would wait for ever. */
function isOnPhone(login: string): boolean {
  if (Client.isNative()) return true;
  showBox("Unable to connect", `${login} connect only works in the native mobile environment.`);
  return false;
}

const CONNECT = { facebook: "action/fbconnect", apple: "action/appleconnect" };

function connect(network: keyof typeof CONNECT, data: Fields, onToken: OnToken): void {
  const { loginToken } = globals;
  runAction<{ login_token?: string }>(CONNECT[network], {
    data,
    message: "Connecting...",
    success: ({ login_token = null }) => {
      // Otherwise the player has logged out meanwhile.
      if (loginToken === globals.loginToken) onToken(login_token);
    },
    proof: () => getPlayer().get(`has_connected_${network}`),
    failed: ({ message }) => showReason("Unable to connect", message),
  });
}

function onConnectFailure(network: string, options: { error?: () => unknown }): void {
  showBox(
    "Unable to connect",
    `You have not connected your ${network} account with Zanderfell. Please try again.`,
  );
  options.error?.();
}

/** Asks for an access token. A player who isn't connected yet first gets a login dialog. */
function requestFacebookAccess(
  permissions: string[] = [],
  answers: {
    success: (accessToken: string | undefined) => void;
    /** The player has closed the dialog, or it failed. */
    refused: () => void;
    /** The phone can't say whether the player is connected. */
    failed: () => void;
  },
): void {
  const finish = (answer: FacebookAnswer) => answers.success(answer.authResponse?.accessToken);
  Facebook.getLoginStatus(
    true,
    answer => {
      if (answer.status === "connected") finish(answer);
      else Facebook.login(["public_profile", ...permissions], finish, answers.refused);
    },
    answers.failed,
  );
}

/** Apple's answer in the form that the server wants. */
const appleUserData = ({ identityToken, user, fullName, email }: AppleAccount): Fields => ({
  apple_token: identityToken,
  userId: user,
  firstName: fullName?.givenName,
  lastName: fullName?.familyName,
  email,
});
