/**
 * Whether the player's wish to leave has been answered: nothing counts as yes. After a no, what lies below
 * answers it.
 */
// biome-ignore lint/suspicious/noConfusingVoidType: most answers return nothing
export type HasLeft = boolean | void;

/** Functions that close what lies over the screen, the uppermost last. */
const ways = new Set<() => HasLeft>();

/**
 * Registers something that has come up over a screen: a box, a hunt, the tray. `leave` closes it. Returns a
 * function to call when it has closed.
 */
export function layOnTop(leave: () => HasLeft): () => void {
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
