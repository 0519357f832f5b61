export interface MousoleumLocationStats {
  /** Above 0: a barricade stands. */
  wall_health?: number;
  max_wall_health?: number;
  /** How many walls a barricade takes. */
  wall_cost_quantity?: number;
  /** The armed weapon is of the wrong power type. */
  power_type_warning?: boolean;
  /** The armed bait draws nobody. */
  bait_warning?: boolean;
}
