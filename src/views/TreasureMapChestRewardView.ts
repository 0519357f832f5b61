/*
 * Shows the contents of a map's chest and lets the player upgrade the map with dust. After an
 * upgrade asks for it, the map is fetched, takes the place of the old record and is drawn.
 */
import { fetchMap, type MapQuestion } from "#actions/treasureMap";
import { upgradeMap } from "#actions/upgradeMap";
import { getPlayer } from "#core/player/getPlayer";
import { openedMap } from "#core/player/openedMap";
import { IN_BACKGROUND } from "#core/server/fetchPlayer";
import type { TreasureMapRecord } from "#models/TreasureMapRecord";
import { chestContents } from "#templates/views/TreasureMapChestRewardView";
import { View } from "#ui/View";

/** The rewards that a map's chest may hold, and those that dust would add. */
export class TreasureMapChestRewardView extends View {
  /**
   * The arrow function reads `this.model` at the tap, so a second tap after a reload works with
   * the newer record.
   */
  protected override taps = {
    ".dustButton": () => upgradeMap(this.model, "Oops!", options => this.reload(options)),
  };
  private model: TreasureMapRecord;
  private readonly user = getPlayer();

  constructor({ model }: { model: TreasureMapRecord }) {
    super("treasureMapChestRewardView screen");
    this.model = model;
    // The dust in the inventory decides the button's text, so a change there has to be drawn.
    this.listenTo(this.user.getInventory(), "update", this.redraw);
  }

  protected override content() {
    return chestContents(this.model, this.user);
  }

  private async reload(options: MapQuestion = IN_BACKGROUND): Promise<void> {
    const map = await fetchMap(this.model.id, options);
    // A failed fetch or a closed view leaves the old record in place.
    if (!map || this.isClosed) return;
    this.model = map;
    // The record is replaced here, not filled in place, so `openedMap` has to be told of the new
    // object or it would go on with the old one.
    openedMap.keep(map);
    this.render();
  }
}
