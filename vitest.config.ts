import { defineConfig } from "vitest/config";
import { packedDrawings } from "./tools/drawings/packed.ts";

export default defineConfig({
  plugins: [packedDrawings()],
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
          // The first test of a file may wait for modules that are loaded late.
          testTimeout: 30_000,
        },
      },
      {
        extends: true,
        test: {
          name: "browser",
          include: ["test/browser/**/*.test.ts"],
          globalSetup: ["test/browser/server.ts"],
          testTimeout: 60_000,
          hookTimeout: 60_000,
          // On a busy machine a browser can lose a tap. A fault of the game fails twice.
          retry: 1,
        },
      },
    ],
  },
});
