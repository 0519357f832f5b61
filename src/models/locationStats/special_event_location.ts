import { byKey, number, type Read, record, text, yes } from "#utils/read";

/** The record of the event grounds, where one event follows another; each has left its fields. */
export const readSpecialEvent = record({
  /** The present event. "lunarnewyear2016": the ship is under way. */
  identifier: text,
  /** The ship's way in kilometres. It goes round and round. */
  progress: number,
  /** Year → whether its newspaper can be read, and whether it still has the mice's story. */
  years: byKey({ is_unlocked: yes, needs_repair: yes }),
  furthest_year: number,
  /** "available" or "unavailable" until the Time Thief is caught. */
  boss_status: text,
});
export type SpecialEventLocationStats = Read<typeof readSpecialEvent>;
