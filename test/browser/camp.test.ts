/*
 * Records, frame by frame inside the page, where the camp's cards stand, and fails if one changes
 * its place between two frames. Each size of page goes through an opening, a trip to the journal
 * and a return.
 */
import { expect } from "vitest";
import { test } from "./phone";

const SIZES = [
  { width: 820, height: 1180 },
  { width: 1280, height: 800 },
];

test("no card of the camp moves once it was seen, at a start or a return", async ({ phone }) => {
  const { page } = phone;
  await page.addInitScript(() => {
    const seen = new Map<Element, string>();
    const moved: string[] = [];
    Object.assign(window, { moved });
    const look = () => {
      for (const card of document.querySelectorAll(".campView :is(.panel, .news .card)")) {
        const { x, y, width } = card.getBoundingClientRect();
        // Cards without a width aren't laid out, so their zero position mustn't count as a place.
        if (width === 0) continue;
        const place = `${Math.round(x)} ${Math.round(y)}`;
        // At first sight a card is compared with itself; later, a shift from 10.2 to 10.4 rounds
        // to the same 10 and isn't a move.
        const before = seen.get(card) ?? place;
        if (before !== place) moved.push(`${card.className}: ${before} → ${place}`);
        seen.set(card, place);
      }
      requestAnimationFrame(look);
    };
    look();
  });
  for (const size of SIZES) {
    await page.setViewportSize(size);
    await phone.open("?event=all&date=2022-12-20&title=duke_dutchess&location=queso_river");
    await phone.see(".winterHunt");
    await phone.goTo("#/journal");
    await phone.see(".journalView");
    await phone.goTo("#/camp");
    await phone.see(".winterHunt");
    expect(await page.evaluate(() => Reflect.get(window, "moved"))).toEqual([]);
  }
});
