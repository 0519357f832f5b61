import { Dispatcher } from "#core/Dispatcher";
import { getPlayer } from "#core/player/getPlayer";
import { globals } from "#globals";
import { type Cost, costsOf, timesPayable } from "#models/cost";
import type { ItemModel } from "#models/ItemModel";
import { GOLD } from "#models/ownedItem";
import { quantitySelect } from "#templates/views/MessageQuantitySelectView";
import { picture } from "#ui/art";
import { View } from "#ui/View";
import { type Content, markup } from "#utils/markup";
import { QuantitySelectorBarView } from "#views/QuantitySelectorBarView";

export interface QuantitySelectOptions {
  /** Id or type of the item shown. */
  itemID: number | string;
  /** Default: the item's name. */
  title?: Content;
  /** Default: as many as the player can pay or, without costs, as many as they have. */
  maxQuantity?: number;
  /** The price of one, in gold. */
  gold_cost?: number;
  /** The price of one: item type → number. */
  item_cost?: Record<string, number>;
  /** Default 1, 2, 3, 4. */
  preSetButtonNumbers?: readonly number[];
  /** Default "use". */
  howManyPromptAction?: string;
  /** Default "Use". */
  confirmButtonAction?: string;
  showMaxButton?: boolean;
  /** Leaves out how many the player has. */
  hideQuantity?: boolean;
  /** Shows the item's description instead of its picture and costs. */
  shortMode?: boolean;
  /** A second button, which chooses 0. */
  extraBtnText?: string;
  callback: (quantity: number) => void;
}

/** Asks how many of an item. Show it with `showPopup`. */
export class MessageQuantitySelectView extends View {
  private readonly item: ItemModel | undefined;
  private readonly bar: QuantitySelectorBarView;
  /** The chosen number; not a number when the player typed none. */
  private quantity = 1;

  protected override taps = { ".extraButton": () => this.finish(0) };

  constructor(private readonly options: QuantitySelectOptions) {
    super("messageQuantitySelectView");
    this.item = globals.objectFactory.getItem(options.itemID);
    this.bar = this.addChild(
      new QuantitySelectorBarView({
        preSetButtonNumbers: options.preSetButtonNumbers ?? [1, 2, 3, 4],
        maxQuantity: options.maxQuantity ?? this.getMaxQuantity(),
        howManyPromptAction: options.howManyPromptAction ?? "use",
        confirmButtonAction: options.confirmButtonAction ?? "Use",
        showMaxButton: options.showMaxButton,
        showOtherButton: true,
        expandable: true,
        callback: quantity => this.finish(quantity),
        onUpdateCallback: quantity => {
          this.quantity = quantity;
          this.render();
        },
      }),
    );
    this.listenTo(Dispatcher, "ui.leaveScreen", () => this.close());
  }

  protected override content() {
    const { title, hideQuantity, shortMode, extraBtnText } = this.options;
    const name = this.item?.get("name");
    return quantitySelect({
      title: title ?? markup(name),
      image: shortMode ? undefined : picture(this.item?.get("thumbnail"), name),
      description: shortMode ? markup(this.item?.get("description")) : undefined,
      owned: shortMode || hideQuantity ? undefined : this.getNumOwned(),
      costs: shortMode ? [] : this.getCosts(this.quantity),
      bar: this.bar.render().element,
      extraBtnText,
    });
  }

  private finish(quantity: number): void {
    this.options.callback(quantity);
    this.close();
  }

  private getNumOwned(): number {
    return getPlayer().getInventory().getNumOfItem(this.item?.get("item_id"));
  }

  private getCosts(times: number): Cost[] {
    const { gold_cost = 0, item_cost } = this.options;
    return costsOf(getPlayer(), { [GOLD]: gold_cost, ...item_cost }, times);
  }

  private getMaxQuantity(): number {
    const costs = this.getCosts(1);
    return costs.length > 0 ? timesPayable(costs) : this.getNumOwned();
  }
}
