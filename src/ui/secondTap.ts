/** Two taps so close in time (milliseconds) and place (pixels) are one double tap. */
const PAUSE = 350;
const REACH = 10;

/**
 * Who taps a button twice means that button. When the first tap has closed its box, the second would hit
 * what lay beneath: it ends here. `box`: whatever lies over a screen.
 */
export function stopSecondTap(box: HTMLElement): void {
  const onTap = (first: MouseEvent) => {
    const onNextTap = (tap: MouseEvent) => {
      const distance = Math.hypot(tap.clientX - first.clientX, tap.clientY - first.clientY);
      // By the taps' own time: a busy phone hands the second one over late.
      const isSecond = tap.timeStamp - first.timeStamp < PAUSE && distance < REACH;
      // A key or a script taps nowhere.
      if (!isSecond || tap.detail === 0 || box.contains(tap.target as Node)) return;
      tap.preventDefault();
      tap.stopPropagation();
    };
    addEventListener("click", onNextTap, { capture: true, once: true });
  };
  box.addEventListener("click", onTap, true);
}
