/** Views draw what changed once the change is over. */
export const redrawn = (): Promise<void> => Promise.resolve();
