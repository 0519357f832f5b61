/*
 * Draws the card of the map that currentMapOf() finds for the player, and redraws it when
 * most_relevant_map changes.
 */
import { UserSettings } from "#core/UserSettings";
import { currentMapOf } from "#models/TreasureMapSummary";
import type { UserModel } from "#models/UserModel";
import { treasureMapHud } from "#templates/views/CampTreasureMapView";
import { View } from "#ui/View";

/** The treasure map that matters most to the player now, on the camp page. */
export class CampTreasureMapView extends View {
  constructor(private readonly options: { model: UserModel }) {
    super("campTreasureMapView");
    this.listenTo(options.model, "change:most_relevant_map", this.redraw);
  }

  protected override content() {
    const map = currentMapOf(this.options.model);
    // The card links to the map by its id, so a map without one is left out, as it is when the
    // setting is off.
    if (!map?.id || !UserSettings.isEnabled("isTreasureMapHUDEnabled")) return undefined;
    return treasureMapHud(map);
  }
}
