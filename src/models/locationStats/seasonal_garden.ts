import type { Amplifier } from "#models/locationStats/amplifier";

export interface SeasonalGardenLocationStats extends Amplifier {
  season?: "sg" | "sr" | "fl" | "wr";
  /** The seconds until the next season. */
  season_secs_left?: number;
}
