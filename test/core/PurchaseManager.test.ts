/*
 * Follows a purchase from the order to its end through the store's events, the server and the
 * player's record. The fake phone plays the store: `phone.tell` sends an event to the manager, and
 * `argumentsOf` shows what the manager asked of the store. The usual path is order, approved,
 * validate, the server's answer, accept, verified and finish. Payments that bring no goods are
 * noted on the device for their buyer and can be restored later. Many tests change the player
 * between two steps, because the store's events don't say who has paid.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { Client } from "#core/Client";
import { Dispatcher, type HuntRequest } from "#core/Dispatcher";
import { PurchaseManager, type PurchaseOptions } from "#core/PurchaseManager";
import { Session } from "#core/Session";
// The game loads it with the first payment.
import "#core/store/askForGoods";
import { storeJSON } from "#core/storedJSON";
import { globals } from "#globals";
import { UserModel } from "#models/UserModel";
import { View } from "#ui/View";
import { time } from "#utils/DateUtil";
import { configure, hasCouponFor } from "#utils/IAPPromotionsUtil";
import { giveCatalogue } from "../catalogue";
import { boxes, settled } from "../screen";
import { answer, requests } from "../server";

const phone = await vi.hoisted(() => import("../phone"));

const PATH = "action/completedonation";
const PAID = { id: "sku.brie", transaction: { id: "t1" } };

/** The server has handed out the product before. */
const COMPLETED = [{ error: { code: 400, message: "" } }, { status: 400 }] as const;

const titles = () => boxes.map(box => box.title);
const success = vi.fn();
const isFinished = () => phone.argumentsOf("Store.finish").length > 0;
/** What the present player has paid for and not received. */
const kept = () => globals.purchaseManager.getFailedTransactions().transactions;

/**
 * Each call makes a new manager and puts it into `globals`, where `order` and `kept` look for it.
 */
function startShop(): PurchaseManager {
  Object.assign(Client.properties, { isAppNative: true, appStore: "apple" });
  return (globals.purchaseManager = new PurchaseManager());
}

/** Orders it, also when the game asks first. Returns whether it has asked. */
function order(options: Partial<PurchaseOptions> = {}): boolean {
  const count = boxes.length;
  globals.purchaseManager.purchase({ externalSku: "sku.brie", ...options });
  const [question] = boxes.splice(count);
  question?.buttonCallback?.(() => {});
  return question?.title === "Order again?";
}

/**
 * Leaving the screen comes first, so that nothing the last player waited for runs for the next
 * one. The buyer is known by `user_id`; `sn_user_id` may change for the same player.
 */
function login(id: number, sn_user_id = `wx_${id}`): void {
  Dispatcher.trigger("ui.leaveScreen");
  Session.setUser(new UserModel({ sn_user_id, user_id: id }));
}

/**
 * Stops after the server's answer. The store's last word, verified or unverified, is left to the
 * test.
 */
async function pay(): Promise<void> {
  startShop().purchase({ externalSku: "sku.brie", additionalSuccessCallBack: success });
  phone.tell("Store.validate", PAID);
  await settled();
}

beforeEach(() => {
  phone.resetPhone();
  success.mockClear();
  giveCatalogue({ donation_rewards: [{ type: "brie", externalSku: "sku.brie", name: "Brie" }] });
  Session.setUser(new UserModel({ sn_user_id: "a", shield_expiry: 5 }));
  // These two listeners do the game's part: the first takes new records into the session, and the
  // second runs at once what would wait for a free screen.
  Dispatcher.on("session.updateUser", record => Session.updateUser(record));
  Dispatcher.on("ui.whenUncovered", run => run());
});
afterEach(() => {
  Dispatcher.off();
  Session.clearUser();
});

test("the goods come before the transaction ends", async () => {
  // The shield's expiry rises from 5 to 9, and from that the manager learns that a golden shield
  // has come.
  answer(PATH, { user: { sn_user_id: "a", shield_expiry: 9 } });
  const onShield = vi.fn();
  Dispatcher.on("purchaseGoldenShield", onShield);
  await pay();
  expect(requests[0]?.fields).toMatchObject({ source: "apple", transaction: { id: "t1" } });
  expect(phone.argumentsOf("Store.acceptVerification")).toEqual([["sku.brie"]]);
  expect(isFinished()).toBe(false);
  expect(success).not.toHaveBeenCalled();

  phone.tell("Store.verified", PAID);
  expect(isFinished()).toBe(true);
  expect(success).toHaveBeenCalledTimes(1);
  expect(titles()).toEqual(["Purchase successful"]);
  expect(onShield).toHaveBeenCalledTimes(1);

  // The store may say so twice.
  phone.tell("Store.verified", PAID);
  expect(titles()).toEqual(["Purchase successful"]);
});

test("goods whose first answer was lost come with the next one, and with them what follows", async () => {
  answer(PATH, "", { status: 502 });
  await pay();
  // The server has already handed out the goods, so its refusal brings none. The manager fetches
  // the player's record instead, finds the new expiry and accepts the transaction as if the goods
  // had just come.
  answer(PATH, ...COMPLETED);
  answer("get/user/me", { sn_user_id: "a", shield_expiry: 9 });
  phone.tell("Store.validate", PAID);
  await settled();
  expect(Session.getUser()?.get("shield_expiry")).toBe(9);
  expect(phone.argumentsOf("Store.acceptVerification")).toEqual([["sku.brie"]]);
  phone.tell("Store.verified", PAID);
  expect(success).toHaveBeenCalledTimes(1);
});

// After a cancellation or a refused payment nobody has paid, so the next order needs no question.
// After another error the payment may still come, and an unasked order could cost the player
// twice.
test.each([
  ["cancels", 6777010, ["Purchase cancelled"], false],
  ["is refused the payment", 6777003, [], false],
  ["hears of something else", 6777001, [], true],
])(
  "a player who %s (%i) reads %j, and is asked before the next order: %s",
  (_, code, said, asked) => {
    startShop();
    // An error before any order concerns nobody and must stay silent.
    phone.tell("Store.error", { code });
    expect(titles()).toEqual([]);
    order({ additionalSuccessCallBack: success });
    phone.tell("Store.error", { code });
    expect(titles()).toEqual(said);
    expect(order()).toBe(asked);
    phone.tell("Store.approved", PAID);
    // A purchase that is paid for goes on.
    phone.tell("Store.error", { code });
    phone.tell("Store.verified", PAID);
    expect(titles()).toEqual([...said, "Purchase successful"]);
    // The callback belonged to the order that failed. The later order has none, so the payment
    // brings only the usual box.
    expect(success).not.toHaveBeenCalled();
  },
);

test("nobody orders a second time unasked, until the first order has come or is long past", () => {
  vi.useFakeTimers();
  login(1);
  startShop();
  expect([order(), order()]).toEqual([false, true]);
  // This purchase stops at its question, which nobody answers, so the store still counts two
  // orders.
  globals.purchaseManager.purchase({ externalSku: "sku.brie" });
  expect(phone.argumentsOf("Store.order")).toHaveLength(2);
  expect(order({ externalSku: "sku.colby" })).toBe(false);
  login(2);
  expect(order()).toBe(false);
  phone.tell("Store.approved", PAID);
  // An approved payment isn't delivered yet, so the order still counts as open and the question
  // comes.
  expect(order()).toBe(true);
  phone.tell("Store.verified", PAID);
  vi.advanceTimersByTime(8 * 86_400_000);
  expect(order()).toBe(false);
});

// A purchase's own `success` takes the place of the usual box, while `additionalSuccessCallBack`
// runs beside it. The titles therefore list only purchases whose callback wasn't there any more.
test("each purchase runs its own callbacks, as long as the player waits for it", () => {
  const verify = (id: string) => {
    phone.tell("Store.approved", { id, transaction: id });
    phone.tell("Store.verified", { id, transaction: id });
  };
  const manager = startShop();
  const onBrie = vi.fn();
  manager.purchase({ externalSku: "sku.brie", success: onBrie });
  manager.purchase({ externalSku: "sku.colby", success });
  // This purchase is of an earlier run of the game.
  verify("sku.old");
  expect(titles()).toEqual(["Purchase successful"]);
  verify("sku.brie");
  expect([onBrie.mock.calls.length, success.mock.calls.length]).toEqual([1, 0]);
  verify("sku.colby");
  expect(success).toHaveBeenCalledTimes(1);

  manager.purchase({ externalSku: "sku.brie", success: onBrie });
  // Leaving the screen drops the callback, which may belong to a screen that is gone. The goods
  // still come, so the player reads the usual box instead.
  Dispatcher.trigger("ui.leaveScreen");
  verify("sku.brie");
  expect(onBrie).toHaveBeenCalledTimes(1);
  expect(titles()).toEqual(["Purchase successful", "Purchase successful"]);
});

test("a payment that goes through during a hunt leaves the hunt in sight", async () => {
  answer(PATH, {});
  startShop().purchase({ externalSku: "sku.brie", success });
  // The hunt takes the player away from the shop, so no loader may cover it. The box waits its
  // turn, and `success` isn't used.
  Dispatcher.trigger("ui.openHunt", {} as HuntRequest);
  const onLoader = vi.fn();
  Dispatcher.on("ui.showLoader", onLoader);
  phone.tell("Store.validate", PAID);
  await settled();
  phone.tell("Store.verified", PAID);
  expect(onLoader).not.toHaveBeenCalled();
  expect(boxes).toMatchObject([{ title: "Purchase successful", replace: false }]);
});

// A transaction can be finished and still be kept: after 30 or 100 the store is done with it, and
// the player can restore it later. After 0 it stays open at the store and no box appears. The code
// may also arrive as text, like "100". The 400 comes with a record that holds nothing new, so here
// it isn't taken for delivered goods.
test.each([
  [400, "Could not reward items", true, 0],
  [301, "Could not reward items", true, 0],
  [30, "Could not reward items", true, 1],
  ["100", "Could not reward items", true, 1],
  [50, "Premium Shoppe Disabled", true, 0],
  [0, undefined, false, 1],
])("after the refusal %s: box %s, finished %s, kept %i", async (code, title, finished, count) => {
  answer(PATH, { error: { code, message: "" } }, { status: 400 });
  answer("get/user/me", { sn_user_id: "a" });
  await pay();
  expect(titles()[0]).toBe(title);
  expect(isFinished()).toBe(finished);
  expect(kept()).toHaveLength(count);
  if (count) expect(kept()[0]).toMatchObject(PAID);
  expect(success).not.toHaveBeenCalled();
});

test("a popup from which the player buys stays, and all messages lie over it", async () => {
  answer(PATH, { error: { code: 30, message: "" } }, { status: 400 });
  const onLoader = vi.fn();
  Dispatcher.on("ui.showLoader", onLoader);
  const onBox = vi.fn();
  Dispatcher.on("ui.showMessageBox", onBox);
  startShop().purchase({ externalSku: "sku.brie", isOnTop: true });
  phone.tell("Store.validate", PAID);
  await settled();

  order({ isOnTop: true });
  phone.tell("Store.cancelled", { id: "sku.brie" });
  order({ isOnTop: true });
  // The first transaction has already been dealt with, so this order needs a payment of its own.
  const next = { ...PAID, transaction: { id: "t2" } };
  phone.tell("Store.approved", next);
  phone.tell("Store.unverified", next);
  expect(titles()).toEqual(["Could not reward items", "Purchase cancelled", "Purchase error"]);
  // Each call has one argument, so flattening gives the options of all loaders and boxes in one
  // list. One without `isOnTop` would lie under the popup or close it.
  const shown = [...onLoader.mock.calls.flat(), ...onBox.mock.calls.flat()];
  expect(shown.filter(({ isOnTop }) => !isOnTop)).toEqual([]);
});

test("a payment that the store gives up because the server doesn't answer is kept before it ends", async () => {
  answer(PATH, "", { status: 502 });
  let numKept = -1;
  // Notes how many payments are kept at the moment of finishing. The order matters: the store
  // forgets a finished transaction, so a payment noted only afterwards could be lost in between.
  // The -1 would show that finishing never happened.
  phone.answerCall("Store.finish", () => (numKept = kept().length));
  await pay();
  expect(phone.argumentsOf("Store.refuseVerification")).toHaveLength(1);
  expect(isFinished()).toBe(false);

  phone.tell("Store.unverified", PAID);
  expect([isFinished(), numKept]).toEqual([true, 1]);
  expect(kept()).toMatchObject([PAID]);
  expect(titles()).toEqual(["Purchase error"]);
});

test("payments that the last run left open wait for the player and the first screen", async () => {
  Session.clearUser();
  startShop();
  phone.tell("Store.approved", PAID);
  // The store reports the same payment twice, and still it may be verified only once.
  phone.tell("Store.approved", PAID);
  const user = new UserModel({ sn_user_id: "a" });
  Session.setUser(user);
  Dispatcher.trigger("session.started", user);
  expect(phone.argumentsOf("Store.verify")).toEqual([]);

  Dispatcher.trigger("ui.gameContent", new View());
  await settled();
  expect(phone.argumentsOf("Store.verify")).toEqual([["sku.brie"]]);
});

test("what is paid for while the session begins anew stays the buyer's", () => {
  login(1);
  startShop();
  order();
  Dispatcher.trigger("session.starting");
  // For a moment the session has a user without an id. The payment must go to the buyer noted with
  // the order, not to whoever is present when it arrives.
  Session.setUser(new UserModel());
  phone.tell("Store.approved", PAID);
  login(2);
  expect(kept()).toEqual([]);
  login(1);
  expect(kept()).toMatchObject([PAID]);
});

test("what one player has paid for is not handed to the next one", async () => {
  login(1);
  startShop();
  order();
  order();
  login(2);
  const second = { ...PAID, transaction: { id: "t2" } };
  // Both payments come while the second player is logged in. They are finished at the store
  // without a word to the server, which would credit the wrong player, and are kept for the first
  // one.
  for (const paid of [PAID, second]) {
    phone.tell("Store.approved", paid);
    phone.tell("Store.validate", paid);
  }
  await settled();
  expect(requests).toEqual([]);
  expect(isFinished()).toBe(true);
  expect(kept()).toEqual([]);
  expect(titles()).toEqual([]);
  // The buyer has connected with Facebook meanwhile.
  login(1, "fb_1");
  expect(kept()).toMatchObject([PAID, second]);
});

describe("of two players who order the same", () => {
  const refuse = () => phone.tell("Store.error", { code: 6777003 });
  // The store reports one cancellation several times and in a varying order. A repeated message
  // must not cancel another order of the same product.
  const cancel = () => {
    phone.tell("Store.cancelled", { id: "sku.brie" });
    phone.tell("Store.error", { code: 6777010 });
    phone.tell("Store.cancelled", { id: "sku.brie" });
  };
  const cancelWithErrorFirst = () => {
    phone.tell("Store.error", { code: 6777010 });
    cancel();
  };
  // Unlike the outer `pay`, this one places no order. It brings the payment for one of the orders
  // that are already noted.
  const pay = async () => {
    phone.tell("Store.approved", PAID);
    phone.tell("Store.validate", PAID);
    await settled();
  };
  beforeEach(() => void startShop());

  /** Who orders, and how it ends at once; otherwise the store decides later. */
  test.each([
    ["the first was refused", [1, refuse, 2], 2],
    ["the first has cancelled", [1, cancel, 2], 2],
    ["the second was refused", [1, 2, refuse], 1],
    ["the second has cancelled", [1, 2, cancel], 1],
    ["the second has cancelled, with the error first", [1, 2, cancelWithErrorFirst], 1],
    ["the first has cancelled when ordering again", [1, 1, cancelWithErrorFirst], 1],
    ["the first was refused when ordering again", [1, 1, refuse], 1],
  ])("the only one who can have paid gets the goods, though %s", async (_, steps, payer) => {
    for (const step of steps) {
      if (typeof step === "function") step();
      else {
        login(step);
        order();
      }
    }
    boxes.length = 0;
    // The players are 1 and 2, so 3 - `payer` is the other one. That player is logged in when the
    // payment comes and must see nothing of it.
    login(3 - payer);
    await pay();
    expect([requests, titles(), kept()]).toEqual([[], [], []]);
    login(payer);
    expect(kept()).toMatchObject([PAID]);
  });

  test("an order is called cancelled once, however often the store says so", () => {
    login(1);
    for (const tell of [cancel, cancelWithErrorFirst]) {
      order();
      tell();
    }
    expect(titles()).toEqual(["Purchase cancelled", "Purchase cancelled"]);
  });

  test("an order that an older version has noted is still its buyer's", async () => {
    // The buyer is noted as text, while the player's `user_id` is a number. The two must still
    // match.
    const order = { id: "sku.brie", buyer: "1", state: "reordered" };
    storeJSON("PurchaseManager::Transactions", { transactions: [order] });
    login(2);
    await pay();
    expect([requests, kept()]).toEqual([[], []]);
    login(1);
    expect(kept()).toMatchObject([PAID]);
  });

  test("whoever waits for it gets the goods at once", async () => {
    login(1);
    order();
    login(2);
    // Both orders are open, but only the second player is still waiting on the screen. That
    // settles whose payment it is.
    order();
    answer(PATH, {});
    await pay();
    expect(phone.argumentsOf("Store.acceptVerification")).toHaveLength(1);
  });

  test("nobody gets what both may have paid for, until one says that it is theirs", async () => {
    login(1);
    order();
    login(2);
    order();
    // From here the second player no longer waits, so nothing tells the two orders apart.
    Dispatcher.trigger("ui.leaveLoader");
    // Nobody knows whose order that was, either.
    cancel();
    expect(titles()).toEqual([]);
    await pay();
    // The transaction ends at the store, but the server isn't asked. Both possible buyers find the
    // payment among their kept ones, and a third player doesn't.
    expect([requests, titles(), isFinished()]).toEqual([[], ["Was it you?"], true]);
    expect(kept()).toMatchObject([PAID]);
    login(3);
    expect(kept()).toEqual([]);

    login(1);
    answer(PATH, { error: { code: 30, message: "" } }, { status: 400 });
    // By restoring it the first player claims the payment. The server's refusal leaves it kept,
    // but now for that player alone, so it disappears from the second one's list.
    for (const payment of kept()) globals.purchaseManager.restorePurchase(payment);
    await settled();
    expect(kept()).toMatchObject([PAID]);
    login(2);
    expect(kept()).toEqual([]);
    // The first one's order has come, and the other's is still open.
    expect(order()).toBe(true);
  });

  test("neither pays again unasked for what waits in Pending Purchases, however long", async () => {
    login(1);
    order();
    login(2);
    order();
    Dispatcher.trigger("ui.leaveLoader");
    await pay();
    // Eight days make an open order too old to ask about, as an earlier test shows. A payment that
    // is kept doesn't age like that, so the question must still come.
    vi.setSystemTime(Date.now() + 8 * 86_400_000);
    for (const player of [1, 2]) {
      login(player);
      globals.purchaseManager.purchase({ externalSku: "sku.brie" });
      expect(boxes.at(-1)).toMatchObject({
        title: "Order again?",
        extraButtons: [{ buttonText: "Pending Purchases" }],
      });
    }
    // Neither purchase went beyond its question, so these are still the first two orders.
    expect(phone.argumentsOf("Store.order")).toHaveLength(2);
  });

  test("the other one doesn't read that an order was cancelled", () => {
    login(1);
    order();
    login(2);
    cancel();
    expect(titles()).toEqual([]);
  });
});

test("whoever finds a purchase that an older version has kept can restore it", async () => {
  startShop();
  // This record names no buyer, so it is shown to whoever is logged in.
  const old = { ...PAID, title: "Brie", price: "$1", date: "7/Sept/2021 9:05" };
  storeJSON("PurchaseManager::Transactions", { transactions: [old] });
  expect(kept()).toEqual([old]);
  answer(PATH, {});
  globals.purchaseManager.restorePurchase(old);
  await settled();
  expect(titles()).toEqual(["Purchase Restore successful"]);
  expect(kept()).toEqual([]);
});

test("a web page of the live game gives nothing away", async () => {
  Object.assign(Client.properties, { isAppNative: null });
  const isProduction = vi.spyOn(Client, "isProduction").mockReturnValue(true);
  new PurchaseManager().purchase({ externalSku: "sku.brie" });
  expect(requests).toEqual([]);
  expect(titles()).toEqual(["Store Unavailable"]);
  // The box lies over the product's popup, and doesn't wait for its end.
  expect(boxes[0]?.replace).toBe(true);

  // Outside the live game a web page has no store either, but the purchase goes straight to the
  // server and the goods come.
  isProduction.mockReturnValue(false);
  answer(PATH, {});
  new PurchaseManager().purchase({ externalSku: "sku.brie" });
  await settled();
  expect(titles()).toEqual(["Store Unavailable", "Purchase successful"]);
});

test.each([
  [undefined, "Purchase Restore successful", ["t2"]],
  [400, "Could not reward items", ["t2"]],
  [310, "Could not reward items", ["t2"]],
  [30, "Could not reward items", ["t1", "t2"]],
  [101, "Could not reward items", ["t1", "t2"]],
  [0, "Could not reward items", ["t1", "t2"]],
  [70, "Could not reward items", ["t1", "t2"]],
])("restored with the answer %s: %s, and there are left %s", async (code, title, left) => {
  // Code 30 refuses both payments but keeps them, which gives the test two entries, t1 before t2.
  answer(PATH, { error: { code: 30, message: "" } }, { status: 400 });
  await pay();
  phone.tell("Store.validate", { ...PAID, transaction: { id: "t2" } });
  await settled();
  boxes.length = 0;

  if (code === undefined) answer(PATH, {});
  else answer(PATH, { error: { code, message: "" } }, { status: 400 });
  answer("get/user/me", { sn_user_id: "a" });
  configure([{ promo_type: "brie", expire_time_secs: time() + 60 }]);
  // Only the first entry is restored, so t2 must be left whatever the answer is.
  const [first] = kept();
  if (first) globals.purchaseManager.restorePurchase(first);
  await settled();
  // Success, 400 and 310 remove t1, because trying again would bring nothing more. The other codes
  // leave it for another attempt. The removal alone doesn't use up the coupon: after 310 the
  // payment is gone and the coupon remains.
  expect(titles()).toEqual([title]);
  expect(kept().map(({ transaction }) => (transaction as typeof PAID.transaction).id)).toEqual(
    left,
  );
  // Only a purchase that has arrived has used up its coupon.
  expect(hasCouponFor("brie")).toBe(code !== undefined && code !== 400);
});
