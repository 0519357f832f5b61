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
  /** Hours. */
  duration: number;
  /** Until its start or its end, when the record was sent. */
  seconds_remaining: number;
  /** Its keys are the places where hunting scores. Without it all do. */
  environment_id?: object;
  num_teams: number;
  max_teams?: number | null;
  /** Hunters. */
  num_participants: number;
  max_participants?: number | null;
  /** Of the player's own team. */
  team_members_in_tournament: number;
  max_team_members: number;
  can_join?: boolean;
  /** Why he can't join. */
  reason?: List<string>;
  /** Those of his team who have joined, by their `sn_user_id`. */
  members?: Record<string, { name: string; title?: { thumbnail?: string } }>;
  /** In groups that are named by their points. */
  mice?: List<Titled<"name", "mice">>;
  /** From the first place down. */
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

/** Somebody wants the player to take part in one. */
export interface TournamentInviteNotification {
  messageId?: number | string;
  messageData?: {
    from?: { name?: string };
    text?: string;
    data?: { tournamentId?: number | string };
  };
}
