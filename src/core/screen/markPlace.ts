import { type PostOptions, RESTClient } from "#core/RESTClient";

/** Where the player wants to be: another object with each screen that he asks for. */
let place: object = {};

export const moveTo = (next: object): void => {
  place = next;
};

/** Returns what tells later whether the player is still where he is now: a late reply opens nothing elsewhere. */
export function markPlace(): () => boolean {
  const here = place;
  return () => place === here;
}

/** Asks the server for something that is shown where the player is. A late failure isn't told elsewhere. */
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
