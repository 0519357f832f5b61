import type { ShopOffer } from "#models/ShopOffer";
import { View } from "#ui/View";
import "./ItemPurchaseView.css";

/** A page about one item of a shop. It follows the player's purse and his bag. */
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
