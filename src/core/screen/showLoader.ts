import { Dispatcher, type LoaderOptions } from "#core/Dispatcher";
import type { Content } from "#utils/markup";

/** Milliseconds until a loader is shown. Most things come sooner, so that it would only flicker. */
const SHORT_WAIT = 100;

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

/** Says that something is coming, unless it is there at once or nobody wants it any more. */
export async function showWait<Thing>(
  message: Content,
  make: () => Thing | Promise<Thing>,
  isWanted: () => boolean,
): Promise<Thing> {
  let endLoader = () => {};
  const timer = setTimeout(() => {
    // A box that is open may tell how the player came here, so the loader doesn't take its place.
    if (isWanted()) endLoader = showLoader(message, { replace: false });
  }, SHORT_WAIT);
  try {
    return await make();
  } finally {
    clearTimeout(timer);
    endLoader();
  }
}
