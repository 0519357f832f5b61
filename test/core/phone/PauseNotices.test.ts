/*
 * Checks which notices the phone gets for a player's record. The clock stands still at NOW, so a
 * time in a record has a fixed distance and the expected moment is NOW plus some seconds. The
 * table gives one record for each expected notice, and the tests after it cover times that raise
 * none and the early horn.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { Client } from "#core/Client";
import { comingNotices } from "#core/phone/PauseNotices";
import { UserModel } from "#models/UserModel";
import type { CurrentTournament, UserRecord } from "#models/UserRecord";
import { giveCatalogue } from "../../catalogue";

const NOW = 1_700_000_000;

/**
 * The name carries an HTML entity while the expected texts have a plain apostrophe, so these cases
 * also check the decoding.
 */
const tournament = (fields: Partial<CurrentTournament>) => ({
  current_tournament: { name: "Hunter&#39;s Cup", ...fields } as CurrentTournament,
});

beforeEach(() => {
  // The clock counts milliseconds, the records count seconds.
  vi.useFakeTimers({ now: NOW * 1000 });
  Object.assign(Client.properties, { isAppNative: true, operatingSystem: "ios" });
  giveCatalogue({ titles: [{ title_id: 3, type: "recruit", display_order: 3 }] });
});

test.each<[record: Partial<UserRecord>, id: number, seconds: number, text: string]>([
  [{ next_activeturn_seconds: 5 }, 1, 5, "Your horn is ready!"],
  [{ passiveturn_timeout_timestamp: NOW + 9 }, 2, 9, "Your trap has gone inactive!"],
  [{ daily_reward_next_timestamp: NOW + 9 }, 5, 9, "Your Daily Reward is available!"],
  [
    tournament({ status: "active", start_time: NOW - 9, end_time: NOW + 9 }),
    4,
    9,
    "Tournament Hunter's Cup has ended!",
  ],
  [
    tournament({ status: "pending", tournament_type: "train", start_time: NOW + 8 }),
    4,
    8,
    "Train Hunter's Cup has started!",
  ],
  [
    {
      title_id: 3,
      title_percentage: 50,
      video_reward_stats: { next_reset_timestamp: NOW + 9, num_claimable: 0, challenge: "" },
    },
    3,
    9,
    "You can watch more videos now!",
  ],
  [{ shield_expiry: NOW + 9 }, 6, 9, "Your Lucky Golden Shield Expired!"],
])("%o raises notice %i in %i seconds", (record, id, seconds, text) => {
  const notices = comingNotices(new UserModel(record));
  // A list in toMatchObject must match in length too, so a second notice from the same record
  // would fail the case.
  expect(notices).toMatchObject([{ id, text, at: (NOW + seconds) * 1000, wakeup: true }]);
});

test("a time that has passed, is switched off or is absent raises no notice", () => {
  Client.localStorage.setItem("UserSettings::isGoldenShieldNotificationEnabled", false);
  // The fields fail for different reasons: 0 seconds and a timestamp equal to NOW aren't ahead any
  // more, the shield has 9 seconds left but is switched off, and the pending tournament began a
  // second ago.
  const user = new UserModel({
    next_activeturn_seconds: 0,
    passiveturn_timeout_timestamp: NOW,
    shield_expiry: NOW + 9,
    ...tournament({ status: "pending", start_time: NOW - 1, end_time: NOW + 9 }),
  });
  expect(comingNotices(user)).toEqual([]);
  expect(comingNotices(new UserModel())).toEqual([]);
});

test("an early horn notice may even lie in the past", () => {
  Client.localStorage.setItem("UserSettings::isEarlyNotificationEnabled", true);
  // The horn is 5 seconds away and the notice belongs 10 seconds before it, which gives NOW - 5.
  const [notice] = comingNotices(new UserModel({ next_activeturn_seconds: 5 }));
  expect(notice).toMatchObject({
    at: (NOW - 5) * 1000,
    text: "Your horn will be ready in 10 seconds!",
    category: "HornNotification",
  });
});
