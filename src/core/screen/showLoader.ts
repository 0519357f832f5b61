import { Dispatcher, type LoaderOptions } from "#core/Dispatcher";
import type { Content } from "#utils/markup";

/**
 * Shows what the player is waiting for. Returns a function that ends this loader alone, whether it is shown
 * or still waits its turn.
 */
export function showLoader(
  message: Content,
  options: Pick<LoaderOptions, "timeout" | "replace" | "isOnTop"> = {},
): () => void {
  const loader = new AbortController();
  Dispatcher.trigger("ui.showLoader", { ...options, message, signal: loader.signal });
  return () => loader.abort();
}
