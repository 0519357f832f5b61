import { globals } from "#globals";
import { singleQuantityBar } from "#templates/views/past_events/SingleQuantitySelectorBarView";
import { View } from "#ui/View";
import { numberFormat } from "#utils/MathUtil";

interface Options {
  /** The verb of the question and of the refusal: "smash". */
  howManyPromptAction: string;
  /** The verb on the button: "Collect". */
  confirmButtonAction: string;
  maxQuantity?: number;
  /** Default: at most `maxQuantity`. */
  meetsRequirements?: (quantity: number) => boolean;
  /** Default "gold". */
  confirmButtonClassNames?: string;
  /**
   * With `showResultQuantity` and `item_id`, the button tells the number of parts into which the item falls.
   */
  showResultQuantity?: boolean;
  item_id?: number | undefined;
  callback: (quantity: number) => void;
  /** Gets every number, also the first one. */
  onUpdateCallback?: (quantity: number) => void;
}

/** Asks how many, one more or less at a time. */
export class SingleQuantitySelectorBarView extends View {
  protected override taps = {
    ".minusButton": () => this.choose(this.quantity - 1),
    ".plusButton": () => this.choose(this.quantity + 1),
    ".itemPurchaseConfirm": () => {
      if (this.isAllowed(this.quantity)) this.options.callback(this.quantity);
    },
  };
  private quantity = 1;

  constructor(private readonly options: Options) {
    super("singleQuantitySelectorBarView");
  }

  protected override begin(): void {
    this.options.onUpdateCallback?.(this.quantity);
  }

  protected override content() {
    const {
      howManyPromptAction: verb,
      confirmButtonAction,
      confirmButtonClassNames,
    } = this.options;
    const isAllowed = this.isAllowed(this.quantity);
    return singleQuantityBar({
      verb,
      quantity: this.quantity,
      canTakeLess: this.quantity > 1,
      canTakeMore: this.isAllowed(this.quantity + 1),
      button: isAllowed
        ? `${confirmButtonAction} ${numberFormat(this.countResult())}`
        : `Not enough to ${verb}`,
      class_name: isAllowed ? (confirmButtonClassNames ?? "gold") : "disabled",
    });
  }

  private isAllowed(quantity: number): boolean {
    const { meetsRequirements, maxQuantity = Number.POSITIVE_INFINITY } = this.options;
    return quantity > 0 && (meetsRequirements?.(quantity) ?? quantity <= maxQuantity);
  }

  private choose(quantity: number): void {
    if (quantity < 1 || (quantity > this.quantity && !this.isAllowed(quantity))) return;
    this.quantity = quantity;
    this.options.onUpdateCallback?.(quantity);
    this.render();
  }

  private countResult(): number {
    const { showResultQuantity, item_id } = this.options;
    if (!showResultQuantity || item_id === undefined) return this.quantity;
    const parts = globals.objectFactory.getItem(item_id)?.getParts() ?? [];
    return parts.reduce((sum, [, count]) => sum + count * this.quantity, 0);
  }
}
