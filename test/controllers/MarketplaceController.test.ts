/*
 * Drives the marketplace screens through their controller against stubbed server replies, from
 * typing a price to placing, collecting and pinning. The Dispatcher handler puts each screen that
 * the controller announces into the document, and the helpers then type, tap and read there. A
 * stubbed reply has to be in place before the step that asks for it, so many tests replace one
 * between a tap and the confirmation. Confirmation boxes aren't clicked: the tests call the
 * buttonCallback of the last entry in boxes, handing it a function that stands for closing the
 * box.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";
import { MarketplaceController } from "#controllers/MarketplaceController";
import { Dispatcher } from "#core/Dispatcher";
import { RESTClient } from "#core/RESTClient";
import { Session } from "#core/Session";
import { globals } from "#globals";
import { readMarketplaceItemInfo } from "#models/MarketplaceReplies";
import { UserModel } from "#models/UserModel";
import type { View } from "#ui/View";
import { withoutTariff, withTariff } from "#views/marketplace/orderSides";
import { giveCatalogue } from "../catalogue";
import { boxes, settled, tap, textOf } from "../screen";
import { answer, loseAnswer, requests } from "../server";

const CHEESE = 7;
/**
 * Kept at module level so that a test can close the screen itself, as a player does by leaving.
 * The handler closes the previous screen before it shows the next, so an old view doesn't go on
 * working beside the new one.
 */
let screen: View | undefined;
Dispatcher.on("ui.gameContent", view => {
  screen?.close();
  screen = view;
  document.body.replaceChildren(view.render().element);
});

const field = (name: string) => document.querySelector<HTMLInputElement>(`[name=${name}]`);
/**
 * Setting value from code fires no event, so the input event is sent by hand, and it bubbles to
 * reach handlers that sit on an ancestor. A missing field throws here, which names the field
 * instead of failing later at an assertion.
 */
function type(name: string, text: string): void {
  const input = field(name);
  if (!input) throw new Error(`No field "${name}"`);
  input.focus();
  input.value = text;
  input.dispatchEvent(new Event("input", { bubbles: true }));
}
/**
 * True means disabled and false enabled; undefined means that there is no button at all, so
 * expecting false also proves that the button is there.
 */
const button = () => document.querySelector(".placeButton")?.className.includes("disabled");

async function open(tab: string): Promise<void> {
  // The number of boxes is taken before the call, so only a box that opens during it can end the
  // wait below, not one left from an earlier step.
  const { length } = boxes;
  await MarketplaceController.showMarketplace(tab, String(CHEESE));
  // The tab's view loads its module, or a box says why it doesn't come.
  await vi.waitFor(() =>
    expect(document.querySelector(".tabsView > .screen") ?? boxes[length]).toBeTruthy(),
  );
}

// The defaults that the tests count on: 5,000 gold, 40 pieces of cheese, an average price of 100,
// and none of 3 slots in use. A test that needs something else calls answer again for the same
// path.
beforeEach(() => {
  giveCatalogue({
    bait: [{ item_id: CHEESE, type: "brie", name: "Brie", classification: "bait" }],
  });
  Object.assign(globals, { purchaseManager: { appStore: "apple" } });
  Session.setUser(
    new UserModel({
      gold: 5000,
      inventory: [{ item_id: CHEESE, quantity: 40 }],
      sn_user_id: "wx_1",
    }),
  );
  answer(`get/marketplacelisting/${CHEESE}`, {
    top_3_listing: [{ quantity: 4, unit_price: 100 }],
    sum_listing: { quantity: 0, limit_unit_price: 0 },
    average_price: 100,
    num_user_listing: 0,
    num_marketplace_slots: 3,
  });
});

// The tariff is a tenth on top, rounded up for the buyer and down on the way back: 101 becomes
// 111.1 and so 112, and 112 / 1.1 = 101.8 gives 101 again. The row with 100 also catches careless
// arithmetic, since 100 * 1.1 is slightly more than 110 in floating point and would round up to
// 111.
test.each([
  [1, 2, 1],
  [5, 6, 5],
  [100, 110, 100],
  [101, 112, 101],
  [12_345, 13_580, 12_345],
])("a seller who wants %i asks for %i", (own, buyers, back) => {
  expect([withTariff(own), withoutTariff(buyers)]).toEqual([buyers, back]);
});

test("the seller's and the buyers' price follow each other, and what is typed stays", async () => {
  await open("sell");
  type("quantity", "2");
  // Everything but the digits is dropped, so the seller's price is 1234. The buyers' price is
  // 1,357.4 rounded up, and the field that is filled in for the player gets the thousands
  // separator.
  type("price", "1,234x");
  expect([field("price")?.value, field("buyersPrice")?.value]).toEqual(["1234", "1,358"]);
  // 100 / 1.1 = 90.9 gives the seller 90. With the tariff 90 would come to 99, but the field being
  // typed in must keep its 100, so the calculation may not run back into it.
  type("buyersPrice", "100");
  expect([field("price")?.value, field("buyersPrice")?.value]).toEqual(["90", "100"]);
  // The two fields differ when emptied: without a buyers' price the seller's 90 remains, while an
  // empty seller's price clears the other field and disables the button.
  type("buyersPrice", "");
  expect(field("price")?.value).toBe("90");
  type("price", "");
  expect([field("buyersPrice")?.value, button()]).toEqual(["", true]);
});

test("a buyer reads why they can't pay", async () => {
  await open("buy");
  const reason = () => textOf(document.querySelector(".tooDear"));
  // 50 at 100 cost exactly the 5,000 gold the player has, which is still allowed; one piece more
  // makes 5,100 and brings up the reason.
  type("quantity", "50");
  type("price", "100");
  expect(reason()).toBeUndefined();
  type("quantity", "51");
  expect(reason()).toBe("That is 5,100 gold, more than you have.");
});

const REST = { quantity: 12, limit_unit_price: 120 };
// The rest is only mentioned below a full top three, and its price starts one above the limit: 120
// reads as "121 or more". An empty list as the rest counts as nothing more, whereas no offers, or
// no rest at all, means that there is no data.
test.each([
  [3, REST, "12 more items for 121 or more."],
  [2, REST, "No more listings."],
  [2, [], "No more listings."],
  [3, [], "No more listings."],
  [0, REST, "No Data Available"],
  [3, undefined, "No Data Available"],
])("beneath %i offers and with %o as the rest one reads %s", async (count, sum_listing, line) => {
  const top_3_listing = Array(count).fill({ quantity: 4, unit_price: 100 });
  answer(`get/marketplacelisting/${CHEESE}`, { top_3_listing, sum_listing });
  await open("buy");
  expect(textOf(document.querySelector(".offers td.caption"))).toBe(line);
});

describe("an order", () => {
  // Both limits are inclusive: a buyer is bound by gold (50 at 100 is 5,000) and a seller by stock
  // (40 pieces).
  test.each([
    ["buy", "50", "100", false],
    ["buy", "51", "100", true],
    ["sell", "40", "1", false],
    ["sell", "41", "1", true],
  ])("to %s %s at %s", async (tab, quantity, price, isDisabled) => {
    await open(tab);
    type("quantity", quantity);
    type("price", price);
    expect(button()).toBe(isDisabled);
  });

  test("is confirmed, with a warning at an odd price, and sent with the buyers' price", async () => {
    await open("sell");
    type("quantity", "3");
    type("price", "67");
    // Emptying the buyers' price leaves the seller's 67 in force, so the order below must still go
    // out at 74, which is 73.7 rounded up. It is worked out from the seller's price, not read from
    // the empty field.
    type("buyersPrice", "");
    tap(".placeButton");
    const confirmation = boxes.at(-1);
    // The tap alone sends nothing: the last request is still a reading one until the box is
    // confirmed.
    expect(requests.at(-1)?.path).toContain("get/");
    answer("action/marketplacelisting", {});
    confirmation?.buttonCallback?.(() => {});
    await settled();
    expect(requests.at(-1)?.fields).toMatchObject({ unit_price: "74", quantity: "3" });
    // The message counts what the seller gets, 3 * 67 = 201, not the 3 * 74 that buyers pay.
    expect(boxes.at(-1)?.message).toContain("to sell 3 pieces of Brie for 201 gold");
  });
});

test("an item's prices don't follow the player to another screen", async () => {
  await open("buy");
  answer(`get/marketplaceiteminfo/${CHEESE}`, {});
  // The tap asks for the prices, and nothing is awaited before the next screen is called for, so
  // the reply meets a player who has moved on. It must not open a box there.
  tap(".itemPicture");
  answer("get/marketplaceuserhistory", {});
  await MarketplaceController.showMarketplaceHistory();
  await settled();
  expect(boxes).toEqual([]);
});

test("a player who has left before the order was placed still finds it in the list", async () => {
  await open("buy");
  type("quantity", "1");
  type("price", "100");
  tap(".placeButton");
  answer("action/marketplacelisting", {});
  boxes.at(-1)?.buttonCallback?.(() => {});
  // Closing comes after the order is confirmed but before its reply is handled, so the success box
  // has to work without the screen it came from.
  screen?.close();
  await settled();
  const { buttonCallback, onClose } = boxes.at(-1) ?? {};
  const went = vi.fn();
  Dispatcher.on("route.navigate", went);
  // The button's callback is handed a close function that runs onClose, as closing the box would,
  // so the way to the list may start in either of the two.
  buttonCallback?.(() => onClose?.());
  expect(went).toHaveBeenCalledWith("marketplace/mylist", { trigger: true });
  Dispatcher.off("route.navigate", went);
});

test("the tariff doesn't count as collected", async () => {
  const sale = { listing_id: 1, listing_type: "sell", item_id: CHEESE, unit_price: 110 };
  // Two of four pieces are sold at 110, of which the seller gets 100 each, so 200 in all. With 200
  // still in escrow nothing has been collected; with 0 left it is the whole 200. Counting at 110
  // would wrongly report 20 as collected in the first case.
  const half = { initial_quantity: 4, remaining_quantity: 2, item_escrow: 2, is_active: 1 };
  answer("get/marketplaceuserlisting", [
    { ...sale, ...half, gold_escrow: 200 },
    { ...sale, ...half, gold_escrow: 0 },
  ]);
  await open("mylist");
  expect([...document.querySelectorAll(".collected")].map(textOf)).toEqual([
    "0 collected",
    "200 collected",
  ]);
});

test("a listing is collected, and goes when nothing is left in it", async () => {
  // The amounts come as strings here and partly as numbers in the reply further down; both have to
  // be read alike.
  const listing = { listing_id: "9", listing_type: "buy", item_id: CHEESE, unit_price: "50" };
  const amounts = { initial_quantity: "4", remaining_quantity: "0", gold_escrow: "30" };
  answer("get/marketplaceuserlisting", [
    { ...listing, ...amounts, item_escrow: "4", is_active: "1" },
  ]);
  await open("mylist");
  expect(textOf(document.querySelector(".collectButton"))).toBe("Collect 4");
  tap(".collectButton");
  // Replaced after the tap and before the confirmation, because collecting is only sent once the
  // box is confirmed. Nothing is left in either escrow, so the listing counts as settled and no
  // longer takes up a place in the number of listings.
  answer("action/marketplacelisting", {
    listing: { ...listing, ...amounts, item_escrow: 0, gold_escrow: 0, is_active: 0 },
  });
  boxes.at(-1)?.buttonCallback?.(() => {});
  await settled();
  expect(document.querySelector(".marketplaceListingView")?.className).toContain("settled");
  expect(textOf(document.querySelector(".newOrder p"))).toBe("0/0 listings");
});

test("after a lost answer the market's list tells how an order stands, also when a friend has hunted", async () => {
  const order = { listing_id: 9, listing_type: "buy", item_id: CHEESE, unit_price: 50 };
  const opened = { ...order, initial_quantity: 4, remaining_quantity: 1, gold_escrow: 50 };
  answer("get/marketplaceuserlisting", [{ ...opened, item_escrow: 3, is_active: 1 }]);
  await open("mylist");
  tap(".collectButton");
  answer("action/marketplacelisting", loseAnswer);
  // What the market says when it is asked again: the 3 pieces have left escrow, so the collecting
  // did go through. One piece is still wanted, hence the button turns from collecting to "Cancel".
  answer("get/marketplaceuserlisting", [{ ...opened, item_escrow: 0, is_active: 1 }]);
  Dispatcher.on("session.updateUser", record => Session.updateUser(record));
  // The player's record changes as well, through a friend's hunt. That must not be taken for a
  // sign of how the order went.
  answer("get/user/me", { sn_user_id: "wx_1", num_linked_turns: 5 });
  boxes.at(-1)?.buttonCallback?.(() => {});
  await vi.waitFor(() =>
    expect(textOf(document.querySelector(".marketplaceListingView .aquaButton"))).toBe("Cancel"),
  );
  await settled();
  // The one box is the confirmation itself; a lost answer that could be cleared up isn't reported
  // to the player.
  expect(boxes).toHaveLength(1);
});

// The number of listings decides: it was 0 when the screen opened, so 1 afterwards means that the
// order was placed. The gold is 999,999 in both cases and therefore can't tell them apart.
test.each([
  ["was placed", 1, "Offer created successfully!"],
  ["wasn't placed", 0, "Hmm."],
])(
  "after a lost answer the player reads that the order %s, although a hunt has brought gold",
  async (_, num_user_listing, title) => {
    await open("buy");
    type("quantity", "2");
    type("price", "50");
    tap(".placeButton");
    answer("action/marketplacelisting", loseAnswer);
    answer(`get/marketplacelisting/${CHEESE}`, { num_user_listing });
    answer("get/user/me", { sn_user_id: "wx_1", gold: 999_999 });
    // Switched on only after the screen has loaded, so that the waiting after a lost answer passes
    // at once instead of taking 15 real seconds.
    vi.useFakeTimers();
    boxes.at(-1)?.buttonCallback?.(() => {});
    await vi.advanceTimersByTimeAsync(15_000);
    expect(boxes.at(-1)?.title).toBe(title);
  },
);

// The form needs fewer listings than slots: 9 of 10 leaves one free, 10 of 10 doesn't, and neither
// does 0 of 0.
test("an order has a form only while a slot is free", async () => {
  const path = `get/marketplacelisting/${CHEESE}`;
  answer(path, { num_user_listing: 9, num_marketplace_slots: 10 });
  await open("buy");
  expect(field("price")).toBeTruthy();
  answer(path, { num_user_listing: 10, num_marketplace_slots: 10 });
  await open("buy");
  expect(field("price")).toBeNull();
  expect(textOf(document.querySelector(".slotsFull"))).toBe("Your 10 slots are full.");
  answer(path, { num_user_listing: 0, num_marketplace_slots: 0 });
  await open("buy");
  expect(textOf(document.querySelector(".slotsFull"))).toContain("Your 0 slots are full.");
});

test("an item that nobody has traded has no average price", async () => {
  // No average comes in two shapes, null in the list and a missing field in the item's details,
  // and both must read as N/A rather than as 0.
  answer("get/marketplacehome", { recommended: [CHEESE], average_prices: { [CHEESE]: null } });
  await open("home");
  answer(`get/marketplaceiteminfo/${CHEESE}`, {});
  tap(".marketRow");
  await vi.waitFor(() => expect(boxes).toHaveLength(1));
  expect(textOf(document.querySelector(".marketRow"))).toContain("Avg Price: N/A");
  expect(textOf(boxes[0]?.view?.render().element)).toContain("Avg. Price: N/A");
});

test("a seller's history tells the gold without the tariff", async () => {
  // Without the tariff 1,100 becomes 1,000 and the average of 110 becomes 100.
  const trade = { item_id: CHEESE, listing_type: "sell", total_price: 1100, average: 110 };
  answer("get/marketplaceuserhistory", { history: [trade] });
  await MarketplaceController.showMarketplaceHistory();
  expect(textOf(document.body)).toContain("1,000 gold (~100 each)");
});

/**
 * Builds the popup directly and returns its button without putting it into the document, so the
 * tests click the element they hold instead of looking it up by selector.
 */
async function openPin(): Promise<HTMLElement | null> {
  const model = globals.objectFactory.getItem(CHEESE);
  if (!model) throw new Error("There is no cheese");
  const { MarketplaceItemInfoPopupView } = await import(
    "#views/marketplace/MarketplaceItemInfoPopupView"
  );
  const resp = readMarketplaceItemInfo({ average_price: 1 });
  const popup = new MarketplaceItemInfoPopupView({ model, resp }).render().element;
  return popup.querySelector<HTMLElement>(".pinButton");
}

test("a pin stays as the server has accepted it, though the reply brings no record", async () => {
  const pin = await openPin();
  answer("action/marketplacepinneditem", {});
  // The order matters: the first tap pins and the second takes the pin off. As the reply is empty,
  // the button's state can only come from what was asked for.
  for (const action of ["add", "delete"]) {
    pin?.click();
    await settled();
    expect(requests.at(-1)?.fields.action).toBe(action);
    expect(pin?.getAttribute("aria-pressed")).toBe(String(action === "add"));
  }
});

// The last column lists what the player is told, box titles first and then codes of api.failure. A
// plain refusal stays silent, an unreadable reply opens a box, and an expired login is passed on
// as code 100 without a box.
test.each([
  ["is refused", { error: { code: 400 } }, []],
  ["is lost on its way", "<h1>Oops</h1>", ["Hmm."]],
  ["comes with an expired login", { error: { code: 100 } }, [100]],
])("a pin takes one tap at a time, and goes back when it %s", async (_, reply, told) => {
  const pin = await openPin();
  const failures: number[] = [];
  RESTClient.on("api.failure", ({ code }) => failures.push(code));
  Session.setLoginToken("old");
  answer("action/marketplacepinneditem", reply, { status: 400 });
  answer("get/user/me", {});
  pin?.click();
  // The second tap falls while the first is still under way and must not send anything, so one
  // action request is expected at the end. The button shows the pin at once and takes it back when
  // the failure arrives.
  pin?.click();
  expect(pin?.getAttribute("aria-pressed")).toBe("true");
  await vi.waitFor(() => expect(pin?.getAttribute("aria-pressed")).toBe("false"));
  await settled();
  RESTClient.off();
  expect([...boxes.map(({ title }) => title), ...failures]).toEqual(told);
  expect(requests.filter(({ path }) => path.startsWith("action/"))).toHaveLength(1);
});

test("a closed market says so, and why", async () => {
  // Both codes open a box instead of the tab, which is what ends the wait in open. Only 102 adds
  // an extra button.
  for (const code of [35, 102]) {
    answer("get/marketplacehome", { error: { code, message: "" } }, { status: 400 });
    await open("home");
  }
  expect(boxes.map(({ extraButtons = [] }) => extraButtons.length)).toEqual([0, 1]);
});
