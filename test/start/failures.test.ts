/*
 * Checks what the player sees when a request fails: a page, a message box, the login or the title
 * screen. The setup wires Dispatcher and a few fake globals so that each of these adds a line to
 * seen, and the tests compare that list, order included. Some tests call the handlers directly
 * with a made-up record and reply; others send a request through RESTClient to the test server and
 * let its events reach them. Handlers other than the one for api.failure must be connected by the
 * test that needs them.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";
import { changeLogin } from "#actions/changeLogin";
import { sendResetMail } from "#actions/requestPasswordReset";
import { Dispatcher, type MessageBoxOptions } from "#core/Dispatcher";
import { type ErrorRecord, RESTClient } from "#core/RESTClient";
import { Session } from "#core/Session";
import { catchUp } from "#core/server/fetchPlayer";
import { runAction } from "#core/server/runAction";
import type { ServerRequest } from "#core/server/ServerRequest";
import { ObjectFactory } from "#factories/ObjectFactory";
import { globals } from "#globals";
import { UserModel } from "#models/UserModel";
import type { AppRouter } from "#routers/AppRouter";
import { onAPIError, onAPIFailure, onAPITimeout, onPlayerMissing } from "#start/failures";
import type { View } from "#ui/View";
import type { AppView } from "#views/AppView";
import { answer, requests } from "../server";

/** The player's screen: "page: <text>" or "box: <title>". */
let seen: string[];
/**
 * Read anew at each question, so a test can take the screen away halfway by setting it to false.
 */
let isInputReady: boolean;
let page: View | undefined;

beforeEach(() => {
  seen = [];
  isInputReady = true;
  globals.appView = { isInputReady: () => isInputReady } as AppView;
  globals.router = {
    isStarted: true,
    navigate: vi.fn(),
    show: async () => seen.push("login"),
    startHistory: () => seen.push("title screen"),
  } as unknown as AppRouter;
  globals.objectFactory = { state: ObjectFactory.STATE_LOADED } as ObjectFactory;
  Session.setUser(null);
  Dispatcher.off();
  // Clears the handlers of the test before; otherwise they would pile up and one failure would be
  // noted several times.
  RESTClient.off().on("api.failure", onAPIFailure);
  Dispatcher.on("ui.appContent", view => {
    // The page must be rendered before its title can be read. One without a title is noted by its
    // class, as with "page: errorGenericHTMLView".
    page = (view as View).render();
    const title = page.element.querySelector(".title")?.textContent;
    seen.push(`page: ${title ?? page.element.className}`);
  });
  Dispatcher.on("ui.showMessageBox", ({ title }: MessageBoxOptions) =>
    seen.push(`box: ${String(title)}`),
  );
});

/**
 * Carries the login token in force when it is called, as a request does that was sent at that
 * moment. Set globals.loginToken first where the token matters.
 */
const reply = (status: number, contentType = "application/json", responseText = "") =>
  ({ status, contentType, responseText, loginToken: globals.loginToken }) as ServerRequest;
const record = (code: number): ErrorRecord => ({ code, message: "No cheese" });

describe("a failure that needs a page", () => {
  // Status and code are weighed together. Code 400 gives "Game unavailable" with 502, "Connection
  // Problem" with 403 and the general page with 500, while code 102 makes a 403 a suspended
  // account.
  test.each<[string, number, ServerRequest | undefined, string]>([
    ["the server's gate says 502, whatever the code", 400, reply(502), "page: Game unavailable"],
    [
      "a page in between",
      0,
      reply(403, "text/html; charset=utf-8", "<p>No"),
      "page: errorGenericHTMLView",
    ],
    ["a suspended account", 102, reply(403), "page: Account suspended"],
    ["any other 403", 400, reply(403), "page: Connection Problem"],
    ["an old app", 70, undefined, "page: Update needed"],
    ["an event that is over needs none", 35, reply(400), "box: Feature unavailable"],
    ["new game data", 80, reply(500), "page: Resync needed"],
    ["a busy server", 501, reply(500), "page: Unable to connect to server"],
    ["the rest", 400, reply(500), "page: Something unexpected occurred!"],
  ])("%s", (_name, code, request, expected) => {
    onAPIFailure(record(code), request);
    expect(seen).toEqual([expected]);
  });
});

describe("a failure after which the player can go on, if there is a screen", () => {
  test.each([
    [30, "page: Game unavailable", "page: Game unavailable"],
    [35, "box: Feature unavailable", "page: Updated needed"],
    [70, "page: Updated needed", "page: Updated needed"],
    [400, "box: An error occurred", "page: An error occurred"],
    [500, "box: Unable to connect to server", "page: An error occurred"],
    [0, "page: An error occurred", "page: An error occurred"],
  ])("code %i", (code, withScreen, without) => {
    // The same failure is told twice, first with a screen to return to and then without, so seen
    // holds both outcomes in that order. Codes 30, 70 and 0 bring a page either way.
    onAPIError(record(code));
    isInputReady = false;
    onAPIError(record(code));
    expect(seen).toEqual([withScreen, without]);
  });

  test.each([
    [502, "page: Game unavailable"],
    [504, "page: Something unexpected occurred!"],
    [500, "page: Something unexpected occurred!"],
  ])("%i without a word of the server", async (status, without) => {
    // The setup connects only api.failure, while these empty replies are told through api.error.
    RESTClient.on("api.error", onAPIError);
    answer("get/profile", "", { status });
    await RESTClient.post("get/profile").reply;
    // Marking the request as recoverable changes nothing here: the player gets the same box.
    await RESTClient.post("get/profile", { is_recoverable: true }).reply;
    isInputReady = false;
    await RESTClient.post("get/profile").reply;
    const box = "box: Unable to connect to server";
    // With a screen the status makes no difference. Without one, 502 has a page of its own.
    expect(seen).toEqual([box, box, without]);
  });

  test("a time-out", () => {
    onAPITimeout();
    isInputReady = false;
    onAPITimeout();
    expect(seen).toEqual(["box: Connection timeout", "page: Connection timeout"]);
  });
});

describe("an expired login", () => {
  test("in the game: the box stands on the login page", async () => {
    onAPIFailure(record(100), reply(500));
    // The order counts: a box that came first would not stand on the login page.
    await vi.waitFor(() => expect(seen).toEqual(["login", "box: Session expired"]));
  });

  // Each row brings its own handler for failures, which must not swallow the news of the expired
  // login.
  test.each([
    ["screen", () => RESTClient.post("get/news", { error: () => {} })],
    ["action", () => runAction("get/news", { failed: () => {} })],
    [
      "change of the login itself",
      () =>
        changeLogin("otto", "secret", proof => runAction("get/news", { proof, failed: () => {} })),
    ],
  ])("is told although the %s has an answer to failures", async (_, ask) => {
    answer("get/news", { error: { code: 100 } }, { status: 400 });
    // The request needs a login that can expire, so the token is set before asking.
    Session.setLoginToken("old");
    ask();
    await vi.waitFor(() => expect(seen).toEqual(["login", "box: Session expired"]));
  });

  test("of a player who has left: the next one keeps their login", async () => {
    let refuse = () => {};
    // Holds the answer back until refuse is called, so that the login can change while the request
    // is under way.
    const refusal = new Promise(resolve => (refuse = () => resolve({ error: { code: 100 } })));
    answer("get/news", refusal, { status: 400 });
    Session.setLoginToken("old");
    const failed = vi.spyOn(console, "log");
    RESTClient.post("get/news");
    // The request went out with "old"; its refusal must not touch the token set now.
    Session.setLoginToken("new");
    refuse();
    // Waits until the failure has been dealt with. Without this, seen would be empty simply
    // because nothing had happened yet.
    await vi.waitFor(() => expect(failed).toHaveBeenCalled());
    expect([globals.loginToken, seen]).toEqual(["new", []]);
  });

  test("before the game is there: the start begins anew without it, once", () => {
    vi.spyOn(RESTClient, "initialize").mockImplementation(() => seen.push("start"));
    Object.assign(globals.router, { isStarted: false });
    globals.loginToken = "old";
    // The first refusal carries "old", drops it and starts again. The second reply is built when
    // the token is already null, so it ends on a page and not in an endless round of starts.
    onAPIFailure(record(100), reply(500));
    onAPIFailure(record(100), reply(500));
    expect(globals.loginToken).toBeNull();
    expect(seen).toEqual(["start", "page: Something unexpected occurred!"]);
  });
});

describe("the start gets no player", () => {
  const UNEXPECTED = "page: Something unexpected occurred!";
  const refusal = (code: number) => JSON.stringify({ error: { code } });

  // Only the codes 100 and 101 lead to the title screen, as they say that the login is no good. In
  // the other rows the login may still be valid, so the player gets a page.
  test.each([
    ["an expired login", 400, refusal(100), "title screen"],
    ["nobody has this login", 400, refusal(101), "title screen"],
    ["a refusal without a reason", 500, refusal(0), UNEXPECTED],
    ["a page instead of a record", 500, "<h1>Error</h1>", UNEXPECTED],
    ["a wrong address", 404, "", UNEXPECTED],
    ["too many requests", 429, "{}", UNEXPECTED],
    ["a record of nobody", 200, "{}", UNEXPECTED],
    ["a gateway that waits in vain", 504, "", UNEXPECTED],
    ["a busy server", 500, refusal(501), "page: Unable to connect to server"],
    ["a suspended account", 403, refusal(102), "page: Account suspended"],
    ["one refused by the game itself", 400, refusal(102), "page: Account suspended"],
  ])("%s", (_name, status, text, expected) => {
    globals.loginToken = "old";
    onPlayerMissing(reply(status, "application/json", text));
    expect(seen).toEqual([expected]);
  });

  test.each([
    ["whatever the server says to nobody", 500, refusal(0), "title screen"],
    ["a blocked client", 403, refusal(0), "page: Connection Problem"],
  ])("without a login: %s", (_name, status, text, expected) => {
    // With a login, the same 500 without a reason brings the page for unexpected errors; without
    // one there is nothing to lose, and the title screen comes. A 403 still needs its page.
    globals.loginToken = null;
    onPlayerMissing(reply(status, "application/json", text));
    expect(seen).toEqual([expected]);
  });
});

test("a mail for a new password to an unknown address counts as sent, and nobody's login has expired", async () => {
  // Connected so that a mistaken attempt to fetch the player would send a request, which the list
  // of paths at the end would show.
  RESTClient.on("player.outdated", catchUp);
  Session.setUser(new UserModel());
  globals.loginToken = null;
  onPlayerMissing(reply(400));
  // The refusal with code 300 must still call onSent.
  answer("action/resetpassword", { error: { code: 300 } }, { status: 400 });
  const onSent = vi.fn();
  sendResetMail("otto@x.yz", onSent);
  await vi.waitFor(() => expect(onSent).toHaveBeenCalled());
  expect(requests.map(({ path }) => path)).toEqual(["action/resetpassword"]);
});

test("on a web page, the support desk's button tells where the desk is", () => {
  onAPIFailure(record(102), reply(500));
  page?.element.querySelector<HTMLElement>(".extraButton")?.click();
  expect(seen).toEqual(["page: Account suspended", "box: Help and Support"]);
});

test("staff see the reply as text", () => {
  Session.setUser(new UserModel({ sn_user_id: "1", user_access: 300 }));
  // The box names the reply's status, 500, and not the record's code, 0.
  onAPIError(record(0), reply(500, "text/html", "<img src=x>"));
  const area = page?.element.querySelector("textarea");
  expect(area?.value).toContain("Code: 500 <img src=x>");
  // The markup must stand in the text area as plain words; if it were parsed, there would be an
  // image element.
  expect(page?.element.querySelector("img")).toBeNull();
});
