/*
 * Follows a player through crafting, the marketplace, the shop and the help, and checks what the
 * screen shows at each step. Two of the tests hold a request back with a promise that they resolve
 * by hand, so they can look at the page while the answer is still missing.
 */
import { expect } from "vitest";
import { test } from "./phone";

test("a mixture of two ingredients, and one step back to the menu", async ({ phone }) => {
  await phone.open("#/crafting");
  await phone.tap("Crafting Table");
  for (const ingredient of ["Ice Curd", "Faceted Sugar"]) {
    await phone.find("[aria-label='Empty slot']").first().tap();
    await phone.tap("Cheese Making");
    await phone.tap(ingredient);
    await phone.tap("[data-index='0'].clickForPreSetQty");
    await phone.tap("Use 1");
    await phone.see(`${ingredient}: 1`);
  }
  await phone.tap(".craftButton");
  await phone.see("Great! You've crafted:");
  await phone.tap(".messageBox .gold");
  await phone.page.goBack();
  await phone.see("Hunter's Hammer");
});

test("an order: placed, filled, collected and remembered", async ({ phone }) => {
  await phone.open("#/marketplace/buy/cheddar_cheese");
  await phone.type("[name=quantity]", "2");
  await phone.type("[name=price]", "5000");
  await phone.tap("Place Order");
  await phone.see("That's much higher than the best available purchase price");
  await phone.tap("Confirm Order");
  await phone.tap("Show Listing");
  await phone.tap("Collect 2");
  await phone.see("You will be refunded:");
  await phone.tap(".messageBox .aquaButton");
  await phone.see("You are not offering to buy/sell anything.");
  await phone.tap("Transaction History");
  expect(await phone.read(".pictureRow")).toContain("You bought 2 Cheddar Cheese");
});

test("a tap is answered at once and stays so until the server answers, and only a long wait shows a loader", async ({
  phone,
}) => {
  const { page } = phone;
  // Does nothing until a purchase request comes in and puts its `resolve` here. So `answer` must
  // be called only once the request is under way, or the route would wait for good.
  let answer = () => {};
  await page.route("**/action/purchase/**", async route => {
    await new Promise<void>(resolve => (answer = resolve));
    await route.continue();
  });
  await phone.open("#/shops/bait/cheddar_cheese/purchase");
  await phone.tap("[data-index='0'].clickForPreSetQty");
  await phone.tap("Buy 1");
  // The loader is in the page before it can be seen: its opacity is still 0 in the first looks
  // below. Without it, `querySelector` would give null there and `getComputedStyle` would throw.
  await phone.see(".loaderView");
  const lookAfter = (time: number) =>
    page.evaluate(time => {
      // Moves the animations to a given millisecond instead of waiting for it, so the result
      // doesn't depend on how fast the machine is.
      for (const animation of document.getAnimations()) animation.currentTime = time;
      return [".itemPurchaseConfirm", ".loaderView"].map(selector =>
        Number(getComputedStyle(document.querySelector(selector) as Element).opacity),
      );
    }, time);
  expect(await lookAfter(100)).toEqual([0.6, 0]);
  // At 450 the button is dimmed and the loader still invisible; at 1000 the loader is fully there.
  expect(await lookAfter(450)).toEqual([0.6, 0]);
  expect(await lookAfter(1000)).toEqual([0.6, 1]);
  answer();
  await phone.see("You bought 1 x Cheddar Cheese.");
  expect(
    await page.locator(".itemPurchaseConfirm").evaluate(button => button.getAnimations()),
  ).toEqual([]);
});

test("the last price stands still when the line above it comes late", async ({ phone }) => {
  const { page } = phone;
  let load = () => {};
  await page.route(/uplot.*js/i, async route => {
    await new Promise<void>(resolve => (load = resolve));
    await route.continue();
  });
  await phone.open("#/marketplace/buy/cheddar_cheese");
  await phone.tap(".itemPicture");
  await phone.see(".reading");
  // Whatever still moves must come to rest first, or its movement would count as a shift.
  await phone.settle();
  const top = async () => (await phone.find(".reading").boundingBox())?.y;
  const before = await top();
  load();
  // The canvas shows that the late script has run. Measured before that, the price would stand
  // still merely because nothing had come yet.
  await phone.see(".priceChart canvas");
  expect(await top()).toBe(before);
});

test("the help opens over the screen, and what was typed there stays", async ({ phone }) => {
  await phone.open("#/marketplace/buy/cheddar_cheese");
  await phone.type("[name=quantity]", "7");
  await phone.tap(".more");
  await phone.tap(".extendedNavigation .help");
  await phone.see("The support desk opens in the phone app.");
  await phone.tap("OK");
  expect(await phone.find("[name=quantity]").inputValue()).toBe("7");
  expect(phone.page.url()).toContain("#/marketplace/buy/cheddar_cheese");
});
