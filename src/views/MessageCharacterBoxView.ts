import { Dispatcher, type GuideArrowOptions } from "#core/Dispatcher";
import { characterBox } from "#templates/views/MessageCharacterBoxView";
import { pixelSize } from "#ui/pixelSize";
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
  /** Moves the box to where it hides nothing, if the page has such a place. */
  makesRoom?: boolean;
  /** "messageCharacterBoxView" and its animation: climbIn, dropIn, popIn, popInForOverlay or slideInLeft. */
  className?: string;
}

/**
 * The height at which the instructor stands: before the picture of a shop, or below the last thing on the screen,
 * where `foot` pixels are left for an arrow.
 */
function findRoom(height: number, foot: number): number | undefined {
  const scroller = document.getElementById("scroller");
  const things = [...(scroller?.firstElementChild?.children ?? [])];
  if (!scroller || things.length === 0) return undefined;
  const front = scroller.querySelector(".shopfront")?.getBoundingClientRect();
  if (front) return Math.max(0, front.top + (front.height - height) / 2);
  const end = Math.max(...things.map(thing => thing.getBoundingClientRect().bottom));
  const room = scroller.getBoundingClientRect().bottom - foot - end - height;
  return room > 0 ? end + room / 2 : undefined;
}

/** A message of the hunting instructor. */
export class MessageCharacterBoxView extends View {
  protected override taps = { ".button": this.onButtonClick };

  constructor(private readonly options: CharacterBoxOptions) {
    super(options.className ?? "messageCharacterBoxView");
    this.element.classList.toggle("noButton", !options.buttonText);
    this.standAtSpot();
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
    if (this.options.makesRoom) {
      this.makeRoom();
      this.listenToPage(window, "resize", () => this.makeRoom());
    }
    if (this.options.arrow) Dispatcher.trigger("ui.showGuideArrow", this.options.arrow);
  }

  protected override onClose(): void {
    if (this.options.arrow) Dispatcher.trigger("ui.removeGuideArrows");
  }

  private standAtSpot(): void {
    this.element.classList.toggle("placed", placeAt(this.element, this.options));
  }

  private makeRoom(): void {
    const { offsetHeight, style } = this.element;
    // A page that was turned may no longer have the room that was there before.
    Object.assign(style, { inset: "", marginBlock: "" });
    this.standAtSpot();
    const top = findRoom(offsetHeight, this.options.arrow ? 60 * pixelSize() : 0);
    if (top === undefined) return;
    this.element.classList.add("placed");
    Object.assign(style, { inset: `${top}px 0 auto`, marginBlock: "0" });
  }

  private onButtonClick(_: HTMLElement, event: Event): void {
    play(CLICK);
    this.options.callback?.(event);
    this.close();
  }
}
