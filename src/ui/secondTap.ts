/** Two taps that are so close in time (milliseconds) and place (pixels) are one double tap. */
const PAUSE = 350;
const REACH = 10;
/** Milliseconds in which nobody has read what has just come up. With less motion it is there at once. */
const getGlance = () => (matchMedia("(prefers-reduced-motion: reduce)").matches ? 0 : 150);

/**
 * Parts of the page that come and go as one: a screen, the navigation bar, a box. The page below all boxes,
 * which is the first child, isn't one.
 */
const LAYERS = ".scroller > *, .navigationBarView, .appContent > :not(:first-child)";

/** The class of buttons that turn pages: two quick taps turn two. */
export const TURNS_PAGES = "turnsPages";

/**
 * Buttons that stay and change their meaning, such as "Arm" and "Disarm" or a forge that burns: with a quick
 * answer from the server the second tap would take back what the first has done. In a box, plain buttons may
 * be tapped quickly one after another.
 */
const TURNS_ROUND = `.armButton, [aria-pressed], [role=switch], .scroller .aquaButton:not(.${TURNS_PAGES})`;

/** The last tap that was let through, and what it hit. */
let first:
  | { tap: MouseEvent; layer: Element | null; isOnScreen: boolean; turnsRound: boolean }
  | undefined;
let isSecond = false;

/**
 * Whether the present tap is the second of two quick ones. For buttons that cost something at once: the first
 * tap may only just have brought them under the finger.
 */
export const isDoubled = (): boolean => isSecond;

/**
 * Drops the second tap of a double tap if a box has closed, a screen has come or a button has changed its
 * meaning since the first one: the player meant what they hit first.
 */
export function stopSecondTaps(): void {
  addEventListener("click", onTap, true);
}

function onTap(tap: MouseEvent): void {
  const target = tap.target as Element;
  const layer = target.closest(LAYERS);
  const turnsRound = target.closest(TURNS_ROUND) !== null;
  const pause = first ? tap.timeStamp - first.tap.timeStamp : PAUSE;
  isSecond = first !== undefined && pause < PAUSE && isSameSpot(first.tap, tap);
  if (first && isSecond) {
    // A player who taps quickly through one box or screen after another means each of them.
    const isNew = first.isOnScreen || document.querySelector(".hasOverlay") !== null;
    const isMeant =
      layer === first.layer
        ? !(turnsRound && first.turnsRound)
        : pause >= (isNew ? getGlance() : PAUSE);
    if (!isMeant) {
      tap.preventDefault();
      tap.stopImmediatePropagation();
      return;
    }
  }
  first = { tap, layer, isOnScreen: target.closest(".scroller") !== null, turnsRound };
}

/** Clicks by a key or a script have no place. */
const isSameSpot = (first: MouseEvent, tap: MouseEvent): boolean =>
  tap.detail > 0 && Math.hypot(tap.clientX - first.clientX, tap.clientY - first.clientY) < REACH;
