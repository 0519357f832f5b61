import { armItem, disarmItem } from "#controllers/changeTrap";
import type { ItemModel } from "#models/ItemModel";
import type { UserModel } from "#models/UserModel";
import { markup } from "#ui/markup";
import { View } from "#ui/View";
import { openConvertible } from "#views/inventory/openConvertible";
import { pourPotion, type ShownRecipe } from "#views/inventory/pourPotion";

export interface ItemViewOptions {
  /** The catalogue's item. */
  model: ItemModel;
  user: UserModel;
  /** False in the box of what is armed now. */
  showArmedStats?: boolean;
}

/**
 * An item that the player can use: the base of every row and every page of the inventory.
 * `armButton` of `#ui/armButton` makes the button that arms it or takes it off.
 */
export class InventoryItemView extends View<{ infoClick: [item: ItemModel] }> {
  constructor(
    protected readonly options: ItemViewOptions,
    className = "",
  ) {
    super(`inventoryItemView ${className}`);
    this.addTaps({
      ".armButton.green": event => {
        keep(event);
        this.armItem();
      },
      ".armButton.red": event => {
        keep(event);
        this.disarmItem();
      },
    });
  }

  protected override content() {
    return markup(this.options.model.get("name"));
  }

  /** For a tap that asks for the item's page. Whoever made the view opens it. */
  protected onInfoClick(event: Event): void {
    keep(event);
    this.trigger("infoClick", this.options.model);
  }

  protected get showArmedStats(): boolean {
    return this.options.showArmedStats ?? true;
  }

  protected armItem(): void {
    armItem(this.options.model);
  }

  protected disarmItem(): void {
    disarmItem(this.options.model);
  }

  protected convertItem(quantity: number): void {
    openConvertible(this.options.model, quantity, { ended: this.redraw });
  }

  protected usePotion(quantity: number, recipe: ShownRecipe): void {
    const { model, user } = this.options;
    pourPotion(model, quantity, recipe, { user, ended: this.redraw });
  }
}

/** The tap was for this alone, not for the row or the link round it. */
function keep(event: Event): void {
  event.preventDefault();
  event.stopPropagation();
}
