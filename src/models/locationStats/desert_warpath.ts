export interface DesertWarpathLocationStats {
  /** The number of the wave, from 1 to 4; "portal" is the commander's tent. */
  wave?: number | "portal";
  /** Mouse id → the number that is left in the wave. */
  wave_population?: Record<string, number>;
  /** The mouse that the player has caught in a row, by id or type; 0: none. */
  streak_mouse_type?: number | string;
  streak_count?: number;
  friends_in_area?: number;
  /** Whether the army's general and its caravan are near. */
  support_available?: boolean;
  /** Whether an artillery strike can clear the wave; after the fourth one a portal opens. */
  show_portal?: boolean;
}
