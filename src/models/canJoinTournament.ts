import { globals } from "#globals";
import type { TournamentRecord } from "#models/TournamentRecord";
import type { UserModel } from "#models/UserModel";

const MOST_AT_ONCE = 3;

export const hasJoined = (
  user: UserModel,
  { tournament_id }: Pick<TournamentRecord, "tournament_id">,
) => Object.hasOwn(user.get("tournament_id"), tournament_id);

/**
 * Whether the player can join a tournament, as far as the client knows. `schedule`: all that the player may
 * have joined. `now`: seconds since 1970.
 */
export function canJoinTournament(
  user: UserModel,
  tournament: TournamentRecord,
  schedule: readonly TournamentRecord[],
  now: number,
): boolean {
  const { status, start_time, end_time, max_teams, max_participants } = tournament;
  if (!user.get("has_hunting_team") || !canHuntIn(user, tournament)) return false;
  if (["active", "complete", "deleted"].includes(status)) return false;
  if (status === "pending" && start_time < now) return false;
  if (tournament.team_members_in_tournament >= tournament.max_team_members) return false;
  if (max_teams !== undefined && tournament.num_teams >= max_teams) return false;
  if (max_participants !== undefined && tournament.num_participants >= max_participants)
    return false;
  if (Object.keys(user.get("tournament_id")).length >= MOST_AT_ONCE) return false;
  // A tournament that ends in the second in which the other begins is in its way, too.
  return !schedule.some(
    other => hasJoined(user, other) && start_time <= other.end_time && end_time >= other.start_time,
  );
}

/** Whether one of its places is on the player's map, and their title is high enough for it. */
function canHuntIn(user: UserModel, { environment_id }: TournamentRecord): boolean {
  if (!environment_id) return true;
  const { objectFactory } = globals;
  const known = user.get("environments").map(place => String(place.environment_id));
  const rank = user.getTitle()?.getRank() ?? 0;
  return Object.keys(environment_id).some(id => {
    const place = known.includes(id) ? objectFactory.getEnvironment(id) : undefined;
    const title = objectFactory.getTitle(place?.get("title_id"));
    return title !== undefined && title.getRank() <= rank;
  });
}
