/** Waits until the browser has nothing else to do, but for a second at most. */
export const quietMoment = (): Promise<unknown> =>
  new Promise(resolve => {
    // Apple's web view has no idle callback.
    if (typeof requestIdleCallback === "function") requestIdleCallback(resolve, { timeout: 1000 });
    else setTimeout(resolve, 100);
  });
