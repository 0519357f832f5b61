/*
 * Checks which records of the player are accepted and when the player is fetched. The list gold
 * takes the gold of each record sent out as session.updateUser, so it shows which ones came
 * through and in what order, and asked counts the fetches. RESTClient sets off a fetch through
 * player.outdated, to which catchUp is bound.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { playing } from "#core/player/playing";
import { RESTClient } from "#core/RESTClient";
import { catchUp, fetchPlayer } from "#core/server/fetchPlayer";
import { UserModel } from "#models/UserModel";
import { answer, loseAnswer, requests } from "../../server";

let gold: number[];

/** Answers a path only when the test says so. */
function later(path: string, reply: object) {
  let send = () => {};
  // A promise runs its executor at once, so send is already the resolving function when it is
  // returned.
  const sent = new Promise<object>(resolve => (send = () => resolve(reply)));
  answer(path, () => sent);
  return send;
}

const asked = () => requests.filter(({ path }) => path === "get/user/me").length;

beforeEach(() => {
  gold = [];
  playing.user = new UserModel();
  Dispatcher.on("session.updateUser", record => gold.push(Number(record.gold)));
  RESTClient.on("player.outdated", catchUp);
});
afterEach(() => {
  Dispatcher.off();
  RESTClient.off();
});

test("a record that was asked for before the newest is dropped, and the player fetched", async () => {
  const sendOld = later("action/old", { user: { gold: 1 } });
  answer("action/new", { user: { gold: 2 } });
  answer("get/user/me", { gold: 3 });
  RESTClient.post("action/old");
  await RESTClient.post("action/new").reply;
  // The older answer now comes last. Its gold of 1 must not appear: the list goes from 2 to the
  // fetched 3.
  sendOld();
  await vi.waitFor(() => expect(gold).toEqual([2, 3]));
  expect(asked()).toBe(1);
});

test("after a lost answer the player is fetched: at once or, if that fails too, with the next reply", async () => {
  let isConnected = false;
  // The connection is looked up when a request comes in, so setting isConnected later also changes
  // answers prepared before.
  const unlessLost = (reply: object) => () => {
    if (!isConnected) loseAnswer();
    return reply;
  };
  answer("action/travel/2", unlessLost({}));
  answer("get/user/me", unlessLost({ gold: 7 }));
  answer("get/news", {});
  RESTClient.post("action/travel/2", { error: () => {} });
  await vi.waitFor(() => expect(asked()).toBe(1));
  // The first fetch was lost as well, so no record has come in.
  expect(gold).toEqual([]);
  isConnected = true;
  await RESTClient.post("get/news").reply;
  await vi.waitFor(() => expect(gold).toEqual([7]));
  // Once a fetch has succeeded, another reply sets off none: the count stays at 2, one lost and
  // one answered.
  await RESTClient.post("get/news").reply;
  expect(asked()).toBe(2);
});

test("after a refusal the player is fetched, who may have gone on elsewhere, unless it brings them", async () => {
  const error = { code: 400, message: "You can't do that here." };
  answer("get/user/me", { gold: 5 });
  // The first refusal brings a user with gold 4 and needs no fetch. The second brings none, so the
  // player is fetched and gives 5.
  for (const user of [{ gold: 4 }, undefined]) {
    answer("action/quest/harbour", { error, user }, { status: 400 });
    await RESTClient.post("action/quest/harbour", { error: () => {} }).reply;
  }
  await vi.waitFor(() => expect(gold).toEqual([4, 5]));
  expect(asked()).toBe(1);
});

test("a login that has expired is told at once, other failures aren't", async () => {
  const told = vi.fn();
  RESTClient.on("api.failure", ({ code }) => told(code));
  // Both codes make the fetch fail, but only 100 is passed on as api.failure.
  for (const code of [30, 100]) {
    answer("get/user/me", { error: { code, message: "" } }, { status: 400 });
    await fetchPlayer();
  }
  expect(told.mock.calls).toEqual([[100]]);
});
