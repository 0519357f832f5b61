export interface WindmillLocationStats {
  /** Whether the player has begun the quest. */
  has_quest_data?: boolean;
  speed?: number;
}
