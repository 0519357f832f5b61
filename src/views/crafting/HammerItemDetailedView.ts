/*
 * Shows one item that can be smashed, how many the player has, and which parts a single smash
 * gives. It leads on to the page that asks for the quantity, and does no smashing itself. It is
 * redrawn whenever the inventory reports an update.
 */
import { html, nothing } from "lit-html";
import { globals } from "#globals";
import type { ItemModel } from "#models/ItemModel";
import type { UserModel } from "#models/UserModel";
import { onCounter } from "#templates/views/shopfronts/shopfront";
import { aquaButton } from "#ui/aqua_button";
import { itemRow } from "#ui/item";
import { description, itemPage } from "#ui/itemPage";
import { View } from "#ui/View";

interface Options {
  user: UserModel;
  model: ItemModel;
}

/** An item that can be smashed, and what it gives. */
export class HammerItemDetailedView extends View {
  constructor(private readonly options: Options) {
    super("screen hammerItemDetailedView");
    this.listenTo(options.user.getInventory(), "update", this.redraw);
  }

  protected override content() {
    const { user, model } = this.options;
    // Decides the look of the button together with the trap. With 0 items it is disabled; with 1
    // that is armed it is disabled and the trap is named as the reason; with 2, one of them armed,
    // it is green, since one is left to smash.
    const quantity = user.getInventory().getNumOfItem(model.get("item_id"));
    // The one that is in the trap can't be smashed.
    const isInTrap = quantity === 1 && user.getTrap().isArmedItem(model.get("item_id"));
    return html`
      ${itemPage(
        model.attributes,
        html`<p>You have ${quantity} of these</p>
          ${isInTrap ? html`<p class="state">In your trap</p>` : nothing}
          ${aquaButton({
            text: "Smash",
            class_name: `${quantity > 0 && !isInTrap ? "green" : "disabled"} fluid`,
            href: `#/crafting/hammer/${model.get("item_id")}/smash`,
          })}`,
        onCounter(model.attributes, "workbench"),
      )}
      <section class="card">
        <h3>Items you'll receive per smash:</h3>
        ${model.getParts().map(([type, number]) => {
          const part = globals.objectFactory.getItem(type);
          return part && itemRow(part.attributes, { text: `(${number})` });
        })}
      </section>
      ${description(model.get("description"))}`;
  }
}
