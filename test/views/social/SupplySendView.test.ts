/*
 * Checks the form for sending supplies: which amounts it allows, what it warns about and what it
 * finally sends. open() gives the player gold and eight pieces of Brie, and returns a way to type
 * an amount and to ask whether the send button is enabled. Sending goes through a confirmation
 * box, whose callback makes the request.
 */
import { expect, test } from "vitest";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import { SupplySendView } from "#views/social/SupplySendView";
import { giveCatalogue } from "../../catalogue";
import { boxes, settled, textOf } from "../../screen";
import { answer, requests } from "../../server";

/**
 * Item 1 is gold and is measured against the user's gold; item 2 is measured against the quantity
 * in the inventory.
 */
function open(item_id: string, gold = 5000) {
  giveCatalogue({
    stat: [{ item_id: 1, type: "gold_stat_item", name: "Gold" }],
    bait: [{ item_id: 2, type: "brie_cheese", name: "Brie", is_givable: 1 }],
  });
  const model = new UserModel({ gold, inventory: [{ item_id: 2, quantity: 8 }] });
  Session.setUser(model);
  const recipient = { snuid: "wx_otto", name: "Otto & <b>Co</b>" };
  const { element } = new SupplySendView({ model, item_id, isPresent: false, recipient }).render();
  const type = (amount: string) => {
    const input = element.querySelector("input") as HTMLInputElement;
    input.value = amount;
    input.dispatchEvent(new Event("input", { bubbles: true }));
  };
  const canSend = () => !element.querySelector(".sendButton")?.classList.contains("disabled");
  return { element, type, canSend };
}

// The limits for gold are judged before what the player owns: 1000001 is also more than the 5000
// at hand, yet the warning names the limits. For other items, zero and an empty field disable the
// button without a word.
test.each([
  ["1", "105", true, ""],
  ["1", "99", false, "You can only send a minimum of 100 or a maximum of 1,000,000 gold"],
  ["1", "5001", false, "You do not have enough"],
  ["1", "1000001", false, "You can only send a minimum of 100 or a maximum of 1,000,000 gold"],
  ["1", "", false, "You can only send a minimum of 100 or a maximum of 1,000,000 gold"],
  ["2", "8", true, ""],
  ["2", "10", false, "You do not have enough"],
  ["2", "0", false, ""],
  ["2", "", false, ""],
])("item %s, amount %o", (item, amount, isAllowed, warning) => {
  const { element, type, canSend } = open(item);
  type(amount);
  expect([canSend(), textOf(element.querySelector(".warning"))]).toEqual([isAllowed, warning]);
});

test("the field takes digits alone", () => {
  const { element, type } = open("2");
  for (const typed of ["1x", "1-"]) type(typed);
  expect(element.querySelector("input")?.value).toBe("1");
});

test("the first amount is judged by the server; a typed one while the player types", () => {
  const { element, type, canSend } = open("1", 60);
  // Only typing starts the check. With 60 gold the untouched form can be sent, while a typed 100
  // is refused at once.
  expect([canSend(), textOf(element.querySelector(".warning"))]).toEqual([true, ""]);
  type("100");
  expect([canSend(), textOf(element.querySelector(".warning"))]).toEqual([
    false,
    "You do not have enough",
  ]);
});

test("the shipment is the one to which the player agrees, less a tariff on gold", async () => {
  answer("action/sendsupply", {});
  const { element, type } = open("1");
  type("105");
  // The tariff is taken out of the amount, not added to it: 94 and 11 make the 105 typed.
  expect(textOf(element.querySelector(".panel"))).toMatch(
    /will receive 94 Gold.*tariff of 11 Gold/,
  );
  element.querySelector<HTMLElement>(".sendButton")?.click();
  // Changed while the confirmation is open. The request must still carry 105, the amount the
  // player was asked about.
  type("200");
  boxes[0]?.buttonCallback?.(() => {});
  await settled();
  expect(requests.map(({ path, fields }) => [path, fields.quantity, fields.sn_user_id])).toEqual([
    ["action/sendsupply", "105", "wx_otto"],
  ]);
});
