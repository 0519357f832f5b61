import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { Client } from "#core/Client";
import { Dispatcher, type HuntRequest } from "#core/Dispatcher";
import { PurchaseManager } from "#core/PurchaseManager";
import { Session } from "#core/Session";
import { restorePurchase } from "#core/store/restorePurchase";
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

function startShop(): PurchaseManager {
  Object.assign(Client.properties, { isAppNative: true, appStore: "apple" });
  return (globals.purchaseManager = new PurchaseManager());
}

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
  Dispatcher.on("session.updateUser", record => Session.updateUser(record));
  Dispatcher.on("ui.whenUncovered", run => run());
});
afterEach(() => {
  Dispatcher.off();
  Session.clearUser();
});

test("the goods come before the transaction ends", async () => {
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
  answer(PATH, ...COMPLETED);
  answer("get/user/me", { sn_user_id: "a", shield_expiry: 9 });
  phone.tell("Store.validate", PAID);
  await settled();
  expect(Session.getUser()?.get("shield_expiry")).toBe(9);
  expect(phone.argumentsOf("Store.acceptVerification")).toEqual([["sku.brie"]]);
  phone.tell("Store.verified", PAID);
  expect(success).toHaveBeenCalledTimes(1);
});

test.each([
  [6777010, ["Purchase cancelled"]],
  [6777003, []],
])(
  "after the store's error %i the game says %j, and the next payment begins anew",
  (code, said) => {
    const manager = startShop();
    phone.tell("Store.error", { code });
    expect(titles()).toEqual([]);
    manager.purchase({ externalSku: "sku.brie", additionalSuccessCallBack: success });
    phone.tell("Store.error", { code });
    expect(titles()).toEqual(said);
    manager.purchase({ externalSku: "sku.brie" });
    phone.tell("Store.approved", PAID);
    // A purchase that is paid for goes on.
    phone.tell("Store.error", { code });
    phone.tell("Store.verified", PAID);
    expect(titles()).toEqual([...said, "Purchase successful"]);
    expect(success).not.toHaveBeenCalled();
  },
);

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
  Dispatcher.trigger("ui.leaveScreen");
  verify("sku.brie");
  expect(onBrie).toHaveBeenCalledTimes(1);
  expect(titles()).toEqual(["Purchase successful", "Purchase successful"]);
});

test("a payment that goes through during a hunt leaves the hunt in sight", async () => {
  answer(PATH, {});
  startShop().purchase({ externalSku: "sku.brie", success });
  Dispatcher.trigger("ui.openHunt", {} as HuntRequest);
  const onLoader = vi.fn();
  Dispatcher.on("ui.showLoader", onLoader);
  phone.tell("Store.validate", PAID);
  await settled();
  phone.tell("Store.verified", PAID);
  expect(onLoader).not.toHaveBeenCalled();
  expect(boxes).toMatchObject([{ title: "Purchase successful", replace: false }]);
});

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
  startShop().purchase({ externalSku: "sku.brie", isOnTop: true });
  phone.tell("Store.validate", PAID);
  await settled();

  const order = () => globals.purchaseManager.purchase({ externalSku: "sku.brie", isOnTop: true });
  order();
  phone.tell("Store.cancelled", { id: "sku.brie" });
  order();
  const next = { ...PAID, transaction: { id: "t2" } };
  phone.tell("Store.approved", next);
  phone.tell("Store.unverified", next);
  expect(titles()).toEqual(["Could not reward items", "Purchase cancelled", "Purchase error"]);
  const shown = [...onLoader.mock.calls.flat(), ...boxes];
  expect(shown.filter(({ isOnTop }) => !isOnTop)).toEqual([]);
});

test("a payment that the store gives up because the server doesn't answer is kept before it ends", async () => {
  answer(PATH, "", { status: 502 });
  let numKept = -1;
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
  phone.tell("Store.approved", PAID);
  const user = new UserModel({ sn_user_id: "a" });
  Session.setUser(user);
  Dispatcher.trigger("session.started", user);
  expect(phone.argumentsOf("Store.verify")).toEqual([]);

  Dispatcher.trigger("ui.gameContent", new View());
  await settled();
  expect(phone.argumentsOf("Store.verify")).toEqual([["sku.brie"]]);
});

test("what one player has paid for is not handed to the next one", async () => {
  Session.setUser(new UserModel({ sn_user_id: "wx_a", user_id: 1 }));
  const shop = startShop();
  shop.purchase({ externalSku: "sku.brie" });
  shop.purchase({ externalSku: "sku.brie" });
  Session.setUser(new UserModel({ sn_user_id: "b", user_id: 2 }));
  const second = { ...PAID, transaction: { id: "t2" } };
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
  Session.setUser(new UserModel({ sn_user_id: "a", user_id: 1 }));
  expect(kept()).toMatchObject([PAID, second]);
});

describe("of two players who order the same", () => {
  const FIRST = new UserModel({ sn_user_id: "wx_a", user_id: 1 });
  const SECOND = new UserModel({ sn_user_id: "wx_b", user_id: 2 });
  const refuse = () => phone.tell("Store.error", { code: 6777003 });
  const cancel = () => {
    phone.tell("Store.cancelled", { id: "sku.brie" });
    phone.tell("Store.error", { code: 6777010 });
  };
  const closeGame = () => void startShop();

  /** Who orders, and how it ends at once; otherwise the store decides later. */
  test.each([
    ["the first was refused", [FIRST, refuse, SECOND], SECOND],
    ["the first has cancelled", [FIRST, cancel, SECOND], SECOND],
    ["the first has closed the game", [FIRST, closeGame, SECOND], SECOND],
    ["the second was refused", [FIRST, SECOND, refuse], FIRST],
    ["the second has cancelled", [FIRST, SECOND, cancel], FIRST],
    ["the first was refused when ordering again", [FIRST, FIRST, refuse], FIRST],
  ])("whoever has paid gets the goods, though %s", async (_, steps, payer) => {
    startShop();
    for (const step of steps) {
      if (typeof step === "function") step();
      else {
        Session.setUser(step);
        globals.purchaseManager.purchase({ externalSku: "sku.brie" });
      }
    }
    boxes.length = 0;
    Session.setUser(payer === FIRST ? SECOND : FIRST);
    phone.tell("Store.approved", PAID);
    phone.tell("Store.validate", PAID);
    await settled();
    expect([requests, titles(), kept()]).toEqual([[], [], []]);
    Session.setUser(payer);
    expect(kept()).toMatchObject([PAID]);
  });

  test("the other one doesn't read that an order was cancelled", () => {
    Session.setUser(FIRST);
    startShop().purchase({ externalSku: "sku.brie" });
    Session.setUser(SECOND);
    cancel();
    expect(titles()).toEqual([]);
  });
});

test("whoever finds a purchase that an older version has kept can restore it", async () => {
  startShop();
  const old = { ...PAID, title: "Brie", price: "$1", date: "7/Sept/2021 9:05" };
  storeJSON("PurchaseManager::Transactions", { transactions: [old] });
  expect(kept()).toEqual([old]);
  answer(PATH, {});
  await restorePurchase(old);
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
  answer(PATH, { error: { code: 30, message: "" } }, { status: 400 });
  await pay();
  phone.tell("Store.validate", { ...PAID, transaction: { id: "t2" } });
  await settled();
  boxes.length = 0;

  if (code === undefined) answer(PATH, {});
  else answer(PATH, { error: { code, message: "" } }, { status: 400 });
  answer("get/user/me", { sn_user_id: "a" });
  configure([{ promo_type: "brie", expire_time_secs: time() + 60 }]);
  const [first] = kept();
  if (first) await restorePurchase(first);
  expect(titles()).toEqual([title]);
  expect(kept().map(({ transaction }) => (transaction as typeof PAID.transaction).id)).toEqual(
    left,
  );
  // Only a purchase that has arrived has used up its coupon.
  expect(hasCouponFor("brie")).toBe(code !== undefined && code !== 400);
});
