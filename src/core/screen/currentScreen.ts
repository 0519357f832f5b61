import type { NavigatePayload } from "#core/Dispatcher";
import { contradictsRecord } from "#core/player/contradictsRecord";
import { type PostOptions, RESTClient, type Reading } from "#core/RESTClient";
import { showLoader } from "#core/screen/showLoader";
import { catchUp } from "#core/server/fetchPlayer";
import type { Content } from "#utils/markup";

interface Screen {
  /** The frame round the screen. */
  payload?: NavigatePayload | undefined;
  /** The old screen is still there. */
  isComing?: boolean;
}

/** The screen that the player last asked for: another object each time. */
export let current: Screen = {};

export const enterScreen = (next: Screen): void => {
  current = next;
};

/**
 * Returns a function that tells later whether the player is still on the same screen: a late reply opens
 * nothing elsewhere.
 */
export function markScreen(): () => boolean {
  const marked = current;
  return () => current === marked;
}

/** For the end of an action: leads on, unless the player has gone elsewhere meanwhile. */
export function ifStillHere(leadOn: () => void): () => void {
  const isStillHere = markScreen();
  return () => {
    if (isStillHere()) leadOn();
  };
}

export interface Question<Reply> extends Omit<PostOptions<Reply>, "success"> {
  read: Reading<Reply>;
  /** What the loader says. Absent: the screen itself shows that something is to come. */
  message?: Content;
}

/**
 * Asks the server for something that is shown on the present screen. Without an answer, and for a player who
 * has gone elsewhere meanwhile, there is no reply; a late failure isn't told elsewhere. If the reply contradicts
 * the player's record, that is fetched first: nothing is drawn or asked by what friends have changed meanwhile.
 */
export async function askHere<Reply>(
  path: string,
  { error, message, ...options }: Question<Reply>,
): Promise<Reply | undefined> {
  const isStillHere = markScreen();
  const endLoader = message ? showLoader(message) : () => {};
  const { reply } = RESTClient.post<Reply>(path, {
    ...options,
    error: (...failure) => {
      endLoader();
      // The link to what the server refuses was perhaps drawn by an old record.
      if (failure[0].code !== RESTClient.ERROR_CODE_MISC) RESTClient.markOutdated();
      return !isStillHere() || (error ? error(...failure) : false);
    },
  });
  const answer = await reply;
  if (answer && contradictsRecord(path, answer)) {
    RESTClient.markOutdated();
    await catchUp();
  }
  endLoader();
  return answer;
}
