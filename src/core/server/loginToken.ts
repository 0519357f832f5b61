import { Client } from "#core/Client";
import { globals } from "#globals";
import { optional, record, text } from "#utils/read";

/** What a login brings. */
export const readLogin = record({ login_token: optional(text) });

export const TOKEN_KEY = "Session::loginToken";

/** Reads the stored token of the present server. Call it again after a switch to another server. */
export function readLoginToken(): void {
  globals.loginToken = Client.localStorage.getItem(TOKEN_KEY);
}
