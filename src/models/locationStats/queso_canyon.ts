/** The river and the quarry share one pump. */
export interface QuesoCanyonLocationStats {
  pump_level?: number;
  /** Nachore; null at the last level. */
  next_pump_cost?: number | null;
}
