import { type ErrorRecord, type PostOptions, RESTClient } from "#core/RESTClient";
import { showBox } from "#core/screen/showBox";
import { showLoader } from "#core/screen/showLoader";
import { catchUp, fetchPlayer } from "#core/server/fetchPlayer";
import { type Action, runAction } from "#core/server/runAction";
import type { ServerRequest } from "#core/server/ServerRequest";
import { hasConnection } from "#utils/NetworkUtil";

/*
 * The server may have done what the player wanted although its answer is lost, and a slow one does it only after the
 * game has stopped waiting. There are two ways on:
 *
 * - `runOrFindOut` is for what gives or takes something and for what the player is told in a box. It looks until it is
 *   known whether it was done, says so, and only then lets the player try again.
 * - `runAction` and then `lookAgain` is for what the open screen shows by itself and what does no harm if done twice.
 */

/** Whether no answer came, or none that can be read. */
export const isLost = (record: ErrorRecord): boolean => record.code === RESTClient.ERROR_CODE_MISC;

/**
 * Options of the requests that look: a failure shows nothing, because the player didn't ask, and the server
 * is slow.
 */
export const LOOK = { error: () => {}, timeout: 40_000 } satisfies PostOptions<unknown>;

/** Milliseconds in which a slow server has done whatever it is going to do. */
const PATIENCE = 12_000;
const LONGER = 2000;

type Look = () => boolean | Promise<boolean | undefined>;

/** Repeats `look` until it knows the answer. Undefined: nobody can tell. */
export async function lookUntilDone(
  look: Look,
  request?: ServerRequest,
): Promise<boolean | undefined> {
  const end = performance.now() + (isEnded(request) ? 0 : PATIENCE);
  for (let pause = LONGER; ; pause += LONGER) {
    const isLast = performance.now() >= end;
    const isDone = await look();
    if (isDone || isLast || !hasConnection()) return isDone;
    await new Promise(resolve => setTimeout(resolve, pause));
  }
}

/**
 * Whether the server has ended its work: an answer came, though none that can be read. 502 to 504 come from a
 * gate that has given up waiting, too.
 */
const isEnded = ({ status } = { status: 0 } as Pick<ServerRequest, "status">): boolean =>
  status > 0 && ![502, 503, 504].includes(status);

export interface Words {
  /** The thing that was asked for: "your gift". */
  what: string;
  /** What happens to it: "was sent". */
  done: string;
  /** Tells that it wasn't done. Default: a box that says so. */
  tellFailure?: () => void;
  /** The action was tapped in a popup, which stays below the box. */
  isFromPopup?: boolean;
}

/**
 * Finds out whether something was done although its answer is lost, and resolves to that. If it wasn't, the
 * player has read so.
 */
export async function findOut(
  { what, done, tellFailure, isFromPopup: isOnTop }: Words,
  look: Look,
  request?: ServerRequest,
): Promise<boolean> {
  const endLoader = showLoader(`Nobody knows yet whether ${what} ${done}. Looking...`, {
    isOnTop,
    timeout: 120,
  });
  const isDone = await lookUntilDone(look, request);
  endLoader();
  if (isDone) return true;
  if (isDone === false && tellFailure) {
    tellFailure();
    return false;
  }
  const text =
    isDone === false
      ? `The connection was lost before ${what} ${done}. Please try again.`
      : `The connection was lost, and nobody knows yet whether ${what} ${done}. Have a look before you try again.`;
  await new Promise<void>(resolve => showBox("Hmm.", text, { isOnTop, onClose: resolve }));
  return false;
}

export interface Deed<Reply> extends Omit<Action<Reply>, "success"> {
  /** Runs when it was done. There is no reply if the answer was lost. */
  success?: (reply: Reply | undefined) => void;
}

/** `hasDone` tells whether it was done, mostly by what the player owns: the newest is in when it is asked. */
export async function runOrFindOut<Reply = void>(
  path: string,
  { failed = () => false, success, ...action }: Deed<Reply>,
  words: Words,
  hasDone: Look,
): Promise<boolean> {
  let lost: { request: ServerRequest | undefined } | undefined;
  /** A phone without a network sends nothing, unless its word for that is out of date. */
  const isSent = hasConnection();
  const isDone = await runAction<Reply>(path, {
    ...action,
    success,
    failed: (record, request) => {
      if (isLost(record)) lost = { request };
      return lost !== undefined || failed(record, request);
    },
  });
  if (!lost) return isDone;
  const look = async () => {
    if (await fetchPlayer(LOOK)) return hasDone();
    return isSent ? undefined : false;
  };
  const wasDone = await findOut({ isFromPopup: action.isFromPopup, ...words }, look, lost.request);
  if (wasDone) success?.(undefined);
  return wasDone;
}

/**
 * After `runAction`: if the action wasn't done, or was done before and only refused now, `reload` shows how things
 * stand. The newest of the player is in by then.
 */
export async function lookAgain(isDone: boolean, reload: () => unknown): Promise<void> {
  if (isDone) return;
  await catchUp();
  if (!RESTClient.isOutdated()) reload();
}
