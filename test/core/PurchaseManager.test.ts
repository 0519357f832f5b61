import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { PurchaseManager } from "#core/PurchaseManager";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import { View } from "#ui/View";
import { giveCatalogue } from "../catalogue";
import { boxes, settled } from "../screen";
import { answer, requests } from "../server";

const phone = await vi.hoisted(() => import("../phone"));

const PATH = "action/completedonation";
const PAID = { id: "sku.brie", transaction: { id: "t1" } };

const titles = () => boxes.map(box => box.title);
const success = vi.fn();
const isFinished = () => phone.argumentsOf("Store.finish").length > 0;
const kept = () =>
  JSON.parse(Client.localStorage.getItem("PurchaseManager::Transactions") ?? '{"transactions":[]}')
    .transactions;

async function pay(): Promise<void> {
  Object.assign(Client.properties, { isAppNative: true, appStore: "apple" });
  new PurchaseManager().purchase({ externalSku: "sku.brie", additionalSuccessCallBack: success });
  phone.tell("Store.validate", PAID);
  await settled();
}

beforeEach(() => {
  phone.resetPhone();
  success.mockClear();
  giveCatalogue({ donation_rewards: [{ type: "brie", externalSku: "sku.brie", name: "Brie" }] });
  Session.setUser(new UserModel({ sn_user_id: "a", shield_expiry: 5 }));
  Dispatcher.on("session.updateUser", record => Session.updateUser(record));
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
  expect(onShield).toHaveBeenCalledTimes(1);
  expect(phone.argumentsOf("Store.acceptVerification")).toEqual([["sku.brie"]]);
  expect(isFinished()).toBe(false);
  expect(success).not.toHaveBeenCalled();

  phone.tell("Store.verified", PAID);
  expect(isFinished()).toBe(true);
  expect(success).toHaveBeenCalledTimes(1);
  expect(titles()).toEqual(["Purchase successful"]);
});

test.each([
  [400, "Could not reward items", true, 0],
  [301, "Could not reward items", true, 0],
  [30, "Could not reward items", true, 1],
  ["100", "Could not reward items", true, 1],
  [50, "Premium Shoppe Disabled", true, 0],
  [0, undefined, false, 0],
])("after the refusal %s: box %s, finished %s, kept %i", async (code, title, finished, count) => {
  answer(PATH, { error: { code, message: "" } }, { status: 400 });
  await pay();
  expect(titles()[0]).toBe(title);
  expect(isFinished()).toBe(finished);
  expect(kept()).toHaveLength(count);
  if (count) expect(kept()[0]).toMatchObject(PAID);
  expect(success).not.toHaveBeenCalled();
});

test("what the store gives up, because nobody answers, is kept before it ends", async () => {
  answer(PATH, "", { status: 502 });
  let numKept = -1;
  phone.answerCall("Store.finish", () => (numKept = kept().length));
  await pay();
  expect(phone.argumentsOf("Store.refuseVerification")).toHaveLength(1);
  expect([isFinished(), kept()]).toEqual([false, []]);

  phone.tell("Store.unverified", PAID);
  expect([isFinished(), numKept]).toEqual([true, 1]);
  expect(kept()[0]).toMatchObject(PAID);
  expect(titles()).toEqual(["Purchase error"]);
});

test("what the last run left open waits for the player and his first screen", async () => {
  Object.assign(Client.properties, { isAppNative: true, appStore: "apple" });
  Session.clearUser();
  new PurchaseManager();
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

test("a web page of the live game gives nothing away", async () => {
  Object.assign(Client.properties, { isAppNative: null });
  const isProduction = vi.spyOn(Client, "isProduction").mockReturnValue(true);
  new PurchaseManager().purchase({ externalSku: "sku.brie" });
  expect(requests).toEqual([]);

  isProduction.mockReturnValue(false);
  answer(PATH, {});
  new PurchaseManager().purchase({ externalSku: "sku.brie" });
  await settled();
  expect(titles()).toEqual(["Purchase successful"]);
});
