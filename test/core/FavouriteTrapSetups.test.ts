/*
 * Exercises the saved trap setups from two sides: the upload of old setups kept on the device, and
 * the changes a player makes to slots on the server. Each test puts a record into the session's
 * user, scripts the server's answers by path and then reads `requests` and `boxes`. The user is
 * shared state, set before and cleared after each test. Changes form a queue, so the tests control
 * when an answer arrives and who is logged in at that moment.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { FavouriteTrapSetups } from "#core/FavouriteTrapSetups";
import { Session } from "#core/Session";
import { TrapModel } from "#models/TrapModel";
import { UserModel } from "#models/UserModel";
import { giveCatalogue } from "../catalogue";
import { boxes, settled } from "../screen";
import { answer, loseAnswer, requests } from "../server";

const KEY = "a:FavouriteTrapSetupUtil::data";
/**
 * The list index is the slot: A belongs to slot 0, C to slot 2, and the null leaves slot 1 out. C
 * has no `trinket_id` at all, which must be sent like a null one, as an empty field.
 */
const OLD = {
  currentFavourite: 1,
  setups: [{ weapon_id: 1, trinket_id: null, name: "A" }, null, { weapon_id: 2, name: "C" }],
};

/**
 * Starts one round of the upload and tells whether the record has left the device. False means
 * that at least one setup still waits for an answer.
 */
async function upload(): Promise<boolean> {
  FavouriteTrapSetups.removeLocalStorage();
  await settled();
  return Client.localStorage.getItem(KEY) === null;
}

beforeEach(() => {
  Session.setUser(new UserModel({ sn_user_id: "a" }));
});
afterEach(() => Session.clearUser());

test.each([
  ["taken", {}, 200],
  ["refused", { error: { code: 400, message: "No such weapon." } }, 400],
])(
  "an old setup leaves the device when the server has %s it, and not before",
  async (_, reply, status) => {
    Client.localStorage.setItem(KEY, JSON.stringify(OLD));
    answer("action/trapfavourite", loseAnswer);
    expect(await upload()).toBe(false);
    // Slot 0 gets its answer and slot 2 loses it. The record must therefore shrink to slot 2,
    // which the last round proves by sending nothing else. A refusal counts as an answer here, or
    // a setup that the server rejects would be sent for ever.
    answer("action/trapfavourite", ({ fields }) => (fields.slot === "2" ? loseAnswer() : reply), {
      status,
    });
    expect(await upload()).toBe(false);
    requests.length = 0;
    answer("action/trapfavourite", reply, { status });
    expect(await upload()).toBe(true);
    expect(requests.map(({ fields }) => [fields.slot, fields.name, fields.trinket_id])).toEqual([
      ["2", "C", ""],
    ]);
  },
);

test("a record that can't be read stays and sends nothing", async () => {
  Client.localStorage.setItem(KEY, "{");
  expect(await upload()).toBe(false);
  expect(requests).toEqual([]);
});

/**
 * Skin 3 belongs to weapons of type "net", such as weapon 1. Weapon 2 is a "tub", so a change to
 * it has to drop the skin.
 */
const NET = { weapon_id: 1, base_id: null, trinket_id: null, skin_id: 3, bait_id: null };

/** Takes in a record as a reply does. */
const tell = (sent: object) => {
  const user = Session.getUser();
  user?.set(user.parse(sent));
};

/** A player who owns four slots. The second one holds a setup. Empty ones come in three ways. */
function savedSetup(): void {
  giveCatalogue({
    weapon: [
      { item_id: 1, type: "net" },
      { item_id: 2, type: "tub" },
    ],
    skin: [{ item_id: 3, type: "silk", component_type: "net" }],
  });
  // Slot 0 is null, slot 2 is an empty object and slot 3 is missing though the limit is 4. All
  // three must count as free.
  tell({
    trap_favourite: {
      favourite_traps: { 0: null, 1: { ...NET, name: "A" }, 2: {} },
      current_favourite: 0,
      max_trap_favourite_slots: 4,
    },
  });
}

const SET = { action: "set", slot: "1", is_current_favourite: "false" };
const SENT = { weapon_id: "1", base_id: "", trinket_id: "", skin_id: "3", bait_id: "", name: "A" };

test.each<[string, () => void, object | undefined]>([
  [
    "what is armed",
    () => FavouriteTrapSetups.add(0, new TrapModel({ weapon_id: 2 }), ""),
    {
      ...{ action: "set", slot: "0", is_current_favourite: "true", name: "Trap Setup 1" },
      ...{ weapon_id: "2", base_id: "", trinket_id: "", skin_id: "", bait_id: "" },
    },
  ],
  ["an empty name", () => FavouriteTrapSetups.setSetupName(1, ""), { ...SET, ...SENT, name: "" }],
  [
    "a weapon, without the other one's skin",
    () => FavouriteTrapSetups.updateSetupItem(1, "weapon", 2),
    { ...SET, ...SENT, weapon_id: "2", skin_id: "" },
  ],
  [
    "a cheese",
    () => FavouriteTrapSetups.updateSetupItem(1, "bait", 9),
    { ...SET, ...SENT, bait_id: "9" },
  ],
])("saves %s", async (_what, save, expected) => {
  savedSetup();
  answer("action/trapfavourite", {});
  save();
  await vi.waitFor(() => expect(requests).toHaveLength(1));
  expect(requests[0]?.fields).toMatchObject(expected ?? {});
});

test("changes go out one after another; one that fails says so and holds up none", async () => {
  savedSetup();
  const done = vi.fn();
  answer("action/trapfavourite", ({ fields }) => {
    if (fields.action === "delete") throw new Error("no connection");
    return {};
  });
  answer("get/user/me", {});
  vi.useFakeTimers();
  FavouriteTrapSetups.deleteTrap(1, { success: done });
  FavouriteTrapSetups.setCurrentFavourite(1, { success: () => done("current") });
  await vi.advanceTimersByTimeAsync(15_000);
  // Only the second change reports success. The failed delete must neither call its callback nor
  // block the change behind it.
  expect(done.mock.calls).toEqual([["current"]]);
  expect(boxes.map(({ title }) => title)).toEqual(["Not saved"]);
});

// When the answer is lost, the player's record decides. If slot 1 is gone from it, the delete did
// arrive and counts as done; if the setup is still there, the player reads "Not saved".
test.each([
  { favourite_traps: {}, isDone: true },
  { favourite_traps: { 1: { ...NET, name: "A" } }, isDone: false },
])("a lost answer and a friend's hunt: done is $isDone", async ({ favourite_traps, isDone }) => {
  savedSetup();
  tell({ trap_favourite: { favourite_traps: { 1: { ...NET, name: "A" } } } });
  answer("action/trapfavourite", () => {
    throw new Error("no connection");
  });
  // The fetched record reaches the user through this event, so the test has to listen in place of
  // the game.
  Dispatcher.on("session.updateUser", tell);
  answer("get/user/me", { num_linked_turns: 5, trap_favourite: { favourite_traps } });
  vi.useFakeTimers();
  const waits: (boolean | undefined)[] = [];
  Dispatcher.once("ui.showLoader", loader => waits.push(loader?.isOnTop));
  const deleted = FavouriteTrapSetups.deleteTrap(1, { isOnTop: true });
  await vi.advanceTimersByTimeAsync(15_000);
  Dispatcher.off("session.updateUser", tell);
  expect(await deleted).toBe(isDone);
  // Otherwise the wait would close the popup in which the player has tapped.
  expect(waits).toEqual([true]);
  expect(boxes.map(({ title }) => title)).toEqual(isDone ? [] : ["Not saved"]);
});

test("a change that still waits never reaches the setups of the next hunter", async () => {
  savedSetup();
  // The promise's executor runs at once and puts its `resolve` here, so the test can hold back the
  // first answer until the player has changed.
  let send = (_reply: object) => {};
  answer("action/trapfavourite", () => new Promise(resolve => (send = resolve)));
  const ended = vi.fn();
  FavouriteTrapSetups.setSetupName(1, "B");
  FavouriteTrapSetups.deleteTrap(1, { ended });
  await vi.waitFor(() => expect(requests).toHaveLength(1));
  Session.setUser(new UserModel({ sn_user_id: "b" }));
  send({});
  await vi.waitFor(() => expect(ended).toHaveBeenCalled());
  // The delete was queued for player a and is dropped when b has taken over. Its `ended` still
  // runs, so whoever waits for it isn't left hanging.
  expect(requests).toHaveLength(1);
});

test("a slot is free when it holds nothing; without a record there are three", () => {
  expect(FavouriteTrapSetups.getMaxSetups()).toBe(3);
  expect(FavouriteTrapSetups.findFreeSlot()).toBe(0);
  savedSetup();
  expect(FavouriteTrapSetups.getCurrentFavourite()).toBe(0);
  expect(FavouriteTrapSetups.findFreeSlot()).toBe(0);
  expect([0, 1, 2, 3].map(slot => FavouriteTrapSetups.get(slot)?.name)).toEqual([
    undefined,
    "A",
    undefined,
    undefined,
  ]);
  // Both slots of two are taken, so none is free. A null favourite must read as undefined, because
  // 0 is a real slot.
  tell({
    trap_favourite: {
      favourite_traps: { 0: { ...NET, name: "B" }, 1: { ...NET, name: "A" } },
      current_favourite: null,
      max_trap_favourite_slots: 2,
    },
  });
  expect(FavouriteTrapSetups.getCurrentFavourite()).toBeUndefined();
  expect(FavouriteTrapSetups.findFreeSlot()).toBeUndefined();
});
