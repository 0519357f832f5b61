/** Milliseconds that a test waits for something to appear. Busy machines are slow. */
export const PATIENCE = 20_000;
