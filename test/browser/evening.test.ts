/*
 * Plays one long evening in which each step starts from the gold and the place that the last one
 * left. The purse is read before and after each deal, and the differences are checked against the
 * price, the refund and the history.
 */
import { expect } from "vitest";
import { type Phone, test } from "./phone";

/**
 * Keeps the digits alone, so "12,500 gold" becomes 12500. A text without digits gives 0.
 */
const readGold = async (phone: Phone): Promise<number> =>
  Number((await phone.read(".mainStats .gold")).replace(/\D/g, ""));

/** The gold after it has changed, and the figures with it. */
async function goldAfter(phone: Phone, before: number): Promise<number> {
  // Waits for any change, so it fails where the gold is meant to stay the same. `poll` doesn't
  // hand back the value, hence the second reading.
  await expect.poll(() => readGold(phone)).not.toBe(before);
  return readGold(phone);
}

test("a seasoned hunter's evening: cheese from the shop, a hunt, a journey, and trade with other hunters", async ({
  phone,
}) => {
  await phone.hurry();
  await phone.open("?location=town_of_duvidaz&horn=1&hunt=catchsuccess&seed=9#/shops/bait");
  await phone.see("Cheddar Cheese");
  const purse = await readGold(phone);
  await phone.page.getByText("Buy", { exact: true }).first().tap();
  await phone.tap("[data-index='1'].clickForPreSetQty");
  await phone.tap(".itemPurchaseConfirm");
  await phone.see("You bought 10 x Cheddar Cheese.");
  expect(await goldAfter(phone, purse)).toBe(purse - 100);
  await phone.page.getByText("Arm", { exact: true }).tap();
  await phone.see(".workbench");
  expect(await phone.find(".slot.bait a").getAttribute("aria-label")).toContain("Cheddar");

  const beforeHunt = await readGold(phone);
  await phone.tap("Sound!");
  await phone.see(".huntCard");
  const afterHunt = await goldAfter(phone, beforeHunt);
  expect(afterHunt).toBeGreaterThan(beforeHunt);
  await phone.closeBoxes();

  await phone.goTo("#/map/4");
  await phone.tap(".travelButton");
  await phone.see("Travel Successful!");
  expect(await phone.read(".headerView")).toContain("Harbour");

  // The price is much too high: the item is bought at once, and the rest comes back.
  await phone.goTo("#/marketplace/buy/cheddar_cheese");
  await phone.type("[name=quantity]", "1");
  await phone.type("[name=price]", "3000");
  const beforeTrade = await readGold(phone);
  await phone.tap("Place Order");
  await phone.tap("Confirm Order");
  await phone.tap("Show Listing");
  // The whole offer leaves the purse with the order; the refund comes only with the collecting
  // below.
  expect(await readGold(phone)).toBe(beforeTrade - 3000);
  await phone.tap("Collect 1");
  await phone.tap(".messageBox .button");
  await phone.see("You are not offering to buy/sell anything.");
  const afterTrade = await readGold(phone);
  expect(afterTrade).toBeGreaterThan(beforeTrade - 3000);
  await phone.tap("Transaction History");
  // The history names the final cost, offer less refund. With 9000 before and 7900 after, that is
  // "1,100 gold", with the comma that `toLocaleString` sets.
  await phone.see(`${(beforeTrade - afterTrade).toLocaleString("en")} gold`);
});
