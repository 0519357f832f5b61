import type { MessageBoxOptions } from "#core/Dispatcher";
import { type ErrorRecord, RESTClient } from "#core/RESTClient";
import { showBox, showReason } from "#core/screen/showBox";
import { showLoader } from "#core/screen/showLoader";
import { encodeForm, type Fields } from "#core/server/form";
import type { ServerRequest } from "#core/server/ServerRequest";
import type { Content } from "#utils/markup";
import { hasConnection } from "#utils/NetworkUtil";

export interface Action<Reply = unknown> {
  /** Reads the server's reply, so that it holds what its type promises. */
  read?: (sent: object) => Reply;
  data?: Fields;
  /** What the loader says. Absent: no loader, because the screen itself shows that something is going on. */
  message?: Content;
  success?: (reply: Reply) => void;
  /** Title of the box that shows the server's words when it refuses. */
  refusal?: Content;
  /** What that box says in place of the server's words. */
  refusalText?: Content;
  /** What that box says when the server gives no reason. */
  silent?: string;
  /** Replaces that box. The message may be empty. */
  refused?: (message: string) => void;
  /**
   * Replaces the global handling of any other failure, and of a refusal without an answer of its own.
   * Returning exactly false hands the failure on: a refusal to its box, if that has a title. `boxFor` shows
   * every failure in a box of the screen's own.
   */
  failed?: (record: ErrorRecord, request?: ServerRequest) => unknown;
  /** The global handling shows a box instead of a full page. */
  is_recoverable?: boolean;
  /** The action was tapped in a popup, which comes back after the loader and after the box of a refusal. */
  isFromPopup?: boolean;
  /**
   * Runs as soon as there is an answer or none will come, before `success` and the others; also when nothing
   * was sent because the same action is running.
   */
  ended?: () => void;
}

/**
 * Actions under way, by path and fields: two taps on one wheel are one action, taps on two wheels are two.
 */
const running = new Set<string>();

/**
 * Does something for the player: loader, request, result. A refusal shows the server's words; any other
 * failure goes to the global handling. While an action runs, a second tap on the same thing does nothing, so
 * nothing is bought or sent twice. The promise tells whether it was done, and never rejects. If a lost answer
 * matters, take `runOrFindOut`.
 */
export function runAction<Reply = unknown>(
  path: string,
  action: Action<Reply> = {},
): Promise<boolean> {
  const {
    read,
    data,
    message,
    success,
    refusal,
    refused,
    failed,
    is_recoverable,
    isFromPopup,
    ended,
  } = action;
  const name = `${path}?${encodeForm(data ?? {})}`;
  if (running.has(name)) {
    ended?.();
    return Promise.resolve(false);
  }
  running.add(name);
  const endLoader = message ? showLoader(message, { isOnTop: isFromPopup }) : undefined;
  const finish = () => {
    running.delete(name);
    endLoader?.();
    ended?.();
  };

  return new Promise(settle => {
    RESTClient.post<Reply>(path, {
      read,
      data,
      is_recoverable,
      success: reply => {
        finish();
        settle(true);
        success?.(reply);
      },
      error: (record, request) => {
        finish();
        settle(false);
        const isRefusal = RESTClient.isActionFailure(record);
        if (isRefusal && refused) refused(record.message);
        else if (failed && failed(record, request) !== false) return;
        else if (isRefusal && (refusal || !failed)) tellRefusal(action, record.message);
        else if (path.startsWith("action/") && isUnreadable(record, request))
          showBox("Hmm.", UNKNOWN, { isOnTop: isFromPopup });
        else return false;
      },
    });
  });
}

const UNKNOWN =
  "Something went wrong, and nobody knows yet whether it was done. Have a look before you try again.";

/** The server has failed, perhaps only after the deed: no reason to take the player's screen away. */
export const isUnreadable = (record: ErrorRecord, request?: ServerRequest): boolean =>
  record.code === RESTClient.ERROR_CODE_MISC &&
  (request?.status === 200 || request?.status === 500);

function tellRefusal<Reply>(action: Action<Reply>, reason: string): void {
  const { refusal = "An error occurred", refusalText, silent, isFromPopup } = action;
  const box = { isOnTop: isFromPopup };
  if (refusalText) showBox(refusal, refusalText, box);
  else showReason(refusal, reason || silent, box);
}

/**
 * For `failed`: shows any failure in a box, and the player stays on the screen. A lost connection or login
 * keeps its own answer.
 */
export const boxFor =
  (title: Content, options?: MessageBoxOptions) =>
  (record: ErrorRecord, request?: ServerRequest): unknown =>
    hasConnection() &&
    !RESTClient.isWithoutAnswer(request) &&
    !RESTClient.isSessionError(record) &&
    showReason(title, record.message, options);
