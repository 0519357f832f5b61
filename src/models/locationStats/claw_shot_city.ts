export interface ClawShotCityLocationStats {
  phase?: "need_poster" | "has_poster" | "active_poster" | "lawless" | "has_reward";
  /** Of the gang on the poster. */
  name?: string;
  /** Its accomplices; the ringleader comes after them. */
  wanted?: { type?: string; is_caught?: boolean }[];
}
