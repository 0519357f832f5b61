import { readCorkboard } from "#models/CorkboardMessage";
import { readTeamEmblem } from "#models/TeamEmblem";
import { byKey, list, number, optional, type Read, record, text, yes } from "#utils/read";

const member = {
  snuid: text,
  name: text,
  /** The name of the member's place. */
  environment: text,
  /** The name of the member's tournament. */
  tournament: text,
  is_online: yes,
  title: { thumbnail: text, name: text },
};
export type TeamMember = Read<typeof member>;

const activity = {
  tournament_id: number,
  name: text,
  status: text,
  /** The seconds until the start or the end. */
  seconds_remaining: number,
  /** The team's rank; 0: it has none. */
  rank: number,
  /** The length in hours. */
  duration: number,
  num_starting_teams: number,
  tournament_type: text,
  /** A prize waits to be claimed. */
  has_prize: yes,
};
/** A tournament that the team is or was in. */
export type TeamActivity = Read<typeof activity>;
export const readTeamActivities = list(activity);

const team = {
  teamId: text,
  name: text,
  motto: text,
  description: text,
  /** Whether everybody may join. */
  opened: yes,
  member_limit: number,
  /** The members by their `sn_user_id`s. */
  members: byKey(member),
  owner_snuid: text,
  emblem: readTeamEmblem,
  /** Item type → the number that the team has. */
  trophies: optional(byKey(number)),
  /** The latest tournaments; more can be asked for. */
  activities: readTeamActivities,
  /** The notes on the team's cork board, for players who may read them. */
  corkboard: optional(readCorkboard),
};
/** Hunters who take part in tournaments together. */
export type TeamRecord = Read<typeof team>;

export const readTeam = record({
  /** Absent: the player has no team. */
  team: optional(team),
  /** The parts of which an emblem can be made. "none" is a type, too. */
  emblem_types: {
    sigil_types: list(text),
    middleground_types: list(text),
    /** The colours of the sign and the pattern. */
    color_number: list(text),
    background_types: list(text),
  },
});
export type TeamReply = Read<typeof readTeam>;
