import { eventFinder, LUNAR_NEW_YEAR } from "#models/EventData";
import { byKey, list, number, type Read, record, text, yes } from "#utils/read";

export const readLunarNewYear = record({
  can_claim: yes,
  is_lantern_active: yes,
  /** Contains "double" while the white candle burns, and "triple" while the red one does. */
  lantern_status: text,
  /** "found": the player is at one of the stockpiles. */
  has_stockpile: text,
  /** Ids or types of places. */
  stockpile_locations: list(text),
  /** The number of candles that have burned so far. */
  lit_lantern: number,
  /** The height in feet. */
  lantern_height: number,
  luck: number,
  /** The number of rows that the lantern climbs, one for each point of luck. */
  max_luck: number,
  /** The number of candles for a row. */
  candle_per_bonus: number,
  /** The row's number from the bottom, which is 0. */
  current_row: number,
  /** The number of candles in that row. */
  row_position: number,
  last_claimed_height: number,
  /** Height → the rewards there, each a list that begins with an item's type. */
  rewards: byKey(list(list(text))),
  /** "valentines" or "games": another event runs at the same time. */
  event_status: text,
});
export type LunarNewYear = Read<typeof readLunarNewYear>;
export const lunarNewYearOf = eventFinder(LUNAR_NEW_YEAR, readLunarNewYear);

export const readLanternReward = record({ reward: list({ item: text, qty: number }) });
