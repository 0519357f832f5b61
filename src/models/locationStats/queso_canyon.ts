/** The record that the canyon and its geyser share. */
export interface QuesoStats {
  /** Cheese → the recipes that make it from the milder one: a plain one, and one with magic essence. */
  blend_recipes?: Record<string, readonly string[]>;
}

/** The river, the plains and the quarry share one pump. */
export interface QuesoCanyonLocationStats extends QuesoStats {
  pump_level?: number;
  /** Level → its price in Nachore. The last one is the highest. */
  pump_costs?: Record<string, number>;
  /** Level → the Bland Queso that it brings. */
  pump_rewards?: Record<string, number>;
  /** The next price in Nachore; null at the last level. */
  next_pump_cost?: number | null;
  is_wild_tonic_active?: boolean;
  /** Place → the power type that works there. */
  environment_power_type?: Record<string, string>;
}
