/*
 * Checks which events are reported and with what fields. An event goes out only if the game is in
 * production and there is a player; otherwise logEvent returns undefined and sends nothing. The
 * two conditions are tested one at a time before both are met.
 */
import { afterEach, expect, test, vi } from "vitest";
import { Client } from "#core/Client";
import { Session } from "#core/Session";
import { WexholtEventTracker } from "#core/WexholtEventTracker";
import { globals } from "#globals";
import { UserModel } from "#models/UserModel";
import { answer, requests } from "../server";

const TRACKER = "http://tracker.test/event";

afterEach(() => {
  Session.clearUser();
  Session.clearLoginTokens();
  globals.eventTrackerUrl = "";
});

test("only the live game reports, only players, and never with the login", () => {
  globals.eventTrackerUrl = TRACKER;
  answer(TRACKER, {});
  const isProduction = vi.spyOn(Client, "isProduction").mockReturnValue(true);
  // Production is already on here, so it is the missing player that stops the event.
  expect(WexholtEventTracker.logEvent("early")).toBeUndefined();
  Session.setUser(new UserModel({ user_id: 7, num_active_turns: 2, num_passive_turns: 3 }));
  Session.setLoginToken("secret");
  isProduction.mockReturnValue(false);
  expect(WexholtEventTracker.logEvent("test")).toBeUndefined();

  isProduction.mockReturnValue(true);
  expect(WexholtEventTracker.logEvent("click_first_horn")).toBe(true);
  WexholtEventTracker.logEvent("buy", true);
  // num_hunts is the sum of active and passive turns, 2 + 3 = 5, sent as a string.
  expect(requests.map(({ fields }) => fields)).toMatchObject([
    { event_type: "click_first_horn", user_id: "7", has_snapshot: "false" },
    { event_type: "buy", snapshot: { num_hunts: "5", data: "{}" } },
  ]);
  // Searches the whole requests, since the token must not slip into any other field either.
  expect(JSON.stringify(requests)).not.toContain("secret");
});
