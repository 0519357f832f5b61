import { number, type Read, record, text, yes } from "#utils/read";

export const readBirthdayCake = record({
  /** The cake's candles burn. */
  can_claim: yes,
  /** The day when the candles burn again, in words. */
  cake_claim_date: text,
  /** The cheese that the player gets for blowing out the candles. */
  sb_earned: number,
});
export type MagicalBirthdayCake = Read<typeof readBirthdayCake>;
