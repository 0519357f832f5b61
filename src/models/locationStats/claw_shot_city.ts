interface WantedMouse {
  type?: string;
  is_caught?: boolean;
}

export interface ClawShotCityLocationStats {
  /** "lawless": no law trap is armed. */
  phase?: "need_poster" | "has_poster" | "active_poster" | "lawless" | "has_reward";
  gangs_caught?: number;
  /** Of the gang on the poster. */
  name?: string;
  /** Its accomplices. When they are caught, the ringleader comes out. */
  wanted?: WantedMouse[];
  boss?: WantedMouse;
  upgraded?: boolean;
  /** What the bounty is paid in: an item's type. */
  reward_type?: string;
}
