import { readFileSync } from "node:fs";
import { join } from "node:path";
import { expect } from "vitest";
import { type Phone, test } from "./phone";

/** The address at which the game server hands out what was paid for. */
export const AWARD = /completedonation/;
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

/** What may happen to a payment. Returns what the buyer reads when the game is opened again, if anything. */
type Trouble = (phone: Phone) => Promise<string | undefined>;

export function testPayments(troubles: Record<string, Trouble>): void {
  test.for(Object.entries(troubles))(
    "a payment %s brings its goods once",
    async ([, trouble], { phone }) => {
      await phone.hurry();
      await phone.open(`?phone=android${SHOP}`);
      const text = await trouble(phone);
      await phone.page.unroute(AWARD);
      await phone.open("?phone=android&player=practice#/settings/pendingtransactions");
      if (text) {
        await phone.see(text);
        await phone.tap("OK");
      }
      await phone.see("No Pending Transactions");
      const hunter = readFileSync(
        join(String(process.env.PRACTICE_PLAYERS), "wx_practice.json"),
        "utf8",
      );
      expect(JSON.parse(hunter).purchases).toHaveLength(1);
      expect(await phone.page.evaluate(() => localStorage.getItem("practice: store"))).toBe("{}");
    },
  );
}
