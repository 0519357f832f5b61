import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { type ErrorRecord, RESTClient } from "#core/RESTClient";
import { showBox, showReason } from "#core/screen/showBox";
import { showLoader } from "#core/screen/showLoader";
import type { Fields } from "#core/server/ServerRequest";
import { globals } from "#globals";
import type { UserModel } from "#models/UserModel";
import { Apple, type AppleAccount } from "#plugins/Apple";
import { Facebook, type FacebookAnswer } from "#plugins/Facebook";

export interface LoginOptions {
  success?: (user: UserModel) => void;
  /**
   * Answers a refused login. Returning false hands it on to the global handling. No record: the phone failed.
   */
  error?: (record?: ErrorRecord) => unknown;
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

/** The login that the player waits for. */
let current: Fields | undefined;

/** Ignores all that the server still says about the login under way. */
export function giveUpLogin(): void {
  current = undefined;
}

/** Proves to the server who the player is, and gets the token that stands for the player from then on. */
export function logIn(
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

export function logInWithFacebook(options: LoginOptions, onToken: OnToken): void {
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

export function logInWithApple(options: LoginOptions, onToken: OnToken): void {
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
export function connectFacebook(options: ConnectOptions, onToken: OnToken): void {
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
      connect("action/fbconnect", proof, onToken);
    },
    refused: fail,
    failed: fail,
  });
}

export function connectApple(options: ConnectOptions, onToken: OnToken): void {
  if (!isOnPhone("Apple")) return;
  const endLoader = showLoader("Contacting the Pomme Kingdom...");
  Apple.signIn(
    account => {
      endLoader();
      const proof = { apple_user_data: appleUserData(account) };
      connect("action/appleconnect", proof, onToken);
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

function connect(path: string, proof: Fields, onToken: OnToken): void {
  const endLoader = showLoader("Connecting...");
  RESTClient.post<{ login_token?: string }>(path, {
    data: proof,
    success: (reply, _statusText, request) => {
      endLoader();
      // Otherwise the player has logged out meanwhile.
      if (request.loginToken === globals.loginToken) onToken(reply.login_token ?? null);
    },
    error: record => {
      endLoader();
      showReason("Unable to connect", record.message);
    },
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
