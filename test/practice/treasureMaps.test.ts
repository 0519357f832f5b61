/*
 * Takes treasure maps and wanted posters from opening to reward, alone and with others. `act`
 * sends an action on a map, `unroll` reads a map as one of its hunters sees it, and `open` uses up
 * a single item. Hunts have a forced outcome and a fixed seed, so the mice needed turn up on each
 * run. A claim ends a map and puts a chest in the bag, which is then opened like any other item.
 */
import { expect, test } from "vitest";
import type { Fields } from "#core/server/form";
import type { ClawShotCityLocationStats } from "#models/locationStats/claw_shot_city";
import type { TreasureMapRecord } from "#models/TreasureMapRecord";
import { findItem } from "../../practice/catalogue";
import { ask, getUser } from "./player";

const JUNIPER = "wx_juniper.practice";

const act = (action: string, fields: Fields) =>
  ask("action/quest/special_treasure_map", { action, ...fields });
/**
 * The login decides whose view it is, which matters for fields such as `is_owner`.
 */
const unroll = async (id: number | undefined, login = {}) =>
  (await ask(`get/treasuremap/${id}`, login)) as unknown as TreasureMapRecord;
/**
 * Leaves out seats without a hunter: a missing id becomes an empty list, which `flatMap` drops.
 */
const hunters = (map: TreasureMapRecord) => map.hunters.flatMap(({ snuid }) => snuid ?? []);
const open = (type: string) => ask(`action/useconvertible/${findItem(type)?.item_id}/1`);

test("a map is begun, shared, hunted to its end, and its chest opened", async () => {
  await getUser("title=fabled&location=harbour");
  const { treasure_map_id } = (await open("voyage_scroll_case_convertible")) as {
    treasure_map_id?: number;
  };
  // A second map of this sort can't be begun while the first one runs.
  expect((await open("voyage_scroll_case_convertible")).error?.message).toContain("already");
  await act("invite", { treasure_map_id, sn_user_id: "wx_otto" });
  await act("invite", { treasure_map_id, sn_user_id: "wx_tomasz" });
  expect((await unroll(treasure_map_id)).pending_hunters).toEqual(["wx_otto", "wx_tomasz"]);
  // Has to happen before the hunt is over, as it makes the map a rare one and thereby decides the
  // chest.
  await act("upgrade", { treasure_map_id });

  // The map's mice live in more than one place, so the hunt moves on after 80 turns.
  for (const place of ["harbour", "meadow"]) {
    await ask(`action/travel/${place}`);
    await ask("action/arm/brie_cheese");
    await ask("action/forceturn/80", {}, "hunt=catchsuccess&seed=1");
  }
  const map = await unroll(treasure_map_id);
  // Reduces the catches to the names of those who made them. One of the two invited has joined
  // during the hunts and caught mice too, while the other is still pending at the end.
  const finders = new Set(map.caught_mice.map(({ name }) => name));
  expect([map.is_complete, map.is_rare, map.pending_hunters]).toEqual([true, true, ["wx_tomasz"]]);
  expect([...finders].sort()).toEqual(["Otto Brandt", "Willa Finch"]);

  const { user } = await act("claim", { treasure_map_id });
  expect(user.maps).not.toHaveProperty("voyage");
  expect((await act("claim", { treasure_map_id })).error?.code).toBe(400);
  const opened = await open(map.reward_type ?? "");
  // The gold is compared with the reply to the claim, so the 24,000 come from the chest alone and
  // not from the hunts.
  expect(opened.user.gold).toBe(user.gold + 24_000);
});

test("a wanted poster: sealed while another map runs, then the gang, its ringleader, and the bounty", async () => {
  const city = async () => (await getUser()).location_stats as ClawShotCityLocationStats;
  const hunt = (times: number) => ask(`action/forceturn/${times}`, {}, "hunt=catchsuccess&seed=1");
  // Starts the city in the phase in which the poster is still to be found, and eight catches are
  // enough to find it.
  await getUser('title=fabled&location=claw_shot_city&stats={"phase":"need_poster"}');
  await ask("action/arm/brie_cheese");
  await hunt(8);
  expect((await city()).phase).toBe("has_poster");
  // The poster is in the bag but can't be opened beside the map that already runs. With no poster
  // open there is nothing to claim either.
  expect((await open("wanted_poster_convertible")).error?.code).toBe(400);
  expect((await act("claim", {})).error?.code).toBe(400);

  // Makes room for the poster by giving up the other map, after which the same item opens.
  await act("discard", { treasure_map_id: (await getUser()).maps.treasure?.id ?? 0 });
  await open("wanted_poster_convertible");
  const fresh = await city();
  expect(fresh).toMatchObject({ phase: "active_poster", upgraded: false });
  expect(fresh.wanted?.some(mouse => mouse.is_caught)).toBe(false);
  await act("upgrade", {});
  // Hunts one turn at a time so that the ringleader can be checked between catches: they must not
  // be caught while a member of the gang is still free.
  while ((await city()).wanted?.some(mouse => !mouse.is_caught)) {
    expect((await city()).boss?.is_caught).toBe(false);
    await hunt(1);
  }
  // With the gang caught, these turns are for the ringleader, whose capture leads to the reward.
  await hunt(8);
  const { phase, reward_type = "", gangs_caught = 0 } = await city();
  expect([phase, reward_type]).toEqual(["has_reward", "rare_bandit_bounty_convertible"]);
  const { user } = await act("claim", {});
  expect(user.maps).not.toHaveProperty("poster");
  // The number read before the claim goes up by one, so a gang counts when its bounty is claimed
  // and not when the last mouse is caught.
  expect(user.location_stats.gangs_caught).toBe(gangs_caught + 1);
  expect((await open(reward_type)).error).toBeUndefined();
});

test("a hunter asks for a seat, the owner gives it, and both see the same map", async () => {
  // A new player has a map of their own from the start, and a second player asks to join that one.
  const [own] = Object.values((await getUser()).maps);
  const treasure_map_id = own?.id;
  const { login_token } = await ask("login", { account_name: "Ann", password: "open sesame" });
  const { sn_user_id } = await getUser("", login_token);
  // The newcomer's login among the fields makes this their request. The answer two lines on
  // carries no login, so it comes from the owner.
  await act("request_invite", { treasure_map_id, login_token });
  expect((await unroll(treasure_map_id)).requested_hunters).toHaveProperty(sn_user_id);
  await act("accept_invite_request", { treasure_map_id, sn_user_id });
  // The newcomer reads the map with their own login and finds themselves on it.
  expect(hunters(await unroll(treasure_map_id, { login_token }))).toContain(sn_user_id);
  expect((await getUser("", login_token)).most_relevant_map?.id).toBe(treasure_map_id);

  // The owner leaves: the map then belongs to the hunter who has been on it for the longest time.
  await act("discard", { treasure_map_id });
  expect((await unroll(treasure_map_id, { login_token: JUNIPER })).is_owner).toBe(true);
});
