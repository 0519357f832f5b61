/*
 * Arms a bait from an empty slot, and checks that a long list keeps its place when the player
 * opens an item and goes back.
 */
import { expect } from "vitest";
import { test } from "./phone";

test("from an empty cheese box to a bait on the trap in three taps", async ({ phone }) => {
  await phone.open("#/inventory/hint/bait");
  await phone.tap("Disarm");
  await phone.see(".trapControlView");
  await phone.open("#/camp");
  await phone.tap("No bait");
  await phone.page.locator(".armButton").first().tap();
  await phone.see(".trapControlView");
  expect(await phone.find(".slot.bait a").getAttribute("aria-label")).toContain("Cheese");
});

test("a long list is found again at the same place", async ({ phone }) => {
  await phone.open("#/inventory/browse/trinket");
  await phone.type(".searchTermInput", "charm");
  const row = phone.page.locator(".componentRow").nth(17);
  const scroller = phone.page.locator("#scroller");
  // The row with index 17 is the eighteenth, and isn't in the page at first. Scrolling to the end
  // brings more rows, so the search must match at least 18 or the loop doesn't end.
  while ((await row.count()) === 0) {
    await scroller.evaluate(element => element.scrollTo(0, element.scrollHeight));
  }
  // In the middle nothing lies over the row, so that the tap finds it without scrolling.
  await row.evaluate(element => element.scrollIntoView({ block: "center" }));
  const name = await row.locator(".name").innerText();
  // Measured after the scrolling and before the tap, as the place to which the list must return.
  const place = await row.boundingBox();
  await row.locator(".name").tap();
  await phone.see(".inventoryItemView");
  await phone.page.goBack();
  await phone.see(".inventoryComponentView");
  expect(await row.locator(".name").innerText()).toBe(name);
  // The list may be drawn before it is scrolled back, hence the polling. Less than half a pixel of
  // difference is allowed.
  await expect.poll(async () => (await row.boundingBox())?.y).toBeCloseTo(place?.y ?? 0, 0);
});
