import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { createServer } from "vite";
import type { TestProject } from "vitest/node";

declare module "vitest" {
  interface ProvidedContext {
    /** Where the game is served during the browser tests. */
    address: string;
  }
}

/** Serves the game with players of its own; a developer's server can run beside it. */
export default async function serveGame(project: TestProject): Promise<() => Promise<void>> {
  const players = mkdtempSync(join(tmpdir(), "zanderfell-players-"));
  process.env.PRACTICE_PLAYERS = players;
  const server = await createServer({
    cacheDir: "node_modules/.vite-test",
    logLevel: "error",
    // All packages are prepared before the first page: a late one would reload it under the test.
    optimizeDeps: { entries: ["src/**/*.ts"] },
    server: { host: "127.0.0.1", port: 0, hmr: false },
  });
  await server.listen();
  const [address] = server.resolvedUrls?.local ?? [];
  if (!address) throw new Error("The server has no address");
  project.provide("address", address);

  return async () => {
    await server.close();
    rmSync(players, { recursive: true, force: true });
  };
}
