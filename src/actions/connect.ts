import { appleUserData, onConnectFailure, requestFacebookAccess } from "#actions/socialLogin";
import { Client } from "#core/Client";
import { getPlayer } from "#core/player/getPlayer";
import { Session } from "#core/Session";
import { openAnew } from "#core/screen/goTo";
import { showBox, showReason } from "#core/screen/showBox";
import { showLoader } from "#core/screen/showLoader";
import type { Fields } from "#core/server/form";
import { readLogin } from "#core/server/loginToken";
import { runAction } from "#core/server/runAction";
import { globals } from "#globals";
import { Apple } from "#plugins/Apple";

// To connect is to add one more way to log in to the account that is playing.

export interface ConnectOptions {
  success?: () => void;
  error?: () => void;
  permissions?: string[];
  do_not_return_to_camp?: boolean;
}

const NETWORKS = {
  facebook: { path: "action/fbconnect", name: "Facebook", login: "Facebook" },
  apple: { path: "action/appleconnect", name: "Apple", login: "Apple ID" },
};

export function connectToFacebook(options: ConnectOptions = {}): void {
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
      connect("facebook", proof, options);
    },
    refused: fail,
    failed: fail,
  });
}

export function connectToApple(options: ConnectOptions = {}): void {
  if (!isOnPhone("Apple")) return;
  const endLoader = showLoader("Contacting the Pomme Kingdom...");
  Apple.signIn(
    account => {
      endLoader();
      connect("apple", { apple_user_data: appleUserData(account) }, options);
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

function connect(network: keyof typeof NETWORKS, proof: Fields, options: ConnectOptions): void {
  const { loginToken } = globals;
  const end = (token: string | null = null) => {
    // Otherwise the player has logged out meanwhile.
    if (loginToken === globals.loginToken) goOn(network, token, options);
  };
  runAction(NETWORKS[network].path, {
    read: readLogin,
    data: proof,
    message: "Connecting...",
    success: ({ login_token }) => end(login_token),
    withoutReply: () => end(),
    proof: () => getPlayer().get(`has_connected_${network}`),
    failed: ({ message }) => showReason("Unable to connect", message),
  });
}

/** Keeps the token, and goes on with the same game under the new login. */
function goOn(
  network: keyof typeof NETWORKS,
  token: string | null,
  { success, do_not_return_to_camp }: ConnectOptions,
): void {
  const { name, login } = NETWORKS[network];
  Session.keepLogin(token);
  const showConnected = () =>
    showBox(
      "Logged in",
      `You are now connected with ${name}. Should you reinstall the app, simply login using ${login} to resume your game!`,
      {
        buttonText: do_not_return_to_camp ? "OK" : "Back to Camp",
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
}
