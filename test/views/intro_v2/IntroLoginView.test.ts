/*
 * Leads a new hunter through the instructor's four lines and on to the camp, with a server whose
 * answers come when the test wants them. Leaving the last line asks for an account and then for
 * its player, while the journey runs on a fake clock. The tests vary which of the two is over
 * first, let either request fail, and go back or close the view on the way. What counts at the end
 * is the route taken and whether a login is kept.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { Dispatcher, type MessageBoxOptions } from "#core/Dispatcher";
import { Hunters } from "#core/player/Hunters";
import { Session } from "#core/Session";
import { globals } from "#globals";
import { hasCompletedIntro } from "#utils/IntroV2Util";
import { IntroLoginView } from "#views/intro_v2/IntroLoginView";
import { giveCatalogue } from "../../catalogue";
import { boxes } from "../../screen";
import { answer, requests } from "../../server";

const GUEST = { sn_user_id: "wx_new", user_id: 7, num_active_turns: 0 };
const LINES = ["A new hunter", "The Kingdom", "I'm Rezuv", "Let's go"];

let view: IntroLoginView;
let routes: string[];
Dispatcher.on("route.navigate", address => routes.push(address));
// Runs at once, as nothing covers the page in these tests.
Dispatcher.on("ui.whenUncovered", run => run());

const tap = (selector: string) => view.element.querySelector<HTMLElement>(selector)?.click();
const line = () => view.element.querySelector(".line")?.textContent;
/**
 * The asynchronous kind lets promises settle between the timers, which the chain of requests
 * needs.
 */
const pass = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000);
const press = (box?: MessageBoxOptions) => box?.buttonCallback?.(() => {});
/**
 * Makes an answer that comes after so many seconds of the fake clock; `setTimeout` hands `reply`
 * on to `resolve`.
 */
const later = (seconds: number, reply: object) => () =>
  new Promise(resolve => setTimeout(resolve, seconds * 1000, reply));

/** Closes all messages of the instructor, and goes with him. */
function setOut(): void {
  // Three taps reach the last line and the fourth sets out.
  for (const _ of LINES) tap(".nextBtn");
}

beforeEach(() => {
  vi.useFakeTimers();
  giveCatalogue({ titles: [{ title_id: 1, type: "apprentice", display_order: 3 }] });
  routes = [];
  answer("login", { login_token: "new" });
  answer("get/user/me", GUEST);
  answer("get/settings", {});
  Session.clearUser();
  // The token of whoever played before. The request for a new account must not send it.
  Session.setLoginToken("old");
  view = new IntroLoginView().render();
});
afterEach(() => view.close());

test("the instructor's lines go forth and back, and before the first is the title", () => {
  for (const beginning of LINES) {
    expect(line()).toContain(beginning);
    if (beginning !== LINES[3]) tap(".nextBtn");
  }
  tap(".backBtn");
  tap(".backBtn");
  expect(line()).toContain(LINES[1]);
  tap(".backBtn");
  expect(routes).toEqual([]);
  tap(".backBtn");
  expect([routes, requests]).toEqual([["intro"], []]);
});

describe("on the way to the Meadow", () => {
  // A player who is there after 2 seconds still waits until about 7.5. One who needs 9 seconds is
  // in the camp at 10, not at once and not after another full journey.
  test.each([
    ["the player is there first", 2, 7.3, 7.5],
    ["the way is over first", 9, 9.8, 10],
  ])("%s", async (_case, seconds, tooEarly, arrival) => {
    answer("get/user/me", later(seconds, GUEST));
    setOut();
    await pass(tooEarly);
    expect(routes).toEqual([]);
    await pass(arrival - tooEarly);
    expect(routes).toEqual(["camp"]);
    expect(requests[0]).toMatchObject({ path: "login", fields: { create: "true" } });
    expect(requests[0]?.fields.login_token).toBeUndefined();
    expect([globals.loginToken, Session.isAnonymous(), hasCompletedIntro()]).toEqual([
      "new",
      true,
      false,
    ]);
  });

  test("a server that makes no accounts: the last line is there again, and Back only goes back", async () => {
    answer("login", { error: { code: 35 } }, { status: 400 });
    for (let time = 0; time < 2; time += 1) {
      // From the first line four taps would do, and in the second round one, yet there are five
      // each time. Two boxes after two rounds show that the surplus taps ask for nothing more.
      tap(".nextBtn");
      setOut();
      await pass(0.1);
    }
    expect(boxes.map(({ title, buttonText }) => [title, buttonText])).toEqual([
      ["Feature Unavailable", "OK"],
      ["Feature Unavailable", "OK"],
    ]);
    expect(line()).toContain(LINES[3]);
    // Going back must not leave a journey running that asks again or arrives later.
    const sent = requests.length;
    tap(".backBtn");
    expect(line()).toContain(LINES[2]);
    await pass(20);
    expect([requests.length, routes]).toEqual([sent, []]);
  });

  test.each([
    ["no account", "login"],
    ["an account, but no player", "get/user/me"],
  ])("%s: nothing is kept, and one can try again", async (_case, path) => {
    answer(path, { error: { code: 500 } }, { status: 500 });
    setOut();
    await pass(5);
    expect(boxes.map(({ title }) => title)).toEqual(["Something went wrong"]);
    expect([globals.loginToken, Session.getUser()]).toEqual([null, null]);

    answer("login", { login_token: "newer" });
    answer("get/user/me", GUEST);
    press(boxes[0]);
    // The journey begins anew, too.
    await pass(3);
    expect(routes).toEqual([]);
    await pass(5);
    expect([routes, globals.loginToken]).toEqual([["camp"], "newer"]);
  });

  test("the new hunter has none of the friends of whoever played before", () => {
    Hunters.keepFriends([{ snuid: "wx_ann", name: "Ann" }]);
    setOut();
    expect(Hunters.getFriends()).toBeUndefined();
  });

  // The account comes at once and the player after 3 seconds, but the view closes after 1. The
  // token already received has to go as well.
  test("a player who leaves on the way is not logged in, however late the account comes", async () => {
    answer("get/user/me", later(3, GUEST));
    setOut();
    await pass(1);
    view.close();
    await pass(20);
    expect([routes, globals.loginToken, Session.hasUser()]).toEqual([[], null, false]);
  });
});
