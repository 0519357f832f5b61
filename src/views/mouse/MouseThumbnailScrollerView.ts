/*
 * Links the scroll position of a strip to an index in the collection. A tap or the first display
 * scrolls to an index; once scrolling rests, onMoved() turns the position back into an index and
 * reports the mouse by "moveEnd". Both directions use getStep(), so they agree.
 */
import type { MouseModel } from "#models/MouseModel";
import type { UserModel } from "#models/UserModel";
import { mouseStrip } from "#templates/views/mouse/MouseThumbnailScrollerView";
import { View } from "#ui/View";

interface Options {
  collection: readonly MouseModel[];
  user: UserModel;
  selected: MouseModel;
}

/** Milliseconds without a movement after which the strip has come to rest. */
const REST = 120;

/** A strip of mice. The one in its middle is chosen. */
export class MouseThumbnailScrollerView extends View<{
  moveEnd: [index: number, mouse: MouseModel];
}> {
  protected override taps = {
    "[data-key]": ({ dataset }: HTMLElement) => this.moveTo(Number(dataset.key)),
  };
  /**
   * Cancels the pending wait. It starts as an empty function so that the first scroll event can
   * call it, too.
   */
  private endWait = () => {};

  constructor(private readonly options: Options) {
    super("viewMouseThumbnailScroller");
    this.element.addEventListener("scroll", () => {
      // Each scroll event restarts the wait, so a whole movement ends in one report.
      this.endWait();
      this.endWait = this.later(REST, () => this.onMoved());
    });
    this.listenTo(options.user.getUserMouseCollection(), "update", this.redraw);
  }

  protected override content() {
    const { collection, user } = this.options;
    const mice = user.getUserMouseCollection();
    return mouseStrip(
      collection.map(mouse => ({ mouse, isCaught: mice.hasCaughtMouse(mouse.get("mouse_id")) })),
    );
  }

  protected override onDOM(): void {
    const { collection, selected } = this.options;
    this.moveTo(collection.indexOf(selected), "instant");
  }

  private moveTo(index: number, behavior: ScrollBehavior = "smooth"): void {
    this.element.scrollTo({ left: index * this.getStep(), behavior });
  }

  private onMoved(): void {
    const index = Math.round(this.element.scrollLeft / this.getStep());
    // Undefined for an index outside the collection, such as in an empty strip; then no event is
    // sent.
    const mouse = this.options.collection[index];
    if (mouse) this.trigger("moveEnd", index, mouse);
  }

  /** The distance from one mouse to the next. */
  private getStep(): number {
    // With a scroll width of 1000, a visible width of 200 and 5 mice, a step is 200. The final 1
    // avoids dividing by zero when nothing can scroll.
    const { scrollWidth, clientWidth } = this.element;
    return (scrollWidth - clientWidth) / Math.max(1, this.options.collection.length - 1) || 1;
  }
}
