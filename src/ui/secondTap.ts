/** Two taps so close in time (milliseconds) and place (pixels) are one double tap. */
const PAUSE = 350;
const REACH = 10;

/**
 * Who taps a button twice means that button. When the first tap has closed its box, the second would hit
 * what lay beneath: it ends here.
 */
export function stopSecondTap(box: HTMLElement): void {
  const onTap = (first: MouseEvent) => {
    const stop = (tap: MouseEvent) => {
      const distance = Math.hypot(tap.clientX - first.clientX, tap.clientY - first.clientY);
      // A key or a script taps nowhere.
      if (box.isConnected || tap.detail === 0 || distance > REACH) return;
      tap.preventDefault();
      tap.stopPropagation();
    };
    addEventListener("click", stop, true);
    setTimeout(() => removeEventListener("click", stop, true), PAUSE);
  };
  box.addEventListener("click", onTap, true);
}
