import type { TournamentRecord } from "../src/models/UserRecord";
import { NEIGHBOURS } from "./neighbours";

const HOUR = 3600;

/**
 * Every three hours a new one, first a tournament, then a train: ten minutes to join, two hours of
 * hunting, then a rest. With "?date=2024-01-01T00:05Z" the page is in any moment of it.
 */
export function tournamentAt(now: number): TournamentRecord | null {
  const round = Math.floor(now / (3 * HOUR));
  const start_time = round * 3 * HOUR + 600;
  const end_time = start_time + 2 * HOUR;
  if (now >= end_time) return null;
  const isPending = now < start_time;
  const isTrain = round % 2 === 1;
  return {
    tournament_id: round,
    tournament_type: isTrain ? "train" : "tournament",
    status: isPending ? "pending" : "active",
    name: isTrain ? "The Midnight Cheese Express" : "The Golden Rind Cup",
    start_time,
    end_time,
    seconds_remaining: (isPending ? start_time : end_time) - now,
    duration: 2,
    rank: 4,
    score: Math.max(0, Math.floor((now - start_time) / 60)),
    team_members_online: 2,
    team_members_in_tournament: 3,
    max_team_members: 5,
    available_team_members_mobile: [...NEIGHBOURS]
      .slice(0, 5)
      .map(([snuid, { name }]) => ({ snuid, name })),
  };
}
