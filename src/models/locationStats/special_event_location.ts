/** The grounds serve one event after another; each has left its fields. */
export interface SpecialEventLocationStats
  extends LunarNewYearCruiseLocationStats,
    BirthdayNewspaperLocationStats {}

export interface LunarNewYearCruiseLocationStats {
  /** "lunarnewyear2016": the ship is under way. */
  identifier?: string;
  /** Kilometres. The ship goes round and round. */
  progress?: number;
}

export interface BirthdayNewspaperLocationStats {
  /** Year → whether its newspaper can be read, and whether it still tells what the mice have made of it. */
  years?: Record<string, { is_unlocked?: boolean; needs_repair?: boolean }>;
  furthest_year?: number;
  /** "available" or "unavailable" until the Time Thief is caught. */
  boss_status?: string;
}
