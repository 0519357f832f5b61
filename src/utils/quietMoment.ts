/** Waits until the browser has nothing else to do, but for a second at most. */
export const quietMoment = (): Promise<unknown> =>
  new Promise(resolve => {
    // Apple's web view has no idle callback.
    if (typeof requestIdleCallback === "function") requestIdleCallback(resolve, { timeout: 1000 });
    else setTimeout(resolve, 100);
  });

/**
 * Loads a module for which nobody waits, in a quiet moment. Undefined if it can't be loaded: nobody has
 * tapped anything, so nobody is told of a missing connection.
 */
export async function loadQuietly<Module>(
  load: () => Promise<Module>,
): Promise<Module | undefined> {
  await quietMoment();
  return load().catch(() => undefined);
}
