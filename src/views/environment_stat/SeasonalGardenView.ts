import { fetchPlayer } from "#core/server/fetchPlayer";
import { globals } from "#globals";
import {
  readSeasonalGarden,
  type SeasonalGardenLocationStats,
} from "#models/locationStats/seasonal_garden";
import { seasonalGarden, seasons } from "#templates/views/environment_stat/SeasonalGardenView";
import { CountdownView } from "#ui/CountdownView";
import { time, toCountDownString } from "#utils/DateUtil";
import { AmplifierEnvironmentView } from "#views/environment_stat/AmplifierEnvironmentView";

/** Milliseconds until the server is asked again: its clock may be a little behind. */
const PAUSE = 5000;

/**
 * A garden with four seasons, each of which needs another kind of trap. Catches here charge the Tower
 * Amplifier.
 */
export class SeasonalGardenView extends AmplifierEnvironmentView<SeasonalGardenLocationStats> {
  protected override readStats = readSeasonalGarden;
  /** True from the season's end until the server has changed the season. */
  private isAsking = false;
  private readonly countdown = this.addChild(
    new CountdownView({
      format: seconds => (seconds > 0 ? toCountDownString(seconds, true) : "loading..."),
      ended: () => {
        if (!this.isAsking) this.askForNextSeason();
      },
    }),
  );

  /** The season's end on the device's clock. The record tells it in seconds from its arrival. */
  private get nextSeasonLocalTimestamp(): number {
    return this.model.localStatsTimestamp + this.stats.season_secs_left;
  }

  protected override content() {
    const season = seasons[this.stats.season ?? "sg"] ?? seasons.sg;
    return seasonalGarden({
      stats: this.stats,
      season,
      bonuses: season.bonuses.map(([type, level]) => ({
        ...globals.objectFactory.getPowerType(type)?.attributes,
        level,
      })),
      countdown: this.countdown.to(this.nextSeasonLocalTimestamp),
    });
  }

  /**
   * Asks the server for the next season. There is one request at a time, and a pause before the next, because
   * the server may not have changed the season yet. Only the failure of the first one is shown.
   */
  private async askForNextSeason(isRepeated = false): Promise<void> {
    this.isAsking = true;
    await fetchPlayer({ is_recoverable: true, error: () => isRepeated });
    this.isAsking = this.nextSeasonLocalTimestamp <= time();
    if (this.isAsking) this.later(PAUSE, () => this.askForNextSeason(true));
  }
}
