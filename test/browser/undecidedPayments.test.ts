/*
 * Hands `testPayments` three purchases that are decided late, keyed by what is special about them.
 * Orders and decisions are separate steps, so a case can reload the page or change the player in
 * between. A case returns the text of a message or undefined.
 */
import { buy, decide, order, SHOP, testPayments } from "./buy";

testPayments({
  async "decided later, which the player nearly orders again"(phone) {
    await buy(phone, "Decide later");
    await phone.tap("Close message box");
    await order(phone);
    // The second order meets a question, and the one payment below still belongs to the first.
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
    // The reload comes while the order is under way, so the decision meets a freshly loaded page.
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
    // The friend is playing again before the payment is decided, though the open order was made by
    // the other player.
    await phone.open(`?phone=android&player=juniper#/settings/pendingtransactions`);
    await decide(phone, "Pay");
    await phone.see("Finished: Gift Basket");
    await phone.see("No Pending Transactions");
    return "You purchased: Gift Basket";
  },
});
