import { Dispatcher } from "#core/Dispatcher";
import { RESTClient } from "#core/RESTClient";
import type { Fields } from "#core/ServerRequest";
import { showBox } from "#core/showBox";
import { type Content, markup } from "#ui/markup";

interface Action<Reply> {
  data?: Fields;
  /** What the loader says meanwhile. Absent: no loader, because the screen itself shows that something is going on. */
  message?: Content;
  success?: (reply: Reply) => void;
  /** Title of the box with the server's words when it refuses. */
  refusal?: Content;
  /** Instead of that box. */
  refused?: (message: string) => void;
  /** Runs at the end in every case, also when nothing was sent because another action is running. */
  ended?: () => void;
}

let isRunning = false;

/**
 * The one road to a change: loader, request, result. A refusal shows the server's words; any other
 * failure goes to the global handling. While one action runs, another does nothing, so a second tap
 * buys or sends nothing twice.
 */
export function runAction<Reply = unknown>(path: string, action: Action<Reply> = {}): void {
  if (isRunning) {
    action.ended?.();
    return;
  }
  isRunning = true;
  if (action.message) Dispatcher.trigger("ui.showLoader", { message: action.message });
  const finish = () => {
    isRunning = false;
    if (action.message) Dispatcher.trigger("ui.hideLoader");
    action.ended?.();
  };

  RESTClient.post<Reply>(path, {
    data: action.data,
    success: reply => {
      finish();
      action.success?.(reply);
    },
    error: record => {
      finish();
      if (!RESTClient.isActionFailure(record)) return false;
      if (action.refused) action.refused(record.message);
      else showBox(action.refusal ?? "An error occurred", markup(record.message));
    },
  });
}
