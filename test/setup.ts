import "./nodes";
// The cleaner is loaded now, because `markup` loads it late, when a quick test's page may be gone already.
import "#utils/clean";
import { afterEach, beforeEach, expect, vi } from "vitest";
import { answerFetch, resetServer } from "./server";

// A second is too short where many tests share a slow machine.
const { waitFor } = vi;
vi.waitFor = (run, patience = 10_000) => waitFor(run, patience);

// The next frame comes at once, because a test's page is never drawn.
vi.mock("#utils/nextFrame", () => ({ nextFrame: async () => {} }));

// A test's page ends at once. Otherwise it would wait for ever for clocks that a late module has started
// meanwhile.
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
