import type { Flag } from "#models/Model";

/** A board's type with its label, or a heading with what stands below it. */
export interface ScoreboardKeys {
  [typeOrHeading: string]: string | ScoreboardKeys;
}

export interface ScoreboardEntry {
  snuid: string;
  /** Some hide theirs. */
  name?: string | null;
  title_id?: number | null;
  gender?: string;
  thumbnail?: string;
  value: number;
}

export interface ScoreboardReply {
  /** The player's own standing. */
  me?: { rank: number; value: number } | null;
  /** By rank. */
  rankings?: Record<string, ScoreboardEntry> | null;
  has_next_page?: Flag;
  has_weekly?: Flag;
}

/** What an address can choose. */
export interface ScoreboardChoice {
  scope: string;
  type: string;
  time_frame: string;
  page: number;
}
