export interface WindmillLocationStats {
  /** The quest is taken on. */
  has_quest_data?: boolean;
  speed?: number;
}
