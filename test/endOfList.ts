import { vi } from "vitest";

const waiting = new Set<() => void>();

/** This replaces the browser's observer, which a page without layout can't have. */
vi.stubGlobal(
  "IntersectionObserver",
  class {
    private readonly see: () => void;
    constructor(run: (entries: { isIntersecting: boolean }[]) => void) {
      this.see = () => run([{ isIntersecting: true }]);
    }
    observe(): void {
      waiting.add(this.see);
    }
    disconnect(): void {
      waiting.delete(this.see);
    }
  },
);

/** Scrolls down to the end of the list, as a player does. Returns whether anything waited for that. */
export function reachEnd(): boolean {
  const runs = [...waiting];
  for (const run of runs) run();
  return runs.length > 0;
}
