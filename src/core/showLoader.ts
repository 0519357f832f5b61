import { Dispatcher } from "#core/Dispatcher";
import type { Content } from "#ui/markup";

/** Says what the player is waiting for. Returns what ends this loader alone, whether it is shown or still waits its turn. */
export function showLoader(message: Content): () => void {
  const loader = new AbortController();
  Dispatcher.trigger("ui.showLoader", { message, signal: loader.signal });
  return () => loader.abort();
}
