/*
 * Turns the seasons by the clock in `update`, and charges or drains the amplifier after a hunt.
 */
import type { SeasonalGardenLocationStats } from "#models/locationStats/seasonal_garden";
import { HOUR } from "#utils/DateUtil";
import { place } from "../place";
import { chargeAmplifier } from "./amplifier";

const SEASON = 4 * HOUR;
const NEXT = { sg: "sr", sr: "fl", fl: "wr", wr: "sg" } as const;

interface GardenStats extends SeasonalGardenLocationStats {
  next_season_timestamp?: number;
}

export const seasonal_garden = place<GardenStats>({
  first: {
    season: "wr",
    season_secs_left: 0,
    next_season_timestamp: 0,
    amplifier: 60,
    max_amplifier: 140,
  },

  update(garden, { now }) {
    // Zero or a missing value means that no season is timed yet.
    garden.next_season_timestamp ||= now + SEASON;
    // Catches up on several seasons after a long absence, and leaves the timestamp later than
    // `now`.
    while (garden.next_season_timestamp <= now) {
      garden.season = NEXT[garden.season ?? "wr"];
      garden.next_season_timestamp += SEASON;
    }
    garden.season_secs_left = garden.next_season_timestamp - now;
  },

  hunted(garden, hunt) {
    // A mouse that got away changes nothing.
    if (hunt.isCaught) chargeAmplifier(garden, 5, hunt);
    else if (!hunt.mouse) chargeAmplifier(garden, -5, hunt);
  },
});
