/** Milliseconds, longer than any frame, for a hidden page that draws none. */
const PATIENCE = 50;

/**
 * Resolves when the next picture is on the screen: a tap is answered first, and its work comes after that.
 */
export const nextFrame = (): Promise<void> =>
  new Promise(resolve => {
    const timer = setTimeout(resolve, PATIENCE);
    requestAnimationFrame(() => {
      clearTimeout(timer);
      // The timeout ends after the drawing of this frame.
      setTimeout(resolve);
    });
  });
