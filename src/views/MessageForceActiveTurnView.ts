/*
 * Keeps the typed number as text in `count` and draws the form again after each input, so that the
 * warning and the button follow the text. A tap on the button stores the number, tells the caller
 * and closes the popup.
 */
import { Dispatcher } from "#core/Dispatcher";
import { getNumForcedHunts, setNumForcedHunts } from "#core/player/forcedHunts";
import { forceActiveTurn } from "#templates/views/MessageForceActiveTurnView";
import { View } from "#ui/View";

/**
 * The template's warning spells out both limits in words, so a change here needs one there too.
 */
const MIN_HUNTS = 1;
const MAX_HUNTS = 200;

interface Options {
  saveCallback?: () => void;
}

/** Asks a developer how many hunts the server shall run at once. */
export class MessageForceActiveTurnView extends View {
  protected override taps = { ".saveButton": this.onSaveButtonClicked };
  protected override inputs = { ".activeTurnTextInput": this.onInputQtyChanged };
  private count = getNumForcedHunts();

  constructor(private readonly options: Options = {}) {
    super("messageForceActiveTurnView");
  }

  protected override content() {
    return forceActiveTurn(this.count, this.isAllowed());
  }

  protected override onClose(): void {
    Dispatcher.trigger("ui.hideToaster");
  }

  private isAllowed(): boolean {
    // An empty text becomes 0 and is refused, 200 passes and 201 doesn't.
    return Number(this.count) >= MIN_HUNTS && Number(this.count) <= MAX_HUNTS;
  }

  private onInputQtyChanged(element: HTMLElement): void {
    const input = element as HTMLInputElement;
    // Drops whatever isn't a digit, so "1a2" becomes "12" and a typed minus sign or decimal point
    // never reaches `count`.
    input.value = input.value.replace(/\D/g, "");
    this.count = input.value;
    this.render();
  }

  private onSaveButtonClicked(): void {
    setNumForcedHunts(this.count);
    this.options.saveCallback?.();
    this.close();
  }
}
