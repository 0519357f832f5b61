import { type PostOptions, RESTClient } from "#core/RESTClient";
import type { UserRecord } from "#models/UserRecord";

/**
 * What the player has by now. Tells whether it has come. Without `options` he didn't ask: a failure disturbs nobody.
 */
export async function fetchPlayer(
  options: Omit<PostOptions<UserRecord>, "success"> = { error: () => {} },
): Promise<boolean> {
  const { reply } = RESTClient.post<UserRecord>("get/user/me", {
    ...options,
    success: (record, _statusText, request) => RESTClient.takeIn(record, request, true),
  });
  return (await reply) !== undefined;
}

let catchingUp: Promise<void> | undefined;

/** Resolves when the newest that the server knows is in, or doesn't come. */
export function catchUp(): Promise<void> {
  const fetchNewest = async () => {
    while (RESTClient.isOutdated() && (await fetchPlayer()));
  };
  catchingUp ??= fetchNewest().finally(() => (catchingUp = undefined));
  return catchingUp;
}
