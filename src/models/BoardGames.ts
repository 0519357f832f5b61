import { SPOOKY_SHUFFLE } from "#models/EventData";
import { eventFinder } from "#models/events/eventFinder";
import type { Flag } from "#models/Model";
import type { UserModel } from "#models/UserModel";
import { type List, toList } from "#utils/ObjectUtil";
import { yes } from "#utils/read";

/** The board of a game on a field of cells. The server keeps it. */
export interface GameBoard {
  board_rows?: List<{ data: List<BoardCell> }>;
  /** Everything that is hidden on the board, found ("complete") or not. */
  rewards?: List<BoardPrize>;
  is_upgraded?: Flag;
  /** No board is in play. */
  is_complete?: Flag;
}

export const rowsOf = ({ board_rows }: GameBoard): BoardCell[][] =>
  toList(board_rows).map(({ data }) => toList(data));

export interface BoardCell {
  /** The cell's look: "available" while it is covered. */
  status: string;
  /** The cell's id. */
  value: number | string;
  /**
   * The content of the cell. In Dezerevu Rizazede a shape's first cell has the shape and its position; in
   * Zurerirori an egg's cell has its look.
   */
  shape?: string | null;
  map_type?: string | null;
  /** The number of eggs around a cell that is dug up. */
  num_clues?: number | string | null;
}

export interface BoardPrize {
  status: string;
  type?: string;
  name?: string;
  reward_name?: string;
  reward_qty?: number;
  reward_thumb?: string;
}

export interface SnowballShowdownBoard extends GameBoard {
  /** All shapes that the game knows. */
  possible_shapes?: List<PossibleShape>;
}

interface PossibleShape {
  type: string;
  name: string;
  reward?: ShapeReward;
  upgraded_reward?: ShapeReward;
}

/** `type`: the item's type. */
export interface ShapeReward {
  type: string;
  name: string;
  qty: number;
}

export interface ZurEriroriBoard extends GameBoard {
  flags?: List<unknown>;
  /** The egg that all found eggs become. */
  convertible?: { type?: string };
  /** The egg's possible contents. Those whose types are `jackpot_items` are the best. */
  convertible_reward?: List<{ type: string; thumb: string; name: string }>;
  jackpot_items?: List<string>;
}

/** A reply to a throw, a dig or a start. */
export interface BoardReply<Board> {
  stats: Board;
  game_is_complete?: Flag;
}

/** Pairs of cards, by the numbers 0 to 17. */
export interface SpookyShuffleBoard {
  /** A board is in play. */
  is_activated?: Flag;
  /** The cards whose faces the player may see. */
  shuffle_cards?: List<ShuffleCard | null>;
  /** An entry for each card that is matched. */
  shuffle_matches?: List<unknown>;
  /** The first card of a pair. */
  shuffle_last_picked?: number | string | null;
  shuffle_num_sets?: number;
  is_completed?: Flag;
  is_upgraded?: Flag;
  completed_reward_qty?: number;
  completed_reward_qty_upgraded?: number;
  reward_tiers?: List<RewardTier>;
}

export interface ShuffleCard {
  item_type: string;
  item_qty: number;
}

export interface RewardTier {
  type: string;
  name: string;
  /** Icons of the tier's first and last title. */
  first_title_icon?: string;
  last_title_icon?: string;
  is_locked?: Flag;
}

/** `results`: two cards that don't match. */
export type ShufflePick = Pick<
  SpookyShuffleBoard,
  "shuffle_matches" | "shuffle_last_picked" | "shuffle_cards" | "shuffle_num_sets" | "is_completed"
> & { results?: Record<string, ShuffleCard> | null };

/** The event's record is the board, or only says that the event is on. */
const findShuffle = eventFinder(SPOOKY_SHUFFLE, sent => typeof sent === "object" || yes(sent));
export const isShuffleOn = (user: UserModel): boolean => findShuffle(user) ?? false;
