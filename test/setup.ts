import "./nodes";
// Loaded now, because `markup` loads it late, when a quick test's page may be gone already.
import "#utils/clean";
import { afterEach, beforeEach, expect, vi } from "vitest";
import { answerFetch, resetServer } from "./server";

// A second is too short where many tests share a slow machine.
const { waitFor } = vi;
vi.waitFor = (run, patience = 10_000) => waitFor(run, patience);

// A test's page is never drawn.
vi.mock("#utils/nextFrame", () => ({ nextFrame: async () => {} }));

// A test's page ends at once. Else it would wait for clocks that a late module has started meanwhile, for ever.
const { happyDOM } = window as unknown as { happyDOM: { abort: () => Promise<void> } };
const abort = happyDOM.abort.bind(happyDOM);
happyDOM.abort = async () => void abort();

globalThis.fetch = answerFetch;
globalThis.reportError = error => console.error(error);

beforeEach(() => {
  localStorage.clear();
  document.body.replaceChildren();
});

afterEach(() => {
  vi.useRealTimers();
  expect(resetServer(), "requests without an answer").toEqual([]);
});
