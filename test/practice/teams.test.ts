/*
 * Follows teams and tournaments through their life: founding, inviting, leaving, joining, scoring
 * and claiming. Small helpers wrap the two action paths and unpack the replies. Several tests act
 * as a second hunter by passing another login among the fields. The order of calls matters
 * throughout, because rights and invitations come from earlier requests and tournaments open and
 * end as `wait` moves the clock.
 */
import { expect, test } from "vitest";
import type { Fields } from "#core/server/form";
import type { TeamReply } from "#models/TeamRecord";
import type { Schedule, TournamentRecord } from "#models/TournamentRecord";
import { ask, getUser, wait } from "./player";

const JUNIPER = { login_token: "wx_juniper.practice" };

const inTeam = (action: string, fields: Fields = {}) => ask("action/team", { action, ...fields });
const inTournament = (action: string, fields: Fields) =>
  ask("action/tournament", { action, ...fields });
/**
 * Undefined when the hunter is in no team, which the tests use to tell that somebody has left or
 * not yet joined.
 */
const getTeam = async (login = {}) =>
  ((await ask("get/team/me", login)) as unknown as TeamReply).team;
const getTournament = async (id: number | undefined) =>
  ((await ask(`get/tournament/${id}`)) as unknown as { tournaments: TournamentRecord }).tournaments;

async function getWaiting(): Promise<TournamentRecord[]> {
  const reply = (await ask("get/tournamentschedule")) as unknown as { tournaments: Schedule };
  // Sorted by start, because the tests pick tournaments by their position in the list.
  return Object.values(reply.tournaments.pending).sort((a, b) => a.start_time - b.start_time);
}

test("a team changes hands, and its former owner founds another one", async () => {
  // An owner can't simply walk out. The team has to be handed over first, and after that the
  // former owner can leave but no longer remove anybody.
  expect((await inTeam("leave")).error?.message).toContain("Hand your team over");
  await inTeam("transfer_ownership", { transfer_snuid_id: "wx_juniper" });
  expect((await inTeam("remove", { remove_member_snuid: "wx_otto" })).error?.code).toBe(400);
  expect((await inTeam("leave")).user.has_hunting_team).toBe(false);
  expect(await getTeam()).toBeUndefined();
  expect((await getTeam(JUNIPER))?.owner_snuid).toBe("wx_juniper");

  // The sigil's type is no known one, so it is stored as "none", while its colour of 4 is kept.
  // One bad part doesn't make the founding fail.
  const layers = { sigil: { type: "../../secret", colour: 4 }, background: { colour: 2 } };
  const reply = await inTeam("create", { team_name: "New & Improved", layers });
  expect(reply.user.has_hunting_team).toBe(true);
  await inTeam("invite", { invite_member: "wx_kofi" });
  // This hunter is in a team: the answer is their own.
  await inTeam("invite", { invite_member: "wx_juniper" });
  const team = await getTeam();
  // One invited hunter without a team is a member at once. The other already has one, so for them
  // there is an invitation in the news instead.
  expect(Object.keys(team?.members ?? {})).toEqual(["wx_practice", "wx_kofi"]);
  expect(team?.emblem?.sigil).toEqual({ type: "none", colour: 4 });
  const news = await ask("get/teamtournamentnotification/me", JUNIPER);
  expect(news).toHaveProperty("teamNotification.0.messageData.data.teamname", "New & Improved");
});

test("a closed team takes a hunter whom it has invited, and can dismiss them again", async () => {
  // Somebody plays this neighbour, who answers for herself then.
  await getUser("", JUNIPER.login_token);
  await inTeam("remove", { remove_member_snuid: "wx_juniper" });
  // The second hunter's login is spread in last, so the request to join is theirs and not the
  // owner's.
  const join = (message_id: unknown) => inTeam("join", { team_id: 7, message_id, ...JUNIPER });
  // Message 41 is no invitation to this team, so it opens nothing. The id that works is taken from
  // the hunter's own news further down.
  expect((await join(41)).error?.message).toContain("invited");
  await inTeam("invite", { invite_member: "wx_juniper" });
  // Being invited is not yet being a member: the hunter stays without a team until they answer.
  expect(await getTeam(JUNIPER)).toBeUndefined();
  const news = (await ask("get/teamtournamentnotification/me", JUNIPER)) as unknown as {
    teamNotification: { messageId: number }[];
  };
  expect((await join(news.teamNotification[0]?.messageId)).user.has_hunting_team).toBe(true);
  expect((await inTeam("leave", JUNIPER)).user.has_hunting_team).toBe(false);
});

test("a tournament is joined, hunted for, and its prize claimed", async () => {
  // Joinable tournaments in order of their start: the cup comes first, then the train, then the
  // encore.
  const [cup, train, encore] = (await getWaiting()).filter(({ can_join }) => can_join);
  expect((cup?.start_time ?? 0) - (train?.start_time ?? 0)).toBeLessThan(0);
  const tournament_id = cup?.tournament_id;
  const { user } = await inTournament("join", { tournament_id });
  expect(user.current_tournament).toMatchObject({ tournament_id, team_members_in_tournament: 1 });
  expect(user.current_tournament?.available_team_members_mobile).toHaveLength(5);
  // The encore begins in the second in which the cup ends.
  expect(encore?.start_time).toBe(cup?.end_time);
  // It could be joined before the cup was. Sharing a single second with a joined tournament is
  // enough of an overlap to close it.
  expect((await getTournament(encore?.tournament_id)).can_join).toBe(false);

  await inTournament("send_team_invite", { tournament_id, snuid: "wx_otto" });
  // The same invitation a second time is refused and not silently repeated.
  const again = await inTournament("send_team_invite", { tournament_id, snuid: "wx_otto" });
  expect(again.error?.code).toBe(400);

  // Takes the clock past the cup's start. The score is still 0 then, so what is read after the
  // hunts was earned in between.
  wait(130);
  const before = (await getUser()).current_tournament;
  await ask("action/forceturn/20", {}, "hunt=catchsuccess");
  const after = (await getUser()).current_tournament;
  expect([before?.status, before?.score]).toEqual(["active", 0]);
  // Twenty forced catches bring at least 20 points. The limit is a lower one, as a catch may be
  // worth more.
  expect(after?.score).toBeGreaterThanOrEqual(20);
  expect(after?.rank).toBe(1);

  // An hour later the cup is over and no longer current, but its prize is still there to claim,
  // once.
  wait(3600);
  expect((await getUser()).current_tournament).toBeNull();
  const claimed = await inTournament("claim", { tournament_id });
  expect(claimed.user.gold).toBeGreaterThan(user.gold);
  expect((await inTournament("claim", { tournament_id })).error?.code).toBe(400);
});

test("a hunter who boards a train is under way once it leaves", async () => {
  const trains = (await getWaiting()).filter(one => one.tournament_type === "train");
  // Of the two trains that wait, the earlier one can be boarded and the later one can't yet.
  expect(trains.map(({ can_join }) => can_join)).toEqual([true, false]);
  await inTournament("join", { tournament_id: trains[0]?.tournament_id });
  const { location_stats } = await getUser("location=train_station&title=fabled&opened=1");
  expect(location_stats).toMatchObject({ train: { on_train: false }, schedule: [{}, {}] });
  // Takes the clock past the departure. No request is needed to set off: the next reading finds
  // the hunter on the train, in its first phase here.
  wait(301);
  const { location_stats: later } = await getUser();
  expect(later).toMatchObject({ train: { on_train: true, current_phase: "supplies" } });
});

// The name is read today, then the clock goes back a year, where the same id is refused. Going
// forward by the same number of seconds returns to the exact start, and the tournament is there
// again under its name.
test("tournaments of a later date wait for it", async () => {
  const { name } = await getTournament(300);
  const year = 365 * 24 * 3600;
  wait(-year);
  expect((await ask("get/tournament/300")).error?.message).toContain("no more");
  wait(year);
  expect(await getTournament(300)).toMatchObject({ name, status: "complete" });
});
