import { RESTClient } from "#core/RESTClient";
import { IN_BACKGROUND } from "#core/server/fetchPlayer";
import type { Fields } from "#core/server/form";

/**
 * Asks the server how something stands, for instance to find out what became of an action. The player needn't
 * know: a failure shows nothing, and there is no reply then.
 */
export const lookUp = <Reply>(
  path: string,
  read: (sent: object) => Reply,
  data?: Fields,
): Promise<Reply | undefined> => RESTClient.post(path, { read, data, ...IN_BACKGROUND }).reply;
