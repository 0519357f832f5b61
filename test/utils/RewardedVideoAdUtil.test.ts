/*
 * Checks the moment from which a player can watch the next video, with -1 for no video. A case
 * sets the platform, gives three ranked titles and builds a player, since the answer draws on all
 * of these.
 */
import { expect, test } from "vitest";
import { Client } from "#core/Client";
import { UserModel } from "#models/UserModel";
import { getNextAdTime } from "#utils/RewardedVideoAdUtil";
import { giveCatalogue } from "../catalogue";

const NOVICE = 1;
const RECRUIT = 2;
const HERO = 3;

// A recruit gets -1 at 49 % and the reset time from 50 % on, a hero gets it at 0 %. A reset time
// of 0 is passed on as 0, not taken for a missing one.
test.each([
  ["ios", RECRUIT, 49, 70, -1],
  ["ios", RECRUIT, 50, 70, 70],
  ["android", HERO, 0, 70, 70],
  ["android", NOVICE, 99, 70, -1],
  ["ios", HERO, 0, 0, 0],
  ["ios", HERO, 0, -1, -1],
  [null, HERO, 0, 70, -1],
])("on %s, title %i at %i % with videos from %i: %i", (system, title, percentage, reset, next) => {
  Client.properties.operatingSystem = system;
  giveCatalogue({
    titles: [
      { title_id: NOVICE, type: "novice", display_order: 1 },
      { title_id: RECRUIT, type: "recruit", display_order: 2 },
      { title_id: HERO, type: "hero", display_order: 3 },
    ],
  });
  const user = new UserModel({
    title_id: title,
    title_percentage: percentage,
    video_reward_stats: { next_reset_timestamp: reset, num_claimable: 0, challenge: "" },
  });
  expect(getNextAdTime(user)).toBe(next);
});
