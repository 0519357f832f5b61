import { anything, byKey, list, number, optional, or, type Read, record, text } from "#utils/read";

const readReward = record({
  /** The names of the pages that have the reward: "cheese", "gold", "gift". */
  category: text,
  slot: text,
  /** The price in King's Credits. */
  cost: number,
  /** The item type of a cheese. */
  type: text,
  /** The title for which the reward is meant, by id or type. */
  title: text,
  img: text,
  name: text,
  /** Tells what the reward brings, for gold and gifts. */
  desc: text,
  /** The slot that has to be unlocked first. */
  required_slot: text,
});
export type CalibratorReward = Read<typeof readReward>;

/** The number of gifts that every player may send in a day. */
export const GIFTS = 15;

/** The rewards of a player's daily chests, and those that can be unlocked. */
export const readCalibrator = record({
  calibrator: optional({
    /** The type of the cheese that the chests give. */
    selectedCheese: text,
    defaultCheese: optional(readReward),
    rewards: list(readReward),
    /** A record whose keys are the unlocked slots. */
    unlocked: optional(byKey(anything)),
    unlockedGold: number,
    /** The number of gifts a day. */
    unlockedSendGift: or(number, GIFTS),
    unlockedClaimGift: number,
  }),
});
/** Undefined when there is nothing to calibrate. */
export type KingsCalibratorRecord = Read<typeof readCalibrator>["calibrator"];

export const CREDIT = "prize_credit_stat_item";

export const isUnlocked = (record: KingsCalibratorRecord, slot: string): boolean =>
  Object.hasOwn(record?.unlocked ?? {}, slot);

export const listCalibratorRewards = (
  record: KingsCalibratorRecord,
  page: string,
): CalibratorReward[] =>
  [record?.defaultCheese, ...(record?.rewards ?? [])].flatMap(reward =>
    reward?.category.includes(page) ? reward : [],
  );
