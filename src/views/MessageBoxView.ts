import type { MessageBoxButton, MessageBoxOptions } from "#core/Dispatcher";
import { messageBox } from "#templates/views/MessageBoxView";
import { View } from "#ui/View";

/** A view inside the box may have buttons of the same classes. */
const OWN_BUTTONS = ".messageBoxContent > .buttonsRow";

/** The standard box: a title, a message and buttons, or another view in their place. */
export class MessageBoxView extends View {
  protected override taps = {
    ".closeButton": () => this.dismiss(),
    [`${OWN_BUTTONS} > .extraButton`]: this.onExtraButtonClicked,
    [`${OWN_BUTTONS} > .button`]: (_: HTMLElement, event: Event) => this.press(event, this.options),
    ".messageBox": this.quickClose,
  };

  constructor(private readonly options: MessageBoxOptions) {
    super(`messageBoxView ${options.extraClassName ?? ""}`);
    this.element.id = "messageBoxMessage";
    if (options.view) this.addChild(options.view).on("close", () => this.close());
  }

  protected override content() {
    return messageBox({ ...this.options, view: this.options.view?.render().element });
  }

  /**
   * Closes the box, unless the player has to choose one of its buttons. Without a close button, a view inside
   * decides for itself.
   */
  override dismiss(): void {
    const { showCloseButton, buttonText, buttonCallback, view } = this.options;
    if ((showCloseButton ?? true) || (buttonText && !buttonCallback)) this.close();
    else view?.dismiss();
  }

  protected override onClose(): void {
    this.options.onClose?.();
  }

  private onExtraButtonClicked(button: HTMLElement, event: Event): void {
    const pressed = this.options.extraButtons?.[Number(button.dataset.index)];
    if (pressed) this.press(event, pressed);
  }

  /** A button with a callback leaves the box open; any other closes it, following its link. */
  private press(event: Event, { buttonCallback }: Partial<MessageBoxButton>): void {
    if (!buttonCallback) {
      this.close();
      return;
    }
    event.preventDefault();
    event.stopPropagation();
    buttonCallback(() => this.close());
  }

  private quickClose(_: HTMLElement, event: Event): void {
    if (!this.options.quickClose) return;
    event.preventDefault();
    this.close();
  }
}
