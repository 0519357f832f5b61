import { type PostOptions, RESTClient } from "#core/RESTClient";

/** The screen that the player last asked for: another object each time. */
let place: object = {};

export const moveTo = (next: object): void => {
  place = next;
};

/**
 * Returns a function that tells later whether the player is still on the same screen: a late reply opens
 * nothing elsewhere.
 */
export function markPlace(): () => boolean {
  const here = place;
  return () => place === here;
}

/** Asks the server for something that is shown on the present screen. A late failure isn't told elsewhere. */
export function askHere<Reply>(
  path: string,
  { error, ...options }: Omit<PostOptions<Reply>, "success"> = {},
): Promise<Reply | undefined> {
  const isStillHere = markPlace();
  return RESTClient.post<Reply>(path, {
    ...options,
    error: (...failure) => !isStillHere() || (error ? error(...failure) : false),
  }).reply;
}
