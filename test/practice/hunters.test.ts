/*
 * Checks the neighbours who share the practice world with the player, and the files that keep
 * them. The first tests go through requests: logging in as a neighbour, friend lists in both
 * directions, friend counts by place, and the mice on a profile. The last two work directly on
 * World and Files over the same directory as the player. They show when a change reaches the disk
 * and how stored times follow the page's clock.
 */
import { mkdirSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { expect, test } from "vitest";
import { catalogue } from "../../practice/catalogue";
import { Files } from "../../practice/files";
import { World } from "../../practice/world";
import { ask, directory, getUser } from "./player";

const JUNIPER = "wx_juniper.practice";
const friendsOf = (token: string) =>
  ask("get/friends/me/sn_user_id,name", { login_token: token }) as unknown as Promise<
    { snuid: string; sn_user_id: string; name: string }[]
  >;

test("a neighbour can be played, and finds the practice player among the friends", async () => {
  const practice = await getUser();
  const juniper = await getUser("", JUNIPER);
  expect([juniper.name, juniper.account_name]).toEqual(["Juniper Marsh", "juniper"]);
  const { sn_user_id, name } = practice;
  // The friend's id is expected under both names, snuid and sn_user_id.
  expect(await friendsOf(JUNIPER)).toContainEqual({ snuid: sn_user_id, sn_user_id, name });
  expect((await ask("login", { account_name: "juniper", password: "practice" })).error).toBe(
    undefined,
  );
});

test("a friend who travels is counted in the new place", async () => {
  const before = await getUser();
  const { user } = await ask("action/travel/harbour", { login_token: JUNIPER });
  const after = await getUser();
  // A place without friends may be missing from the counts, so it is read as 0.
  const change = (id: number) => (after.friend_counts[id] ?? 0) - (before.friend_counts[id] ?? 0);
  // This holds only while Juniper starts in the same place as the practice player: one friend more
  // in the harbour, one fewer here.
  expect([change(user.environment_id), change(before.environment_id)]).toEqual([1, -1]);
});

test("who has caught every mouse has all breeds on the profile, and not one more", async () => {
  const reply = await ask("get/profile", { sn_user_id: "wx_yuki" });
  // Prize mice are left out of both numbers; the rest is split into event mice and others, so the
  // two add up to all breeds counted.
  const breeds = catalogue.mice.filter(({ subgroup }) => subgroup !== "prize");
  const events = breeds.filter(({ group }) => group === "event").length;
  expect(reply).toMatchObject({
    num_breeds_caught: breeds.length - events,
    num_event_breeds_caught: events,
  });
});

test("a new hunter and the neighbours are friends", async () => {
  const { login_token = "" } = await ask("login", { account_name: "Ann", password: "open sesame" });
  const { sn_user_id } = await getUser("", login_token);
  expect((await friendsOf(login_token)).map(({ snuid }) => snuid)).toContain("wx_juniper");
  expect((await friendsOf(JUNIPER)).map(({ snuid }) => snuid)).toContain(sn_user_id);
});

test("all hunters whom a request has changed are kept together, and each is read once", () => {
  // Each call makes a new World over the same directory, so it can see only what has been written
  // to disk.
  const open = () => new World(catalogue, directory).getPlayers(0);
  const players = open();
  const [one, other] = [players.get("wx_otto"), players.get("wx_sabine")];
  // Both lookups must give the same object, or a change made through one would be missing from the
  // other.
  expect(players.get("wx_otto")).toBe(one);
  if (one) one.user.gold = 1;
  if (other) other.user.gold = 2;
  // Nothing is on disk yet; the single write below saves both hunters.
  expect(open().get("wx_otto")?.user.gold).not.toBe(1);
  players.files.write();
  const later = open();
  expect([later.get("wx_otto")?.user.gold, later.get("wx_sabine")?.user.gold]).toEqual([1, 2]);
  expect(later.get("wx_nobody")).toBe(undefined);
});

test("a shelf goes by the page's clock, as the players do", () => {
  // Without the recursive option this throws if the folder exists, so no earlier test may create
  // it.
  mkdirSync(join(directory, "shelves"));
  writeFileSync(join(directory, "shelves/maps.json"), '{"end_time":1700000000}');
  const open = (clock: number) =>
    new Files(directory, clock).open<{ end_time: number }>(
      "shelves/maps",
      stored => stored ?? { end_time: 0 },
    );
  // The stored time moves with the clock: 1,700,000,000 less 400 is 1,699,999,600.
  expect([open(0).end_time, open(-400).end_time]).toEqual([1_700_000_000, 1_699_999_600]);
});
