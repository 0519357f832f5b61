/** Resolves when the views have been drawn after a change, which they do in a microtask. */
export const redrawn = (): Promise<void> => Promise.resolve();
