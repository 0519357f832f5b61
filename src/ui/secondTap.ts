/** Two taps so close in time (milliseconds) and place (pixels) are one double tap. */
const PAUSE = 350;
const REACH = 10;
/** What has come so short a time ago, nobody has read. With less motion it is there at once. */
const getGlance = () => (matchMedia("(prefers-reduced-motion: reduce)").matches ? 0 : 150);

/** What comes and goes as one: a screen, the navigation bar, a box. The page below all boxes, which is the first, isn't one. */
const LAYERS = ".scroller > *, .navigationBarView, .appContent > :not(:first-child)";

/** On buttons that turn pages: two quick taps turn two. */
export const TURNS_PAGES = "turnsPages";

/**
 * What stays and turns round, such as "Arm" and "Disarm" or a forge that burns: with a quick answer from the server
 * the second tap would take back what the first has done. In a box, plain buttons are tapped quickly one after another.
 */
const TURNS_ROUND = `.armButton, [aria-pressed], [role=switch], .scroller .aquaButton:not(.${TURNS_PAGES})`;

/** The last tap that was heard, and what it hit. */
let first:
  | { tap: MouseEvent; layer: Element | null; isOnScreen: boolean; turnsRound: boolean }
  | undefined;
let isSecond = false;

/**
 * Whether the present tap is the second of two quick ones. For what costs something at once: the first may only
 * just have brought it under the finger.
 */
export const isDoubled = (): boolean => isSecond;

/**
 * Who taps twice means what he has hit with the first tap. If a box has closed, a screen has come, or a button has
 * turned round since, the second one ends before anything hears it.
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
    // Whoever taps quickly through one box or screen after another means each of them.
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

/** A key or a script taps nowhere. */
const isSameSpot = (first: MouseEvent, tap: MouseEvent): boolean =>
  tap.detail > 0 && Math.hypot(tap.clientX - first.clientX, tap.clientY - first.clientY) < REACH;
