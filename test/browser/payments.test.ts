import { readFileSync } from "node:fs";
import { join } from "node:path";
import type { Route } from "playwright-core";
import { expect } from "vitest";
import { buy, decide, order, SHOP } from "./buy";
import { type Phone, test } from "./phone";

const AWARD = /completedonation/;

/** What may happen to a payment. Each ends with what the buyer reads when the game is opened again. */
const troubles: Record<string, (phone: Phone) => Promise<string | undefined>> = {
  async "decided when the game is open again"(phone) {
    await buy(phone, "Decide later");
    await phone.page.reload();
    await decide(phone, "Pay");
    await phone.see("You purchased: Gift Basket");
    return undefined;
  },
  async "whose first answer is lost"(phone) {
    await phone.page.route(AWARD, loseAnswer, { times: 1 });
    await buy(phone, "Pay");
    await phone.see("You purchased: Gift Basket");
    return undefined;
  },
  async "that is restored twice, with the first answer lost"(phone) {
    await phone.page.route(AWARD, route => route.abort());
    await buy(phone, "Pay");
    await phone.see("Your purchase waits in Settings");
    // The drawer lies over the box.
    await phone.page.locator("summary").tap();
    await phone.tap(".extraButton");
    await phone.page.unroute(AWARD);
    await phone.page.route(AWARD, loseAnswer, { times: 1 });
    await phone.tap("Restore");
    await phone.see("Could not reward items");
    await phone.tap("OK");
    await phone.tap("Restore");
    await phone.see("Purchase Restore successful");
    return undefined;
  },
  async "of which a full phone can't take a note"(phone) {
    await phone.page.evaluate(() => {
      const { setItem } = Storage.prototype;
      Storage.prototype.setItem = function (key, value) {
        // The store has a place of its own.
        if (key !== "practice: store") throw new Error("full");
        setItem.call(this, key, value);
      };
    });
    await phone.page.route(AWARD, route => route.abort());
    await buy(phone, "Pay");
    await phone.see("Your purchase waits in Settings");
    return "You purchased: Gift Basket";
  },
  async "decided later, which the player nearly orders again"(phone) {
    await buy(phone, "Decide later");
    await phone.tap("Close message box");
    await order(phone);
    await phone.see("you would pay for both");
    await phone.tap("Close message box");
    await decide(phone, "Pay");
    await phone.see("You purchased: Gift Basket");
    return undefined;
  },
  async "of which nobody knows whether it is the friend's"(phone) {
    await buy(phone, "Decide later");
    await phone.open(`?phone=android&player=juniper${SHOP}`);
    await order(phone);
    await phone.see("Purchasing...");
    await phone.page.reload();
    await decide(phone, "Pay");
    await phone.see("Was it you?");
    await phone.open("?phone=android&player=practice#/settings/pendingtransactions");
    await phone.see("Was it you?");
    await phone.tap("OK");
    await phone.see("You or another player of this phone has paid for it.");
    await phone.tap("Restore");
    await phone.see("Purchase Restore successful");
    return undefined;
  },
  async "that goes through while a friend plays, who has ordered the same in vain"(phone) {
    await phone.open(`?phone=android&player=juniper${SHOP}`);
    await buy(phone, "Fail");
    await phone.seeNoMore("Purchasing...");
    await phone.open(`?phone=android&player=practice${SHOP}`);
    await buy(phone, "Decide later");
    await phone.open(`?phone=android&player=juniper#/settings/pendingtransactions`);
    await decide(phone, "Pay");
    await phone.see("Finished: Gift Basket");
    await phone.see("No Pending Transactions");
    return "You purchased: Gift Basket";
  },
};

/** The server does what it is asked for, and nobody hears of it. */
async function loseAnswer(route: Route): Promise<void> {
  await route.fetch();
  await route.abort();
}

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
