import { Dispatcher } from "#core/Dispatcher";
import { RESTClient } from "#core/RESTClient";
import type { UserRecord } from "#models/UserRecord";

/** What the player has by now, for when he didn't ask: a failure disturbs nobody. */
export async function fetchPlayer(): Promise<void> {
  const user = await RESTClient.post<UserRecord>("get/user/me", { error: () => {} }).reply;
  if (user) Dispatcher.trigger("session.updateUser", user);
}
