/*
 * Covers two promises of the shop: a paid purchase arrives in spite of a closed game or a failing
 * server, and its tiles stay put while the screen changes.
 */
import { expect } from "vitest";
import { buy, SHOP } from "./buy";
import { test } from "./phone";

test("what is paid for comes, though the game closes or the server is busy", async ({ phone }) => {
  await phone.open(`?phone=ios${SHOP}`);
  await phone.see("Widget Activated");
  await phone.tap("OK");
  await buy(phone, "Pay as the game closes");
  await phone.see("You purchased: Gift Basket");

  await phone.open(`?phone=ios&off=action/completedonation:30${SHOP}`);
  await buy(phone, "Pay");
  await phone.see("The game is currently under maintenance.");

  // Opened without `off`, the server answers again, and the purchase that failed above can be
  // restored from the settings.
  await phone.open("?phone=ios#/settings");
  await phone.tap("Pending Purchases");
  await phone.tap("Restore");
  await phone.see("Purchase Restore successful");
  await phone.tap("OK");
  await phone.see("No Pending Transactions");
});

test("what a finger aims at on a new screen doesn't slide away, though the header leaves", async ({
  phone,
}) => {
  await phone.open("#/camp");
  await phone.see("Tap to edit trap");
  const places = await phone.page.evaluate(async () => {
    location.hash = "#/shops/premium/essentials";
    const places: number[] = [];
    // Counts only frames in which the tile exists, so the 30 values begin with its first
    // appearance. Measuring inside the page misses no frame in between.
    while (places.length < 30) {
      await new Promise(requestAnimationFrame);
      const tile = document.querySelector(".rewardTile");
      if (tile) places.push(Math.round(tile.getBoundingClientRect().top));
    }
    return places;
  });
  // One distinct value means that the tile's top, in whole pixels, was the same in all 30 frames.
  expect(new Set(places).size).toBe(1);
});
