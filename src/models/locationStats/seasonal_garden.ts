/*
 * Reads the season together with the shared amplifier fields; the look depends on the season
 * alone.
 */
import { amplifier } from "#models/locationStats/amplifier";
import { lookBy } from "#models/places/lookBy";
import { number, oneOf, type Read, record } from "#utils/read";

/**
 * `amplifier` is spread first, so a field of the same name below would replace its reader.
 */
export const readSeasonalGarden = record({
  ...amplifier,
  season: oneOf("sg", "sr", "fl", "wr"),
  /** The seconds until the next season. */
  season_secs_left: number,
});
export type SeasonalGardenLocationStats = Read<typeof readSeasonalGarden>;

export const look = lookBy(readSeasonalGarden, ({ season }) => ({ season }));
