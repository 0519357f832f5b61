import { existsSync, mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { type BuildOptions, build, type Plugin, preview } from "vite";
import type { TestProject } from "vitest/node";

declare module "vitest" {
  interface ProvidedContext {
    /** A folder that lasts as long as the run, with the built page inside. */
    folder: string;
  }
}

export const pageIn = (folder: string): string => join(folder, "page");

/** Lets the page round a frame prepare the game in it, before any script runs there: `IPhone` has such a page. */
const framed: Plugin = {
  name: "framed",
  transformIndexHtml: () => [
    { tag: "script", injectTo: "head-prepend", children: "parent.prepare?.(window)" },
  ],
};

/** Builds the pages that all browser tests play, once: the game, and the one with all places. */
export default async function buildPages(project: TestProject): Promise<() => void> {
  const folder = mkdtempSync(join(tmpdir(), "zanderfell-"));
  project.provide("folder", folder);
  // The code stays readable, so that an error tells its place.
  const options: BuildOptions = {
    outDir: pageIn(folder),
    emptyOutDir: false,
    minify: false,
    cssMinify: true,
  };
  try {
    for (const input of ["index.html", "practice/places.html"])
      await build({
        logLevel: "warn",
        plugins: [framed],
        build: { ...options, rolldownOptions: { input } },
      });
  } catch (error) {
    // Without a page only the browser tests fail; the others still run.
    console.error(error);
  }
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
