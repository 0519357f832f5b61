/*
 * Checks how a request is encoded, when it carries the player's tokens and how it ends. The helper
 * post turns the callbacks of sendRequest into a promise, so one expectation covers which callback
 * ran and with what. The server's address and the tokens are shared state: the address is set
 * before each test and the tokens are cleared after it, so no login reaches the next one.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { type ServerRequest, sendRequest, xhrPool } from "#core/server/ServerRequest";
import { globals } from "#globals";
import { Facebook } from "#plugins/Facebook";
import { settled } from "../../screen";
import { answer, loseAnswer, requests, silence } from "../../server";

const SERVER = "https://game.example/";

/** The way in which a request ended, as its callbacks saw it. */
const post = (url: string, data = {}): Promise<[string, unknown]> =>
  new Promise(resolve => {
    // A promise settles once, so a callback that ran twice wouldn't show here. The test of
    // abortAll counts the calls instead.
    sendRequest(url, {
      data,
      success: reply => resolve(["success", reply]),
      error: ({ status, statusText }) => resolve(["error", { status, statusText }]),
    });
  });

beforeEach(() => {
  globals.callbackurl = SERVER;
});
afterEach(() => {
  globals.loginToken = null;
  Facebook.answer = undefined;
});

test("a form carries nested records, lists, truth values and nothing", async () => {
  answer("save", {});
  // The name has characters with a meaning of their own in a form, and must arrive unchanged. The
  // other values arrive as text: 7 as "7", true as "true", null as an empty field.
  const data = {
    name: "Zoë & <Co>+1",
    isOn: true,
    bait: null,
    tags: ["a b", "c"],
    apple: { id: 7 },
  };
  await post(`${SERVER}api/save`, data);
  expect(requests[0]?.fields).toEqual({
    name: "Zoë & <Co>+1",
    isOn: "true",
    bait: "",
    tags: ["a b", "c"],
    apple: { id: "7" },
  });
});

describe("what proves who the player is", () => {
  // The second address merely mentions the server in its query, which mustn't be enough to get the
  // tokens.
  test.each([
    { server: SERVER, url: `${SERVER}api/get/user/me`, isSent: true },
    { server: SERVER, url: `https://tracker.example/?from=${SERVER}`, isSent: false },
    { server: "", url: "https://tracker.example/", isSent: false },
  ])("goes to $url: $isSent", async ({ server, url, isSent }) => {
    globals.callbackurl = server;
    // Unescaped, this token would end at the & and add a field named admin to the form.
    globals.loginToken = "a&admin=1 +é";
    Facebook.answer = { status: "connected", authResponse: { accessToken: "f&b" } };
    answer("get/user/me", {});
    answer(url, {});
    await post(url);
    const tokens = { login_token: "a&admin=1 +é", access_token: "f&b" };
    expect(requests[0]?.fields).toEqual(isSent ? tokens : {});
  });

  test("is empty after the logout", async () => {
    // The old token is still there, but the status is no longer connected, and that keeps it out
    // of the form.
    Facebook.answer = { status: "unknown", authResponse: { accessToken: "old" } };
    answer("get/user/me", {});
    await post(`${SERVER}api/get/user/me`);
    expect(requests[0]?.fields).toEqual({});
  });
});

test.each([
  { what: "a list", reply: [1], status: 200, ending: ["success", [1]] },
  { what: "no JSON", reply: "<html>", status: 200, ending: ["error", { status: 200 }] },
  { what: "a refusal", reply: {}, status: 400, ending: ["error", { status: 400 }] },
  {
    what: "no connection",
    reply: loseAnswer,
    status: 200,
    ending: ["error", { status: 0, statusText: "error" }],
  },
])("$what is told to the right callback", async ({ reply, status, ending }) => {
  answer("a", reply, { status });
  expect(await post(`${SERVER}api/a`)).toMatchObject(ending);
  // Whichever way a request ends it must leave the pool, or abortAll would still find it there.
  expect(xhrPool.requests.size).toBe(0);
});

test("a request that takes too long ends as a time-out", async () => {
  vi.useFakeTimers();
  answer("a", silence);
  const ending = post(`${SERVER}api/a`);
  // The limit is 18 seconds: one millisecond earlier the request is still in the pool, and the
  // next one ends it.
  await vi.advanceTimersByTimeAsync(17_999);
  expect(xhrPool.requests.size).toBe(1);
  await vi.advanceTimersByTimeAsync(1);
  expect(await ending).toEqual(["error", { status: 0, statusText: "timeout" }]);
});

test("ending all requests tells each of them once, at once", async () => {
  answer("slow", silence);
  answer("quick", {});
  const endings: string[] = [];
  const options = {
    success: () => endings.push("success"),
    error: (request: ServerRequest) => endings.push(request.statusText),
  };
  sendRequest(`${SERVER}api/slow`, options);
  sendRequest(`${SERVER}api/quick`, options);
  // Nothing has been awaited yet, so even the quick answer can't have arrived. Both requests end
  // as aborted within this very call.
  xhrPool.abortAll();
  expect(endings).toEqual(["abort", "abort"]);
  // Waits before counting again, so that an ending told a second time would show.
  await settled();
  expect(endings).toHaveLength(2);
});
