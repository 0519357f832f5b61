/*
 * Feeds the gift and friends screens with canned server replies, lets a controller open a screen,
 * and reads the element of the view that arrives through Dispatcher as "ui.gameContent". The
 * set-up before each test gives the catalogue, the player and the record of gifts already sent.
 * The chosen gift is state in Gifts that outlives a controller call, so a test selects one before
 * it asks for the friends.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { FriendsController } from "#controllers/FriendsController";
import { chooseGiftToSendBack, GiftsController } from "#controllers/GiftsController";
import { Dispatcher } from "#core/Dispatcher";
import { Gifts } from "#core/player/Gifts";
import { Session } from "#core/Session";
import type { SendableGift } from "#models/GiftRecords";
import { UserModel } from "#models/UserModel";
import type { View } from "#ui/View";
import { giveCatalogue } from "../catalogue";
import { textOf } from "../screen";
import { answer, requests } from "../server";

vi.mock("#views/GameView", () => ({ GameView: class {} }));

/**
 * The listener has to stand before show runs, since a view triggered during that call would
 * otherwise be missed and the promise would stay open.
 */
async function open(show: () => unknown): Promise<HTMLElement> {
  const shown = new Promise<View>(resolve => Dispatcher.once("ui.gameContent", resolve));
  show();
  return (await shown).render().element;
}

const gift = (type: string, more: Partial<SendableGift> = {}): SendableGift => ({
  type,
  qty: 1,
  giftIndex: 0,
  title_id: 1,
  cost: {},
  gift_of_the_day: false,
  ...more,
});

beforeEach(() => {
  const names = ["free", "empty", "paid", "mixed", "other", "noble"];
  giveCatalogue({
    bait: names.map((type, index) => ({ item_id: index + 1, type, name: type })),
    titles: [
      { title_id: 1, type: "novice", name: "Novice", display_order: 1 },
      { title_id: 2, type: "hero", name: "Hero", display_order: 2 },
    ],
  });
  Session.setUser(
    new UserModel({ sn_user_id: "wx_me", title_id: 1, gold: 900, gift_user_daily_send_limit: 15 }),
  );
  // The counts add up to 17, above the daily limit of 15, and the screen is expected to show 0
  // left, not -2. The key f3 also marks one friend as served today.
  answer("get/giftsent/me", [
    { key: "f3", count: 9 },
    { key: "x", count: 8 },
  ]);
});

test("gifts are free, paid, kept for a higher title, or not for sending here", async () => {
  answer("get/unclaimedgifts/me/social_gift_hash", []);
  answer("get/gift/all", [
    gift("free"),
    gift("empty", { cost: {} }),
    gift("paid", { cost: { gold_stat_item: 2500 } }),
    gift("mixed", { cost: { gold_stat_item: 5, other: 1 } }),
    gift("other", { cost: { other: 1 } }),
    gift("noble", { title_id: 2, cost: { gold_stat_item: 7 } }),
  ]);
  const element = await open(GiftsController.showSendGiftsList);
  const [waiting, free, paid] = [...element.querySelectorAll(".card")].map(textOf);
  expect(waiting).toBe("You have no more gifts to claim. View Gifts");
  expect(free).toContain("(You can send 0 more gifts today)");
  // "noble" costs gold, yet stands on the free card with the title it needs, because the player's
  // title is lower. Its button is the one disabled. "mixed" and "other" cost something besides
  // gold and appear nowhere.
  expect(free).toMatch(/free \(1\) Select empty \(1\) Select noble.*title of Hero.*Select$/);
  expect(paid).toMatch(/paid \(1\) Send Cost 2,500 Buy$/);
  expect(element.textContent).not.toMatch(/mixed|other/);
  expect(element.querySelectorAll(".selectButton.disabled")).toHaveLength(1);
});

test("friends come ten to a page, and those who have had a free gift today get none", async () => {
  const friends = Array.from({ length: 25 }, (_, index) => ({
    snuid: `f${index}`,
    name: `F${index}`,
  }));
  answer("get/friends/me/sn_user_id,name", friends);
  const show = (page: number) => open(() => FriendsController.showFriendsListForGifting(page));
  const links = (element: HTMLElement) =>
    [...element.querySelectorAll(".pages a")].map(link => link.getAttribute("href"));

  Gifts.select(gift("free"));
  // Pages count from 1, and 0 opens the first. Of 25 friends the third page holds the last 5.
  const first = await show(0);
  expect(links(first)).toEqual(["#/gifts/send/2"]);
  expect(textOf(first.querySelectorAll(".side")[3])).toBe("Sent");
  const last = await show(3);
  expect([last.querySelectorAll(".sendButton").length, ...links(last)]).toEqual([
    5,
    "#/gifts/send/2",
  ]);
  expect(requests.filter(({ path }) => path.startsWith("get/friends"))).toHaveLength(1);

  // The price is one above the player's 900 gold, so all ten buttons are disabled. f3 has a button
  // again: the daily record holds back free gifts only.
  Gifts.select(gift("paid", { cost: { gold_stat_item: 901 } }));
  const tooDear = await show(1);
  expect(tooDear.querySelectorAll(".sendButton.disabled")).toHaveLength(10);
});

test("where all gifts of the last page are claimed, the first page follows", async () => {
  answer("get/giftclaimed/me", { claim_limit: 10, claim_count: 10 });
  answer("get/unclaimedgifts/me/social_gift_hash", [{ social_gift_hash: "a" }]);
  answer("get/unclaimedgifts/me", []);
  const moved = vi.fn();
  Dispatcher.on("route.navigate", moved);
  await GiftsController.showClaimGiftsList({ order: "desc", page: "2" });
  expect(moved.mock.calls.map(([address]) => address)).toContain("unclaimed_gifts/desc/1");
});

test("without a chosen gift the way leads to choosing one", () => {
  // Drops the gift that an earlier test selected; with one chosen, the friends would be listed
  // instead.
  Dispatcher.trigger("session.logout");
  const moved = vi.fn();
  Dispatcher.once("route.navigate", moved);
  FriendsController.showFriendsListForGifting(1);
  expect(moved.mock.calls[0]?.[0]).toBe("gifts/list");
});

// The 1 passed below is the item_id of "free". In the second row the first match costs gold, which
// settles the answer as undefined although a free one follows.
test.each<[string, SendableGift[], string | undefined]>([
  ["the same thing", [gift("empty"), gift("free")], "free"],
  [
    "nothing, if the same costs gold",
    [gift("free", { cost: { gold_stat_item: 1 } }), gift("free")],
    undefined,
  ],
  ["else the gift of the day", [gift("empty"), gift("paid", { gift_of_the_day: true })], "paid"],
  ["or nothing", [gift("empty")], undefined],
])("sent back: %s", (_, gifts, type) => {
  expect(chooseGiftToSendBack(gifts, 1)?.type).toBe(type);
});
