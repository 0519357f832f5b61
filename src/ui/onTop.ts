/** How the player leaves what lies over the screen, the uppermost last. */
const ways = new Set<() => void>();

/** For whatever comes up over a screen: a box, a hunt, the tray. Returns what to call when it is gone. */
export function layOnTop(leave: () => void): () => void {
  ways.add(leave);
  return () => ways.delete(leave);
}

/** Escape on a keyboard, Back on a phone. Returns false when nothing lies over the screen. */
export function leaveTop(): boolean {
  const leave = [...ways].at(-1);
  leave?.();
  return leave !== undefined;
}
