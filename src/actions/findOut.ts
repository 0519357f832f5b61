import { type ErrorRecord, RESTClient } from "#core/RESTClient";
import { showBox } from "#core/screen/showBox";
import { showLoader } from "#core/screen/showLoader";
import { fetchPlayer } from "#core/server/fetchPlayer";
import { type Action, runAction } from "#core/server/runAction";

/** No answer came, or none that can be read. */
export const isLost = (record: ErrorRecord): boolean =>
  Number(record.code) === RESTClient.ERROR_CODE_MISC;

interface Words {
  /** What was to be done: "Your gift". */
  what: string;
  /** "was sent". */
  done: string;
  /** The popup where it was tapped stays below the box. */
  isFromPopup?: boolean;
}

/**
 * After an action whose answer was lost: it may have been done all the same, and must not be done twice.
 * `check` asks the server what tells it. Resolves to whether it was done; if not, the player has read so.
 */
export async function findOut(
  { what, done, isFromPopup: isOnTop }: Words,
  check: () => Promise<boolean | undefined>,
): Promise<boolean> {
  const endLoader = showLoader("Loading...", { isOnTop });
  const isDone = await check();
  endLoader();
  if (isDone) return true;
  const text =
    isDone === false
      ? `The connection was lost before ${what} ${done}. Please try again.`
      : `The connection was lost, and nobody knows yet whether ${what} ${done}. Have a look before you try again.`;
  await new Promise<void>(resolve => showBox("Hmm.", text, { isOnTop, onClose: resolve }));
  return false;
}

/**
 * For an action that gives or takes what the player has. Without an answer `hasDone` tells whether it was done,
 * mostly by his own stock: it is asked when the newest is in. Then `success` runs, too, without a reply.
 */
export async function runOrFindOut(
  path: string,
  { failed = () => false, success, ...action }: Action<void>,
  words: Words,
  hasDone: () => boolean | Promise<boolean | undefined>,
): Promise<boolean> {
  let hasNoAnswer = false;
  const isDone = await runAction(path, {
    ...action,
    success: () => success?.(),
    failed: (record, request) => {
      hasNoAnswer = isLost(record);
      return hasNoAnswer || failed(record, request);
    },
  });
  if (!hasNoAnswer) return isDone;
  const wasDone = await findOut({ isFromPopup: action.isFromPopup, ...words }, async () =>
    (await fetchPlayer()) ? hasDone() : undefined,
  );
  if (wasDone) success?.();
  return wasDone;
}
