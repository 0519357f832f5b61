export interface IcebergLocationStats {
  /** Feet below the surface. */
  user_progress?: number;
  in_bonus_zone?: boolean;
  /** Hunts of this run. */
  turns_taken?: number;
  /** Of the bonus zone. */
  max_turns?: number;
  drill_charges_used?: number;
}
