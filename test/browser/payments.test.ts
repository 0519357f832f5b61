/*
 * Puts four purchases into trouble: decided late, answered to nobody, restored twice, or made on a
 * phone without room for a note. Each function gets a phone, buys with `buy`, and disturbs the
 * requests that match `AWARD` or the page's storage. All but the last return undefined; that one
 * returns a message.
 */
import type { Route } from "playwright-core";
import { AWARD, buy, decide, testPayments } from "./buy";

testPayments({
  async "decided when the game is open again"(phone) {
    await buy(phone, "Decide later");
    await phone.page.reload();
    await decide(phone, "Pay");
    await phone.see("You purchased: Gift Basket");
    return undefined;
  },
  async "whose first answer is lost"(phone) {
    // Only the first request loses its answer; later ones pass untouched. The server has then
    // already done its work, so the message has to come from asking again.
    await phone.page.route(AWARD, loseAnswer, { times: 1 });
    await buy(phone, "Pay");
    await phone.see("You purchased: Gift Basket");
    return undefined;
  },
  async "that is restored twice, with the first answer lost"(phone) {
    // Here no request reaches the server at all, until the route is taken away below.
    await phone.page.route(AWARD, route => route.abort());
    await buy(phone, "Pay");
    await phone.see("Your purchase waits in Settings");
    // The drawer lies over the box.
    await phone.page.locator("summary").tap();
    await phone.tap(".extraButton");
    await phone.page.unroute(AWARD);
    // The first Restore is carried out but looks like a failure to the phone. The second one has
    // to succeed although the server has handled this purchase before.
    await phone.page.route(AWARD, loseAnswer, { times: 1 });
    await phone.tap("Restore");
    await phone.see("Could not reward items");
    await phone.tap("OK");
    await phone.tap("Restore");
    await phone.see("Purchase Restore successful");
    return undefined;
  },
  async "of which a full phone can't take a note"(phone) {
    // The change lives in the open page alone, so it has to come after the game has opened and
    // before anything is bought.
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
});

/** The server does what it is asked for, and nobody hears of it. */
async function loseAnswer(route: Route): Promise<void> {
  // The order matters: `fetch` carries the request to the server and waits for its answer, and
  // only then does `abort` make the page see a failure.
  await route.fetch();
  await route.abort();
}
