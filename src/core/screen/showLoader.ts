import { Dispatcher, type LoaderOptions } from "#core/Dispatcher";
import type { Content } from "#utils/markup";

/** Milliseconds until a loader is shown. Most things come sooner, so that it would only flicker. */
const SHORT_WAIT = 100;

/** The button or link that was tapped last, until it makes the player wait. */
let tapped: Element | null = null;
let tappedAt = 0;
/** Milliseconds after which a wait has nothing to do with the tap before. */
const LATE = 1000;

export function noteTap(target: Element): void {
  tapped = target.closest("a[href], button, summary");
  tappedAt = performance.now();
}

/**
 * Keeps what was tapped pale while its answer is on the way: the player sees at once that the tap counts, also
 * when it never takes a loader. Returns a function that ends this.
 */
export function holdTapped(): () => void {
  const held = performance.now() - tappedAt < LATE ? tapped : null;
  tapped = null;
  const hold = held?.animate({ opacity: 0.6 }, { duration: 80, fill: "forwards" });
  return () => hold?.cancel();
}

/**
 * Shows what the player is waiting for. Returns a function that ends this loader alone, whether it is shown
 * or still waits its turn.
 */
export function showLoader(
  message: Content,
  options: Pick<LoaderOptions, "timeout" | "replace" | "isOnTop"> = {},
): () => void {
  const loader = new AbortController();
  loader.signal.addEventListener("abort", holdTapped());
  Dispatcher.trigger("ui.showLoader", { ...options, message, signal: loader.signal });
  return () => loader.abort();
}

/** Says that something is coming, unless it is there at once or nobody wants it any more. */
export async function showWait<Thing>(
  message: Content,
  make: () => Thing | Promise<Thing>,
  isWanted: () => boolean,
): Promise<Thing> {
  const letGo = holdTapped();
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
    letGo();
  }
}
