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
  /** Everybody may join. */
  opened?: Flag;
  member_limit: number;
  /** By their `sn_user_id`. */
  members?: Record<string, TeamMember>;
  owner_snuid: string;
  emblem?: TeamEmblem | null;
  /** Item type → how many the team has. */
  trophies?: Record<string, number | null>;
  /** The latest tournaments; more can be asked for. */
  activities?: List<TeamActivity>;
  /** Only those see it who may. */
  corkboard?: List<CorkboardMessage>;
}

export interface TeamMember {
  snuid: string;
  name: string;
  /** Name of the place where he hunts. */
  environment: string;
  /** Name of the tournament that he is in. */
  tournament?: string;
  is_online: Flag;
  title: { thumbnail: string; name: string };
}

/** A tournament that the team is or was in. */
export interface TeamActivity {
  tournament_id: number;
  name: string;
  status: string;
  /** Until its start or its end. */
  seconds_remaining: number;
  /** 0: the team hasn't earned any. */
  rank: number;
  /** Hours. */
  duration: number;
  num_starting_teams: number;
  tournament_type: string;
  /** It waits to be claimed. */
  has_prize?: Flag;
}

/** What an emblem can be made of. "none" is a type, too. */
interface EmblemTypes {
  sigil_types: List<string>;
  middleground_types: List<string>;
  /** Of the sign and the pattern. */
  color_number: List<number>;
  background_types: List<number | string>;
}

export interface TeamReply {
  /** None: the player is in no team. */
  team?: TeamRecord | null;
  emblem_types?: EmblemTypes;
}

/** Somebody wants the player in his team. */
export interface TeamInviteNotification {
  messageId?: number | string;
  messageData?: {
    from?: { name?: string };
    data?: { teamid?: number | string; teamname?: string };
  };
}
