import { RESTClient } from "#core/RESTClient";
import { now } from "#utils/DateUtil";

/** Events of later years may work in another way, so they need a newer version of the app. */
const LAST_YEAR = 2023;

export const isEventYearOver = (): boolean => now().getFullYear() > LAST_YEAR;

/** For a tap on an event. Returns whether the player has to update the app first, and tells them if so. */
export function needsUpdate(): boolean {
  if (!isEventYearOver()) return false;
  const code = RESTClient.ERROR_CODE_UNSUPPORTED_API_VERSION;
  RESTClient.trigger("api.failure", { code, message: "" });
  return true;
}
