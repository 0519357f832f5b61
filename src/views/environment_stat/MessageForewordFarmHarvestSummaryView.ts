/*
 * Shows a finished harvest from the groups given at construction and closes on "Continue".
 */
import type { ForewordFarmHarvestGroup } from "#models/locationStats/foreword_farm";
import { harvestSummary } from "#templates/views/environment_stat/MessageForewordFarmHarvestSummaryView";
import { nameTaps } from "#ui/namedTile";
import { View } from "#ui/View";

/** The harvest of the plants that were in the bin. */
export class MessageForewordFarmHarvestSummaryView extends View {
  /**
   * The own entry comes after the spread, so it would win over a shared tap with the same
   * selector.
   */
  protected override taps = { ...nameTaps, ".continueButton": () => this.close() };

  constructor(private readonly groups: readonly ForewordFarmHarvestGroup[]) {
    super("forewordFarmHarvestSummary namesTiles");
  }

  protected override content() {
    return harvestSummary(this.groups);
  }
}
