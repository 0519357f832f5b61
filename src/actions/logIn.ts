import { appleUserData, onConnectFailure, requestFacebookAccess } from "#actions/socialLogin";
import { Dispatcher } from "#core/Dispatcher";
import { type ErrorRecord, type IsAnswered, RESTClient } from "#core/RESTClient";
import { SETTING_UP, Session } from "#core/Session";
import { showLoader } from "#core/screen/showLoader";
import type { Fields } from "#core/server/form";
import { readLogin } from "#core/server/loginToken";
import type { UserModel } from "#models/UserModel";
import { Apple } from "#plugins/Apple";

interface LoginOptions {
  success?: (user: UserModel) => void;
  /** Answers a refused login. No record: the phone failed. */
  error?: (record?: ErrorRecord) => IsAnswered;
  /** What the game asks of the social network besides the public profile. */
  permissions?: string[];
}

/** The login that the player waits for. */
let current: Fields | undefined;

/** Ignores all that the server still says about the login under way. */
export function giveUpLogin(): void {
  current = undefined;
}

export const wexholtLogin = (accountName: string, password: string, options: LoginOptions): void =>
  logIn({ account_name: accountName, password }, options, SETTING_UP);

export function facebookLogin(options: LoginOptions = {}): void {
  const endLoader = showLoader("Connecting...");
  requestFacebookAccess(options.permissions, {
    success: accessToken => {
      endLoader();
      logIn({ access_token: accessToken }, options);
    },
    refused: endLoader,
    failed: () => {
      endLoader();
      onConnectFailure("Facebook", options);
    },
  });
}

export function appleLogin(options: LoginOptions = {}): void {
  const endLoader = showLoader("Connecting...");
  Apple.signIn(
    account => {
      endLoader();
      logIn({ apple_user_data: appleUserData(account) }, options);
    },
    () => {
      endLoader();
      options.error?.();
    },
  );
}

/** Proves to the server who the player is, and gets the token that stands for the player from then on. */
function logIn(proof: Fields, options: LoginOptions, message = "Logging in..."): void {
  current = proof;
  Dispatcher.trigger("session.starting");
  const endLoader = showLoader(message);
  RESTClient.post("login", {
    read: readLogin,
    data: proof,
    success: ({ login_token = null }) => {
      endLoader();
      if (current === proof) enter(login_token, options);
    },
    error: record => {
      endLoader();
      if (current === proof) return options.error?.(record);
    },
  });
}

/** Keeps the token, and lets its player in. */
function enter(token: string | null, options: LoginOptions): void {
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
}
