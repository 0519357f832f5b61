import type { OverlayRequest } from "#core/Dispatcher";
import { layOnTop } from "#ui/onTop";

/**
 * The boxes and popups over the screen: one is shown, later ones wait in the order in which they came. Only
 * the boxes of a popup lie over it. Each has a wrapper of its own, so that nothing of the next one is removed
 * when it closes.
 */
export class OverlayStack {
  /** Overlays that are shown or wait. The first one is shown. */
  private requests: OverlayRequest[] = [];
  /** The wrappers of the shown overlay and of the popups beneath it. */
  private readonly wrappers = new Map<OverlayRequest, HTMLElement>();
  /** Steps that wait until nothing is shown. */
  private steps: (() => void)[] = [];

  constructor(
    private readonly area: HTMLElement,
    /** Runs whenever another overlay, or none, is shown. */
    private readonly onChange: (shown: OverlayRequest | undefined) => void,
  ) {}

  show(request: OverlayRequest): void {
    if (!request.view) return;
    const [shown] = this.requests;
    if (request.isOnTop && shown) {
      this.wrappers.get(shown)?.setAttribute("inert", "");
      this.requests.unshift(request);
      this.bringUp(request);
      return;
    }
    if ((request.replace ?? true) || shown?.makesWay) this.remove();
    // A closed view would never make room for the next one.
    if (request.view.isClosed) return;
    this.requests.push(request);
    // Hints come last.
    this.requests.sort((one, other) => Number(one.makesWay ?? 0) - Number(other.makesWay ?? 0));
    if (this.requests.length === 1) this.bringUp(request);
  }

  /** Closes the shown overlay and those beneath it, unless it is one that only closes by itself. */
  remove(): void {
    for (const [{ uninterruptible, view }] of [...this.wrappers].reverse()) {
      if (uninterruptible) return;
      view.close();
    }
  }

  /** Runs the step as soon as nothing is shown. */
  whenGone(step: () => void): void {
    if (this.requests.length === 0) step();
    else this.steps.push(step);
  }

  private bringUp(request: OverlayRequest): void {
    const { view } = request;
    const lower = this.wrappers.get(request);
    if (lower) {
      lower.removeAttribute("inert");
      this.onChange(request);
      return;
    }
    const wrapper = (request.centered ?? true) ? centeredBox(view.element) : view.element;
    this.wrappers.set(request, wrapper);
    const isGone = layOnTop(() => view.dismiss());
    // The listener is there before the overlay is drawn: one whose drawing fails still has to make room for
    // the next.
    view.on("close", () => {
      isGone();
      wrapper.remove();
      this.wrappers.delete(request);
      this.requests = this.requests.filter(each => each !== request && !each.view.isClosed);
      const next = this.requests[0];
      if (next) this.bringUp(next);
      else this.onChange(undefined);
      // Another one may take its place at once.
      setTimeout(() => {
        for (const step of this.steps.splice(0)) this.whenGone(step);
      });
    });
    view.render();
    this.area.append(wrapper);
    this.onChange(request);
    setTimeout(() => view.enterPage());
  }
}

function centeredBox(element: HTMLElement): HTMLElement {
  const wrapper = document.createElement("div");
  wrapper.className = "centeredBoxView";
  const innermost = document.createElement("div");
  innermost.className = "centeredBoxClickable";
  innermost.append(element);
  wrapper.append(innermost);
  return wrapper;
}
