import type { LunarNewYear } from "#models/events/lunarNewYear";

/**
 * The size of a row, as in `LanternTrackView.css`, and of the windows on the track, all for a page that is
 * 320 wide.
 */
const ROW = 50;
export const WINDOW = { page: 215, popup: 300 };

export interface TrackRow {
  /** The row's number from the bottom, which is 0. Even rows lead to the right, odd ones to the left. */
  index: number;
  /** The part of the row that the lantern has behind it. */
  percent: number;
  /** Types of the items at the row's end; empty: a step of luck. */
  rewards: string[];
  isClaimed: boolean;
}

export interface Track {
  /** The rows from the top. */
  rows: TrackRow[];
  /** The lantern's place: the row, and the percents of its box. */
  lantern: { row: number; left: number; top: number };
}

/** The number of candles in the row. At the end of a row it isn't counted in the next one yet. */
const getPosition = ({ row_position, candle_per_bonus, lit_lantern }: LunarNewYear): number =>
  row_position === 0 && lit_lantern !== 0 ? candle_per_bonus : row_position;

export function readTrack(event: LunarNewYear): Track {
  const { max_luck, candle_per_bonus, current_row, rewards } = event;
  const position = getPosition(event);
  const percent = candle_per_bonus > 0 ? (position / candle_per_bonus) * 100 : 0;
  const rows = Array.from({ length: max_luck }, (_, index): TrackRow => {
    const height = (index + 1) * candle_per_bonus;
    const found = (rewards[height] ?? []).map(([type = ""]) => type);
    const claimed = found.length > 0 ? event.last_claimed_height : event.lit_lantern;
    return {
      index,
      percent: index < current_row ? 100 : index === current_row ? percent : 0,
      rewards: found,
      isClaimed: height <= claimed,
    };
  });
  return {
    rows: rows.reverse(),
    lantern: {
      row: current_row,
      left: placeAcross(current_row % 2 === 0, position, percent),
      top: 60 - percent,
    },
  };
}

/** The lantern's place in the row. The tenth candle moves it to the very end. */
function placeAcross(leadsRight: boolean, position: number, percent: number): number {
  if (position === 10) return leadsRight ? 92 : -3;
  return leadsRight ? percent - 6 + position / 10 : 96 - percent - position / 5;
}

/** The distance by which the track is moved up behind a window, so that the lantern is in sight. */
export function getStart({ max_luck, current_row }: LunarNewYear, window: number): number {
  const wanted = Math.max(0, ROW * (max_luck - current_row) - window + 100);
  return Math.min(wanted, ROW * max_luck + 30 - window);
}
