import { render } from "lit-html";
import { RESTClient } from "#core/RESTClient";
import { showBox } from "#core/screen/showBox";
import { isFromGateway, isLost } from "#core/server/isLost";
import { runAction } from "#core/server/runAction";
import { gears } from "#templates/views/PullToRefresh";
import { pixelSize } from "#ui/pixelSize";
import { clamp } from "#utils/MathUtil";

/** The furthest pull, in pixels of a page that is 320 wide. */
const FURTHEST = 80;
const ENOUGH = 40;
/** Pixels that a finger moves during a tap. A pull would take the tap away from it. */
const TREMBLE = 4;
const SLIDE_BACK = 500;

/** Pulling the top of the camp page down asks the server for fresh hunting data. */
export class PullToRefresh {
  /** The height at which the finger began; undefined while there is no pull. */
  private startY: number | undefined;
  private offset = 0;

  /** `element`: the place of the gears behind the scroller. */
  constructor(
    private readonly scroller: HTMLElement,
    private readonly element: HTMLElement,
  ) {
    scroller.addEventListener("touchstart", event => this.onDragStart(event), { passive: true });
    // The listener isn't passive, because the pull takes the place of scrolling.
    scroller.addEventListener("touchmove", event => this.onDrag(event), { passive: false });
    scroller.addEventListener("touchend", () => this.onDragEnd());
    scroller.addEventListener("touchcancel", () => this.onDragEnd());
  }

  slideBack(): void {
    const { classList, style } = this.scroller;
    if (style.translate) classList.add("pullTransition");
    style.translate = "";
    setTimeout(() => {
      // The screen may have been pulled again meanwhile.
      if (style.translate) return;
      classList.remove("pullTransition");
      this.element.classList.remove("spinning", "brighten");
    }, SLIDE_BACK);
  }

  private onDragStart(event: TouchEvent): void {
    const isCamp = this.scroller.querySelector(":scope > .campView") !== null;
    if (!isCamp || this.scroller.scrollTop > 0) return;
    render(gears, this.element);
    this.startY = event.touches[0]?.clientY;
    this.offset = 0;
  }

  private onDrag(event: TouchEvent): void {
    const y = event.touches[0]?.clientY;
    if (this.startY === undefined || y === undefined) return;
    const pixels = (y - this.startY) / pixelSize();
    if (pixels <= TREMBLE && this.offset === 0) return;
    // The event can't be cancelled if the browser was scrolling already when the finger went up first.
    if (event.cancelable) event.preventDefault();
    this.offset = clamp(pixels, 0, FURTHEST);
    this.scroller.classList.remove("pullTransition");
    this.scroller.style.translate = `0 ${this.offset / 10}rem`;
    this.element.style.setProperty("--pulled", String(this.offset));
    this.element.classList.toggle("brighten", this.offset >= ENOUGH);
  }

  private onDragEnd(): void {
    if (this.startY === undefined) return;
    this.startY = undefined;
    const isTap = this.offset === 0;
    if (this.offset >= ENOUGH) this.refresh();
    // The screen stays down until the server has answered.
    else if (!isTap || !this.element.classList.contains("spinning")) this.slideBack();
  }

  private refresh(): void {
    this.element.classList.add("spinning");
    runAction("action/passiveturn", {
      ended: () => this.slideBack(),
      failed: (record, request) =>
        isLost(record, request) &&
        !RESTClient.isWithoutAnswer(request) &&
        !isFromGateway(request) &&
        showBox("Oops!", "Could not refresh hunters data. Please try again."),
    });
  }
}
