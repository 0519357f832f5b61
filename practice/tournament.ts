import type { TournamentRecord } from "#models/UserRecord";
import { FRIENDS } from "./friends";

const HOUR = 3600;

/** Every three hours a new one: ten minutes to join, two hours of hunting, then a rest. */
export function tournamentAt(now: number): TournamentRecord | null {
  const round = Math.floor(now / (3 * HOUR));
  const start_time = round * 3 * HOUR + 600;
  const end_time = start_time + 2 * HOUR;
  if (now >= end_time) return null;
  const isPending = now < start_time;
  return {
    tournament_id: round,
    tournament_type: "tournament",
    status: isPending ? "pending" : "active",
    name: "The Golden Rind Cup",
    start_time,
    end_time,
    seconds_remaining: (isPending ? start_time : end_time) - now,
    duration: 2,
    rank: 4,
    score: Math.floor((now - start_time) / 60),
    team_members_online: 2,
    team_members_in_tournament: 3,
    max_team_members: 5,
    available_team_members_mobile: FRIENDS.map(({ sn_user_id, name }) => ({
      snuid: sn_user_id,
      name,
    })),
  };
}
