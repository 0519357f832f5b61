import { list, number, record, text } from "#utils/read";

/** What was in the daily chest: ids or types of items, and how many. */
export const readDailyReward = record({ items: list({ item_id: text, quantity: number }) });
