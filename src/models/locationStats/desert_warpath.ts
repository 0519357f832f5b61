export interface DesertWarpathLocationStats {
  /** 1 to 4; "portal" is the commander's tent. */
  wave?: number | "portal";
  /** Mouse id → how many are left in the wave. */
  wave_population?: Record<string, number>;
  /** Whom the player has caught in a row, by id or type; 0: nobody. */
  streak_mouse_type?: number | string;
  streak_count?: number;
  friends_in_area?: number;
  /** The army's general and its caravan are near. */
  support_available?: boolean;
  /** An artillery strike can clear the wave; after the fourth one a portal opens. */
  show_portal?: boolean;
}
