/** Longer than any frame, for a page that is hidden and has none. */
const PATIENCE = 50;

/** When the next picture is on the screen. So what was tapped answers first, and its work comes after that. */
export const nextFrame = (): Promise<void> =>
  new Promise(resolve => {
    const timer = setTimeout(resolve, PATIENCE);
    requestAnimationFrame(() => {
      clearTimeout(timer);
      // Behind the drawing of this frame.
      setTimeout(resolve);
    });
  });
