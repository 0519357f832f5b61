/*
 * Checks which tournaments a hunter may join, by changing one thing at a time in a case that
 * passes. A cup, a hunter and a catalogue are laid out so that the untouched trio gives yes, and
 * each row of the table overrides a few fields of the cup or the hunter. The rows on overlapping
 * times also pass a schedule with a second tournament.
 */
import { expect, test } from "vitest";
import { canJoinTournament } from "#models/canJoinTournament";
import type { TournamentRecord } from "#models/TournamentRecord";
import { UserModel } from "#models/UserModel";
import type { UserRecord } from "#models/UserRecord";
import { giveCatalogue } from "../catalogue";

/**
 * A fixed time goes in as the last argument, so no result depends on the real clock.
 */
const NOW = 1_700_000_000;
const HOUR = 3600;

/**
 * Each count stands one below its limit, so raising a single count by one is enough to turn the
 * answer into no.
 */
const cup = {
  tournament_id: 5,
  status: "pending",
  start_time: NOW + HOUR,
  end_time: NOW + 2 * HOUR,
  environment_id: { 1: true, 2: true },
  num_teams: 3,
  max_teams: 4,
  num_participants: 9,
  max_participants: 10,
  team_members_in_tournament: 4,
  max_team_members: 5,
} as unknown as TournamentRecord;

/**
 * Hours count from NOW, and the cup itself runs from hour 1 to hour 2.
 */
const other = (hours: [start: number, end: number]) =>
  ({
    tournament_id: 9,
    start_time: NOW + hours[0] * HOUR,
    end_time: NOW + hours[1] * HOUR,
  }) as TournamentRecord;

/**
 * Both places are known to the hunter, but their title reaches only the first: title 3 has order
 * 30, while place 2 asks for title 4 with order 40.
 */
const hunter: Partial<UserRecord> = {
  has_hunting_team: true,
  title_id: 3,
  environments: [
    { environment_id: 1, travel_cost: 0 },
    { environment_id: 2, travel_cost: 0 },
  ],
};
const inOther = { tournament_id: { 9: true } };

type Case = [
  name: string,
  expected: boolean,
  tournament: Partial<TournamentRecord>,
  user?: Partial<UserRecord>,
  joined?: TournamentRecord,
];

// Touching times count as a clash: another that ends at hour 1 or begins at hour 2 blocks the cup,
// while one that ends at hour 0.9 doesn't. The last row overlaps fully, yet the hunter isn't in
// that tournament, so it has no effect.
test.each<Case>([
  ["one that waits for them", true, {}],
  ["one without limits", true, { max_teams: undefined, max_participants: undefined }],
  ["one in which every place counts", true, { environment_id: undefined }, { environments: [] }],
  ["none without a team", false, {}, { has_hunting_team: false }],
  ["none in places that they don't know", false, {}, { environments: [] }],
  ["none in places above their title", false, { environment_id: { 2: true } }],
  ["none without any place", false, { environment_id: {} }],
  ["none whose start has passed", false, { start_time: NOW - 1 }],
  ["none that runs", false, { status: "active" }],
  ["none that is over", false, { status: "complete" }],
  ["none with enough of their team", false, { team_members_in_tournament: 5 }],
  ["none with enough teams", false, { num_teams: 4 }],
  ["none with enough hunters", false, { num_participants: 10 }],
  ["no fourth one", false, {}, { tournament_id: { 6: 1, 7: 1, 8: 1 } }],
  ["one after another", true, {}, inOther, other([-1, 0.9])],
  ["none that begins as another ends", false, {}, inOther, other([0, 1])],
  ["none that ends as another begins", false, {}, inOther, other([2, 3])],
  ["one beside those of others", true, {}, {}, other([0, 3])],
])("a hunter can join %s", (_, expected, tournament, user, joined) => {
  giveCatalogue({
    environments: [
      { environment_id: 1, title_id: 3 },
      { environment_id: 2, title_id: 4 },
    ],
    titles: [
      { title_id: 3, display_order: 30 },
      { title_id: 4, display_order: 40 },
    ],
  });
  const player = new UserModel({ ...hunter, ...user });
  const schedule = joined ? [joined] : [];
  expect(canJoinTournament(player, { ...cup, ...tournament }, schedule, NOW)).toBe(expected);
});
