export interface MousoleumLocationStats {
  /** Above 0: a barricade stands. */
  wall_health?: number;
  max_wall_health?: number;
  /** The number of walls that a barricade takes. */
  wall_cost_quantity?: number;
  /** Whether the armed weapon has the wrong power type. */
  power_type_warning?: boolean;
  /** Whether the armed bait attracts no mice. */
  bait_warning?: boolean;
}
