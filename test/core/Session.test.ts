/*
 * Checks the life of a login: the token and the player's record that it brings, account
 * connections, reminders, the widget's seed, native messages and the logout that ends it all. Most
 * tests call logIn first, which relies on the record that beforeEach has set as the answer, then
 * change an answer of the server or the phone and look at the boxes, requests, storage and
 * globals. Session and the stored tokens outlive a test, so afterEach clears them.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { connectToApple, connectToFacebook } from "#actions/connect";
import { wexholtLogin } from "#actions/logIn";
import { Client } from "#core/Client";
import { Dispatcher, type MessageBoxOptions } from "#core/Dispatcher";
import { HelpShiftManager } from "#core/HelpShiftManager";
import { Session } from "#core/Session";
import { readLoginToken } from "#core/server/loginToken";
import { globals } from "#globals";
import { time } from "#utils/DateUtil";
import { giveCatalogue } from "../catalogue";
import { boxes, settled } from "../screen";
import { answer, requests } from "../server";

/**
 * The phone helper has to be loaded before the core modules are evaluated, hence the hoisted
 * import.
 */
const phone = await vi.hoisted(() => import("../phone"));

const RECORD = { sn_user_id: "wx_1", user_id: 7, name: "Willa", gold: 5 };
const TOKEN_KEY = "Session::loginToken";

const titles = () => boxes.map(box => box.title);
const latestBox = () => boxes.at(-1) as MessageBoxOptions;
const raise = (event: string) => document.dispatchEvent(new Event(event));

/**
 * After this, the token is "secret" and the player is the one of RECORD, with 5 gold, unless the
 * test has set another answer for get/user/me.
 */
async function logIn(): Promise<void> {
  answer("login", { login_token: "secret" });
  answer("get/settings", {});
  wexholtLogin("willa", "cheese", {});
  await settled();
}

beforeEach(() => {
  phone.resetPhone();
  giveCatalogue({});
  Object.assign(Client.properties, { isAppNative: true, operatingSystem: "ios" });
  answer("get/user/me", RECORD);
});

afterEach(() => {
  Dispatcher.off();
  Session.clearUser();
  Session.clearLoginTokens();
});

describe("the player's record", () => {
  test("a partial record keeps what it lacks", async () => {
    await logIn();
    expect(Session.updateUser({ sn_user_id: "wx_1", gold: 9 })).toBe(true);
    expect(Session.getUser()?.attributes).toMatchObject({ name: "Willa", gold: 9 });
  });

  test("a record without an id changes nothing", async () => {
    // The id alone isn't enough: as long as no player is logged in, there is no record to update.
    expect(Session.updateUser({ sn_user_id: "wx_1", gold: 9 })).toBe(false);
    await logIn();
    expect(Session.updateUser({ gold: 9 })).toBe(false);
    expect(Session.updateUser({ sn_user_id: "wx_before", gold: 9 })).toBe(false);
    expect(Session.getUser()?.get("gold")).toBe(5);
  });

  // An empty record is an error even with status 200, so a caller can't take the HTTP status as
  // proof that there is a player. The request is the second argument of the error callback.
  test.each([403, 200])("without a record there is no player: status %i", async status => {
    answer("get/user/me", {}, { status });
    const callbacks = { success: vi.fn(), error: vi.fn() };
    Session.start(callbacks);
    await settled();
    expect(callbacks.success).not.toHaveBeenCalled();
    expect(callbacks.error.mock.calls[0]?.[1].status).toBe(status);
    expect(Session.hasUser()).toBe(false);
  });
});

describe("the login token", () => {
  test("is kept after a login, goes with every request, and ends with the logout", async () => {
    const logged = vi.spyOn(console, "log");
    await logIn();
    // The record is asked for after the login reply, so this request must already carry the new
    // token.
    expect(requests.find(({ path }) => path === "get/user/me")?.fields.login_token).toBe("secret");
    expect(Client.localStorage.getItem(TOKEN_KEY)).toBe("secret");

    answer("logout", {});
    // The player is noted at the moment of the event: listeners of session.logout still find one,
    // and the player is gone only afterwards.
    const onLogout = vi.fn(() => Session.hasUser());
    Dispatcher.on("session.logout", onLogout);
    Session.logout();
    await settled();
    await settled();
    expect(onLogout).toHaveReturnedWith(true);
    expect(Session.getUser()).toBeNull();
    expect(globals.loginToken).toBeNull();
    expect(Client.localStorage.getItem(TOKEN_KEY)).toBeNull();
    // The token must not show up in anything written with console.log along the way.
    expect(JSON.stringify(logged.mock.calls)).not.toContain("secret");
  });

  test("of one server is never sent to another", () => {
    const { appid, callbackurl } = globals;
    Session.setLoginToken("live");
    // A stored token belongs to the server that it was stored for. With another appid and address,
    // reading gives null, but "live" stays in storage and is found again once the old values are
    // back.
    Object.assign(globals, { appid: "other", callbackurl: "http://other.test/" });
    readLoginToken();
    expect(globals.loginToken).toBeNull();
    Object.assign(globals, { appid, callbackurl });
    readLoginToken();
    expect(globals.loginToken).toBe("live");
  });

  test.each([
    ["stays when the logout fails", 0, "secret"],
    ["ends even when a suspended player is refused the logout", 102, null],
  ])("%s", async (_, code, token) => {
    await logIn();
    // Both cases answer with status 403, so it is the code in the body that decides: 0 keeps the
    // token and the player, 102 ends both.
    answer("logout", { error: { code } }, { status: 403 });
    Session.logout();
    await settled();
    await settled();
    expect(globals.loginToken).toBe(token);
    expect(Session.hasUser()).toBe(token !== null);
  });
});

// RECORD has user_id 7 and sn_user_id "wx_1". The string "7" matches the number, even beside a new
// sn_user_id. Without a user_id, the sn_user_id has to match, so "wx_1" is taken and "wx_2" is
// not.
test.each([
  ["after their account was connected elsewhere", { user_id: "7", sn_user_id: "fb_1" }, true],
  ["in part", { sn_user_id: "wx_1" }, true],
  ["unless it is another player's", { user_id: 8, sn_user_id: "wx_2" }, false],
  ["unless it is somebody's without a number", { sn_user_id: "wx_2" }, false],
])("the player's record is taken in %s", async (_, ids, isTaken) => {
  await logIn();
  expect(Session.updateUser({ ...ids, gold: 99 })).toBe(isTaken);
  expect(Session.getUser()?.get("gold") === 99).toBe(isTaken);
});

test("the support desk is told the player's data until the logout", async () => {
  await logIn();
  HelpShiftManager.showConversation();
  answer("logout", {});
  Session.logout();
  await settled();
  HelpShiftManager.showConversation();
  const who = { userId: 7, snUserId: "wx_1", name: "Willa" };
  // The second call, after the logout, passes no arguments at all, so nothing of the last player
  // goes along.
  expect(phone.argumentsOf("ZFDataBridge.helpshiftShowConversation")).toEqual([[who, ""], []]);
});

test("a refused login is told to the screen, and no player comes in", async () => {
  answer("login", { error: { code: 400, message: "no" } }, { status: 400 });
  const options = { success: vi.fn(), error: vi.fn() };
  wexholtLogin("willa", "wrong", options);
  await settled();
  // The login screen gets the server's error record itself, so it can show its own message for the
  // code.
  expect(options.error).toHaveBeenCalledWith(expect.objectContaining({ code: 400 }));
  expect(options.success).not.toHaveBeenCalled();
  expect(globals.loginToken).toBeNull();
});

test("a slow login that the player has replaced by another one doesn't bring its player in", async () => {
  let answerFirst = (_reply: object) => {};
  // The executor runs at once, so answerFirst already holds the resolver when the test calls it
  // below.
  const first = new Promise<object>(resolve => (answerFirst = resolve));
  answer("login", ({ fields }) =>
    fields.account_name === "willa" ? first : { login_token: "of Berta" },
  );
  answer("get/settings", {});
  const success = vi.fn();
  wexholtLogin("willa", "cheese", { success });
  // The second login starts while the first one is still waiting. The reply for Willa then comes
  // last, and it may neither replace Berta's token nor call the success callback.
  wexholtLogin("berta", "cheese", {});
  await settled();
  answerFirst({ login_token: "of Willa" });
  await settled();
  expect(globals.loginToken).toBe("of Berta");
  expect(success).not.toHaveBeenCalled();
});

test("after several logins a pause reminds once, and ten pauses leave each notice once", async () => {
  await logIn();
  await logIn();
  // A shield that ends in 60 seconds gives the pause something to remind of.
  Session.updateUser({ sn_user_id: "wx_1", shield_expiry: time() + 60 });

  // This list copies what the phone keeps. Scheduling only appends, so a listener registered twice
  // by the two logins would show up as [6, 6].
  const waiting: number[] = [];
  phone.answerCall("LocalNotification.schedule", (...notices: { id: number }[]) => {
    waiting.push(...notices.map(({ id }) => id));
  });
  phone.answerCall("LocalNotification.cancel", (id: number) => {
    const place = waiting.indexOf(id);
    // An id that isn't waiting gives -1, and splice(-1, 1) would take away the last notice
    // instead.
    if (place >= 0) waiting.splice(place, 1);
  });
  for (let times = 0; times < 10; times++) {
    raise("resign");
    expect(waiting).toEqual([6]);
    raise("resume");
    expect(waiting).toEqual([]);
  }
  // Without a player the pause must not schedule anything, although the listener was added by a
  // login before.
  Session.clearUser();
  raise("resign");
  expect(waiting).toEqual([]);
});

describe("connecting the account", () => {
  // With this status the access token is at hand, so no login dialog is needed. The status
  // "unknown" in the last test leads to Facebook.login instead.
  const connected = { status: "connected", authResponse: { accessToken: "fb" } };

  test("brings a new player model and leads back to the camp", async () => {
    await logIn();
    const before = Session.getUser();
    const navigate = vi.fn();
    Dispatcher.on("route.navigate", navigate);
    phone.answerCall("Facebook.getLoginStatus", () => connected);
    answer("action/fbconnect", { login_token: "new" });
    // The user_id is still 7 and only the sn_user_id changes, yet the player must be a new model
    // and not the old one updated.
    answer("get/user/me", { ...RECORD, sn_user_id: "12" });
    connectToFacebook();
    await settled();
    expect(Session.getUser()).not.toBe(before);
    expect(Session.getUser()?.get("sn_user_id")).toBe("12");
    expect(globals.loginToken).toBe("new");
    expect(latestBox()).toMatchObject({ title: "Logged in", buttonText: "Back to Camp" });
    latestBox().onClose?.();
    expect(navigate).toHaveBeenCalledWith("camp", expect.objectContaining({ trigger: true }));
  });

  test("is told as done when only the answer is lost", async () => {
    await logIn();
    phone.answerCall("Facebook.getLoginStatus", () => connected);
    answer("action/fbconnect", "<h1>Oops</h1>", { status: 500 });
    // The reply to the connection is an unreadable page, so the player's record has to tell that
    // it went through. No new token was received, and "secret" stays in use.
    answer("get/user/me", { ...RECORD, has_connected_facebook: 1 });
    // Passes the announced records on to Session, since nothing else in this test does so.
    Dispatcher.on("session.updateUser", record => Session.updateUser(record));
    connectToFacebook();
    await vi.waitFor(() => expect(latestBox()).toMatchObject({ title: "Logged in" }));
    expect(globals.loginToken).toBe("secret");
  });

  test("keeps the player when the server refuses", async () => {
    await logIn();
    const before = Session.getUser();
    phone.answerCall("Apple.signIn", () => ({ identityToken: "id", user: "u" }));
    const error = { code: 400, message: "Taken" };
    answer("action/appleconnect", { error }, { status: 400 });
    connectToApple();
    await settled();
    // The phone gave no name or email, and these go out as empty strings rather than being left
    // out.
    expect(requests.at(-1)?.fields.apple_user_data).toEqual({
      apple_token: "id",
      userId: "u",
      firstName: "",
      lastName: "",
      email: "",
    });
    expect(latestBox()).toMatchObject({ title: "Unable to connect", message: "Taken" });
    expect(Session.getUser()).toBe(before);
    expect(globals.loginToken).toBe("secret");
  });

  test("a cancelled dialog says so and calls back", () => {
    phone.answerCall("Facebook.getLoginStatus", () => ({ status: "unknown" }));
    phone.answerCall("Facebook.login", () => {
      throw new Error("cancelled");
    });
    const error = vi.fn();
    connectToFacebook({ error });
    expect(titles()).toEqual(["Unable to connect"]);
    expect(error).toHaveBeenCalled();
  });
});

test("an expired login takes its own token along, and none that another tab has stored", () => {
  // Sets this page's token first and then overwrites the stored one, as another tab would do.
  // Clearing always forgets the token in memory, but removes the stored one only if both are the
  // same: "other" survives, "mine" doesn't.
  const clear = (stored: string) => {
    Session.setLoginToken("mine");
    Client.localStorage.setItem(TOKEN_KEY, stored);
    Client.localStorage.setItem("email", "willa@x.y");
    Session.clearLoginTokens();
    return [globals.loginToken, Client.localStorage.getItem(TOKEN_KEY)];
  };
  expect([clear("other"), clear("mine")]).toEqual([
    [null, "other"],
    [null, null],
  ]);
  expect(Client.localStorage.getItem("email")).toBeNull();
});

describe("the widget", () => {
  const give = () => {
    // Emptying the shared array in place makes the titles below those of this one call.
    boxes.length = 0;
    Session.seedWidget();
    return [titles(), Client.localStorage.getItem("Session::seededWidget")];
  };

  test("counts as activated only when the phone took the seed", () => {
    Session.setLoginToken("secret");
    phone.answerCall("ZFDataBridge.seedWidget", () => {
      throw new Error("no widget");
    });
    // When the phone throws, there is neither a box nor a stored mark, so the widget doesn't count
    // as seeded.
    expect(give()).toEqual([[], null]);
    phone.answerCall("ZFDataBridge.seedWidget", () => "OK");
    expect(give()).toEqual([["Widget Activated"], "true"]);
  });

  test("and the pushes follow the login, however the last one ended", async () => {
    const seeds = () =>
      phone.argumentsOf("ZFDataBridge.seedWidget").map(([seed]) => JSON.parse(String(seed)));
    const PUSH_KEY = "PushNotificationManager::DeviceToken";
    const keepToken = () => Client.localStorage.setItem(PUSH_KEY, "phone");
    phone.answerCall("ZFDataBridge.seedWidget", () => "OK");
    await logIn();
    expect(seeds()).toEqual([expect.objectContaining({ login_token: "secret" })]);

    keepToken();
    Session.clearLoginTokens();
    // Clearing the login seeds the widget with nulls, so that it doesn't go on with the old token.
    // The remembered device token goes too.
    expect(seeds().at(-1)).toEqual({ sn_user_id: null, login_token: null });
    expect(Client.localStorage.getItem(PUSH_KEY)).toBeNull();
    await logIn();
    expect(seeds().at(-1).login_token).toBe("secret");

    // This is the state after a start whose login was refused.
    keepToken();
    globals.loginToken = "expired";
    await logIn();
    // The four seeds are login, clearing, login, login. The last login replaces the expired token
    // with one seed and none of nulls in between, and still drops the device token.
    expect(seeds()).toHaveLength(4);
    expect(Client.localStorage.getItem(PUSH_KEY)).toBeNull();

    phone.answerCall("Apple.signIn", () => ({ identityToken: "id" }));
    answer("action/appleconnect", { login_token: "connected" });
    connectToApple();
    await settled();
    expect(seeds().at(-1).login_token).toBe("connected");
    // At least five seeds have gone out by now but only two boxes came, so a new token alone
    // doesn't announce the widget again.
    expect(titles().filter(title => title === "Widget Activated")).toHaveLength(2);
  });

  test("gets nothing without a login", () => {
    expect(give()).toEqual([["Login Needed"], null]);
    // With false the missing login isn't told: the box from the first call stays the only one.
    Session.seedWidget(false);
    expect(titles()).toEqual(["Login Needed"]);
    expect(phone.argumentsOf("ZFDataBridge.seedWidget")).toEqual([]);
  });
});

test("native messages open their address, and the caller hears whether there were any", async () => {
  const navigate = vi.fn();
  Dispatcher.on("route.navigate", navigate);
  const heard = vi.fn();
  Session.processOrFetchMessages(heard);
  // Without a login the callback isn't called at all, not even with false.
  expect(heard).not.toHaveBeenCalled();

  await logIn();
  Session.setPendingMessageStack([{ command: "NAVIGATE", payload: "shops/premium" }]);
  phone.answerCall("ZFDataBridge.fetchMessages", () => []);
  Session.processOrFetchMessages(heard);
  Session.processOrFetchMessages(heard);
  // The first call uses up the pending stack and hears true. The second finds it empty, asks the
  // phone, gets an empty list and hears false, so the address is opened once.
  expect(heard.mock.calls).toEqual([[true], [false]]);
  await settled();
  expect(navigate.mock.calls).toEqual([["shops/premium", { trigger: true }]]);
});
