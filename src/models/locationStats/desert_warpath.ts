export interface DesertWarpathLocationStats {
  /** 1 to 4. */
  wave?: number | "portal";
  streak_count?: number;
  /** Mouse id → how many are left in the wave. */
  wave_population?: Record<string, number>;
}
