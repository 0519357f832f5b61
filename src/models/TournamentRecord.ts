import { readLayeredEmblem } from "#models/TeamEmblem";
import { readTeamActivities } from "#models/TeamRecord";
import {
  anything,
  byKey,
  list,
  number,
  optional,
  or,
  type Read,
  record,
  text,
  yes,
} from "#utils/read";

const pictures = list({ name: text, thumb: text });
const standing = {
  team_id: text,
  name: text,
  /** "1st". */
  rank: text,
  points: text,
  emblem: readLayeredEmblem,
};
export type Standing = Read<typeof standing>;

const tournament = {
  tournament_id: number,
  name: text,
  /** "train" or "basic". */
  tournament_type: text,
  /** "pending", "active", "complete" or "deleted". */
  status: text,
  /** Seconds since 1970. */
  start_time: number,
  end_time: number,
  /** In hours. */
  duration: number,
  /** The seconds until the start or the end, counted from the reply. */
  seconds_remaining: number,
  /** A record whose keys are the places where hunting scores. Without it all do. */
  environment_id: optional(byKey(anything)),
  num_teams: number,
  max_teams: optional(number),
  /** The number of hunters. */
  num_participants: number,
  max_participants: optional(number),
  /** The number of members of the player's own team. */
  team_members_in_tournament: number,
  max_team_members: or(number, Number.POSITIVE_INFINITY),
  can_join: yes,
  /** The reasons why the player can't join. */
  reason: list(text),
  /** Members of the player's team who have joined, by their `sn_user_id`s. */
  members: byKey({ name: text, title: { thumbnail: text } }),
  /** The mice in groups, which are named by their points. */
  mice: list({ name: text, mice: pictures }),
  /** The prizes, from the first place down. */
  reward: list({ title: text, items: pictures }),
  scoreboard: { rows: list(standing) },
};
/** A tournament, or a train: a tournament on rails. */
export type TournamentRecord = Read<typeof tournament>;

export const readTournament = record({ tournaments: optional(tournament) });

const tournaments = list(tournament);
export const readSchedule = record({ tournaments: { pending: tournaments, active: tournaments } });
export type Schedule = Read<typeof readSchedule>["tournaments"];

export const readTournamentReply = record({
  /** The tournament after the player has joined or left it. */
  tournaments: optional(tournament),
  /** The activities of the player's team, after the player has claimed a prize. */
  activities: optional(readTeamActivities),
});
export type TournamentReply = Read<typeof readTournamentReply>;
