/*
 * Checks how RESTClient builds requests, hands over replies and turns each kind of failure into at
 * most one event. The tests set the server's answer and the state of the connection first, then
 * post, and compare a log in which events and callbacks stand in the order they came. RESTClient,
 * Dispatcher and the connection type are shared by the tests, so they are reset after each one.
 */
import { afterEach, describe, expect, test, vi } from "vitest";
import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { type PostOptions, RESTClient } from "#core/RESTClient";
import type { ServerRequest } from "#core/server/ServerRequest";
import { Network } from "#plugins/Network";
import { settled } from "../screen";
import { answer, loseAnswer, requests, silence } from "../server";

const EVENTS = ["api.error", "api.failure", "api.networkError", "api.timeout"] as const;
const UNKNOWN = { code: 0, message: "An unknown error occured." };

/** Notes all events of a request, in their order. */
function note(): unknown[] {
  const log: unknown[] = [];
  // Only the first argument of an event is kept, and an event without a payload is logged as its
  // name alone, such as ["api.timeout"].
  for (const name of EVENTS)
    RESTClient.on(name, (...payload: unknown[]) => log.push([name, ...payload.slice(0, 1)]));
  Dispatcher.on("session.updateUser", user => log.push(["user", user.name]));
  return log;
}

afterEach(() => {
  RESTClient.off();
  Dispatcher.off();
  Network.connectionType = "";
});

test("the handshake gives every later request the protocol's fields", async () => {
  answer("info", { game_version: 12, dev_mode: true });
  answer("get/news", {});
  // initialize reports through a callback, so the promise lets the test wait until the handshake's
  // fields are in use.
  const shakeHands = () =>
    new Promise<unknown>(resolve => RESTClient.initialize({ success: resolve }));

  // This post goes out before any handshake and therefore carries none of the protocol's fields.
  await new Promise<void>(resolve => RESTClient.post("get/news", { success: () => resolve() }));
  await shakeHands();
  RESTClient.post("get/news", { data: { v: 4 } });
  await shakeHands();

  const fields = { client_id: Client.getIdentifier(), client_version: "" };
  // The requests are news, handshake, news, handshake. The caller's own v goes out as "4", while
  // the second handshake carries "3". That handshake also sends an empty game_version again,
  // although 12 is known by then.
  expect(requests.map(request => request.fields)).toEqual([
    {},
    { game_version: "" },
    { ...fields, v: "4", game_version: "12" },
    { ...fields, v: "3", game_version: "" },
  ]);
  expect([Client.getGameVersion(), Client.isDevMode(), Client.isTestMode()]).toEqual([
    12,
    true,
    false,
  ]);
});

test("a failed handshake needs a page", async () => {
  const log = note();
  answer("info", { error: { code: 30, message: "Asleep" } }, { status: 500 });
  RESTClient.initialize({ success: () => log.push("success") });
  // The exact list also shows that the success callback had not run when the failure was told.
  await vi.waitFor(() => expect(log).toEqual([["api.failure", { code: 30, message: "Asleep" }]]));
});

describe("the player in a reply is known before the caller sees the reply", () => {
  const user = { name: "Duvidaz" };
  const error = { code: 400, message: "No bait" };

  test("of a success", async () => {
    // The event and the callback write to the same log, so its order proves that the player is
    // announced first.
    const log = note();
    answer("a", { user, gold: 5 });
    RESTClient.post("a", { success: reply => log.push(reply) });
    await vi.waitFor(() => expect(log).toEqual([["user", "Duvidaz"], { user, gold: 5 }]));
  });

  test("of a failure", async () => {
    const log = note();
    answer("a", { user, error }, { status: 400 });
    // The return value of an error callback decides who handles the failure, so void keeps push's
    // number out of it.
    RESTClient.post("a", { error: record => void log.push(record) });
    await vi.waitFor(() => expect(log).toEqual([["user", "Duvidaz"], error]));
  });
});

describe("a failure", () => {
  const busy = { code: 500, message: "Busy" };
  // Only false itself hands the failure on. A caller that returns undefined or 0 keeps it, so a
  // test for any falsy value would be too wide.
  const fail = () => false;
  interface Case {
    what: string;
    options?: PostOptions<unknown>;
    reply?: object | string | (() => never);
    connection?: string;
    isOnline?: boolean;
    /**
     * With null, no event at all may be raised.
     */
    event: unknown[] | null;
  }
  // A case without a reply gets the Busy error with status 500. A page, a list and a null error
  // hold no usable record, so they end as UNKNOWN with code 0. is_recoverable turns api.failure
  // into api.error, but leaves api.networkError and api.timeout as they are.
  const cases: Case[] = [
    { what: "that nobody handles needs a page", event: ["api.failure", busy] },
    {
      what: "that nobody handles is a box where the player can go on",
      options: { is_recoverable: true },
      event: ["api.error", busy],
    },
    {
      what: "that its caller hands on needs a page",
      options: { error: fail },
      event: ["api.failure", busy],
    },
    {
      what: "that its caller hands on is a box where the player can go on",
      options: { error: fail, is_recoverable: true },
      event: ["api.error", busy],
    },
    { what: "stays with a caller that returns nothing", options: { error: () => {} }, event: null },
    { what: "stays with a caller that returns 0", options: { error: () => 0 }, event: null },
    {
      what: "without a connection is the network's",
      options: { error: fail, is_recoverable: true },
      connection: "none",
      event: ["api.networkError"],
    },
    {
      what: "with a poor connection is the server's",
      connection: "2g",
      event: ["api.failure", busy],
    },
    {
      what: "on a web page without a connection is the network's",
      connection: "",
      isOnline: false,
      event: ["api.networkError"],
    },
    {
      what: "on a web page that nobody answers may be the network's",
      connection: "",
      reply: loseAnswer,
      event: ["api.timeout"],
    },
    {
      what: "after too long a time is a time-out",
      options: { timeout: 10, is_recoverable: true },
      reply: silence,
      event: ["api.timeout"],
    },
    {
      what: "with a page for a body has no reason",
      reply: "<h1>502</h1>",
      event: ["api.failure", UNKNOWN],
    },
    {
      what: "with a list for a body has no reason",
      reply: [busy],
      event: ["api.failure", UNKNOWN],
    },
    {
      what: "with null for a reason has none",
      reply: { error: null },
      event: ["api.failure", UNKNOWN],
    },
  ];
  test.each(cases)("$what", async ({ options, reply, connection, isOnline, event }) => {
    const log = note();
    // An empty connection type is what the web page cases use, so ?? must keep it; || would turn
    // it into "wifi".
    Network.connectionType = connection ?? "wifi";
    vi.spyOn(navigator, "onLine", "get").mockReturnValue(isOnline ?? true);
    answer("a", reply ?? { error: busy }, { status: 500 });
    const request = RESTClient.post("a", options);
    // A request that got no answer has no HTTP status to wait for, so a status text counts as its
    // end too.
    await vi.waitFor(() => expect(request.statusText || request.status).toBeTruthy());
    // Events may follow the end of the request; without this wait, a case that expects none could
    // pass too early.
    await settled();
    expect(log).toEqual(event ? [event] : []);
  });
});

// The caller can rely on a string: a message that is missing, null or an object arrives as "".
test.each([[undefined], [null], [""], [{ en: "No bait" }]])(
  "a refusal without words has an empty message, also when it is %j",
  async message => {
    answer("a", { error: { code: 400, message } }, { status: 400 });
    const error = vi.fn();
    RESTClient.post("a", { error });
    await vi.waitFor(() => expect(error).toHaveBeenCalled());
    expect(error.mock.calls[0]?.[0]).toEqual({ code: 400, message: "" });
  },
);

test.each([
  ["400", true],
  [401, false],
])("the code %j is one of a refusal: %s", (code, isRefusal) => {
  // The body is all that the error record is read from here. The string "400" counts like the
  // number, while 401 is not a refusal of an action.
  const request = { responseText: JSON.stringify({ error: { code } }) } as ServerRequest;
  expect(RESTClient.isActionFailure(RESTClient.getErrorRecord(request))).toBe(isRefusal);
});
