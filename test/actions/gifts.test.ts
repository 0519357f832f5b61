/*
 * Plays through sending and claiming gifts against a scripted server, and through the list of
 * recent friends that the device keeps. Where an answer is lost, the tests let a second source
 * decide: the count of gifts sent, the player's gold, or the list of gifts that still wait. What
 * the player is told is read from the boxes, and what was posted from the recorded requests.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { claimGift, sendGift } from "#actions/gifts";
import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { Gifts } from "#core/player/Gifts";
import { Session } from "#core/Session";
import type { UnclaimedGift } from "#models/GiftRecords";
import { UserModel } from "#models/UserModel";
import { giveCatalogue } from "../catalogue";
import { boxes } from "../screen";
import { answer, loseAnswer, requests } from "../server";

const brie = {
  type: "brie_cheese",
  qty: 3,
  giftIndex: 7,
  cost: {},
  title_id: 1,
  gift_of_the_day: false,
};
const SEND = "action/sendgift/wx_otto/7";
/**
 * Fetches of the player are left out, so that what remains is what the gift itself asked of the
 * server.
 */
const paths = () => requests.map(({ path }) => path).filter(path => path !== "get/user/me");

beforeEach(() => {
  giveCatalogue({});
  Dispatcher.trigger("session.logout");
  Session.setUser(new UserModel({ sn_user_id: "wx_me" }));
  answer("get/user/me", {});
});

test("a gift that arrives is told, without the server's full stop, and counts for today", async () => {
  answer("get/giftsent/me", [{ key: "wx_otto", count: 2 }]);
  answer(SEND, { requests: { success: 1, message: "Sent.." } });
  const sent = vi.fn();
  await sendGift("wx_otto", brie, sent);
  expect(sent).toHaveBeenCalledOnce();
  expect(boxes).toHaveLength(1);
  expect(JSON.stringify(boxes[0]?.title)).toContain("Sent.");
  // The message came as "Sent..", and one of its two stops has to go.
  expect(JSON.stringify(boxes[0]?.title)).not.toContain("Sent..");
  // The server's count stays at 2 throughout, so the third gift must have been added on the device
  // after the success.
  expect(Gifts.countSentTo("wx_otto")).toBe(3);
});

test.each([
  ["has arrived all the same", 1, true],
  ["never arrived", 0, false],
])("after a lost answer the server is asked whether the gift %s", async (_, count, hasArrived) => {
  // The first look finds no gifts to this friend; later looks find the array used up and get the
  // case's count, so 0 to 1 means that the gift arrived.
  const replies: unknown[] = [[]];
  answer("get/giftsent/me", () => replies.shift() ?? [{ key: "wx_otto", count }]);
  answer(SEND, loseAnswer);
  const sent = vi.fn();
  vi.useFakeTimers();
  const done = sendGift("wx_otto", brie, sent);
  await vi.advanceTimersByTimeAsync(15_000);
  expect(boxes).toHaveLength(1);
  // Closed before the promise is awaited, so that a call that waits for the player can't hang the
  // test.
  boxes[0]?.onClose?.();
  await done;
  // A lost answer must not lead to a second post, which could give the gift twice.
  expect(paths().filter(path => path === SEND)).toHaveLength(1);
  expect(sent).toHaveBeenCalledTimes(hasArrived ? 1 : 0);
});

// The count is 1 at each look and proves nothing, so the gold decides: 900 less the price of 500
// leaves 400 if the gift went out, and 900 if it didn't.
test.each([
  ["went out", 400, true],
  ["didn't", 900, false],
])("after midnight the price tells whether a gift %s", async (_, gold, isSent) => {
  Session.setUser(new UserModel({ sn_user_id: "wx_me", gold: 900 }));
  Dispatcher.on("session.updateUser", Session.updateUser);
  // Yesterday's one gift, or today's.
  answer("get/giftsent/me", [{ key: "wx_otto", count: 1 }]);
  answer("get/user/me", { sn_user_id: "wx_me", gold });
  answer(SEND, loseAnswer);
  const sent = vi.fn();
  vi.useFakeTimers();
  sendGift("wx_otto", { ...brie, cost: { gold_stat_item: 500 } }, sent);
  await vi.advanceTimersByTimeAsync(15_000);
  expect(sent).toHaveBeenCalledTimes(isSent ? 1 : 0);
});

test("a claim whose answer was lost counts when the gift no longer waits", async () => {
  const gift = { social_gift_hash: "a", claim_unique_hash: "b" } as UnclaimedGift;
  answer("action/claimgift/wx_me/a/b", loseAnswer);
  // Another gift still waits, so the list isn't empty; the hash "a" is missing from it, and that
  // counts as claimed.
  answer("get/unclaimedgifts/me/social_gift_hash", [{ social_gift_hash: "other" }]);
  expect(await claimGift(gift)).toBe(true);
  expect(boxes).toEqual([]);
});

test("why a gift can't be claimed is told over the list as it is now", async () => {
  const gift = { social_gift_hash: "a", claim_unique_hash: "b" } as UnclaimedGift;
  const message = "You have claimed it already.";
  answer("action/claimgift/wx_me/a/b", { error: { code: 400, message } }, { status: 400 });
  location.hash = "#/unclaimed_gifts/asc/1";
  const opened: string[] = [];
  Dispatcher.on("route.navigate", (address, options) => {
    // An address is noted while no box is up, which proves that the list is opened anew before the
    // message appears over it.
    if (options?.force && boxes.length === 0) opened.push(address);
    options?.opened?.();
  });
  expect(await claimGift(gift)).toBe(false);
  expect(opened).toEqual(["#/unclaimed_gifts/asc/1"]);
  expect(boxes).toMatchObject([{ title: "Hmm.", showCloseButton: true }]);
});

test("nine friends are remembered, each once and for each player apart", () => {
  const add = (snuid: string) => Gifts.addRecentFriend({ snuid, name: snuid });
  // Ten different friends are added and "4" comes twice: it moves to the front instead of standing
  // there again, and "1", the oldest, drops out as the tenth.
  for (const id of ["1", "2", "3", "4", "5", "6", "7", "8", "9", "10", "4"]) add(id);
  const remembered = () => Gifts.getRecentFriends().map(({ snuid }) => snuid);
  expect(remembered()).toEqual(["4", "10", "9", "8", "7", "6", "5", "3", "2"]);

  Dispatcher.trigger("session.starting");
  Session.setUser(new UserModel({ sn_user_id: "wx_other" }));
  expect(remembered()).toEqual([]);
  add("11");

  Dispatcher.trigger("session.starting");
  Session.setUser(new UserModel({ sn_user_id: "wx_me" }));
  // The first player's list has outlived the change of players, and "11" went to the other one's.
  expect(remembered()[0]).toBe("4");

  Dispatcher.trigger("session.starting");
  // A stored text that isn't valid JSON has to give an empty list, not an exception.
  Client.localStorage.setItem("FriendsController::RSFList:wx_me", "{oops");
  expect(remembered()).toEqual([]);
});
