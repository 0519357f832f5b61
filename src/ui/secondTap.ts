/** Two taps that are so close in time (milliseconds) and place (pixels) are one double tap. */
const PAUSE = 350;
const REACH = 10;
/** Milliseconds in which nobody has read what has just come up. */
const GLANCE = 150;

/**
 * Buttons that are made for quick taps: they turn pages, count up and down, or only lead on.
 * `class="quickTaps"` marks them.
 */
const QUICK = ".quickTaps";

/** The last tap that was let through, and the button for quick taps that it hit. */
let last: { tap: MouseEvent; quick: Element | null } | undefined;

/**
 * Drops the second of two quick taps at the same spot: the player meant what they hit first, and not what it
 * has brought or become.
 */
export function stopSecondTaps(): void {
  addEventListener("click", onTap, true);
}

function onTap(tap: MouseEvent): void {
  const quick = (tap.target as Element).closest(QUICK);
  if (last && isSameSpot(last.tap, tap)) {
    const pause = tap.timeStamp - last.tap.timeStamp;
    if (pause < getPause(last.quick, quick) && !isFieldOf(last.tap, tap)) {
      tap.preventDefault();
      tap.stopImmediatePropagation();
      return;
    }
  }
  last = { tap, quick };
}

/** The milliseconds after which a tap counts. */
const getPause = (before: Element | null, now: Element | null): number =>
  !before || !now ? PAUSE : before === now ? 0 : GLANCE;

/** A tap on a label clicks its field, too. */
const isFieldOf = (last: MouseEvent, tap: MouseEvent): boolean =>
  (last.target as Element).closest("label")?.control === tap.target;

/** Clicks by a key or a script have no place. */
const isSameSpot = (last: MouseEvent, tap: MouseEvent): boolean =>
  tap.detail > 0 && Math.hypot(tap.clientX - last.clientX, tap.clientY - last.clientY) < REACH;
