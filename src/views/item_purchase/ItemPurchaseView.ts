import type { ShopOffer } from "#models/ShopOffer";
import { View } from "#ui/View";
import "./ItemPurchaseView.css";

/**
 * Base class of the pages about one item of a shop. They are redrawn when the player's gold or items change.
 */
export abstract class ItemPurchaseView<More = unknown> extends View<More> {
  constructor(
    className: string,
    protected readonly offer: ShopOffer,
  ) {
    super(`screen itemPurchaseView ${className}`);
    const { user } = offer;
    this.listenTo(user, "change:gold", this.redraw);
    this.listenTo(user, "change:points", this.redraw);
    this.listenTo(user.getInventory(), "update", this.redraw);
  }
}
