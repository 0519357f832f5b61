/*
 * Weighs two wishes against each other on upright tablet sizes: a place's picture should be large,
 * yet the first button below it should need no scrolling. Each place is opened once and then
 * resized, and both values are measured in the page after every change.
 */
import { expect } from "vitest";
import { test } from "../phone";

/** Places whose first button stands far below the picture. */
const PLACES = ["balacks_cove", "fort_rox", "iceberg", "laboratory", "zugzwang_tower"];
const SIZES = [
  [600, 960],
  [700, 1000],
  [820, 1180],
] as const;

test("the picture of a place is large, and leaves the first button in sight", async ({ phone }) => {
  const { page } = phone;
  await phone.hurry();
  for (const place of PLACES) {
    // A page that opens wide isn't seen before it has its columns.
    await page.setViewportSize({ width: 1280, height: 800 });
    await phone.open(`?location=${place}#/tasks`);
    await phone.see(".place .scene");
    for (const [width, height] of SIZES) {
      await page.setViewportSize({ width, height });
      const { hidden, part } = await page.locator(".place").evaluate(async place => {
        // The picture grows before the first frame ends.
        for (let frame = 0; frame < 2; frame++) await new Promise(requestAnimationFrame);
        // A missing element counts as an empty rectangle, so a place without its picture gets a
        // part of 0 and fails.
        const rectOf = (selector: string) =>
          document.querySelector(selector)?.getBoundingClientRect() ?? new DOMRect();
        // Controls within the picture don't count, as they are in sight anyway; nor do those that
        // aren't rendered.
        const button = [...place.querySelectorAll("a, button")].find(
          control => !control.closest(".scene") && control.checkVisibility(),
        );
        return {
          hidden: (button?.getBoundingClientRect().bottom ?? 0) - rectOf("#scroller").bottom,
          part: rectOf(".place .scene").width / place.clientWidth,
        };
      });
      const told = `${place} at ${width} x ${height}`;
      // Negative means in sight: a button that ends at 900 in a scroller that ends at 960 gives
      // -60.
      expect(hidden, told).toBeLessThan(0);
      // Compares widths: a picture 410 pixels wide in a place of 820 has a part of 0.5.
      expect(part, told).toBeGreaterThan(0.45);
    }
  }
});
