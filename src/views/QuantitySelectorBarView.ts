import { quantityBar } from "#templates/views/QuantitySelectorBarView";
import { focusNumberField, readNumber } from "#ui/numberField";
import { showPopup } from "#ui/showPopup";
import { View } from "#ui/View";
import { numberFormat } from "#utils/MathUtil";
import { MessageBoxInputView } from "#views/MessageBoxInputView";

export interface QuantityBarOptions {
  preSetButtonNumbers: readonly number[];
  /** Adds a button for an amount that the player types. */
  showOtherButton?: boolean;
  /** "Max" takes the place of the last of four or more presets. */
  showMaxButton?: boolean;
  maxQuantity?: number;
  /** Whether the player may take this number. Default: at most `maxQuantity`. */
  meetsRequirements?: (quantity: number) => boolean;
  /** The verb of the question: "buy", "use", "craft" … */
  howManyPromptAction: string;
  /** The verb on the button: "Buy". */
  confirmButtonAction: string;
  /** Default "gold". */
  confirmButtonClassNames?: string;
  /** "Other" opens a field in the bar instead of a box of its own. */
  expandable?: boolean;
  callback: (quantity: number) => void;
  /** Gets every choice, also one that isn't allowed; not a number when the field was empty. */
  onUpdateCallback?: (quantity: number) => void;
}

const PRESETS: Record<string, readonly number[]> = {
  weapon: [1, 2],
  base: [1, 2],
  skin: [1, 2],
  collectible: [1, 2],
  stat: [1, 5, 10, 50],
  trinket_slot: [1],
  map_piece: [1],
  message_item: [1],
};

/**
 * Asks how many. While the player types an amount, everything with the class "hideable" makes room for the
 * keyboard.
 */
export class QuantitySelectorBarView extends View {
  static getPresetNumbers(classification = ""): readonly number[] {
    return PRESETS[classification] ?? [1, 10, 50, 100];
  }

  private readonly choices: { text: string; quantity: number }[];
  private selected: string | undefined;
  private quantity = 0;
  private isTyping = false;
  private warning = "";

  protected override taps = {
    ".clickForPreSetQty": this.onPresetTap,
    ".otherButton": this.onOtherTap,
    ".okButton": this.onOkTap,
    ".itemPurchaseConfirm": this.onConfirmTap,
  };
  protected override inputs = { ".purchaseQuantity": this.onInput };

  constructor(private readonly options: QuantityBarOptions) {
    super("quantitySelectorBarView");
    const { preSetButtonNumbers, showMaxButton, maxQuantity } = options;
    this.choices = preSetButtonNumbers.map(quantity => ({ text: String(quantity), quantity }));
    if (showMaxButton && maxQuantity && this.choices.length > 3)
      this.choices.splice(-1, 1, { text: "Max", quantity: maxQuantity });
  }

  protected override content() {
    const { howManyPromptAction: verb, maxQuantity, showOtherButton } = this.options;
    return quantityBar({
      verb,
      affordable: verb === "buy" ? maxQuantity : undefined,
      choices: this.choices.map(({ text, quantity }) => ({
        text,
        isEnabled: text === "Max" || this.isAllowed(quantity),
      })),
      hasOther: showOtherButton ?? false,
      selected: this.selected,
      field: this.isTyping ? { warning: this.warning } : undefined,
      confirm: this.confirmButton(),
    });
  }

  private confirmButton(): { text: string; class_name: string } {
    const { confirmButtonAction, confirmButtonClassNames = "gold" } = this.options;
    if (this.isAllowed(this.quantity))
      return {
        text: `${confirmButtonAction} ${numberFormat(this.quantity)}`,
        class_name: confirmButtonClassNames,
      };
    const isTooMuch = this.quantity > 0;
    return {
      text: isTooMuch ? `Not enough to ${this.options.howManyPromptAction}` : "Choose a quantity",
      class_name: "disabled",
    };
  }

  private isAllowed(quantity: number): boolean {
    const { meetsRequirements, maxQuantity = 0 } = this.options;
    return quantity > 0 && (meetsRequirements?.(quantity) ?? quantity <= maxQuantity);
  }

  private choose(text: string, quantity: number): void {
    this.options.onUpdateCallback?.(quantity);
    this.quantity = quantity;
    this.selected = text;
    this.isTyping = false;
    this.render();
  }

  private chooseOther(quantity: number): void {
    this.choose(this.isAllowed(quantity) ? "Other" : "", quantity);
  }

  private onPresetTap(button: HTMLElement): void {
    const choice = this.choices[Number(button.dataset.index)];
    if (choice) this.choose(choice.text, choice.quantity);
  }

  private onOtherTap(): void {
    if (this.options.expandable) {
      this.isTyping = true;
      this.warning = "";
      this.render();
      focusNumberField(this.element);
      return;
    }
    const view = new MessageBoxInputView({
      callback: quantity => this.chooseOther(quantity),
      meetsRequirements: quantity => this.isAllowed(quantity),
      howManyPromptAction: this.options.howManyPromptAction,
    });
    showPopup(view);
  }

  private onInput(): void {
    const quantity = readNumber(this.element);
    const isTooMuch = quantity > 0 && !this.isAllowed(quantity);
    this.warning = isTooMuch ? `You can't ${this.options.howManyPromptAction} that many` : "";
    this.render();
  }

  private onOkTap(_: HTMLElement, tap: Event): void {
    tap.preventDefault();
    this.chooseOther(readNumber(this.element));
  }

  private onConfirmTap(): void {
    if (this.isAllowed(this.quantity)) this.options.callback(this.quantity);
  }
}
