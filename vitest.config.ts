import { defineConfig } from "vitest/config";
import { PATIENCE } from "./test/browser/patience.ts";
import { drawings } from "./tools/drawings/packed.ts";

export default defineConfig({
  plugins: drawings,
  test: {
    // What the code logs is only worth reading under a test that failed.
    silent: "passed-only",
    projects: [
      {
        extends: true,
        test: {
          name: "unit",
          environment: "happy-dom",
          // A fifth quicker than processes.
          pool: "vmThreads",
          include: ["test/**/*.test.ts"],
          exclude: ["test/browser/**"],
          setupFiles: ["test/setup.ts"],
          restoreMocks: true,
          // Only for what would never end: a busy machine may need ten times as long.
          testTimeout: 300_000,
        },
      },
      {
        extends: true,
        test: {
          name: "browser",
          include: ["test/browser/**/*.test.ts"],
          globalSetup: ["test/browser/server.ts"],
          expect: { poll: { timeout: PATIENCE } },
          // Only for what would never end: each look at the page has its own patience.
          testTimeout: 300_000,
          hookTimeout: 300_000,
          // Each worker plays one file after the other in the same browser, which fills two processors.
          maxWorkers: "50%",
          isolate: false,
          sequence: { groupOrder: 1 },
        },
      },
    ],
  },
});
