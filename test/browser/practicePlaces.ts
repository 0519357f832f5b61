import type { Page } from "playwright-core";
import { findHidden } from "./findHidden";
import type { Phone } from "./phone";

/** Opens the page that has every state of all places side by side. */
export async function openPlaces(phone: Phone): Promise<Page> {
  const { page } = phone;
  // Some places have an animation when they appear.
  await phone.hurry();
  // On a later date the birthday's factory is closed.
  await phone.open("practice/places.html?date=2023-03-10");
  // All these places take a busy machine longer than a page's patience.
  await page.locator("main > section").first().waitFor({ timeout: 0 });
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
