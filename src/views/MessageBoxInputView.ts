/*
 * Asks for a number, warns while the player types and hands the result to the callback. Typing
 * only changes the warning; the number is read from the field again when the button is tapped, so
 * no copy of it is kept here.
 */
import { numberInput } from "#templates/views/MessageBoxInputView";
import { focusNumberField, readNumber } from "#ui/numberField";
import { View } from "#ui/View";

interface NumberInputOptions {
  /** Gets the number, or 0 when what was typed isn't allowed. */
  callback: (quantity: number) => void;
  meetsRequirements: (quantity: number) => boolean;
  /** The verb of the question: "buy", "use", "craft" … */
  howManyPromptAction: string;
  defaultValue?: number | string;
  /** Default "Ok". */
  actionButtonName?: string;
}

/** Asks for a number. Show it with `showPopup`. */
export class MessageBoxInputView extends View {
  private warning = "";
  protected override taps = { ".okButton": this.onOkTap };
  protected override inputs = { ".purchaseQuantity": this.onInput };

  constructor(private readonly options: NumberInputOptions) {
    super("messageBoxInputView");
  }

  protected override content() {
    return numberInput({ ...this.options, warning: this.warning });
  }

  protected override onDOM(): void {
    focusNumberField(this.element);
  }

  private onInput(): void {
    const { howManyPromptAction, meetsRequirements } = this.options;
    const quantity = readNumber(this.element);
    // Cleared on each input, so a warning goes away once the number is allowed; zero gets none.
    this.warning = "";
    if (quantity < 0) this.warning = "You can't buy a negative amount!";
    if (quantity > 0 && !meetsRequirements(quantity))
      this.warning = `You can't ${howManyPromptAction} that many`;
    this.render();
  }

  private onOkTap(_: HTMLElement, tap: Event): void {
    tap.preventDefault();
    const quantity = readNumber(this.element);
    if (quantity < 0) return;
    // With a limit of 10, typing 12 passes 0 to the callback and closes the box, while -3 has
    // already returned above and leaves it open. The `|| 0` turns NaN into 0.
    this.options.callback(this.options.meetsRequirements(quantity) ? quantity || 0 : 0);
    this.close();
  }
}
