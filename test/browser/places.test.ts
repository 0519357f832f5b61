/*
 * Checks the buttons of all places on one practice page, which a Vite server started for this file
 * delivers from the source. The page itself measures whether something lies over a button's
 * middle, and `findDead` then looks for buttons that do nothing. Both give lists of faults, so a
 * failure names its buttons.
 */
import { createServer, type ViteDevServer } from "vite";
import { afterAll, beforeAll, expect } from "vitest";
import { findDead } from "./findDead";
import { test } from "./phone";

/** The server of the practice pages, which come with the source alone. */
let source: ViteDevServer;
beforeAll(async () => {
  // Port 0 lets the system pick a free one. The address is known only after `listen`, so the test
  // reads it from `resolvedUrls`.
  source = await createServer({ logLevel: "warn", server: { host: "127.0.0.1", port: 0 } });
  await source.listen();
});
afterAll(() => source.close());

test("in every state of all places the buttons can be reached, and do something", async ({
  phone,
}) => {
  const { page } = phone;
  // Some places have an animation when they appear.
  await phone.hurry();
  // On a later date the birthday's factory is closed.
  await page.goto(`${source.resolvedUrls?.local[0]}practice/places.html?date=2023-03-10`, {
    waitUntil: "commit",
  });
  await page.locator("main > section").first().waitFor({ timeout: 240_000 });
  const covered = await page.evaluate(() => {
    const faults: string[] = [];
    for (const button of document.querySelectorAll<HTMLElement>(".place :is(a, button)")) {
      if (button.closest("[inert]")) continue;
      // In the middle of the screen a button is clear of bars along the edges, and
      // `elementFromPoint` finds nothing outside the viewport.
      button.scrollIntoView({ block: "center", inline: "center" });
      const { left, top, width, height } = button.getBoundingClientRect();
      const [x, y] = [left + width / 2, top + height / 2];
      const hit = document.elementFromPoint(x, y);
      // A hit on an icon or a word inside the button counts as the button. Where nothing is hit,
      // `hit` is null and the button is told as a fault.
      if (button.contains(hit)) continue;
      const name = button.ariaLabel || button.textContent?.trim() || button.className;
      faults.push(`${button.closest("section[id]")?.id}: ${name} lies below ${hit?.className}`);
    }
    return faults;
  });
  expect(covered).toEqual([]);
  expect(await findDead(page)).toEqual([]);
});
