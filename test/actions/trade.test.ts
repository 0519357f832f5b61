/*
 * Checks that a purchase without an answer is settled by looking at the player's record, and is
 * posted once however long that takes. BEFORE and AFTER are the two records that the server can
 * show: 900 gold, or 400 gold and the shield in the inventory. The clock is faked, and the session
 * takes over what is fetched.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { buy } from "#actions/trade";
import { Dispatcher, type LoaderOptions } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import { giveCatalogue } from "../catalogue";
import { boxes, boxText } from "../screen";
import { answer, loseAnswer, requests, silence } from "../server";

const SHIELD = 80;
const BEFORE = { sn_user_id: "wx_me", gold: 900 };
const AFTER = { ...BEFORE, gold: 400, inventory: [{ item_id: SHIELD, quantity: 1 }] };

beforeEach(() => {
  vi.useFakeTimers();
  giveCatalogue({});
  Session.setUser(new UserModel(BEFORE));
  Dispatcher.on("session.updateUser", Session.updateUser);
});

test.each([
  ["done after 40 s", 40, true, undefined],
  ["never done", Infinity, false, "lost before it was done. Please try again."],
])(
  "a purchase without an answer that is %s is told truly, and posted once",
  async (_, seconds, isDone, text) => {
    const start = Date.now();
    answer("action/purchase/80/1", silence);
    // The server's record changes with the faked clock: in the first case looks before 40 seconds
    // still show 900 gold. With Infinity the purchase never shows.
    answer("get/user/me", () => (Date.now() - start >= seconds * 1000 ? AFTER : BEFORE));
    const bought = vi.fn();
    const done = buy(SHIELD, 1, { success: bought });
    // The player gets no other try before it is known.
    await vi.advanceTimersByTimeAsync(39_900);
    // After 39.9 seconds neither a success nor a failure may be told, as the purchase could still
    // go through.
    expect([boxes.length, bought.mock.calls.length]).toEqual([0, 0]);
    await vi.advanceTimersByTimeAsync(25_000);
    expect(boxText()).toEqual(text ? expect.stringContaining(text) : "");
    // By now 64.9 seconds have passed, enough to find the purchase of second 40 or to give up.
    expect([await done, bought.mock.calls.length]).toEqual([isDone, isDone ? 1 : 0]);
    expect(requests.filter(({ path }) => path.startsWith("action/"))).toHaveLength(1);
  },
);

test.each<[string, object, string]>([
  ["has none: nothing was sent", loseAnswer, "lost before it was done. Please try again."],
  ["has one again: it was bought", AFTER, ""],
])("a phone that reports no network and %s", async (_, player, text) => {
  vi.spyOn(navigator, "onLine", "get").mockReturnValue(false);
  answer("action/purchase/80/1", loseAnswer);
  answer("get/user/me", player);
  buy(SHIELD, 1);
  // No time passes here: a phone that knows it is offline has to tell the outcome at once instead
  // of waiting as above.
  await vi.advanceTimersByTimeAsync(0);
  expect(boxText()).toEqual(text ? expect.stringContaining(text) : "");
});

test("after a lost answer the popup in which the player buys stays open", async () => {
  const loaders: LoaderOptions[] = [];
  Dispatcher.on("ui.showLoader", loader => loader && loaders.push(loader));
  answer("action/purchase/80/1", loseAnswer);
  answer("get/user/me", {});
  buy(SHIELD, 1, { isOnTop: true });
  await vi.advanceTimersByTimeAsync(15_000);
  // Loaders and boxes together come to three, and each has to lie on top, or it would take the
  // place of the popup.
  expect([...loaders, ...boxes].map(({ isOnTop }) => isOnTop)).toEqual([true, true, true]);
});
