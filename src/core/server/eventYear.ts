import { RESTClient } from "#core/RESTClient";
import { clock, now } from "#utils/DateUtil";

/** Events of later years may work in another way, so they need a newer version of the app. */
const LAST_YEAR = 2023;

export function isEventYearOver(): boolean {
  const { reads } = clock;
  const isOver = now().getFullYear() > LAST_YEAR;
  // No view has to be drawn anew each minute for the sake of the year.
  clock.reads = reads;
  return isOver;
}

/** For a tap on an event. Returns whether the player has to update the app first, and tells them if so. */
export function needsUpdate(): boolean {
  if (!isEventYearOver()) return false;
  const code = RESTClient.ERROR_CODE_UNSUPPORTED_API_VERSION;
  RESTClient.trigger("api.failure", { code, message: "" });
  return true;
}
