/*
 * Lets the player pick a number of one item and passes it to `smash`. The quantity bar gets its
 * maximum when it is built, so each inventory update replaces the bar and redraws the page around
 * it.
 */
import { html } from "lit-html";
import { smash } from "#actions/smash";
import type { ItemModel } from "#models/ItemModel";
import type { UserModel } from "#models/UserModel";
import { onCounter } from "#templates/views/shopfronts/shopfront";
import { itemPage } from "#ui/itemPage";
import { View } from "#ui/View";
import { QuantitySelectorBarView } from "#views/QuantitySelectorBarView";

interface Options {
  user: UserModel;
  model: ItemModel;
}

/** Asks how many items to smash, and smashes them. */
export class ConfirmHammerView extends View {
  private bar: QuantitySelectorBarView;

  constructor(private readonly options: Options) {
    super("screen confirmHammerView");
    // Needs `options`, which is assigned only once `super` has returned, because the bar's maximum
    // and its preset numbers come from the item.
    this.bar = this.makeBar();
    this.listenTo(options.user.getInventory(), "update", this.startAnew);
  }

  protected override content() {
    return itemPage(
      this.options.model.attributes,
      html`<p>You have ${this.getQuantity()} of these</p>
        ${this.bar.render().element}`,
      onCounter(this.options.model.attributes, "workbench"),
    );
  }

  /**
   * Read from the inventory on each call, so the sentence on the page and the maximum of a new bar
   * agree after an update.
   */
  private getQuantity(): number {
    const { user, model } = this.options;
    return user.getInventory().getNumOfItem(model.get("item_id"));
  }

  private makeBar(): QuantitySelectorBarView {
    return this.addChild(
      new QuantitySelectorBarView({
        howManyPromptAction: "smash",
        confirmButtonAction: "Smash",
        maxQuantity: this.getQuantity(),
        preSetButtonNumbers: QuantitySelectorBarView.getPresetNumbers(
          this.options.model.get("classification"),
        ),
        showOtherButton: true,
        callback: count => smash(this.options.model, count),
      }),
    );
  }

  /** Draws the choice anew, because the numbers have changed. */
  private readonly startAnew = (): void => {
    // The old bar is closed while `bar` still points to it; after the next line this view holds no
    // reference to it.
    this.bar.close();
    this.bar = this.makeBar();
    this.redraw();
  };
}
