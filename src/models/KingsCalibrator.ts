import { type List, toList } from "#utils/ObjectUtil";

/** What the daily chests give a player, and what he can change about that. */
export interface KingsCalibratorRecord {
  /** The type of the cheese that the chests give now. */
  selectedCheese?: string;
  defaultCheese?: CalibratorReward | null;
  rewards?: List<CalibratorReward>;
  /** Its keys are the slots that the player has unlocked. */
  unlocked?: Record<string, unknown> | null;
  unlockedGold?: number;
  /** Gifts a day. */
  unlockedSendGift?: number;
  unlockedClaimGift?: number;
}

export interface CalibratorReward {
  /** Holds the name of each page on which it stands: "cheese", "gold", "gift". */
  category?: string | null;
  slot: string;
  /** In King's Credits. */
  cost: number;
  /** Of a cheese: its item type. */
  type?: string;
  /** The title that it is for, by id or type. */
  title: number | string;
  img: string;
  name: string;
  /** What it brings, for gold and gifts. */
  desc: string;
  /** What has to be unlocked first. */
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
