/** The record of the event grounds, where one event follows another; each has left its fields. */
export interface SpecialEventLocationStats
  extends LunarNewYearCruiseLocationStats,
    BirthdayNewspaperLocationStats {}

export interface LunarNewYearCruiseLocationStats {
  /** The present event. "lunarnewyear2016": the ship is under way. */
  identifier?: string;
  /** The ship's way in kilometres. It goes round and round. */
  progress?: number;
}

export interface BirthdayNewspaperLocationStats {
  /** Year → whether its newspaper can be read, and whether it still has the mice's story. */
  years?: Record<string, { is_unlocked?: boolean; needs_repair?: boolean }>;
  furthest_year?: number;
  /** "available" or "unavailable" until the Time Thief is caught. */
  boss_status?: string;
}
