import { playing } from "#core/player/playing";
import { type PostOptions, RESTClient } from "#core/RESTClient";
import { PLAYER } from "#core/server/handshake";
import type { SentUser } from "#models/UserRecord";

/** Options for requests of which the player needn't know: a failure shows nothing, and a slow server gets its time. */
export const IN_BACKGROUND = { error: () => {}, timeout: 40_000 } satisfies PostOptions<unknown>;

/** The login that the player has just typed, while nobody knows whether it holds: see `changeLogin`. */
export const newLogin: { enter?: (() => Promise<boolean | undefined>) | undefined } = {};

let isRefused = false;
/** An expired login is told at once, unless there is a new one: nothing more can be fetched with it, and nothing done. */
export const IF_LOGGED_IN: PostOptions<SentUser> = {
  ...IN_BACKGROUND,
  error: record => {
    isRefused = RESTClient.isSessionError(record);
    return !isRefused || newLogin.enter !== undefined;
  },
};

/**
 * Fetches the player's record. Resolves to whether it has come. Without `options` a failure shows nothing but
 * an expired login, because the player didn't ask for it.
 */
export async function fetchPlayer(
  options: Omit<PostOptions<SentUser>, "success"> = IF_LOGGED_IN,
): Promise<boolean> {
  const { reply } = RESTClient.post(PLAYER, {
    ...options,
    read: (record): SentUser => record,
    success: (record, _statusText, request) => RESTClient.takeIn(record, request, true),
  });
  return (await reply) !== undefined;
}

let catchingUp: Promise<void> | undefined;

/** Resolves when the newest record of the player is in, or when it can't be had, as after a logout. */
export function catchUp(): Promise<void> {
  const fetchNewest = async () => {
    while (
      playing.user &&
      RESTClient.isOutdated() &&
      ((await fetchPlayer()) || (isRefused && (await newLogin.enter?.())))
    );
  };
  catchingUp ??= fetchNewest().finally(() => (catchingUp = undefined));
  return catchingUp;
}
