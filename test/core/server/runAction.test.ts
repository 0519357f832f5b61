/*
 * Checks what the player is told about an action, above all when its answer is lost. A reply leads
 * to success, and a refusal or failure to the action's own callbacks, a box or a general event.
 * Without a usable answer, runAction asks for the player's record until it shows that the deed was
 * done, wasn't done or can't be told. The session's user is shared: each test starts with a new
 * one, and the session.updateUser handler puts fetched records into it, where proofs and
 * comparisons find them.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { getPlayer } from "#core/player/getPlayer";
import { RESTClient } from "#core/RESTClient";
import { Session } from "#core/Session";
import { enterScreen } from "#core/screen/currentScreen";
import { fetchPlayer } from "#core/server/fetchPlayer";
import { PLAYER } from "#core/server/handshake";
import { type Action, runAction } from "#core/server/runAction";
import { UserModel } from "#models/UserModel";
import { giveCatalogue } from "../../catalogue";
import { boxes, boxText } from "../../screen";
import { answer, loseAnswer, requests, silence } from "../../server";

const failures = vi.fn();
/**
 * Takes the titles of message boxes and also what the callbacks of the cases push, so one list
 * shows who answered.
 */
const titles: unknown[] = [];

beforeEach(() => {
  Session.setUser(new UserModel());
  Dispatcher.on("ui.showMessageBox", ({ title }) => titles.push(title));
  Dispatcher.on("session.updateUser", record => Session.updateUser(record));
  // Removes what an earlier test has bound, such as api.failure, before the shared spy is bound
  // again.
  RESTClient.off();
  RESTClient.on("api.error", failures);
  titles.length = 0;
  failures.mockClear();
});
afterEach(() => {
  Dispatcher.off();
  Session.clearUser();
});

/**
 * Resolves when ended is called. The extra promise leaves a few more microtasks, so that what
 * runAction does straight after that call has had its turn.
 */
const run = (path: string, action: Parameters<typeof runAction>[1]) =>
  new Promise<void>(ended => runAction(path, { ...action, ended })).then(() => Promise.resolve());

test("the same thing is sent once at a time, while others go on", async () => {
  answer("action/arm/1", {});
  answer("action/arm/2", {});
  // The second call for the first path sends nothing, yet its ended must be called too, or this
  // would wait forever.
  await Promise.all([run("action/arm/1", {}), run("action/arm/1", {}), run("action/arm/2", {})]);
  expect(requests.map(({ path }) => path)).toEqual(["action/arm/1", "action/arm/2"]);
  // The first one is over, so the same path may be sent again.
  await run("action/arm/1", {});
  expect(requests).toHaveLength(3);
});

test("what differs in its fields alone is another action, and each tells whether it was done", async () => {
  answer("action/wheel", ({ fields }) => {
    if (fields.id === "2") loseAnswer();
    return {};
  });
  answer("get/user/me", {});
  vi.useFakeTimers();
  // Only the id differs between the spins. The first succeeds, the answer to the second is lost,
  // and the third repeats the first while that is under way, so it isn't sent and gives false.
  const spin = (id: number) => runAction("action/wheel", { data: { id }, failed: () => {} });
  const spins = Promise.all([spin(1), spin(2), spin(1)]);
  // A lost answer takes time to clear up, so the clock has to move before the results can be read.
  await vi.advanceTimersByTimeAsync(15_000);
  expect(await spins).toEqual([true, false, false]);
  const wheels = requests.filter(({ path }) => path === "action/wheel");
  expect(wheels.map(({ fields }) => fields.id)).toEqual(["1", "2"]);
});

// Code 400 is a refusal and goes to refusal or refused before failed. Code 500 is a failure, for
// which refusal speaks only with refusesAll, and code 100 isn't covered even by that. A failed
// that returns false doesn't keep "Hmm." from being shown. An undefined box means that the action
// had no answer of its own.
test.each([
  { code: 400, action: { refusal: "Hmm." }, box: "Hmm." },
  {
    code: 400,
    action: { refused: () => titles.push("refused"), failed: () => {} },
    box: "refused",
  },
  { code: 400, action: { failed: () => void titles.push("failed") }, box: "failed" },
  { code: 400, action: { refusal: "Hmm.", failed: () => false }, box: "Hmm." },
  {
    code: 500,
    action: { refused: () => {}, failed: () => void titles.push("failed") },
    box: "failed",
  },
  { code: 500, action: { refusal: "Hmm.", is_recoverable: true }, box: undefined },
  { code: 500, action: { refusal: "Hmm.", refusesAll: true }, box: "Hmm." },
  { code: 0, action: { refusal: "No.", refusesAll: true }, box: "No." },
  { code: 100, action: { refusesAll: true, is_recoverable: true }, box: undefined },
])("a failure with code $code is answered by $box", async ({ code, action, box }) => {
  answer("action/a", { error: { code, message: "no" } }, { status: 400 });
  await run("action/a", action);
  expect(titles[0]).toBe(box);
  // Either the action answers the failure itself or api.error is raised, not both.
  expect(failures).toHaveBeenCalledTimes(box ? 0 : 1);
});

// Once the player has left, a mere question tells neither its success nor its refusal. A claim may
// have changed something, so both are told.
test.each([
  { action: "get_library", told: [] },
  { action: "claim_reward", told: ["done", "Hmm."] },
])("a player who has gone elsewhere is told $told of $action", async ({ action, told }) => {
  answer("action/quest/a", {});
  answer("action/quest/b", { error: { code: 400, message: "no" } }, { status: 400 });
  for (const quest of ["a", "b"]) {
    const success = () => titles.push("done");
    const end = run(`action/quest/${quest}`, { data: { action }, refusal: "Hmm.", success });
    // Called before anything is awaited, so the screen changes while the action is under way.
    enterScreen({});
    await end;
  }
  expect(titles).toEqual(told);
});

test("a server that fails over an action takes nobody's screen away", async () => {
  // The spy is bound to api.error as well, so a count of 0 below covers both events.
  RESTClient.on("api.failure", failures);
  answer("action/a", "<h1>Oops</h1>", { status: 500 });
  answer("get/a", "<h1>Oops</h1>", { status: 500 });
  answer("get/user/me", {});
  await run("action/a", {});
  expect([titles, failures.mock.calls.length]).toEqual([["Hmm."], 0]);
  // The same broken page in reply to a path that is no action does raise an event.
  await run("get/a", {});
  expect(failures).toHaveBeenCalledTimes(1);
});

describe("after a lost answer", () => {
  const PUMP = "action/quest/queso_river";
  const GOLD = 7;
  const OTHER = 8;
  /** A player of the practice server's kind, before and after the pump was upgraded. */
  const before = {
    sn_user_id: "wx_me",
    num_linked_turns: 4,
    gold: 900,
    location_stats: { pump_level: 1, seconds_remaining: 60 },
    inventory: [{ item_id: GOLD, quantity: 800 }],
  };
  // The deed shows in three ways: the level goes from 1 to 2, the seconds from 60 to 20, and 200
  // of the item are gone. The gold stays at 900.
  const after = {
    ...before,
    location_stats: { pump_level: 2, seconds_remaining: 20 },
    inventory: [{ item_id: GOLD, quantity: 600 }],
  };
  // One thing and 50 gold more without a further turn, so a change in the bag needn't come from a
  // hunt or from the action.
  const friendsGift = { gold: 950, inventory: [{ item_id: GOLD, quantity: 801 }] };
  const friendsHunt = {
    num_linked_turns: 5,
    gold: 950,
  };

  // Stands for one call of success and no box. The other two endings are texts of the box.
  const DONE = "done";
  const NOT_DONE = "The connection was lost before it was done. Please try again.";
  const UNKNOWN =
    "The connection was lost, and nobody knows yet whether it was done. Have a look before you try again.";

  interface Case {
    /** What the server does of it, and how many seconds after it was asked. */
    doneAt?: number;
    /** The server answers nothing, and the game stops waiting. Otherwise the connection is cut. */
    isSilent?: boolean;
    /**
     * The hunt shows in each record the server gives, from the first one on.
     */
    hasHunt?: boolean;
    /** A friend sends gold and a thing. */
    hasGift?: boolean;
    /** The seconds in which the phone has no connection. */
    isGone?: number;
    /**
     * Added to the options of runAction, such as a bag or a proof. Its data replaces the usual
     * one.
     */
    action?: Action;
    /**
     * DONE or the full text of the box.
     */
    end: string;
  }

  // A hunt or gift in between can hide whether the action did anything, which ends as UNKNOWN
  // unless a proof or bag settles it. With a bag of { 7: -1 } the fall from 800 to 600 proves the
  // sale despite the hunt. With { 99: 1 } nothing of that kind is there, though the record has
  // changed, so it stays open.
  test.each<[string, Case]>([
    ["cut after the deed", { doneAt: 0, end: DONE }],
    ["cut before it", { end: NOT_DONE }],
    ["cut, with a slow server", { doneAt: 5, end: DONE }],
    ["that never comes, though it was done", { doneAt: 0, isSilent: true, end: DONE }],
    ["that never comes, and it was done 40 s late", { doneAt: 40, isSilent: true, end: DONE }],
    ["that never comes, and it wasn't done", { isSilent: true, end: NOT_DONE }],
    ["after the deed, with a friend's hunt", { doneAt: 0, hasHunt: true, end: UNKNOWN }],
    ["before it, with a friend's hunt", { hasHunt: true, end: UNKNOWN }],
    [
      "before it, with a friend's hunt and a proof that no hunt changes",
      { hasHunt: true, action: { proof: () => pumpLevel() === 2 }, end: NOT_DONE },
    ],
    [
      "after it, with a friend's hunt and such a proof",
      { doneAt: 0, hasHunt: true, action: { proof: () => pumpLevel() === 2 }, end: DONE },
    ],
    ["in a tunnel of two minutes, after the deed", { doneAt: 0, isGone: 120, end: DONE }],
    ["in a tunnel of two minutes, before it", { isGone: 120, end: NOT_DONE }],
    [
      "after a purchase, whose thing is there",
      { doneAt: 0, action: { bag: { [GOLD]: -200 } }, end: DONE },
    ],
    [
      "after a purchase, whose thing was opened at once",
      { doneAt: 0, action: { bag: { 99: 1 } }, end: UNKNOWN },
    ],
    [
      "after such a purchase, with a friend's hunt",
      { doneAt: 0, hasHunt: true, action: { bag: { 99: 1 } }, end: UNKNOWN },
    ],
    [
      "before a purchase, while something else came into the bag",
      { hasGift: true, action: { bag: { 99: 1 } }, end: NOT_DONE },
    ],
    ["before it, with a friend's gift", { hasGift: true, end: UNKNOWN }],
    ["after it, with a friend's gift that came first", { doneAt: 5, hasGift: true, end: DONE }],
    [
      "before a purchase, with a friend's gift of the same thing",
      { hasGift: true, action: { bag: { [GOLD]: 1 } }, end: UNKNOWN },
    ],
    [
      "before a sale, with a friend's gift of gold",
      { hasGift: true, action: { bag: { [OTHER]: -1 } }, end: NOT_DONE },
    ],
    [
      "after a sale, with a friend's hunt",
      { doneAt: 0, hasHunt: true, action: { bag: { [GOLD]: -1 } }, end: DONE },
    ],
    [
      "after it, if only the reply told what was found",
      { doneAt: 0, hasHunt: true, action: { bag: { [GOLD]: -1 }, read: () => ({}) }, end: UNKNOWN },
    ],
    [
      "of a mere question, with a friend's hunt",
      { hasHunt: true, action: { data: { action: "get_library" } }, end: NOT_DONE },
    ],
    [
      "of something that no record tells",
      {
        doneAt: 0,
        action: { proof: "none" },
        end: UNKNOWN.replace("Have a look before you", "It does no harm to"),
      },
    ],
  ])("%s the player reads what is true", async (_, { end, action, ...way }) => {
    giveCatalogue({});
    // Without doneAt the comparison with infinity never holds, so the server never does the deed.
    const { doneAt = Number.POSITIVE_INFINITY, isSilent, hasHunt, hasGift, isGone = 0 } = way;
    Session.setUser(new UserModel(before));
    vi.useFakeTimers();
    const start = Date.now();
    const seconds = () => (Date.now() - start) / 1000;
    answer(PUMP, isSilent ? silence : loseAnswer);
    // Worked out at each fetch, so it matters when the record is asked for: with doneAt 5 a fetch
    // at second 2 gives the old record and one at second 6 the new one. In the tunnel the fetch is
    // lost too.
    answer("get/user/me", () => {
      if (seconds() < isGone) loseAnswer();
      const isDone = seconds() >= doneAt;
      // The gift is left out once the deed is done, because its inventory would replace the one
      // from which 200 were taken.
      return {
        ...(isDone ? after : before),
        ...(hasHunt && friendsHunt),
        ...(hasGift && !isDone && friendsGift),
      };
    });
    const success = vi.fn();
    // The case's options come after the data and can replace it, as the one with get_library does.
    // The spy comes last and stays in place.
    const isDone = runAction(PUMP, { data: { action: "upgrade_pump" }, ...action, success });
    // Longer than the tunnel of 120 seconds, so that the asking is over in each case.
    await vi.advanceTimersByTimeAsync(200_000);
    // Whoever taps again meanwhile sends nothing a second time.
    expect(requests.filter(({ path }) => path === PUMP)).toHaveLength(1);
    // A box counts first. Without one, success must have run exactly once, otherwise this is false
    // and equals no ending.
    expect(boxText() || (success.mock.calls.length === 1 && DONE)).toBe(end);
    // For the caller an unknown ending is the same as not done: only DONE gives true.
    expect(await isDone).toBe(end === DONE);
    expect(boxes.length).toBe(end === DONE ? 0 : 1);
  });

  // Reads the session's player when called, so a proof built on it follows the fetched records.
  // The table above may use it because its proofs run only later.
  const pumpLevel = () => (getPlayer().get("location_stats") as { pump_level: number }).pump_level;

  test("a second tap on the same thing sends nothing until it is known", async () => {
    Session.setUser(new UserModel(before));
    answer(PUMP, silence);
    answer("get/user/me", before);
    vi.useFakeTimers();
    runAction(PUMP);
    await vi.advanceTimersByTimeAsync(30_000);
    // At 30 seconds the first action is still open, so this call gives false without sending
    // anything.
    expect(await runAction(PUMP)).toBe(false);
    // After 70 seconds in all the first one is settled as not done, and the next tap goes out as
    // the second request.
    await vi.advanceTimersByTimeAsync(40_000);
    expect(boxText()).toBe(NOT_DONE);
    runAction(PUMP);
    await vi.advanceTimersByTimeAsync(0);
    expect(requests.filter(({ path }) => path === PUMP)).toHaveLength(2);
    // Lets the second action run its course, so that it doesn't reach into the next test.
    await vi.advanceTimersByTimeAsync(100_000);
  });

  const upgrade = () => {
    // Remembers the level at the tap, so the proof asks for a change since then and not for a
    // fixed level.
    const level = pumpLevel();
    return runAction(PUMP, { proof: () => pumpLevel() !== level });
  };
  // The numbers are the seconds after the first tap at which the server does it and the player
  // tries again, and the last column holds the paths that the second tap asks for. At 25 seconds
  // the record is looked at first: if it was done at 18, that is enough, otherwise the action
  // follows. A player who has seen the new level wants another one, so it is sent straight away,
  // as it is after 90 seconds.
  test.each([
    ["isn't, when a slow server has done it since", 18, 25, false, [PLAYER]],
    ["is, when it still wasn't done", 99, 25, false, [PLAYER, PUMP]],
    ["is, when the player has seen that it was done, and wants more", 18, 25, true, [PUMP]],
    ["is at once, when no server does the first one any more", 99, 90, false, [PUMP]],
  ])("what is to be tried again %s sent again", async (_, doneAt, tryAt, hasSeen, asked) => {
    Session.setUser(new UserModel(before));
    vi.useFakeTimers();
    const start = Date.now();
    answer(PUMP, loseAnswer);
    answer(PLAYER, () => (Date.now() - start >= doneAt * 1000 ? after : before));
    upgrade();
    await vi.advanceTimersByTimeAsync(tryAt * 1000);
    // Even with the deed at second 18 the box says this, so the last look at the record came
    // before that.
    expect(boxText()).toBe(NOT_DONE);
    if (hasSeen) await fetchPlayer();
    // Empties the shared list in place, so that it holds only what the second tap sends.
    requests.length = 0;
    answer(PUMP, { user: after });
    expect(await upgrade()).toBe(true);
    expect(requests.map(({ path }) => path)).toEqual(asked);
  });

  test("what the reply would have told is told by what has come into the bag", async () => {
    giveCatalogue({ stat: [{ item_id: GOLD, type: "gold_leaf", name: "Gold Leaf" }] });
    // With an empty bag at the start, the whole 800 in the fetched record count as new. The
    // catalogue turns the item's id into the type that is expected below.
    Session.setUser(new UserModel({ ...before, inventory: [] }));
    answer(PUMP, loseAnswer);
    answer("get/user/me", { ...before, gold: 700 });
    const withoutReply = vi.fn();
    const success = vi.fn();
    await runAction(PUMP, { read: () => ({}), success, withoutReply });
    // success would need what read makes of a reply, and there is none, so withoutReply is called
    // in its place.
    expect(withoutReply).toHaveBeenCalledWith([["gold_leaf", 800]], false);
    expect(success).not.toHaveBeenCalled();
  });

  test("what was done only while the proof was on its way is in the player's record, too", async () => {
    Session.setUser(new UserModel(before));
    let isDone = false;
    answer(PUMP, loseAnswer);
    answer("get/user/me", () => (isDone ? after : before));
    // The proof itself changes what the server tells and then says yes. The record has to be
    // fetched after that, or the level would still be 1.
    await runAction(PUMP, { proof: async () => (isDone = true) });
    expect(pumpLevel()).toBe(2);
  });

  test("an answer that says nothing counts as lost", async () => {
    Session.setUser(new UserModel(before));
    answer(PUMP, []);
    answer("get/user/me", after);
    // read gives undefined, so the reply confirms nothing. The record then shows level 2, which
    // proves the deed and gives true.
    expect(await runAction(PUMP, { read: () => undefined })).toBe(true);
  });
});
