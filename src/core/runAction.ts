import type { MessageBoxOptions } from "#core/Dispatcher";
import { type ErrorRecord, RESTClient } from "#core/RESTClient";
import type { Fields } from "#core/ServerRequest";
import { showBox } from "#core/showBox";
import { showLoader } from "#core/showLoader";
import { type Content, markup } from "#ui/markup";
import { hasConnection } from "#utils/NetworkUtil";

export interface Action<Reply = unknown> {
  data?: Fields;
  /** What the loader says meanwhile. Absent: no loader, because the screen itself shows that something is going on. */
  message?: Content;
  success?: (reply: Reply) => void;
  /** Title of the box with the server's words when it refuses. */
  refusal?: Content;
  /** Instead of that box. */
  refused?: (message: string) => void;
  /**
   * Instead of the global handling of any other failure, and of a refusal that has no answer of its own.
   * Returning exactly false hands it on.
   */
  failed?: (record: ErrorRecord) => unknown;
  /** The global handling shows a box instead of a full page. */
  is_recoverable?: boolean;
  /** Runs at the end in every case, also when nothing was sent because the same action is running. */
  ended?: () => void;
}

const running = new Set<string>();

/**
 * The one road to a change: loader, request, result. A refusal shows the server's words; any other
 * failure goes to the global handling. While an action runs, a second tap on the same thing does
 * nothing, so nothing is bought or sent twice.
 */
export function runAction<Reply = unknown>(path: string, action: Action<Reply> = {}): void {
  const { data, message, success, refusal, refused, failed, is_recoverable, ended } = action;
  if (running.has(path)) {
    ended?.();
    return;
  }
  running.add(path);
  const endLoader = message ? showLoader(message) : undefined;
  const finish = () => {
    running.delete(path);
    endLoader?.();
    ended?.();
  };

  RESTClient.post<Reply>(path, {
    data,
    is_recoverable,
    success: reply => {
      finish();
      success?.(reply);
    },
    error: record => {
      finish();
      const isRefusal = RESTClient.isActionFailure(record);
      if (isRefusal && refused) refused(record.message);
      else if (failed) return failed(record);
      else if (isRefusal) showBox(refusal ?? "An error occurred", markup(record.message));
      else return false;
    },
  });
}

/** For `failed`: whatever the trouble, the player stays where he is. A lost connection or login has its own answer. */
export const boxFor =
  (title: Content, options?: MessageBoxOptions) =>
  (record: ErrorRecord): unknown =>
    hasConnection() &&
    !RESTClient.isSessionError(record) &&
    showBox(title, markup(record.message), options);
