/*
 * Follows a sounded horn from the request to what the hunt screen tells, including answers that
 * are late, lost or overtaken. The handler of ui.openHunt runs ask() and keeps its promise in
 * `reply`, which sound() awaits and shortens to the mouse, whether the player hunted, and whether
 * the horn may sound again. Time is faked, so waits of up to a minute pass at once as long as the
 * test moves the clock itself.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { soundHorn } from "#actions/soundHorn";
import { Dispatcher, type HornReply } from "#core/Dispatcher";
import { RESTClient } from "#core/RESTClient";
import { Session } from "#core/Session";
import { catchUp, fetchPlayer } from "#core/server/fetchPlayer";
import { getLastActivity } from "#models/HuntOutcome";
import { UserModel } from "#models/UserModel";
import * as IntroV2Util from "#utils/IntroV2Util";
import { answer, loseAnswer, requests, silence } from "../server";

const sn_user_id = "wx_1";
/**
 * The record before the horn: a hunt shows by its last_activeturn_timestamp, which rises from 1
 * here to 2 in hunt().
 */
const OLD = {
  sn_user_id,
  gold: 1,
  last_activeturn_timestamp: 1,
  trap: { last_activity: { class_name: "active catchsuccess", mouse: "Old" } },
};
const hunt = (mouse: string, kind = "active") => ({
  ...OLD,
  gold: 2,
  last_activeturn_timestamp: 2,
  next_activeturn_seconds: 900,
  trap: { last_activity: { class_name: `${kind} catchsuccess`, mouse } },
});

let user: UserModel;
let reply: Promise<HornReply | string | undefined> | undefined;

beforeEach(() => {
  vi.useFakeTimers();
  user = new UserModel(OLD);
  Session.setUser(user);
  Dispatcher.on("session.updateUser", record => Session.updateUser(record));
  Dispatcher.on("ui.openHunt", ({ ask }) => (reply = ask()));
  RESTClient.on("player.outdated", catchUp);
});
afterEach(async () => {
  // What is still waiting gets its time while the handlers are in place, so that it can't run into
  // the next test.
  await vi.advanceTimersByTimeAsync(20_000);
  Dispatcher.off();
  RESTClient.off();
  Session.clearUser();
});

/** Sounds the horn. Resolves to the mouse that came, or to what the player reads instead. */
async function sound(meanwhile = async () => {}): Promise<unknown> {
  soundHorn("Widget:iOS");
  // Moves the clock by nothing, which lets promises and timers that are due run; `meanwhile` then
  // finds the horn already on its way.
  await vi.advanceTimersByTimeAsync(0);
  await meanwhile();
  await vi.advanceTimersByTimeAsync(60_000);
  const told = await reply;
  // A text for the player, or undefined when the screen has nothing to tell, is handed on as it
  // is.
  if (typeof told !== "object") return told;
  const { isHunted, hunter } = told;
  return [getLastActivity(hunter.getTrap()).mouse, isHunted, hunter.isActiveTurnAllowed()];
}

test("the hunt is announced when the player's record is in", async () => {
  vi.spyOn(IntroV2Util, "hasPurchasedTrap").mockReturnValue(true);
  vi.spyOn(IntroV2Util, "usesTrainingTrap").mockReturnValue(false);
  answer("action/turn/me", { success: true, user: hunt("Grey") });
  const announced = vi.fn();
  // The gold is read at the moment of the announcement. The mock keeps a reference to the player,
  // so reading it afterwards would also give 2 if the record had come too late.
  Dispatcher.on("user.hornSuccess", player => announced(player, player.get("gold")));
  soundHorn("Widget:iOS");
  await vi.advanceTimersByTimeAsync(100);
  expect(announced.mock.calls).toEqual([[user, 2]]);
  expect(requests[0]?.fields.client_id).toBe("Widget:iOS");
  expect(IntroV2Util.hasCaughtStrongMouse()).toBe(true);
});

test.each([
  ["the mouse got away", "catchfailure", false],
  ["the training trap is back in its place", "catchsuccess", true],
])("the Steel Mouse isn't caught yet: %s", async (_, outcome, isTraining) => {
  vi.spyOn(IntroV2Util, "hasPurchasedTrap").mockReturnValue(true);
  vi.spyOn(IntroV2Util, "usesTrainingTrap").mockReturnValue(isTraining);
  const record = hunt("Grey");
  // Just the outcome is replaced; the rest of the hunt stays, so the mouse is still told although
  // it got away.
  record.trap.last_activity.class_name = `active ${outcome}`;
  answer("action/turn/me", { success: true, user: record });
  expect(await sound()).toEqual(["Grey", true, false]);
  expect(IntroV2Util.hasCaughtStrongMouse()).toBe(false);
});

test("a hunt that a younger reply has overtaken is told all the same, and the newest record holds", async () => {
  let send = () => {};
  // Holds back the horn's answer until send() is called.
  const turn = new Promise(resolve => {
    send = () => resolve({ success: true, user: hunt("Grey") });
  });
  answer("action/turn/me", () => turn);
  const told = await sound(async () => {
    // The order makes the race: a fetch asked after the horn is answered first with the old
    // record, then the horn's own answer arrives with 2 gold. The record that can be fetched by
    // then has 3 gold, and this one has to hold in the end.
    answer("get/user/me", OLD);
    await fetchPlayer();
    answer("get/user/me", { ...hunt("Grey"), gold: 3 });
    send();
  });
  expect(told).toEqual(["Grey", true, false]);
  expect([user.get("gold"), getLastActivity(user.getTrap()).mouse]).toEqual([3, "Grey"]);
});

// The fetched record decides: a newer turn of the kind "active" is the player's own hunt, a
// "linked" one is a friend's, and an unchanged timestamp means no hunt. If that fetch is lost as
// well, the player is told that nobody knows.
test.each([
  ["the hunt was made", hunt("Grey"), ["Grey", true, false]],
  ["a friend was quicker", hunt("Grey", "linked"), ["Grey", false, false]],
  ["no hunt was made", OLD, expect.stringContaining("Nobody has heard your horn yet")],
  ["nobody can tell", loseAnswer, expect.stringContaining("Nobody knows yet")],
])("a lost answer: %s", async (_, record, told) => {
  answer("action/turn/me", loseAnswer);
  answer("get/user/me", record);
  expect(await sound()).toEqual(told);
});

test("a horn in a dead zone holds nobody for longer than half a minute", async () => {
  for (const path of ["action/turn/me", "get/user/me"]) answer(path, silence);
  const told = vi.fn();
  soundHorn();
  await vi.advanceTimersByTimeAsync(100);
  // Not awaited, since the promise can't settle before the faked clock moves on; the mock shows
  // whether it did within the 30 seconds.
  reply?.then(told);
  await vi.advanceTimersByTimeAsync(30_000);
  expect(told).toHaveBeenCalledWith(expect.stringContaining("Nobody knows yet"));
});

test("a game that is down says so", async () => {
  const fail = vi.fn();
  RESTClient.on("api.failure", fail);
  for (const path of ["action/turn/me", "get/user/me"])
    answer(path, "<h1>502</h1>", { status: 502 });
  expect(await sound()).toBeUndefined();
  // Both paths fail with 502, yet the failure is announced once, and the screen gets no text of
  // its own.
  expect(fail).toHaveBeenCalledOnce();
});

test("a hunt of which the game has learned before its answer was lost is found", async () => {
  // This answer never comes. The hunt reaches the session through the fetch made in the meantime,
  // and has to be recognised from there.
  answer("action/turn/me", () => new Promise(() => {}));
  answer("get/user/me", hunt("Grey"));
  expect(await sound(async () => void (await fetchPlayer()))).toEqual(["Grey", true, false]);
});
