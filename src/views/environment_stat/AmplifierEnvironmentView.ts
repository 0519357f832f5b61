import type { Amplifier } from "#models/locationStats/amplifier";
import { HeadsUpDisplayView } from "#views/environment_stat/HeadsUpDisplayView";

/** The garden charges the Tower Amplifier, the tower drains it. Both follow every change of the player. */
export abstract class AmplifierEnvironmentView<
  Stats extends Amplifier,
> extends HeadsUpDisplayView<Stats> {
  protected override readonly follows = ["player"] as const;
}
