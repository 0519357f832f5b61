/*
 * Checks what comes up once a hunt's result is closed. Each case merges its fields into an
 * ordinary player, runs `followUpHunt` and compares one list into which the chest, the ads and the
 * quick placements all write. The comparison is exact, so a case also fails if a second thing
 * shows.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import type { UserRecord } from "#models/UserRecord";
import { time } from "#utils/DateUtil";
import * as placements from "#utils/FullScreenZFPlacementUtil";
import { followUpHunt } from "#views/hunt/followUpHunt";
import { MessageDailyRewardView } from "#views/MessageDailyRewardView";
import { giveCatalogue } from "../../catalogue";

const GUEST = { email: "", num_active_turns: 70 };
/**
 * The horn is still 800 seconds away. The last case leaves this out, and then nothing may come.
 */
const RESTING = { last_activeturn_timestamp: 1, next_activeturn_seconds: 800 };

beforeEach(() => giveCatalogue({}));
afterEach(() => {
  Dispatcher.off();
  Session.clearUser();
});

// The rows lie next to the limits: 29 turns are too few for the chest, and a guest is asked to log
// in at 70 but not at 69. A chest that is due gives way to the offer while `canReward` is false.
test.each<[string, Partial<UserRecord>, boolean, string[]]>([
  ["a chest that is due", { daily_reward_next_timestamp: time() - 1, ...RESTING }, true, ["chest"]],
  [
    "not before the list of passive hunts",
    { daily_reward_next_timestamp: time() - 1, ...RESTING },
    false,
    ["hunt_result_closed"],
  ],
  [
    "not for a beginner",
    { daily_reward_next_timestamp: time() - 1, num_active_turns: 29, ...RESTING },
    true,
    ["hunt_result_closed"],
  ],
  ["a login for a guest who stayed", { ...GUEST, ...RESTING }, true, ["create_login"]],
  [
    "an offer for one who has just come",
    { ...GUEST, num_active_turns: 69, ...RESTING },
    true,
    ["hunt_result_closed"],
  ],
  ["nothing before a horn that is ready", GUEST, true, []],
])("%s", (_name, record, canReward, expected) => {
  const shown: string[] = [];
  vi.spyOn(placements, "showAd").mockImplementation(tag => void shown.push(tag));
  vi.spyOn(placements, "showQuickPlacement").mockImplementation(
    ({ namespace }) => void shown.push(namespace),
  );
  Dispatcher.on("ui.showMessageBox", ({ view }) => {
    if (view instanceof MessageDailyRewardView) shown.push("chest");
  });
  // An address and 100 turns make the default player neither a guest nor a beginner.
  const user = new UserModel({
    sn_user_id: "wx_1",
    email: "a@b.c",
    num_active_turns: 100,
    ...record,
  });
  Session.setUser(user);
  followUpHunt(user, { canReward });
  expect(shown).toEqual(expected);
});
