import { existsSync, mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { build, preview } from "vite";
import type { TestProject } from "vitest/node";

declare module "vitest" {
  interface ProvidedContext {
    /** A folder that lasts as long as the run, with the built page inside. */
    folder: string;
  }
}

export const pageIn = (folder: string): string => join(folder, "page");

/** Builds the page that all browser tests play, once. */
export default async function buildGame(project: TestProject): Promise<() => void> {
  const folder = mkdtempSync(join(tmpdir(), "zanderfell-"));
  project.provide("folder", folder);
  await build({
    logLevel: "warn",
    // The code stays readable, so that an error tells its place.
    build: { outDir: pageIn(folder), emptyOutDir: true, minify: false },
    // Without a page only the browser tests fail; the others still run.
  }).catch(error => console.error(error));
  return () => rmSync(folder, { recursive: true, force: true });
}

/** The game with a practice server and players of its own, beside all others that run. */
export async function serveGame(folder: string) {
  if (!existsSync(join(pageIn(folder), "index.html")))
    throw new Error("The page could not be built: the reason stands before the tests");
  const players = mkdtempSync(join(folder, "players-"));
  Object.assign(process.env, { PRACTICE_PLAYERS: players, PRACTICE_PICTURE: "blank" });
  const server = await preview({
    logLevel: "warn",
    build: { outDir: pageIn(folder) },
    preview: { host: "127.0.0.1", port: 0 },
  });
  return {
    address: server.resolvedUrls?.local[0] ?? "",
    forgetPlayers: () => rmSync(players, { recursive: true, force: true }),
    close: () => server.close(),
  };
}
