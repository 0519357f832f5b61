import { Client } from "#core/Client";
import { globals } from "#globals";

export const TOKEN_KEY = "Session::loginToken";

/** Every server has its own token: after a switch to another server, read that one's. */
export function readLoginToken(): void {
  globals.loginToken = Client.localStorage.getItem(TOKEN_KEY);
}
