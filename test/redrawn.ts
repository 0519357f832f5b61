/** Views draw in a microtask after a change: await this before you look at one. */
export const redrawn = (): Promise<void> => Promise.resolve();
