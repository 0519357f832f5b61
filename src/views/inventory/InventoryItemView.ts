/*
 * Draws the page of one item and redraws it when the player's trap or inventory reports a change,
 * so the quantity is read afresh each time. The kind passed in supplies the description and the
 * action of the button. An optional part is a child view whose element is placed inside the page.
 */
import { armTaps } from "#actions/armAndShow";
import { Dispatcher } from "#core/Dispatcher";
import type { ItemModel } from "#models/ItemModel";
import type { UserModel } from "#models/UserModel";
import { itemPage } from "#templates/views/inventory/InventoryItemView";
import { View } from "#ui/View";
import type { Kind } from "#views/inventory/itemKinds";
import { GoldenShieldToasterView } from "#views/toasters/GoldenShieldToasterView";

interface Options {
  model: ItemModel;
  user: UserModel;
  kind: Kind;
  part: View | undefined;
}

/** The page of an item: what it is, how many the player has, where to get more, and a button to use it. */
export class InventoryItemView extends View {
  protected override taps = {
    ...armTaps(),
    ".actionButton": () => {
      const { model, user, kind } = this.options;
      // A kind may have no act; a tap then does nothing.
      kind.act?.(model, user);
    },
  };

  constructor(private readonly options: Options) {
    super("inventoryItemView screen");
    const { model, user, part } = options;
    // The part is rendered once, here. Later draws of the page only put its element in place
    // again.
    if (part) this.addChild(part).render();
    this.listenTo(user.getTrap(), "change", this.redraw);
    this.listenTo(user.getInventory(), "update", this.redraw);
    // Only the page of a convertible item reacts to a new shield expiry with the toaster.
    if (model.isConvertible())
      this.listenTo(user, "change:shield_expiry", () =>
        Dispatcher.trigger("ui.showToaster", {
          view: new GoldenShieldToasterView({ model: user }),
        }),
      );
  }

  protected override content() {
    const { model, user, kind, part } = this.options;
    const quantity = user.getInventory().getNumOfItem(model.get("item_id"));
    return itemPage(model.attributes, quantity, kind.describe(model, user), part?.element);
  }
}
