/*
 * Shows the result of a climb, handed over at construction, until the player closes it.
 */
import { globals } from "#globals";
import type { RiftValourClaimResult } from "#models/locationStats/rift_valour";
import { towerReward } from "#templates/views/environment_stat/MessageRiftValourRewardView";
import { nameTaps } from "#ui/namedTile";
import { View } from "#ui/View";

/** The loot of a climb, and how it went. */
export class MessageRiftValourRewardView extends View {
  protected override taps = { ...nameTaps, ".closeRewardButton": () => this.close() };

  constructor(private readonly result: RiftValourClaimResult) {
    super("riftValourRewardView namesTiles");
  }

  /**
   * The fuel's thumbnail is looked up here because the claim result is passed on unchanged; it is
   * undefined if the factory doesn't know the item.
   */
  protected override content() {
    return towerReward(
      this.result,
      globals.objectFactory.getItem("rift_gauntlet_fuel_stat_item")?.get("thumbnail"),
    );
  }
}
