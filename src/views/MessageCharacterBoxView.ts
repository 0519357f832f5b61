import { Dispatcher, type GuideArrowOptions } from "#core/Dispatcher";
import { characterBox } from "#templates/views/MessageCharacterBoxView";
import { placeAt, type Spot } from "#ui/placeAt";
import { View } from "#ui/View";
import type { Content } from "#utils/markup";
import { play } from "#utils/SoundUtil";
import { CLICK } from "#vars/AudioIdentifiers";

/** Without a place, the box stands in the middle of the page. */
interface CharacterBoxOptions extends Spot {
  message: Content;
  /** The button's text. Absent: the box has no button and stays until the player goes elsewhere. */
  buttonText?: Content;
  buttonHref?: string;
  callback?: (tap: Event) => void;
  /** An arrow that points at something while the box is there. */
  arrow?: GuideArrowOptions;
  /** "messageCharacterBoxView" and its animation: climbIn, dropIn, popIn, popInForOverlay or slideInLeft. */
  className?: string;
}

/** A message of the hunting instructor. */
export class MessageCharacterBoxView extends View {
  protected override taps = { ".button": this.onButtonClick };

  constructor(private readonly options: CharacterBoxOptions) {
    super(options.className ?? "messageCharacterBoxView");
    this.element.classList.toggle("noButton", !options.buttonText);
    this.element.classList.toggle("placed", placeAt(this.element, options));
    this.listenTo(Dispatcher, "ui.leaveScreen", () => this.close());
  }

  protected override content() {
    return characterBox(this.options);
  }

  /** Leaving the box counts as tapping its button: what follows may be the only way on. */
  override dismiss(): void {
    if (this.options.buttonText) this.element.querySelector<HTMLElement>(".button")?.click();
    else this.close();
  }

  protected override onDOM(): void {
    if (this.options.arrow) Dispatcher.trigger("ui.showGuideArrow", this.options.arrow);
  }

  protected override onClose(): void {
    if (this.options.arrow) Dispatcher.trigger("ui.removeGuideArrows");
  }

  private onButtonClick(_: HTMLElement, event: Event): void {
    play(CLICK);
    this.options.callback?.(event);
    this.close();
  }
}
