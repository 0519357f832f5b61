/** Two taps so close in time (milliseconds) and place (pixels) are one double tap. */
const PAUSE = 350;
/** While a box still moves into its place, nobody has read it. With less motion it is there at once. */
const getGlance = () => (matchMedia("(prefers-reduced-motion: reduce)").matches ? 0 : 150);
const REACH = 10;

/** By the taps' own time: a busy phone hands the second one over late. A key or a script taps nowhere. */
const isSecondTap = (first: MouseEvent, tap: MouseEvent, pause = PAUSE): boolean =>
  tap.detail > 0 &&
  tap.timeStamp - first.timeStamp < pause &&
  Math.hypot(tap.clientX - first.clientX, tap.clientY - first.clientY) < REACH;

let last: MouseEvent | undefined;
let beforeLast: MouseEvent | undefined;
addEventListener(
  "click",
  tap => {
    beforeLast = last;
    last = tap;
  },
  true,
);

/**
 * Whether the present tap is the second of two quick ones. For what costs something at once: the first may only
 * just have brought it under the finger.
 */
export const isDoubled = (tap: Event): boolean =>
  beforeLast !== undefined && isSecondTap(beforeLast, tap as MouseEvent);

function end(tap: MouseEvent): void {
  tap.preventDefault();
  tap.stopPropagation();
}

/**
 * Who taps a button twice means that button. When the first tap has closed its box, the second would hit
 * what lay beneath: it ends here. `box`: whatever lies over a screen.
 */
export function stopSecondTap(box: HTMLElement): void {
  const onTap = (first: MouseEvent) => {
    const onNextTap = (tap: MouseEvent) => {
      if (box.contains(tap.target as Node)) return;
      // Whoever taps quickly through one box after another means each of them.
      const hasNextBox = document.querySelector(".hasOverlay") !== null;
      if (isSecondTap(first, tap, hasNextBox ? getGlance() : PAUSE)) end(tap);
    };
    addEventListener("click", onNextTap, { capture: true, once: true });
  };
  box.addEventListener("click", onTap, true);
}

/** On buttons that turn pages: two quick taps turn two. */
export const TURNS_PAGES = "turnsPages";

/** What says how it stands, and turns round. */
const TOGGLES = ".armButton, [aria-pressed], [role=switch]";

/**
 * For buttons that stay and turn round, such as "Arm" and "Disarm" or a forge that burns: with a quick answer
 * from the server the second tap would take back what the first has done, or close the box that tells of it.
 * `isBox`: many of its plain buttons are tapped quickly, one after another.
 */
export function stopSecondTapOnButtons(screen: HTMLElement, { isBox = false } = {}): void {
  const buttons = isBox ? TOGGLES : `.aquaButton:not(.${TURNS_PAGES}), ${TOGGLES}`;
  let first: MouseEvent | undefined;
  screen.addEventListener(
    "click",
    tap => {
      if (!(tap.target as Element).closest(buttons)) return;
      if (first && isSecondTap(first, tap)) {
        end(tap);
        return;
      }
      first = tap;
      const onNextTap = (next: MouseEvent) => {
        const isOutside = !screen.contains(next.target as Node);
        if (isOutside && isSecondTap(tap, next, getGlance())) end(next);
      };
      addEventListener("click", onNextTap, { capture: true, once: true });
    },
    true,
  );
}

/** A quick screen comes between the two taps: the second is not for what lies there now. `frame` holds one screen. */
export function stopSecondTapOnNextScreen(frame: HTMLElement): void {
  let first: MouseEvent | undefined;
  let screen: Element | null = null;
  frame.addEventListener(
    "click",
    tap => {
      if (first && frame.firstElementChild !== screen && isSecondTap(first, tap)) {
        end(tap);
        return;
      }
      first = tap;
      screen = frame.firstElementChild;
    },
    true,
  );
}
