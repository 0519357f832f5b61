import type { UserModel } from "#models/UserModel";
import { time } from "#utils/DateUtil";
import { list, number, record, text } from "#utils/read";

/** What was in the daily chest: ids or types of items, and how many. */
export const readDailyReward = record({ items: list({ item_id: text, quantity: number }) });

/** Whether a daily chest waits for the player. */
export const isRewardDue = (user: UserModel): boolean =>
  (user.get("daily_reward_next_timestamp") ?? Number.POSITIVE_INFINITY) <= time();
