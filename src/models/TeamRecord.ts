import type { CorkboardMessage } from "#models/CorkboardMessage";
import type { Flag } from "#models/Model";
import type { TeamEmblem } from "#models/TeamEmblem";
import type { List } from "#utils/ObjectUtil";

/** Hunters who take part in tournaments together. */
export interface TeamRecord {
  teamId: number | string;
  name: string;
  motto?: string;
  description?: string;
  /** Whether everybody may join. */
  opened?: Flag;
  member_limit: number;
  /** The members by their `sn_user_id`s. */
  members?: Record<string, TeamMember>;
  owner_snuid: string;
  emblem?: TeamEmblem | null;
  /** Item type → the number that the team has. */
  trophies?: Record<string, number | null>;
  /** The latest tournaments; more can be asked for. */
  activities?: List<TeamActivity>;
  /** The notes on the team's cork board, for players who may read them. */
  corkboard?: List<CorkboardMessage>;
}

export interface TeamMember {
  snuid: string;
  name: string;
  /** The name of the member's place. */
  environment: string;
  /** The name of the member's tournament. */
  tournament?: string;
  is_online: Flag;
  title: { thumbnail: string; name: string };
}

/** A tournament that the team is or was in. */
export interface TeamActivity {
  tournament_id: number;
  name: string;
  status: string;
  /** The seconds until the start or the end. */
  seconds_remaining: number;
  /** The team's rank; 0: it has none. */
  rank: number;
  /** The length in hours. */
  duration: number;
  num_starting_teams: number;
  tournament_type: string;
  /** A prize waits to be claimed. */
  has_prize?: Flag;
}

/** The parts of which an emblem can be made. "none" is a type, too. */
interface EmblemTypes {
  sigil_types: List<string>;
  middleground_types: List<string>;
  /** The colours of the sign and the pattern. */
  color_number: List<number>;
  background_types: List<number | string>;
}

export interface TeamReply {
  /** The player's team. Absent or null: they have none. */
  team?: TeamRecord | null;
  emblem_types?: EmblemTypes;
}

/** An invitation to a team. */
export interface TeamInviteNotification {
  messageId?: number | string;
  messageData?: {
    from?: { name?: string };
    data?: { teamid?: number | string; teamname?: string };
  };
}
