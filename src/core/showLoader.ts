import { Dispatcher } from "#core/Dispatcher";
import type { Content } from "#ui/markup";

/**
 * Says what the player is waiting for. Returns what ends this loader alone, whether it is shown or still waits its turn.
 * `timeout`: seconds until it can be closed by hand, if not the usual.
 */
export function showLoader(message: Content, timeout?: number): () => void {
  const loader = new AbortController();
  Dispatcher.trigger("ui.showLoader", { message, timeout, signal: loader.signal });
  return () => loader.abort();
}
