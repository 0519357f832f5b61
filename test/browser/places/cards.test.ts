import type { Page } from "playwright-core";
import { expect } from "vitest";
import { test } from "../phone";

test("a place may have a card more or less: no picture is cut, and no card is empty", async ({
  phone,
}) => {
  const { page } = phone;
  await phone.hurry();
  for (const place of ["harbour", "claw_shot_city", "queso_river", "queso_quarry"]) {
    // A page that opens wide isn't seen before it has its columns. A phone's gets them later.
    await page.setViewportSize({ width: 1280, height: 800 });
    await phone.open(`?location=${place}#/tasks`);
    await phone.see(".place .scene");
    await page.setViewportSize({ width: 390, height: 844 });
    const shape = await readShape(page);
    for (const [width, height] of [
      [820, 1180],
      [1280, 800],
    ] as const) {
      await page.setViewportSize({ width, height });
      for (const change of ["none", "more", "less"] as const) {
        const empty = await changeCards(page, change);
        const told = `${place} at ${width} x ${height}, cards: ${change}`;
        expect(empty, told).toEqual([]);
        expect(await readShape(page), told).toBeCloseTo(shape, 1);
      }
    }
  }
});

/** How wide a place's picture is, in parts of its height. */
const readShape = (page: Page): Promise<number> =>
  page
    .locator(".place .scene")
    .evaluate(({ clientWidth, clientHeight }) => clientWidth / clientHeight);

/** Tells which cards are mostly empty after the change. */
const changeCards = (page: Page, change: "none" | "more" | "less"): Promise<string[]> =>
  page.evaluate(async change => {
    const cards = [...document.querySelectorAll(".place > .card")];
    const last = cards.at(-1);
    if (change === "more")
      last?.insertAdjacentHTML("afterend", '<section class="card"><p>One card more</p></section>');
    if (change === "less") for (const card of cards.slice(-2)) card.remove();
    // The page puts them into its columns before it is drawn.
    for (let frame = 0; frame < 3; frame++) await new Promise(requestAnimationFrame);
    return [...document.querySelectorAll(".place > .card")].flatMap(card => {
      const { top, bottom, height } = card.getBoundingClientRect();
      const end = Math.max(
        ...[...card.children].map(child => child.getBoundingClientRect().bottom),
      );
      return end - top < height / 2
        ? `${card.className} ends at ${bottom}, its content at ${end}`
        : [];
    });
  }, change);
