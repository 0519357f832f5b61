/*
 * Plays through the practice server's requests and checks both the replies and the player's record
 * afterwards. It covers form reading, refusals, hunts, logins, lost and late answers, a shifted
 * clock, events and payments. The usual course is to read the record, send a request and compare
 * it with a second reading. The third argument of `ask` steers the server for a test: it fixes a
 * hunt's outcome or seed, or loses or delays an answer. Time passes through `wait` alone, so sums
 * with seconds come out exactly.
 */
import { readFileSync, rmSync } from "node:fs";
import { join } from "node:path";
import { describe, expect, test } from "vitest";
import { encodeForm } from "#core/server/form";
import { PRACTICE } from "../../practice/account";
import { Form } from "../../practice/protocol";
import { ask, directory, getUser, restart, type User, wait } from "./player";

/**
 * Gives 0 when no bait is armed, since a null `bait_id` matches no item in the bag.
 */
const countBait = ({ trap, inventory }: User) =>
  inventory.find(entry => entry.item_id === trap.bait_id)?.quantity ?? 0;

test("a form reads as the client meant it", () => {
  const fields = {
    name: "Ann & <b>Bo</b> = 100 %",
    is_train: true,
    is_late: false,
    nothing: null,
    ids: ["7", "9"],
    settings: { 5: false, isOpenMapInvite: true },
  };
  // The form goes through its encoded text, so the ampersand, equals sign and percent sign in the
  // name must survive both directions.
  const form = new Form(encodeForm(fields).toString());
  expect(form.text("name")).toBe(fields.name);
  expect(["is_train", "is_late", "absent"].map(name => form.flag(name))).toEqual([
    true,
    false,
    false,
  ]);
  // Null and absent fields don't throw: as text the one reads as empty, and as a number the other
  // reads as 0.
  expect([form.text("nothing"), form.number("absent")]).toEqual(["", 0]);
  expect(form.list("ids")).toEqual(fields.ids);
  // Values inside a record stay text, so the false here comes back as a word, while `flag` turns a
  // field into a real boolean.
  expect(Object.fromEntries(form.record("settings"))).toEqual({
    5: "false",
    isOpenMapInvite: "true",
  });
});

test.each([
  ["no such path", "action/nonsense", {}, 35],
  ["no login", "get/user/me", { login_token: "" }, 100],
  ["another's id with a guessed secret", "get/user/me", { login_token: "wx_practice.guess" }, 100],
  ["a path for an id", "get/user/me", { login_token: "../wx_practice.practice" }, 100],
  ["a wrong password", "login", { account_name: PRACTICE.name, password: "wrong" }, 400],
  ["arming what they lack", "action/arm/weak_power_trinket", {}, 400],
  ["arming what is no part of a trap", "action/arm/flour_stat_item", {}, 400],
  ["a place that isn't there", "action/travel/9999", {}, 400],
  ["a place for a higher title", "action/travel/sunken_city", {}, 400],
  ["a second daily chest", "action/claimdailyreward", {}, 400],
])("refuses %s", async (_, path, fields, code) => {
  // The chest is taken here so that the last row asks for a second one. It has to come before the
  // first reading, or its reward would look like a change made by the refused request.
  await ask("action/claimdailyreward");
  const before = await getUser();
  expect((await ask(path, fields)).error?.code).toBe(code);
  // The whole record can be compared because the clock stands still between the two readings. It
  // is the practice player's record, even in the rows that send another login.
  expect(await getUser()).toEqual(before);
});

describe("a hunt", () => {
  test("uses up the bait, pays for the catch and is told in the journal", async () => {
    const before = await getUser();
    // The outcome is forced and the seed fixed, so there is a catch with loot to check on each
    // run.
    const { success, user } = await ask("action/turn/me", {}, "hunt=catchsuccessloot&seed=1");
    const { class_name, gold, points, mouse_id, loot_items } = user.trap.last_activity;
    expect([success, class_name]).toEqual([true, "active catchsuccessloot"]);
    expect(countBait(user)).toBe(countBait(before) - 1);
    // The journal's amounts go through `Number` before they are added, so that text among them
    // can't be joined on instead of summed.
    expect([user.gold, user.points]).toEqual([
      before.gold + Number(gold),
      before.points + Number(points),
    ]);
    // Looks up the mouse of this hunt in either record. It must be listed before the catch as
    // well: a missing entry would make `Number(undefined) + 1` NaN, and the comparison would fail.
    const countCatches = ({ mice }: User) =>
      mice.find(mouse => mouse.mouse_id === mouse_id)?.num_catches;
    expect(countCatches(user)).toBe(Number(countCatches(before)) + 1);
    expect(Object.keys(loot_items ?? {})).not.toEqual([]);
    const { entries } = await ask("get/journalentries/me", { limit: 72 });
    expect(entries?.[0]).toMatchObject({ models: { ModelMouse: mouse_id } });
  });

  // The horn needs 15 seconds between turns. After 14 a turn is refused with 1 second left, and
  // after one more it succeeds. With `horn=0` another turn succeeds in the same second, yet a
  // forced `linked` outcome is still refused and tells of 1 second to wait.
  test("waits for the horn, and the refusal tells who was quicker", async () => {
    const turn = (settings?: string) => ask("action/turn/me", {}, settings);
    expect((await turn("hunt=linked")).success).toBe(false);
    wait(14);
    const { success, user } = await turn();
    expect([success, user.next_activeturn_seconds]).toEqual([false, 1]);
    expect(user.trap.last_activity.class_name).toMatch(/^linked /);
    wait(1);
    expect((await turn("hunt=catchfailure")).success).toBe(true);
    expect((await turn("horn=0&hunt=catchfailure")).success).toBe(true);
    expect((await turn("horn=0&hunt=linked")).user.next_activeturn_seconds).toBe(1);
  });

  test("ends with the last bait, and arming another goes on", async () => {
    const forced = await ask("action/forceturn/200", {}, "hunt=catchfailure");
    const { user } = await ask("action/forceturn/200", {}, "hunt=catchfailure");
    // The second batch asks for 200 turns but stops when the bait is gone. With 30 pieces left
    // after the first batch, the count would rise by 30. A failed catch costs bait too.
    expect(user.num_active_turns).toBe(forced.user.num_active_turns + countBait(forced.user));
    expect([user.trap.bait_id, user.trap.bait_rating]).toEqual([null, 0]);
    // Lets the horn get ready, so that the refusal below comes from the missing bait and not from
    // the wait. The turn after arming succeeds at the same moment, so the refused one has not
    // started a new wait.
    wait(15);
    expect((await ask("action/turn/me")).success).toBe(false);
    await ask("action/arm/gouda_cheese");
    expect((await ask("action/turn/me", {}, "hunt=catchfailure")).success).toBe(true);
  });

  test("happens by itself while the player is away", async () => {
    // Read before the wait, so that it marks where the absence began. The half hour that follows
    // then brings three entries.
    const { last_passiveturn_timestamp } = await getUser();
    wait(1800);
    const { num_passive_entries } = await ask("action/turn/me", { last_passiveturn_timestamp });
    expect(num_passive_entries).toBe(3);
  });

  test("ends the same way with the same seed", async () => {
    const tell = async (seed: string) => {
      // Throws the player away so that both runs begin from a new one. The next request has to
      // make the folder again, or the cleanup after the test would fail on a missing path. The
      // clock doesn't move, so the activity's timestamp can be compared as well.
      rmSync(directory, { recursive: true });
      const { user } = await ask("action/forceturn/20", {}, `seed=${seed}`);
      return [user.gold, user.points, user.trap.last_activity];
    };
    const first = await tell("a");
    expect(await tell("a")).toEqual(first);
    expect(await tell("b")).not.toEqual(first);
  });
});

test("a restart goes on where the player was, and keeps no secret readable", async () => {
  // The name contains a step up the folder tree, yet the record is read further down from a file
  // directly in the folder, named after the player's id.
  const account = { account_name: "../Ann", password: "open sesame" };
  const { login_token = "" } = await ask("login", account);
  const { user } = await ask("action/turn/me", { login_token });

  restart();
  expect(await getUser("", login_token)).toEqual(user);
  // The same name and password lead back to the same player and don't found a second one, even on
  // the new server object.
  const again = await ask("login", account);
  expect((await getUser("", again.login_token)).sn_user_id).toBe(user.sn_user_id);
  const file = readFileSync(join(directory, `${user.sn_user_id}.json`), "utf8");
  for (const secret of [account.password, login_token]) expect(file).not.toContain(secret);

  await ask("logout", { login_token });
  expect((await ask("get/user/me", { login_token })).error?.code).toBe(100);
});

// The second column is the number of turns that count although the answer was lost. The lost
// answer isn't JSON, so `ask` rejects while parsing it. The retry sends the same settings and is
// answered this time. If the deed was done, the horn has just sounded and the retry is refused; if
// not, the retry is the first turn and succeeds.
test.each([
  ["after", 1],
  ["before", 0],
])("an answer is lost %s the deed, and the second try is answered", async (lost, numDone) => {
  const settings = `lost=${lost}&hunt=catchfailure`;
  const before = await getUser();
  await expect(ask("action/turn/me", {}, settings)).rejects.toThrow("JSON");
  expect((await getUser()).num_active_turns).toBe(before.num_active_turns + numDone);
  expect((await ask("action/turn/me", {}, settings)).success).toBe(numDone === 0);
});

test("a friend sounds the horn while an action waits to be done", async () => {
  const before = await getUser();
  // Not awaited on purpose: the next reading has to overtake this request while it is held back.
  // That reading shows the friend's turn already counted and the bait still armed.
  const asked = ask("action/disarm/brie_cheese", {}, "friend=1&late=0.05");
  const meanwhile = await getUser();
  expect(meanwhile.num_linked_turns).toBe(before.num_linked_turns + 1);
  expect(meanwhile.trap.bait_id).not.toBeNull();
  expect((await asked).user.trap.bait_id).toBeNull();
});

test("a page with its clock set to another day finds the player unchanged", async () => {
  const { user } = await ask("action/turn/me");
  wait(5);
  const day = 86_400;
  // The page's clock is a day behind, and so are the timestamps it gets. The time left is
  // unaffected: 15 seconds less the 5 that passed is 10. Reading without the setting then shows
  // the stored time as it was.
  const then = await getUser(`clock=${-day}`);
  expect(then.next_activeturn_seconds).toBe(10);
  expect(then.trap.last_activity.timestamp).toBe(Number(user.trap.last_activity.timestamp) - day);
  expect((await getUser()).last_activeturn_timestamp).toBe(user.last_activeturn_timestamp);
});

test("events are on as long as the page asks for them, and a voucher is claimed once", async () => {
  const settings = "event=zavir_chrome_bit:claim,jet_stream";
  const { event_data } = await getUser(settings);
  expect(Object.keys(event_data)).toEqual(["zavir_chrome_bit", "jet_stream"]);
  // The claims name no event themselves and still meet the one that the earlier `getUser` switched
  // on. The final `getUser` asks for none and finds none.
  expect((await ask("action/ronzachromebit")).user.event_data).toMatchObject({
    zavir_chrome_bit: { state: "complete" },
  });
  expect((await ask("action/ronzachromebit")).error?.message).toContain("no voucher");
  expect((await getUser()).event_data).toEqual({});
});

test.each([
  ["a phone's payment", { id: "practice-1", sku: "15sb_ios" }],
  ["a web page's test purchase", "15sb_ios"],
])("%s brings the goods", async (_, transaction) => {
  // Adds up the whole bag, so the 15 goods count whichever items they are, and nothing else may
  // come or go in the same request.
  const count = ({ inventory }: User) => inventory.reduce((sum, { quantity }) => sum + quantity, 0);
  const before = count(await getUser());
  const { user } = await ask("action/completedonation/", { source: "apple", transaction });
  expect(count(user) - before).toBe(15);
});
