import type { Amplifier } from "#models/locationStats/kingdom";
import { HeadsUpDisplayView } from "#views/environment_stat/HeadsUpDisplayView";

/** The garden charges the Tower Amplifier, the tower drains it. Both follow every change of the player. */
export class AmplifierEnvironmentView<Stats extends Amplifier> extends HeadsUpDisplayView<Stats> {
  protected override watch(): void {
    this.listenTo(this.model, "change", this.redraw);
  }

  protected override get stats(): Stats {
    const { amplifier, max_amplifier } = super.stats;
    return {
      ...super.stats,
      amplifier: Number(amplifier) || 0,
      max_amplifier: Number(max_amplifier) || 100,
    };
  }
}
