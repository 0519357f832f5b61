/*
 * Keeps a rolling set of tournaments on the "tournaments" shelf, and works out who may join them,
 * how the teams stand and what the pages show. Most paths go through openTournaments, which
 * clears, refills and returns the set, so even a call that only reads can change the shelf.
 * Status, end, neighbours' points and ranks aren't stored but derived from `begins`, the kind and
 * the clock of the call. join writes a hunter in once findObstacle finds nothing against it, and
 * the describing functions turn standings, prizes and members into replies.
 */
import type { MouseRecord } from "#models/MouseModel";
import { DAY, HOUR, MINUTE } from "#utils/DateUtil";
import { PRACTICE } from "./account";
import type { Rewards } from "./award";
import type { Call } from "./call";
import { type Character, characterOf, NEIGHBOURS } from "./neighbours";
import type { Player } from "./player";
import { refuse } from "./protocol";
import { FIRST_TEAM, type Team, teamOf } from "./team";
import { isWorth } from "./titles";
import type { CurrentTournament } from "./written";

/**
 * A tournament as it lies on the shelf. Its end isn't kept but comes from the hours of its kind,
 * so changing a kind's hours also moves the end of tournaments that are stored already.
 */
export interface Tournament {
  id: number;
  /** A key of `KINDS`. */
  kind: string;
  /** The start on the page's clock: on a page with a later date the tournament is over. */
  begins: number;
  /**
   * Hunter → their team, and the points that they have earned for it. A rival hasn't joined by themselves.
   */
  hunters: Record<string, { team: number; points: number; isRival?: boolean }>;
  /** Ids of hunters who have claimed their prize. */
  claimed: string[];
  /** Somebody has joined later, who wasn't in it from the start. */
  isJoined?: boolean;
}

interface TournamentInvite {
  id: number;
  tournament: number;
  from: string;
  to: string;
}

declare module "./feature" {
  interface Shelves {
    tournaments: {
      last_id: number;
      tournaments: Record<string, Tournament>;
      invites: TournamentInvite[];
    };
  }
}

/**
 * Units differ: `lead` is in seconds, while endOf multiplies `hours` by HOUR. A limit that is
 * absent isn't checked.
 */
interface Kind {
  name: string;
  isTrain?: boolean;
  /** Seconds from the announcement to the start. Below 0: it is running by then. */
  lead: number;
  hours: number;
  /** Places where hunting scores. Absent: everywhere. */
  places?: string[];
  maxTeams?: number;
  maxHunters?: number;
  /** The neighbour who invites the practice player. */
  host?: string;
}

const NEAR = ["windmill", "harbour", "meadow"];

/**
 * The kinds of tournaments. One of each is always on its way, so that there is something to join in two
 * minutes.
 */
const KINDS: Record<string, Kind> = {
  cup: { name: "The Golden Rind Cup", lead: 2 * MINUTE, hours: 1, places: NEAR, host: "wx_sabine" },
  // This one begins in the very second in which the cup ends.
  encore: { name: "The Second Helping", lead: 2 * MINUTE + HOUR, hours: 1, places: NEAR },
  watch: { name: "The Long Watch", lead: -2 * HOUR, hours: 6, places: ["mountain", "windmill"] },
  breakfast: { name: "Breakfast of Champions", lead: 3 * HOUR, hours: 2, places: ["meadow"] },
  supper: { name: "Last Mouse to Supper", lead: 6 * HOUR, hours: 2 },
  midnight: { name: "The Midnight Snack", lead: 10 * HOUR, hours: 1, places: NEAR },
  trials: { name: "Trials of the Deep", lead: 4 * HOUR, hours: 12, places: ["sunken_city"] },
  cellar: { name: "The Crowded Cellar", lead: 13 * HOUR, hours: 1, places: NEAR, maxTeams: 5 },
  express: {
    name: "The Midnight Cheese Express",
    isTrain: true,
    lead: 5 * MINUTE,
    hours: 2,
    maxHunters: 80,
    host: "wx_otto",
  },
  slowCoach: { name: "The Slow Coach", isTrain: true, lead: 40 * MINUTE, hours: 2, maxHunters: 14 },
};

/**
 * The cast holds only while each stored `kind` is a key of `KINDS`. After a key is renamed,
 * reading the hours or name of an older tournament would throw.
 */
export const kindOf = ({ kind }: Tournament): Kind => KINDS[kind] as Kind;
const endOf = (tournament: Tournament): number =>
  tournament.begins + kindOf(tournament).hours * HOUR;

/**
 * The start belongs to the tournament, the end doesn't: one that begins at 1000 and lasts an hour
 * is active from 1000 to 4599 and complete at 4600.
 */
export function statusOf(tournament: Tournament, now: number): "pending" | "active" | "complete" {
  if (now < tournament.begins) return "pending";
  return now < endOf(tournament) ? "active" : "complete";
}

const MOST_MEMBERS = 5;
const MOST_AT_ONCE = 3;

/**
 * The neighbours' teams, which take part in everything with three hunters each. A neighbour whom somebody
 * plays doesn't join by themselves.
 */
const findRivals = ({ shelf, player }: Call): Tournament["hunters"] =>
  Object.fromEntries(
    Object.values(shelf("teams").teams)
      .filter(team => team.id !== FIRST_TEAM && NEIGHBOURS.has(team.owner))
      .flatMap(({ id, members }) =>
        members
          .filter(hunter => hunter !== player.user.sn_user_id)
          .slice(0, 3)
          .map(hunter => [hunter, { team: id, points: 0, isRival: true }]),
      ),
  );

/** Past tournaments of the practice player's team, the latest first. One prize waits. */
export function makeFirstSchedule(call: Call) {
  const played = ["cup", "breakfast", "express", "midnight", "watch", "supper"];
  const members = [PRACTICE.id, "wx_juniper", "wx_otto"];
  // Index 0 began 23 hours ago and each further one a day earlier; no kind lasts more than 12
  // hours, so all are complete. The points are split among the three members, 30 becoming 10 each.
  // The ids fall from 300 to 288, so the later tournament has the higher one.
  const past = [30, 90, 0, 3, 0, 300, 45, 6, 0, 0, 120, 60, 9].map(
    (points, index): Tournament => ({
      id: 300 - index,
      kind: played[index % played.length] ?? "cup",
      begins: call.now - (index + 1) * DAY + HOUR,
      hunters: {
        ...findRivals(call),
        ...Object.fromEntries(members.map(id => [id, { team: FIRST_TEAM, points: points / 3 }])),
      },
      claimed: index > 0 ? members : members.slice(1),
      isJoined: true,
    }),
  );
  return {
    last_id: 300,
    tournaments: Object.fromEntries(past.map(tournament => [tournament.id, tournament])),
    invites: [],
  };
}

/** Whether it is what its kind is there for: one to join before it begins or, with a negative lead, on the way. */
const isWaiting = (tournament: Tournament, now: number): boolean =>
  statusOf(tournament, now) === (kindOf(tournament).lead < 0 ? "active" : "pending");

/** The page may have come back from a later date. */
const isFromLater = ({ begins }: Tournament, now: number): boolean => begins > now + 2 * DAY;

/**
 * Decides what openTournaments may throw away. One that somebody has joined is never old, whatever
 * its date, which is how past results and unclaimed prizes last.
 */
function isOld(tournament: Tournament, now: number): boolean {
  const { begins, isJoined } = tournament;
  // The player may still be looking at one that has just begun.
  const isNew = now - begins < 3 * MINUTE;
  // A start that lies ahead gives a negative difference, so isNew is true for it too. An unjoined
  // cup goes three minutes after its start, while a watch, announced two hours into its six, stays
  // for the remaining four.
  return !isJoined && (isFromLater(tournament, now) || !(isNew || isWaiting(tournament, now)));
}

/**
 * All tournaments of this time. New ones have taken the place of those that nobody has joined; those of a later
 * date that somebody has joined wait for it.
 */
export function openTournaments(call: Call): Record<string, Tournament> {
  const { now } = call;
  const shelf = call.shelf("tournaments");
  const { sn_user_id } = call.player.user;
  for (const tournament of Object.values(shelf.tournaments)) {
    const { id, hunters } = tournament;
    // A neighbour whom somebody now plays may have been entered as a rival before. The entry goes,
    // even from joined tournaments, so that they take part only through join.
    if (hunters[sn_user_id]?.isRival) delete hunters[sn_user_id];
    if (isOld(tournament, now)) delete shelf.tournaments[id];
  }
  // Those of a later date are left out of the reply but stay on the shelf if somebody has joined
  // them.
  const open = Object.fromEntries(
    Object.entries(shelf.tournaments).filter(([, each]) => !isFromLater(each, now)),
  );
  // A cup that has just begun is still open but no longer waiting, so its kind is missing from
  // this set and the loop below makes the next cup beside it.
  const waiting = Object.values(open).filter(each => isWaiting(each, now));
  const kinds = new Set(waiting.map(({ kind }) => kind));
  // The order of `KINDS` matters: the cup comes before the encore, so a cup made in this loop is
  // already in `open` when the encore looks for it.
  for (const [kind, { lead, host }] of Object.entries(KINDS)) {
    if (kinds.has(kind)) continue;
    shelf.last_id += 1;
    const id = shelf.last_id;
    // Keys that are whole numbers are listed in ascending order, so the last cup is the one with
    // the highest id, the newest.
    const cup = Object.values(open).findLast(other => other.kind === "cup");
    // A cup that begins at now + 120 and lasts 3600 seconds puts the encore at now + 3720, the
    // same as its own lead. With an older cup the two differ, and the cup's end counts.
    const begins = kind === "encore" && cup ? endOf(cup) : now + lead;
    open[id] = { id, kind, begins, hunters: findRivals(call), claimed: [] };
    if (host) shelf.invites.push({ id: 1000 + id, tournament: id, from: host, to: PRACTICE.id });
  }
  // Has to follow the loop, so that invitations just added find their tournament in `open`. Those
  // whose tournament is gone, has begun or is of a later date are dropped.
  shelf.invites = shelf.invites.filter(({ tournament }) => {
    const invited = open[tournament];
    return invited && statusOf(invited, now) === "pending";
  });
  // Merging instead of replacing leaves the tournaments of a later date in place. The shelf and
  // the reply share the same objects, so what join writes into a tournament found here is on the
  // shelf as well.
  Object.assign(shelf.tournaments, open);
  return open;
}

export const findTournament = (call: Call, id: number): Tournament =>
  openTournaments(call)[id] ?? refuse("This tournament is no more.");

/** Tournaments that a hunter has joined and that aren't over, the first to begin first. */
export const tournamentsOf = (call: Call, hunterId: string): Tournament[] =>
  Object.values(openTournaments(call))
    .filter(({ hunters }) => hunters[hunterId])
    .filter(tournament => statusOf(tournament, call.now) !== "complete")
    .sort((a, b) => a.begins - b.begins);

/**
 * Goes by the team written down on joining, not by the hunter's present one. Without a team the
 * list is empty, as no entry has an undefined team.
 */
const membersIn = ({ hunters }: Tournament, team: Team | undefined): string[] =>
  Object.keys(hunters).filter(id => hunters[id]?.team === team?.id);

const countTeams = ({ hunters }: Tournament): number =>
  new Set(Object.values(hunters).map(({ team }) => team)).size;

/** The reason why a hunter can't join; undefined if they can. */
export function findObstacle(
  call: Call,
  tournament: Tournament,
  hunter: Player,
): string | undefined {
  const { world, now } = call;
  const { sn_user_id } = hunter.user;
  const { isTrain, places, maxTeams, maxHunters } = kindOf(tournament);
  const team = teamOf(call, sn_user_id);
  const joined = tournamentsOf(call, sn_user_id);
  // The hunter's points must be enough for the title that the place asks for: the third in the
  // list needs 100 * 2 ** 2 = 400, so 399 don't do. One open place is enough.
  const isOpen = (place: string) =>
    isWorth(
      hunter.user.points,
      world.catalogue.titles,
      world.findEnvironment(place)?.title_id ?? Number.NaN,
    );
  // The first reason that holds is the one shown, so the order of these checks decides what the
  // hunter reads when several apply.
  if (!team) return "You need to be in a team to join.";
  if (places && !places.some(isOpen)) return "You can't travel to any of its places yet.";
  if (statusOf(tournament, now) !== "pending")
    return isTrain ? "This train has left." : "This tournament has begun.";
  if (membersIn(tournament, team).length >= MOST_MEMBERS)
    return `Only ${MOST_MEMBERS} hunters of a team can take part.`;
  if (maxTeams && countTeams(tournament) >= maxTeams) return "No more teams can take part.";
  if (maxHunters && Object.keys(tournament.hunters).length >= maxHunters)
    return isTrain ? "All seats are taken." : "No more hunters can take part.";
  if (joined.length >= MOST_AT_ONCE) return `You have joined ${MOST_AT_ONCE} tournaments already.`;
  // Both ends count, so tournaments that only touch exclude each other: a cup from 12:00 to 13:00
  // blocks the encore at 13:00. A tournament also overlaps itself, which keeps a hunter from
  // joining the same one twice.
  if (joined.some(other => tournament.begins <= endOf(other) && endOf(tournament) >= other.begins))
    return "You hunt in another tournament at that time.";
}

export function join(call: Call, tournament: Tournament, hunter: Player): void {
  const { sn_user_id } = hunter.user;
  const obstacle = findObstacle(call, tournament, hunter);
  if (obstacle) refuse(obstacle);
  tournament.hunters[sn_user_id] = { team: teamOf(call, sn_user_id)?.id ?? 0, points: 0 };
  // Without this mark isOld would let the tournament be deleted after its start, and its points
  // and prize would be lost.
  tournament.isJoined = true;
  const shelf = call.shelf("tournaments");
  shelf.invites = shelf.invites.filter(
    ({ to, tournament: id }) => to !== sn_user_id || id !== tournament.id,
  );
}

/** The points that a neighbour earns in a minute. */
const SPEED: Record<Character, number> = { busy: 1.3, keen: 0.8, chatty: 0.4, silent: 0.2 };

/**
 * Adds to the stored points what a neighbour has earned by the clock. Nothing is written back, so
 * asking twice doesn't count twice.
 */
function pointsOf(call: Call, tournament: Tournament, hunterId: string): number {
  const own = tournament.hunters[hunterId]?.points ?? 0;
  const character = call.players.hasMet(hunterId)
    ? characterOf(call.hunter(hunterId))
    : NEIGHBOURS.get(hunterId)?.character;
  if (!character) return own;
  // The clock stops at the end, so past results don't grow any more, and Math.max keeps the
  // minutes at 0 before the start. A busy neighbour finishes a cup of one hour with 60 * 1.3 = 78
  // points.
  const minutes = (Math.min(call.now, endOf(tournament)) - tournament.begins) / MINUTE;
  return own + Math.max(0, minutes) * SPEED[character];
}

/** The teams by their points, the best first. */
export function standingsOf(call: Call, tournament: Tournament) {
  // Fractions are added up first and cut off only in the total: busy, keen and chatty make 2.5 a
  // minute together, so 7 points after three minutes, not 3 + 2 + 1.
  const sums: Record<number, number> = {};
  for (const [id, { team }] of Object.entries(tournament.hunters))
    sums[team] = (sums[team] ?? 0) + pointsOf(call, tournament, id);
  // Equal points still give different ranks: the sort keeps the order of the keys, so the team
  // with the lower id stands first.
  return Object.entries(sums)
    .map(([team, points]) => ({ team: Number(team), points: Math.floor(points) }))
    .sort((a, b) => b.points - a.points)
    .map((row, index) => ({ ...row, rank: index + 1 }));
}

/** Points → the mice that bring them. In each place the rarest third is worth most. */
export function findScoringMice(
  { world }: Call,
  tournament: Tournament,
): [number, MouseRecord[]][] {
  const { places } = kindOf(tournament);
  const mice = places
    ? places.flatMap(place => world.findMiceOf(world.findEnvironment(place)?.environment_id ?? 0))
    : world.catalogue.mice.slice(0, 24);
  // The Set drops a mouse that lives in several of the places. It also gives a new list, so that
  // sorting leaves the catalogue's own order alone.
  const ranked = [...new Set(mice)].sort((a, b) => a.points - b.points);
  // Rounding up leaves no mouse without a group, and the last group gets what remains: ten mice
  // make 4, 4 and 2, but four make 2, 2 and none.
  const third = Math.ceil(ranked.length / 3);
  return [1, 3, 10].map((points, index) => [
    points,
    ranked.slice(index * third, (index + 1) * third),
  ]);
}

interface Prize {
  title: string;
  /** The last rank that gets the prize. */
  upTo: number;
  items: Rewards;
}

/**
 * prizeFor takes the first row that fits, so `upTo` must rise from row to row. The trophy or badge
 * must be the first item of its row, because trophiesOf counts by that key.
 */
const PRIZES: Prize[] = [
  {
    title: "1st Place",
    upTo: 1,
    items: { tournament_trophy_gold_collectible: 1, gold_stat_item: 10_000, super_brie_cheese: 20 },
  },
  {
    title: "2nd Place",
    upTo: 2,
    items: { tournament_trophy_silver_collectible: 1, gold_stat_item: 6000, super_brie_cheese: 10 },
  },
  {
    title: "3rd Place",
    upTo: 3,
    items: { tournament_trophy_bronze_collectible: 1, gold_stat_item: 4000, super_brie_cheese: 5 },
  },
  {
    title: "4th Place",
    upTo: 4,
    items: { tournament_badge_challenger_collectible: 1, gold_stat_item: 1500 },
  },
  {
    title: "5th Place",
    upTo: 5,
    items: { tournament_badge_competitor_collectible: 1, gold_stat_item: 800 },
  },
  {
    title: "Everybody Else",
    upTo: Number.POSITIVE_INFINITY,
    items: { tournament_badge_participant_collectible: 1 },
  },
];

/**
 * Ranks begin at 1. The 0 that rankIn gives for a team outside the standings would match the first
 * row, so callers must rule it out, as activitiesOf does by requiring members in the tournament.
 */
export const prizeFor = (rank: number): Prize =>
  PRIZES.find(({ upTo }) => rank <= upTo) ?? (PRIZES.at(-1) as Prize);

const rankIn = (call: Call, tournament: Tournament, team: number): number =>
  standingsOf(call, tournament).find(row => row.team === team)?.rank ?? 0;

const typeOf = (tournament: Tournament): string => (kindOf(tournament).isTrain ? "train" : "basic");

const secondsLeft = (tournament: Tournament, now: number): number =>
  Math.max(0, (now < tournament.begins ? tournament.begins : endOf(tournament)) - now);

/** The tournament for the camp: the one that runs, or else the next to begin. */
export function describeCurrent(call: Call, hunter: Player): CurrentTournament | null {
  const { sn_user_id } = hunter.user;
  const [tournament] = tournamentsOf(call, sn_user_id);
  const team = teamOf(call, sn_user_id);
  if (!tournament || !team) return null;
  const { name, hours } = kindOf(tournament);
  // There is no row if the hunter has changed teams since joining and nobody hunts for the new
  // one. Rank and score are 0 then.
  const row = standingsOf(call, tournament).find(row => row.team === team.id);
  const members = membersIn(tournament, team);
  return {
    tournament_id: tournament.id,
    tournament_type: typeOf(tournament),
    status: statusOf(tournament, call.now),
    name,
    start_time: tournament.begins,
    end_time: endOf(tournament),
    seconds_remaining: secondsLeft(tournament, call.now),
    duration: hours,
    rank: row?.rank ?? 0,
    score: row?.points ?? 0,
    team_members_online: members.filter(id => isOnline(call, id)).length,
    team_members_in_tournament: members.length,
    max_team_members: MOST_MEMBERS,
    available_team_members_mobile: team.members
      .filter(id => !members.includes(id))
      .map(id => ({ snuid: id, name: call.hunter(id).user.name })),
  };
}

/**
 * The player of the call and busy hunters count as online at any hour, others for less than an
 * hour after their last turn.
 */
export function isOnline(call: Call, hunterId: string): boolean {
  const hunter = call.hunter(hunterId);
  const isBusy = characterOf(hunter) === "busy";
  return (
    hunter === call.player || isBusy || call.now - hunter.user.last_activeturn_timestamp < HOUR
  );
}

/** A member with the icon of their title. */
export function describeMember({ world, hunter }: Call, id: string) {
  const { name, points, gender } = hunter(id).user;
  // Titles need more points the further down the list they are, so the last one that fits is the
  // highest: 500 points reach the third title at 400, not the fourth at 800.
  const title = world.catalogue.titles.findLast(title =>
    isWorth(points, world.catalogue.titles, title.title_id),
  );
  return {
    name,
    title: {
      thumbnail: title?.icon_border ?? "",
      name: (gender === "female" ? title?.name_female : title?.name_male) ?? "",
    },
  };
}

const ORDINALS = ["", "st", "nd", "rd"];
const ordinal = (rank: number): string => `${rank}${ORDINALS[rank] ?? "th"}`;

/** A tournament for the schedule, for its own page and for that of a train. */
export function describeTournament(call: Call, tournament: Tournament) {
  const { world, player, now } = call;
  const { name, hours, places, maxTeams, maxHunters } = kindOf(tournament);
  const { teams } = call.shelf("teams");
  const team = teamOf(call, player.user.sn_user_id);
  const members = team ? membersIn(tournament, team) : [];
  const obstacle = findObstacle(call, tournament, player);
  const itemOf = (type: string) => world.findItem(type);
  // Until the start the scoreboard lists the teams with blank points. A quantity is written before
  // an item's name only if it is above 1, as in 10,000. A team that has been removed keeps its row
  // under a general name.
  return {
    tournament_id: tournament.id,
    name,
    tournament_type: typeOf(tournament),
    status: statusOf(tournament, now),
    start_time: tournament.begins,
    end_time: endOf(tournament),
    duration: hours,
    seconds_remaining: secondsLeft(tournament, now),
    ...(places && {
      environment_id: Object.fromEntries(
        places.map(place => [world.findEnvironment(place)?.environment_id ?? 0, place]),
      ),
    }),
    num_teams: countTeams(tournament),
    max_teams: maxTeams ?? null,
    num_participants: Object.keys(tournament.hunters).length,
    max_participants: maxHunters ?? null,
    team_members_in_tournament: members.length,
    max_team_members: MOST_MEMBERS,
    can_join: !obstacle,
    reason: obstacle ? [obstacle] : [],
    members: Object.fromEntries(members.map(id => [id, describeMember(call, id)])),
    mice: findScoringMice(call, tournament).map(([points, mice]) => ({
      name: `${points} Points`,
      mice: mice.map(({ name, thumbnail: thumb }) => ({ name, thumb })),
    })),
    reward: PRIZES.map(({ title, items }) => ({
      title,
      items: Object.entries(items).map(([type, quantity]) => ({
        name: `${quantity > 1 ? `${quantity.toLocaleString("en-US")} ` : ""}${itemOf(type)?.name}`,
        thumb: itemOf(type)?.thumbnail ?? "",
      })),
    })),
    scoreboard: {
      rows: standingsOf(call, tournament).map(({ team, points, rank }) => ({
        team_id: team,
        name: teams[team]?.name ?? "A team of old",
        rank: ordinal(rank),
        points: now < tournament.begins ? "" : points.toLocaleString("en-US"),
        emblem: { layers: layersOf(teams[team]) },
      })),
    },
  };
}

const layersOf = (team: Team | undefined) =>
  Object.entries(team?.emblem ?? {}).map(([category, layer]) => {
    // Backgrounds lie directly in the folder of their category, other layers one folder deeper, by
    // type.
    const folder = category === "background" ? category : `${category}/${layer?.type}`;
    return { category, image: `/images/teams/${folder}/_${layer?.colour}.png` };
  });

/** Past tournaments of a team, the latest first. */
export const activitiesOf = (call: Call, team: Team) =>
  Object.values(openTournaments(call))
    .filter(tournament => membersIn(tournament, team).length > 0)
    .filter(tournament => tournament.isJoined)
    .sort((a, b) => b.begins - a.begins)
    .map(tournament => {
      const { name, hours } = kindOf(tournament);
      const { sn_user_id } = call.player.user;
      const status = statusOf(tournament, call.now);
      // Pending and running tournaments are described too, so callers have to look at the status.
      // A prize waits only if the tournament is over, the player hunted for this very team and
      // their id isn't in `claimed`.
      return {
        tournament_id: tournament.id,
        name,
        status,
        seconds_remaining: secondsLeft(tournament, call.now),
        rank: rankIn(call, tournament, team.id),
        duration: hours,
        num_starting_teams: countTeams(tournament),
        tournament_type: typeOf(tournament),
        has_prize:
          status === "complete" &&
          tournament.hunters[sn_user_id]?.team === team.id &&
          !tournament.claimed.includes(sn_user_id),
      };
    });

/** A team's trophies: type → number. */
export function trophiesOf(call: Call, team: Team): Record<string, number> {
  const trophies: Record<string, number> = {};
  for (const { status, rank } of activitiesOf(call, team)) {
    const [type = ""] = Object.keys(prizeFor(rank).items);
    // Only completed tournaments count, since the ranks of the others can still change.
    if (status === "complete") trophies[type] = (trophies[type] ?? 0) + 1;
  }
  return trophies;
}
