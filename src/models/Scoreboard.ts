import { anything, byKey, number, optional, type Read, record, text, yes } from "#utils/read";

/** A line in the menu of scoreboards: a board, or a heading without a type. */
export interface ScoreboardLine {
  type?: string;
  /** Markup, but for a heading. */
  label: string;
  /** The number of headings above it. */
  depth: number;
}

const readLevel = byKey(anything);

/** Reads the menu: type → label, or a heading → the same for what stands below it. */
export const readScoreboards = (sent: unknown, depth = 0): ScoreboardLine[] =>
  Object.entries(readLevel(sent)).flatMap(([key, value]) => {
    const label = text.find(value);
    if (label !== undefined) return { type: key, label, depth };
    const below = readScoreboards(value, depth + 1);
    return below.length > 0 ? [{ label: key, depth }, ...below] : [];
  });

const entry = {
  snuid: text,
  /** The hunter's name. Some hide it. */
  name: text,
  title_id: number,
  gender: text,
  thumbnail: text,
  value: number,
};
export type ScoreboardEntry = Read<typeof entry>;

export const readScoreboard = record({
  /** The player's own standing. */
  me: optional({ rank: number, value: number }),
  /** The hunters by their ranks. */
  rankings: byKey(entry),
  has_next_page: yes,
  has_weekly: yes,
});
export type ScoreboardReply = Read<typeof readScoreboard>;

/** A ranking, as an address can choose it. */
export interface ScoreboardChoice {
  scope: string;
  type: string;
  time_frame: string;
  page: number;
}
