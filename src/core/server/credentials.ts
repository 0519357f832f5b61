import type { Fields } from "#core/server/form";
import { globals } from "#globals";
import { Facebook } from "#plugins/Facebook";

/**
 * The fields that prove who the player is. They go to the game server and to nobody else. Who logs in anew proves it
 * by that: the old login may have ended.
 */
export function credentialsFor(url: string): Fields {
  if (!globals.callbackurl || !url.startsWith(globals.callbackurl)) return {};
  const accessToken = Facebook.getAccessToken();
  return {
    ...(accessToken && { access_token: accessToken }),
    ...(globals.loginToken !== null &&
      !url.endsWith("/api/login") && { login_token: globals.loginToken }),
  };
}
