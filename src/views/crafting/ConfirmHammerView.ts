import { html } from "lit-html";
import { showBox } from "#core/screen/showBox";
import { runAction } from "#core/server/runAction";
import type { ItemModel } from "#models/ItemModel";
import type { UserModel } from "#models/UserModel";
import { onCounter } from "#templates/views/shopfronts/shopfront";
import { itemPage } from "#ui/itemPage";
import { showRewards } from "#ui/rewards";
import { View } from "#ui/View";
import { markup } from "#utils/markup";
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
        callback: count => this.doSmashItem(count),
      }),
    );
  }

  /** Draws the choice anew, because the numbers have changed. */
  private readonly startAnew = (): void => {
    this.bar.close();
    this.bar = this.makeBar();
    this.redraw();
  };

  private doSmashItem(count: number): void {
    const { model } = this.options;
    runAction(`action/smash/${model.get("item_id")}/${count}`, {
      message: "Smashing...",
      bag: { [model.get("type")]: -count },
      // The reply holds only the player, so the catalogue tells what the item gives.
      success: () =>
        showRewards(
          html`You've smashed ${count} ${markup(model.get("name"))}, and received:`,
          model.getParts().map(([type, number]) => [type, number * count]),
        ),
      refused: () =>
        showBox(
          "Couldn't smash items",
          "Please ensure that you don't have this item armed, and that you have enough of this item to smash",
          { showCloseButton: true },
        ),
    });
  }
}
