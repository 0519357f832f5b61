interface WantedMouse {
  type?: string;
  is_caught?: boolean;
}

export interface ClawShotCityLocationStats {
  /** "lawless": no law trap is armed. */
  phase?: "need_poster" | "has_poster" | "active_poster" | "lawless" | "has_reward";
  gangs_caught?: number;
  /** The name of the gang on the poster. */
  name?: string;
  /** The gang's accomplices. When they are caught, the ringleader comes. */
  wanted?: WantedMouse[];
  boss?: WantedMouse;
  upgraded?: boolean;
  /** The type of the item that is paid as the bounty. */
  reward_type?: string;
}
