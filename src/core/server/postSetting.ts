import { RESTClient } from "#core/RESTClient";
import type { Fields } from "#core/server/form";
import { isLost } from "#core/server/isLost";
import { globals } from "#globals";

/**
 * Sends one of the player's settings, as `getFields` has it now. If the answer gets lost, it goes out again:
 * that changes nothing twice.
 */
export function postSetting(path: string, getFields: () => Fields, pause = 5000): void {
  const { loginToken } = globals;
  RESTClient.post(path, {
    data: getFields(),
    is_recoverable: true,
    error: (record, request) => {
      if (!isLost(record, request)) return false;
      setTimeout(() => {
        if (loginToken === globals.loginToken) postSetting(path, getFields, pause * 2);
      }, pause);
      return true;
    },
  });
}
