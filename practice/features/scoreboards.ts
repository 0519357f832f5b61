/*
 * Ranks hunters on several boards by merging two sources: hunters with a record, whose values come
 * from their own data, and a crowd whose names, ids and values follow from a place number.
 * `rankKnown` adds the crowd members above a record holder to that hunter's rank, and
 * `rankInCrowd` moves a crowd member down by the record holders ahead, so both fit into one order.
 * The scoreboard's path then joins, sorts and cuts the rows.
 */
import type { ScoreboardEntry, ScoreboardReply } from "#models/Scoreboard";
import { PRACTICE } from "../account";
import type { Call } from "../call";
import { CROWD, countAbove, findByName, idAt, nameAt, placeOf, valueAt } from "../crowd";
import { feature, own } from "../feature";
import { NEIGHBOURS } from "../neighbours";
import type { Player } from "../player";
import { refuse } from "../protocol";
import { rankOf } from "../titles";
import type { Written } from "../written";

interface Board {
  label: string;
  /** The value of the crowd's best hunter. */
  best: number;
  /**
   * Works out a player's value over their whole time; the weekly share is applied later, in
   * `rankKnown`.
   */
  of: (player: Player) => number;
  /**
   * Without this flag a request for the weekly board gets the full values.
   */
  hasWeekly?: boolean;
}

/**
 * `count` says what one kind of mouse adds. Catches of 5, 12 and 150 make 167 mice in total, 2
 * bronze crowns and 1 silver one, so a mouse with a silver crown counts for bronze as well.
 */
const sumOf = ({ mice }: Player, count: (catches: number) => number): number =>
  Object.values(mice).reduce((sum, { num_catches }) => sum + count(num_catches), 0);

const BOARDS: Record<string, Board> = {
  points: { label: "Points", best: 900_000_000, of: ({ user }) => user.points, hasWeekly: true },
  gold: { label: "Gold", best: 400_000_000, of: ({ user }) => user.gold },
  horn_calls: {
    label: "Horn Calls",
    best: 3_000_000,
    of: ({ user }) => user.num_active_turns,
    hasWeekly: true,
  },
  total_mice: {
    label: "Mice Caught",
    best: 2_500_000,
    of: player => sumOf(player, catches => catches),
    hasWeekly: true,
  },
  bronze_crowns: {
    label: "Bronze Crowns",
    best: 1_100,
    of: player => sumOf(player, catches => Number(catches >= 10)),
  },
  silver_crowns: {
    label: "Silver Crowns",
    best: 900,
    of: player => sumOf(player, catches => Number(catches >= 100)),
  },
};

const labels = (...types: string[]): Record<string, string> =>
  Object.fromEntries(types.map(type => [type, BOARDS[type]?.label ?? ""]));

/** The part of a value that was earned in the last week. */
const WEEK = 1 / 80;

interface Standing {
  rank: number;
  value: number;
  player: Player;
}

/**
 * Puts the highest value first. The sort is stable, so equal values keep the order in which they
 * were listed.
 */
const byValue = (one: { value: number }, other: { value: number }): number =>
  other.value - one.value;

const titleFor = ({ world }: Call, points: number): number =>
  rankOf(points, world.catalogue.titles).title_id;

const describe = ({ player, value }: Standing, call: Call): ScoreboardEntry => ({
  snuid: player.user.sn_user_id,
  name: player.user.name,
  title_id: titleFor(call, player.user.points),
  gender: player.user.gender,
  thumbnail: player.user.thumbnail,
  value,
});

/**
 * The title comes from the points board whichever board is shown, so a hunter of the crowd has the
 * same title on each of them.
 */
function describeCrowd(place: number, value: number, call: Call): ScoreboardEntry {
  const name = nameAt(place);
  const snuid = idAt(place);
  return {
    snuid,
    name: name ?? "",
    title_id: titleFor(call, valueAt(place, BOARDS.points?.best ?? 0)),
    gender: place % 2 ? "female" : "male",
    thumbnail: name ? `/profilepicture.php?sn_user_id=${snuid}` : "",
    value,
  };
}

/** Hunters of the crowd from one place to another. */
const listPlaces = (first: number, last: number): number[] =>
  Array.from({ length: last - first + 1 }, (_, index) => first + index).filter(
    place => place > 0 && place <= CROWD,
  );

/** The hunters who have a record, the best first: the player's friends, or everybody. */
function rankKnown(
  { player, hunter }: Call,
  board: Board,
  share: number,
  areFriends: boolean,
): Standing[] {
  const { sn_user_id } = player.user;
  // The set keeps the player from being listed twice when their id is also among the others.
  const ids = areFriends
    ? [sn_user_id, ...player.friends]
    : new Set([sn_user_id, PRACTICE.id, ...NEIGHBOURS.keys()]);
  // The index counts the record holders ahead, `countAbove` the crowd: the second one with 40 of
  // the crowd above gets 1 + 1 + 40 = 42. Friends are ranked among themselves. `best` shrinks by
  // the same share as the value, or weekly values would be held against full ones.
  return [...ids]
    .map(hunter)
    .map(player => ({ player, value: Math.floor(board.of(player) * share) }))
    .sort(byValue)
    .map((standing, index) => ({
      ...standing,
      rank: index + 1 + (areFriends ? 0 : countAbove(standing.value, board.best * share)),
    }));
}

type Row = [rank: number, ScoreboardEntry];

/** A hunter of the crowd. Those with a record push them down. */
function rankInCrowd(place: number, best: number, known: Standing[], call: Call): Row {
  // If `countAbove` gives 4 for a record holder, that hunter stands fifth: place 5 of the crowd
  // moves down to rank 6, while place 4 stays, since 4 < 4 is false.
  const numAhead = known.filter(({ value }) => countAbove(value, best) < place).length;
  return [place + numAhead, describeCrowd(place, valueAt(place, best), call)];
}

export const scoreboards = feature({
  /** A hunter of the crowd gets a record when somebody visits them. */
  first({ player }) {
    const { user } = player;
    const place = placeOf(user.sn_user_id);
    // Hunters whose id has no place in the crowd keep the record they have.
    if (!place) return {};
    const name = nameAt(place) ?? "Shrouded Figure";
    const [first_name = "", last_name = ""] = name.split(" ");
    const points = valueAt(place, BOARDS.points?.best ?? 0);
    // These points come from the same formula as the title in `describeCrowd`, so the record
    // agrees with the board.
    Object.assign(user, { name, first_name, last_name, points });
    return {};
  },

  paths: {
    "get/scoreboards": () => ({
      ...labels("points", "gold"),
      Hunting: {
        ...labels("horn_calls", "total_mice"),
        Crowns: labels("bronze_crowns", "silver_crowns"),
      },
    }),

    "get/scoreboard/:type"(call): Written<ScoreboardReply> {
      const { player, params, form } = call;
      const board = own(BOARDS, params.type ?? "") ?? refuse("Nobody counts that.");
      const isWeekly = form.text("time_frame") === "weekly" && board.hasWeekly === true;
      const share = isWeekly ? WEEK : 1;
      const best = board.best * share;
      const areFriends = form.flag("filter") || form.number("filter") === 1;
      const term = form.text("search_term").toLowerCase();
      const offset = form.number("offset");
      const limit = form.number("limit");

      const known = rankKnown(call, board, share, areFriends);
      const rows: Row[] = known
        .filter(({ player }) => player.user.name.toLowerCase().includes(term))
        .map(standing => [standing.rank, describe(standing, call)]);
      // Record holders push the crowd down by at most `known.length`, so the places start that
      // much earlier: with an offset of 50 and 5 known hunters, place 46 may hold rank 51.
      // `listPlaces` drops places below 1.
      if (!areFriends) {
        // There is one row more than asked for, to know whether there is another page.
        const places = term
          ? findByName(term, limit + 1)
          : listPlaces(offset + 1 - known.length, limit + 1);
        rows.push(...places.map(place => rankInCrowd(place, best, known, call)));
      }
      rows.sort(([one], [other]) => one - other);
      const isWholeRanking = !areFriends && !term;
      // `limit` is the last rank of the page, not its length: 50 and 100 give ranks 51 to 100.
      // Search results and friends are cut by position instead, because ranks in a search have
      // gaps.
      const page = isWholeRanking
        ? rows.filter(([rank]) => rank > offset && rank <= limit)
        : rows.slice(offset, limit);
      // This looks in `known`, not in the rows, so a search for another name doesn't hide the
      // player's own rank.
      const me = known.find(standing => standing.player === player);
      return {
        me: me ? { rank: me.rank, value: me.value } : null,
        rankings: Object.fromEntries(page),
        has_next_page: isWholeRanking ? limit < CROWD : rows.length > limit,
        has_weekly: board.hasWeekly === true,
      };
    },
  },
});
