/** Functions that close what lies over the screen, the uppermost last. */
const ways = new Set<() => unknown>();

/**
 * Registers something that has come up over a screen: a box, a hunt, the tray. `leave` closes it; returning exactly
 * false leaves that to whatever lies below it. Returns a function to call when it has closed.
 */
export function layOnTop(leave: () => unknown): () => void {
  ways.add(leave);
  return () => ways.delete(leave);
}

/**
 * Closes the uppermost of them, for Escape on a keyboard and Back on a phone. Returns false when nothing lies
 * over the screen.
 */
export function leaveTop(): boolean {
  return [...ways].reverse().some(leave => leave() !== false);
}
