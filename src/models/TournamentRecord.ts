import type { LayeredEmblem } from "#models/TeamEmblem";
import type { List } from "#utils/ObjectUtil";

/** A tournament, or a train: a tournament on rails. */
export interface TournamentRecord {
  tournament_id: number;
  name: string;
  /** "train" or "basic". */
  tournament_type: string;
  /** "pending", "active", "complete" or "deleted". */
  status: string;
  /** Seconds since 1970. */
  start_time: number;
  end_time: number;
  /** In hours. */
  duration: number;
  /** The seconds until the start or the end, counted from the reply. */
  seconds_remaining: number;
  /** A record whose keys are the places where hunting scores. Without it all do. */
  environment_id?: object;
  num_teams: number;
  max_teams?: number | null;
  /** The number of hunters. */
  num_participants: number;
  max_participants?: number | null;
  /** The number of members of the player's own team. */
  team_members_in_tournament: number;
  max_team_members: number;
  can_join?: boolean;
  /** The reasons why the player can't join. */
  reason?: List<string>;
  /** Members of the player's team who have joined, by their `sn_user_id`s. */
  members?: Record<string, { name: string; title?: { thumbnail?: string } }>;
  /** The mice in groups, which are named by their points. */
  mice?: List<Titled<"name", "mice">>;
  /** The prizes, from the first place down. */
  reward?: List<Titled<"title", "items">>;
  scoreboard?: { rows?: List<Standing> };
}

/** Pictures with names below a heading. */
type Titled<Heading extends string, Rows extends string> = Record<Heading, string> &
  Record<Rows, List<{ name: string; thumb: string }>>;

export interface Standing {
  team_id: number | string;
  name: string;
  /** "1st". */
  rank: string;
  points?: string;
  emblem?: LayeredEmblem;
}

export interface Schedule {
  pending?: List<TournamentRecord>;
  active?: List<TournamentRecord>;
}

/** An invitation to a tournament. */
export interface TournamentInviteNotification {
  messageId?: number | string;
  messageData?: {
    from?: { name?: string };
    text?: string;
    data?: { tournamentId?: number | string };
  };
}
