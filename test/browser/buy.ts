import type { Phone } from "./phone";

export const SHOP = "#/shops/premium/essentials";

/** Decides an order in the pretended phone's drawer. */
export async function decide(phone: Phone, choice: string): Promise<void> {
  if ((await phone.page.locator("details[open]").count()) === 0) await phone.tap("Phone");
  await phone.page.getByRole("button", { name: choice, exact: true }).tap();
}

export async function order(phone: Phone): Promise<void> {
  // The drawer lies over the page.
  if ((await phone.page.locator("details[open]").count()) > 0)
    await phone.page.locator("summary").tap();
  await phone.tap("Gift Basket");
  await phone.tap(".buyButton");
}

export async function buy(phone: Phone, choice: string): Promise<void> {
  await order(phone);
  await phone.see("Purchasing...");
  await decide(phone, choice);
}
