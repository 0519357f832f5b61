import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Dispatcher, type ToasterConfig } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import { MessageDailyRewardView } from "#views/MessageDailyRewardView";
import { giveCatalogue } from "../catalogue";
import { textOf } from "../screen";
import { answer, requests } from "../server";

const toasters: (ToasterConfig | undefined)[] = [];

function open(): { tap: () => void; read: () => string } {
  const model = new UserModel({ sn_user_id: "wx_1", inventory: [{ item_id: 5, quantity: 2 }] });
  Session.setUser(model);
  const { element } = new MessageDailyRewardView({ model }).render();
  return {
    tap: () => element.querySelector<HTMLElement>(".chestImageContainer")?.click(),
    read: () => textOf(element) ?? "",
  };
}

beforeEach(() => {
  toasters.length = 0;
  giveCatalogue({ stat: [{ item_id: 5, type: "prize_credit_stat_item", name: "Prize Credit" }] });
  Dispatcher.on("ui.showToaster", ({ config }) => toasters.push(config));
});
afterEach(() => {
  Dispatcher.off();
  Session.clearUser();
});

test("two taps open one chest, and credits lead to the King's Cart", async () => {
  answer("action/claimdailyreward", {
    items: { 0: { item_id: "prize_credit_stat_item", quantity: "1" } },
  });
  const { tap, read } = open();
  tap();
  expect(read()).toBe("Opening...");
  tap();
  await vi.waitFor(() => expect(read()).toContain("Prize Credit (1)"));
  expect(requests).toHaveLength(1);
  expect(toasters).toMatchObject([{ quantity: 2, action: "Browse King's Cart" }]);
});

test("a chest that another device has opened", async () => {
  answer("action/claimdailyreward", { error: { code: 400, message: "No." } }, { status: 400 });
  const { tap, read } = open();
  tap();
  await vi.waitFor(() => expect(read()).toContain("You have already claimed"));
});

test("an empty chest opens like any other", async () => {
  answer("action/claimdailyreward", { items: null });
  const { tap, read } = open();
  tap();
  await vi.waitFor(() => expect(read()).toContain("You open your daily"));
});
