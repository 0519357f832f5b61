/** What the canyon and its geyser have in common. */
export interface QuesoStats {
  /** Cheese → the recipes that make it of the one before: a plain one, and one with magic essence. */
  blend_recipes?: Record<string, readonly string[]>;
}

/** The river, the plains and the quarry share one pump. */
export interface QuesoCanyonLocationStats extends QuesoStats {
  pump_level?: number;
  /** Level → its price in Nachore. The last one is the highest. */
  pump_costs?: Record<string, number>;
  /** Level → how much Bland Queso it brings. */
  pump_rewards?: Record<string, number>;
  /** Nachore; null at the last level. */
  next_pump_cost?: number | null;
  is_wild_tonic_active?: boolean;
  /** Place → the trap that it asks for. */
  environment_power_type?: Record<string, string>;
}
