import { type List, toList } from "#utils/ObjectUtil";

/** The rewards of a player's daily chests, and those that can be unlocked. */
export interface KingsCalibratorRecord {
  /** The type of the cheese that the chests give. */
  selectedCheese?: string;
  defaultCheese?: CalibratorReward | null;
  rewards?: List<CalibratorReward>;
  /** A record whose keys are the unlocked slots. */
  unlocked?: Record<string, unknown> | null;
  unlockedGold?: number;
  /** The number of gifts a day. */
  unlockedSendGift?: number;
  unlockedClaimGift?: number;
}

export interface CalibratorReward {
  /** The names of the pages that have the reward: "cheese", "gold", "gift". */
  category?: string | null;
  slot: string;
  /** The price in King's Credits. */
  cost: number;
  /** The item type of a cheese. */
  type?: string;
  /** The title for which the reward is meant, by id or type. */
  title: number | string;
  img: string;
  name: string;
  /** Tells what the reward brings, for gold and gifts. */
  desc: string;
  /** The slot that has to be unlocked first. */
  required_slot?: string;
}

export const CREDIT = "prize_credit_stat_item";

export const isUnlocked = ({ unlocked }: KingsCalibratorRecord, slot: string): boolean =>
  Object.hasOwn(unlocked ?? {}, slot);

export const listCalibratorRewards = (
  { defaultCheese, rewards }: KingsCalibratorRecord,
  page: string,
): CalibratorReward[] =>
  [defaultCheese, ...toList(rewards)].flatMap(reward =>
    reward?.category?.includes(page) ? reward : [],
  );
