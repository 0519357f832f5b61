import { fetchPlayer } from "#core/server/fetchPlayer";
import { globals } from "#globals";
import type { SeasonalGardenLocationStats } from "#models/locationStats/seasonal_garden";
import { seasonalGarden, seasons } from "#templates/views/environment_stat/SeasonalGardenView";
import { CountdownView } from "#ui/CountdownView";
import { time, toCountDownString } from "#utils/DateUtil";
import { AmplifierEnvironmentView } from "#views/environment_stat/AmplifierEnvironmentView";

/** Milliseconds. The server's clock may be a little behind. */
const PAUSE = 5000;

/** Four seasons, each with traps that it likes. Who catches here charges the Tower Amplifier. */
export class SeasonalGardenView extends AmplifierEnvironmentView<SeasonalGardenLocationStats> {
  /** From the season's end until the server has turned it. */
  private isAsking = false;
  private readonly countdown = this.addChild(
    new CountdownView({
      format: seconds => (seconds > 0 ? toCountDownString(seconds, true) : "loading..."),
      ended: () => {
        if (!this.isAsking) this.askForNextSeason();
      },
    }),
  );

  /** On the device's clock: the record tells it in seconds from when it came. */
  private get nextSeasonLocalTimestamp(): number {
    return this.model.localStatsTimestamp + (this.stats.season_secs_left ?? 0);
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
   * One request at a time, and a pause before the next: the server may not have turned the season yet.
   * Only the first tells the player when it fails.
   */
  private async askForNextSeason(isRepeated = false): Promise<void> {
    this.isAsking = true;
    await fetchPlayer({ is_recoverable: true, error: () => isRepeated });
    this.isAsking = this.nextSeasonLocalTimestamp <= time();
    if (this.isAsking) this.later(PAUSE, () => this.askForNextSeason(true));
  }
}
