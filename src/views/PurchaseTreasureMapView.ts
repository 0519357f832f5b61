/*
 * Passes the shops from the constructor to the template, together with the player, who is fetched
 * on each `content` call so that the relic count isn't one kept from construction.
 */
import { getPlayer } from "#core/player/getPlayer";
import type { TreasureMapInfo } from "#models/TreasureMapInfo";
import { scrollCases } from "#templates/views/PurchaseTreasureMapView";
import { View } from "#ui/View";

/** The relic hunter's shop: scroll cases for relics. */
export class PurchaseTreasureMapView extends View {
  constructor(private readonly options: Pick<TreasureMapInfo, "shops">) {
    super("purchaseTreasureMapView screen");
  }

  protected override content() {
    return scrollCases(this.options.shops, getPlayer());
  }
}
