/** Milliseconds that a test waits for something to appear. Busy machines take their time. */
export const PATIENCE = 20_000;
