/*
 * Checks when a reply about something else shows that the player's own record is out of date. The
 * session's user holds a team and a map, and askHere compares what it reads with them. If they
 * disagree, the record is fetched and taken in by the time askHere resolves. The last test gets
 * there by a refusal and the player.outdated event instead.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { RESTClient } from "#core/RESTClient";
import { Session } from "#core/Session";
import { askHere } from "#core/screen/currentScreen";
import { catchUp } from "#core/server/fetchPlayer";
import { readProfile } from "#models/HunterProfile";
import { readTeam } from "#models/TeamRecord";
import { readTreasureMap } from "#models/TreasureMapRecord";
import { findMap } from "#models/TreasureMapSummary";
import { UserModel } from "#models/UserModel";
import { anything, type Reader } from "#utils/read";
import { answer, requests } from "../../server";

const ME = "wx_me";
/**
 * The record's side of the comparison: two hunters and one pending invitation.
 */
const summary = {
  id: 7,
  map_class: "relic",
  hunters: [ME, "wx_al"],
  pending_invite_snuids: ["bo"],
};
/**
 * The open slot is nobody, so these are still the same two hunters. The pending invitation is
 * absent, and that alone makes this reply news.
 */
const map = { id: 7, hunters: [{ snuid: ME }, { snuid: "wx_al" }, { open_slot: true }] };
const team = { members: { [ME]: {}, wx_al: {} } };
const friend = { sn_user_id: "wx_al", maps: { relic: { id: 7 } } };

beforeEach(() => {
  // Drops the handler of the test before, or one record would be taken in several times.
  Dispatcher.off("session.updateUser");
  Dispatcher.on("session.updateUser", record => Session.updateUser(record));
  Session.setUser(
    new UserModel({ sn_user_id: ME, has_hunting_team: true, maps: { relic: summary } }),
  );
});

// Teams and maps of others are no news as long as the player isn't in them: map 8 with only bo
// changes nothing, map 8 with the player among its hunters does.
test.each<[what: string, path: string, read: Reader<unknown>, reply: object, isNews: boolean]>([
  ["the player's team", "get/team/me", readTeam, { team }, false],
  ["no team any more", "get/team/me", readTeam, {}, true],
  ["somebody else's team", "get/team/9", readTeam, { team: { members: { bo: {} } } }, false],
  ["the map", "get/treasuremap/7", readTreasureMap, { ...map, pending_hunters: ["bo"] }, false],
  ["an invitation that was declined", "get/treasuremap/7", readTreasureMap, map, true],
  [
    "a map that friends have completed",
    "get/treasuremap/7",
    readTreasureMap,
    { ...map, pending_hunters: ["bo"], is_complete: 1 },
    true,
  ],
  [
    "a companion who has left",
    "get/treasuremap/7",
    readTreasureMap,
    { id: 7, hunters: [{ snuid: ME }], pending_hunters: ["bo"] },
    true,
  ],
  [
    "a map that has taken the player on",
    "get/treasuremap/8",
    readTreasureMap,
    { ...map, id: 8 },
    true,
  ],
  [
    "the map of strangers",
    "get/treasuremap/8",
    readTreasureMap,
    { id: 8, hunters: [{ snuid: "bo" }] },
    false,
  ],
  ["a companion's profile", "get/profile", readProfile, { profile_user: friend }, false],
  [
    "the profile of one who has left the map",
    "get/profile",
    readProfile,
    { profile_user: { ...friend, maps: [] } },
    true,
  ],
  [
    "the player's own profile with one more map",
    "get/profile",
    readProfile,
    { profile_user: { sn_user_id: ME, maps: { relic: { id: 7 }, event: { id: 8 } } } },
    true,
  ],
])("a reply about %s", async (_, path, read, reply, isNews) => {
  answer(path, reply);
  // Map 99 appears in no other record here, so finding it proves that this answer was fetched and
  // taken in.
  answer("get/user/me", { sn_user_id: ME, maps: { event: { id: 99 } } });
  await askHere(path, { read });
  // What is drawn now is drawn by the newest record.
  expect(findMap(Session.getUser() as UserModel, 99) !== undefined).toBe(isNews);
  // The first request is the question itself, the second the player's record.
  expect(requests).toHaveLength(isNews ? 2 : 1);
});

test("after a refused question the record is fetched: its link may be gone", async () => {
  RESTClient.on("player.outdated", catchUp);
  const error = { code: 35, message: "This event is not on." };
  answer("get/spookyshuffle", { error }, { status: 400 });
  answer("get/user/me", { sn_user_id: ME, event_data: {} });
  // The user starts with the event that the server refuses, so an empty event_data can only come
  // from the fetched record.
  Session.getUser()?.set({ event_data: { spooky_shuffle: {} } });
  await askHere("get/spookyshuffle", { read: anything, error: () => {} });
  // The record may arrive after askHere has ended, hence the polling.
  await vi.waitFor(() => expect(Session.getUser()?.get("event_data")).toEqual({}));
  RESTClient.off();
});
