/*
 * Drives the box in which a player chooses an amount to use or buy. Each test opens it with a few
 * options, taps buttons by their text and reads the confirm button, the list of costs or the
 * amounts handed to the callback. The player's gold and inventory, set in the Session beforehand,
 * limit what Max yields. The view and the chosen amounts are shared variables that open and the
 * callback fill.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import {
  MessageQuantitySelectView,
  type QuantitySelectOptions,
} from "#views/MessageQuantitySelectView";
import { giveCatalogue } from "../catalogue";

const chosen: number[] = [];
let view: MessageQuantitySelectView;

const open = (options: Partial<QuantitySelectOptions>) => {
  view = new MessageQuantitySelectView({
    itemID: "brie",
    showMaxButton: true,
    callback: quantity => chosen.push(quantity),
    ...options,
  }).render();
};
const tap = (text: string) =>
  [...view.element.querySelectorAll("button")].find(button => button.textContent === text)?.click();
const confirmText = () => view.element.querySelector(".itemPurchaseConfirm")?.textContent;
const costs = () =>
  [...view.element.querySelectorAll(".costs li")].map(row => {
    const text = row.textContent.replace(/\s+/g, " ").trim();
    // A cost that the player can't pay carries a trailing "!" here, so one comparison covers both
    // text and mark.
    return row.querySelector(".missing") ? `${text} !` : text;
  });

beforeEach(() => {
  chosen.length = 0;
  Dispatcher.off();
  giveCatalogue({
    bait: [
      { item_id: 1, type: "brie", name: "Brie" },
      { item_id: 2, type: "curd", name: "Curd &amp; Whey" },
    ],
  });
  const inventory = [
    { item_id: 1, quantity: 1500 },
    { item_id: 2, quantity: 10 },
  ];
  Session.setUser(new UserModel({ sn_user_id: "wx_1", gold: 1000, inventory }));
});

afterEach(() => Session.clearUser());

// Max is the smallest limit: 1000 gold / 250 gives 4, and 10 curds / 3 gives 3 after rounding
// down. A gold cost of 0 sets no limit, so 10 / 5 = 2 remains. An explicit maxQuantity wins even
// over what the player can afford.
test.each<[Partial<QuantitySelectOptions>, string]>([
  [{}, "Use 1,500"],
  [{ gold_cost: 250 }, "Use 4"],
  [{ gold_cost: 250, item_cost: { curd: 3 } }, "Use 3"],
  [{ gold_cost: 0, item_cost: { curd: 5 } }, "Use 2"],
  [{ gold_cost: 250, maxQuantity: 9 }, "Use 9"],
])("the most that %j allows", (options, text) => {
  open(options);
  tap("Max");
  expect(confirmText()).toBe(text);
});

test("the costs follow the chosen amount and mark what the player can't pay", () => {
  open({ gold_cost: 250, item_cost: { curd: 3 }, maxQuantity: 9 });
  expect(costs()).toEqual(["250 Gold", "3 Curd & Whey (Own: 10)"]);
  tap("Max");
  // For 9 pieces that is 9 × 250 = 2,250 of 1,000 gold and 9 × 3 = 27 of 10 curds, so both are
  // marked.
  expect(costs()).toEqual(["2,250 Gold !", "27 Curd & Whey (Own: 10) !"]);
  // Leaving the field for another amount empty counts as 0.
  tap("Other");
  tap("Ok");
  expect(costs()).toEqual(["0 Gold", "0 Curd & Whey (Own: 10)"]);
});

test("the box closes with an amount, with 0 from its extra button, and silently when the player leaves", () => {
  open({});
  tap("2");
  tap("Use 2");
  expect([chosen, view.isClosed]).toEqual([[2], true]);
  open({ extraBtnText: "Remove" });
  tap("Remove");
  expect([chosen, view.isClosed]).toEqual([[2, 0], true]);
  open({});
  // The box closes without calling back, so the list stays as it was.
  Dispatcher.trigger("ui.leaveScreen");
  expect([chosen, view.isClosed]).toEqual([[2, 0], true]);
});
