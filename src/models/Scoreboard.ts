import type { Flag } from "#models/Model";

/** A board's type with its label, or a heading with the boards below it. */
export interface ScoreboardKeys {
  [typeOrHeading: string]: string | ScoreboardKeys;
}

export interface ScoreboardEntry {
  snuid: string;
  /** The hunter's name. Some hide it. */
  name?: string | null;
  title_id?: number | null;
  gender?: string;
  thumbnail?: string;
  value: number;
}

export interface ScoreboardReply {
  /** The player's own standing. */
  me?: { rank: number; value: number } | null;
  /** The hunters by their ranks. */
  rankings?: Record<string, ScoreboardEntry> | null;
  has_next_page?: Flag;
  has_weekly?: Flag;
}

/** A ranking, as an address can choose it. */
export interface ScoreboardChoice {
  scope: string;
  type: string;
  time_frame: string;
  page: number;
}
