import { createServer, type ViteDevServer } from "vite";
import { afterAll, beforeAll, expect } from "vitest";
import { test } from "../phone";

/** The practice pages come with the source alone. */
let source: ViteDevServer;
beforeAll(async () => {
  source = await createServer({ logLevel: "warn", server: { host: "127.0.0.1", port: 0 } });
  await source.listen();
});
afterAll(() => source.close());

/** The places are many: each of the files beside this one checks its part of them, such as "2/4". */
export const checkPlaces = (part: string) =>
  test("in every state of its places all buttons can be reached", async ({ phone }) => {
    const { page } = phone;
    // Some places move into sight.
    await phone.hurry();
    // Later the birthday's factory is closed.
    await page.goto(
      `${source.resolvedUrls?.local[0]}practice/places.html?part=${part}&date=2023-03-10`,
    );
    await page.locator("main > section").first().waitFor({ timeout: 60_000 });
    const covered = await page.evaluate(() => {
      const faults: string[] = [];
      for (const button of document.querySelectorAll<HTMLElement>(".place :is(a, button)")) {
        if (button.closest("[inert]")) continue;
        button.scrollIntoView({ block: "center", inline: "center" });
        const { left, top, width, height } = button.getBoundingClientRect();
        const [x, y] = [left + width / 2, top + height / 2];
        const hit = document.elementFromPoint(x, y);
        if (button.contains(hit)) continue;
        const name = button.ariaLabel || button.textContent?.trim() || button.className;
        faults.push(`${button.closest("section[id]")?.id}: ${name} lies below ${hit?.className}`);
      }
      return faults;
    });
    expect(covered).toEqual([]);
  });
