import { Client } from "#core/Client";
import { showBox } from "#core/screen/showBox";
import type { Fields } from "#core/server/form";
import type { AppleAccount } from "#plugins/Apple";
import { Device } from "#plugins/Device";
import { Facebook, type FacebookAnswer } from "#plugins/Facebook";

// The player's accounts elsewhere: `logIn` and `connect` both need them.

const FIRST_IOS_WITH_APPLE_LOGIN = 13;

/** Whether the phone can sign in with Apple. */
export const canAppleConnect = (): boolean =>
  Client.isNative()
    ? Client.isiOS() && Number.parseFloat(Device.version) >= FIRST_IOS_WITH_APPLE_LOGIN
    : Client.isDevMode();

/** Asks for an access token. A player who isn't connected yet first gets a login dialog. */
export function requestFacebookAccess(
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
export const appleUserData = ({ identityToken, user, fullName, email }: AppleAccount): Fields => ({
  apple_token: identityToken,
  userId: user,
  firstName: fullName?.givenName,
  lastName: fullName?.familyName,
  email,
});

/** Tells that the other account can't be reached. */
export function onConnectFailure(network: string, options: { error?: () => unknown }): void {
  showBox(
    "Unable to connect",
    `You have not connected your ${network} account with Zanderfell. Please try again.`,
  );
  options.error?.();
}
