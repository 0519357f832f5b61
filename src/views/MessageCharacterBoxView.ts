import { Dispatcher, type GuideArrowOptions } from "#core/Dispatcher";
import { characterBox } from "#templates/views/MessageCharacterBoxView";
import type { HasLeft } from "#ui/onTop";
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

const getBox = (element: Element): DOMRect => element.getBoundingClientRect();

/**
 * The place where a box hides the least: over the first thing on the screen, before the counter of a shop, or
 * below the last thing, where `foot` pixels are left free. Without such room it keeps its height, but never
 * cuts through the header's lower edge.
 */
function findPlace(
  { offsetTop, offsetHeight: height, offsetWidth: width }: HTMLElement,
  foot: number,
): { top: number; left: number } | undefined {
  const scroller = document.getElementById("scroller");
  const things = [...(scroller?.firstElementChild?.children ?? [])];
  const boxes = things
    // Some groups of cards have no box of their own.
    .flatMap(thing => [thing, ...thing.children])
    .map(getBox)
    .filter(box => box.width > 0);
  const [first] = boxes;
  if (!scroller || !first) return undefined;
  const left = first.left + (first.width - width) / 2;
  if (scroller.querySelector(".shopfront"))
    return { left, top: Math.max(0, first.bottom - height) };
  const end = Math.max(...boxes.map(box => box.bottom));
  const room = getBox(scroller).bottom - foot - end - height;
  if (room > 0) return { left, top: end + room / 2 };
  const header = document.querySelector(".headerView");
  const edge = header ? getBox(header).bottom : 0;
  return { left, top: offsetTop < edge && edge < offsetTop + height ? edge : offsetTop };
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

  /**
   * Leaving the box counts as tapping its button: what follows may be the only way on. Without one, the box stays
   * until the player does what it says.
   */
  override dismiss(): HasLeft {
    this.element.querySelector<HTMLElement>(".button")?.click();
    return Boolean(this.options.buttonText);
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
    const { style } = this.element;
    // A page that was turned has another place for it.
    Object.assign(style, { inset: "", margin: "" });
    this.standAtSpot();
    const target = document.querySelector(this.options.arrow?.at || "body");
    // The camp's button stands out of the navigation bar, and an arrow at the bar stands above it.
    const foot = (target?.closest(".navigationBar") ? 60 : 16) * pixelSize();
    const place = findPlace(this.element, foot);
    if (!place) return;
    this.element.classList.add("placed");
    Object.assign(style, {
      inset: "auto",
      top: `${place.top}px`,
      left: `${place.left}px`,
      margin: "0",
    });
  }

  private onButtonClick(_: HTMLElement, event: Event): void {
    play(CLICK);
    this.options.callback?.(event);
    this.close();
  }
}
