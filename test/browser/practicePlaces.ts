import type { Page } from "playwright-core";
import { createServer, type ViteDevServer } from "vite";
import { afterAll, beforeAll } from "vitest";
import { findHidden } from "./findHidden";
import type { Phone } from "./phone";

/** The server of the practice pages, which come with the source alone. */
let source: ViteDevServer;
beforeAll(async () => {
  source = await createServer({ logLevel: "warn", server: { host: "127.0.0.1", port: 0 } });
  await source.listen();
});
afterAll(() => source.close());

/** Opens the page that has every state of all places side by side. */
export async function openPlaces(phone: Phone): Promise<Page> {
  const { page } = phone;
  // Some places have an animation when they appear.
  await phone.hurry();
  // On a later date the birthday's factory is closed.
  await page.goto(`${source.resolvedUrls?.local[0]}practice/places.html?date=2023-03-10`, {
    waitUntil: "commit",
  });
  await page.locator("main > section").first().waitFor({ timeout: 240_000 });
  // High enough for each place, with letters as small as on a phone that lies on its side.
  await page.setViewportSize({ width: 560, height: 3000 });
  return page;
}

/** Tells what can't be seen whole with cards of this width, in `rem`. */
export async function findHiddenAt(page: Page, width: number): Promise<string[]> {
  await page.evaluate(width => {
    document.documentElement.style.setProperty("--page-width", "304px");
    document.querySelector("main")?.style.setProperty("--width", `${width}`);
  }, width);
  return findHidden(page, "main > section");
}
