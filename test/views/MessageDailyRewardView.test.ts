/*
 * Opens the daily chest against prepared server answers and reads what the box then says. The
 * helper makes a player who holds two credits and whose next reward time is long past, sets that
 * player in the Session and renders the box. A tap sends the claim, and the text changes once the
 * answer has been handled, which is why the tests wait for it. Toasts are collected in a list
 * shared by all tests.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Dispatcher, type ToasterConfig } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import { MessageDailyRewardView } from "#views/MessageDailyRewardView";
import { giveCatalogue } from "../catalogue";
import { textOf } from "../screen";
import { answer, requests } from "../server";

const toasters: (ToasterConfig | undefined)[] = [];
Dispatcher.on("ui.showToaster", ({ config }) => toasters.push(config));
// Links the event to the Session, so that user data announced through the Dispatcher can reach the
// player.
Dispatcher.on("session.updateUser", Session.updateUser);

function open(): { tap: () => void; read: () => string } {
  const model = new UserModel({
    sn_user_id: "wx_1",
    daily_reward_next_timestamp: 1,
    inventory: [{ item_id: 5, quantity: 2 }],
  });
  Session.setUser(model);
  const { element } = new MessageDailyRewardView({ model }).render();
  return {
    tap: () => element.querySelector<HTMLElement>(".chestImageContainer")?.click(),
    read: () => textOf(element) ?? "",
  };
}

beforeEach(() => {
  // The listener above holds on to this very array, so it is emptied in place and not replaced.
  toasters.length = 0;
  giveCatalogue({ stat: [{ item_id: 5, type: "prize_credit_stat_item", name: "Prize Credit" }] });
});
afterEach(() => Session.clearUser());

test("two taps open one chest, and credits lead to the King's Cart", async () => {
  answer("action/claimdailyreward", {
    items: { 0: { item_id: "prize_credit_stat_item", quantity: "1" } },
  });
  const { tap, read } = open();
  tap();
  // Read directly after the tap, before anything is awaited, while the answer is still
  // outstanding.
  expect(read()).toContain("Opening...");
  tap();
  await vi.waitFor(() => expect(read()).toContain("Prize Credit (1)"));
  // The second tap fell into the time of opening and must not send another claim.
  expect(requests).toHaveLength(1);
  // The toast shows 2, the amount in the bag, and not the 1 from the reply.
  expect(toasters).toMatchObject([{ quantity: 2, action: "Browse King's Cart" }]);
});

test("a chest that another device has opened", async () => {
  // A refusal with code 400 is told to the player as a reward already claimed, not as a failure.
  answer("action/claimdailyreward", { error: { code: 400, message: "No." } }, { status: 400 });
  const { tap, read } = open();
  tap();
  await vi.waitFor(() => expect(read()).toContain("You have already claimed"));
});

// The claim's own answer is unusable, so the player is fetched anew. The next reward time has
// moved far ahead, which shows that the claim went through, and the prize is the difference
// between the bags: 5 - 2 = 3.
test("after a lost answer the chest shows what is new in the bag", async () => {
  answer("action/claimdailyreward", "<h1>Oops</h1>", { status: 500 });
  answer("get/user/me", {
    sn_user_id: "wx_1",
    daily_reward_next_timestamp: 9_999_999_999,
    inventory: [{ item_id: 5, quantity: 5 }],
  });
  const { tap, read } = open();
  tap();
  await vi.waitFor(() => expect(read()).toContain("Prize Credit (3)"));
});

test("an empty chest opens like any other", async () => {
  // The list of items may be null; the box must still reach its opened text.
  answer("action/claimdailyreward", { items: null });
  const { tap, read } = open();
  tap();
  await vi.waitFor(() => expect(read()).toContain("You open your daily"));
});
