import type { Phone } from "./phone";

export const SHOP = "#/shops/premium/essentials";

/** Decides an order in the pretended phone's drawer. */
export async function decide(phone: Phone, choice: string): Promise<void> {
  if ((await phone.page.locator("details[open]").count()) === 0) await phone.tap("Phone");
  await phone.page.getByRole("button", { name: choice, exact: true }).tap();
}

export async function buy(phone: Phone, choice: string): Promise<void> {
  await phone.tap("Gift Basket");
  await phone.tap(".buyButton");
  await phone.see("Purchasing...");
  await decide(phone, choice);
}
