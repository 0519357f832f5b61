import { anything, byKey, list, number, optional, type Read, record, text, yes } from "#utils/read";

const cell = {
  /** The cell's look: "available" while it is covered. */
  status: text,
  /** The cell's id. */
  value: text,
  /**
   * The content of the cell. In Dezerevu Rizazede a shape's first cell has the shape and its position; in
   * Zurerirori an egg's cell has its look.
   */
  shape: text,
  map_type: text,
  /** The number of eggs around a cell that is dug up. */
  num_clues: optional(number),
};
export type BoardCell = Read<typeof cell>;

const prize = {
  status: text,
  type: text,
  name: text,
  reward_name: text,
  reward_qty: number,
  reward_thumb: text,
};
export type BoardPrize = Read<typeof prize>;

/** The board of a game on a field of cells. The server keeps it. */
const board = {
  board_rows: list({ data: list(cell) }),
  /** Everything that is hidden on the board, found ("complete") or not. */
  rewards: list(prize),
  /** The last reply about a board may leave it out. */
  is_upgraded: optional(yes),
  /** No board is in play. */
  is_complete: yes,
};
export type GameBoard = Read<typeof board>;

/** A reply to a throw, a dig or a start. */
export const readMove = record({ stats: anything, game_is_complete: yes });

/** `type`: the item's type. */
const shapeReward = { type: text, name: text, qty: number };
export const readSnowballBoard = record({
  ...board,
  /** All shapes that the game knows. */
  possible_shapes: list({
    type: text,
    name: text,
    reward: shapeReward,
    upgraded_reward: shapeReward,
  }),
});
export type SnowballShowdownBoard = Read<typeof readSnowballBoard>;

export const readEggBoard = record({
  ...board,
  flags: list(anything),
  /** The egg that all found eggs become. */
  convertible: { type: text },
  /** The egg's possible contents. Those whose types are `jackpot_items` are the best. */
  convertible_reward: list({ type: text, thumb: text, name: text }),
  jackpot_items: list(text),
});
export type ZurEriroriBoard = Read<typeof readEggBoard>;

const card = { item_type: text, item_qty: number };
export type ShuffleCard = Read<typeof card>;

const tier = {
  type: text,
  name: text,
  /** Icons of the tier's first and last title. */
  first_title_icon: text,
  last_title_icon: text,
  is_locked: yes,
};
export type RewardTier = Read<typeof tier>;

/** Pairs of cards, by the numbers 0 to 17. */
const pairs = {
  /** The cards whose faces the player may see. */
  shuffle_cards: byKey(card),
  /** An entry for each card that is matched. */
  shuffle_matches: byKey(anything),
  /** The first card of a pair. */
  shuffle_last_picked: optional(number),
  shuffle_num_sets: number,
  is_completed: yes,
};
export const readShuffleBoard = record({
  ...pairs,
  /** A board is in play. */
  is_activated: yes,
  is_upgraded: yes,
  completed_reward_qty: number,
  completed_reward_qty_upgraded: number,
  reward_tiers: list(tier),
});
export type SpookyShuffleBoard = Read<typeof readShuffleBoard>;

/** `results`: two cards that don't match. */
export const readShufflePick = record({ ...pairs, results: byKey(card) });
export type ShufflePick = Read<typeof readShufflePick>;
