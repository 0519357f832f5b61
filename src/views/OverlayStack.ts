import type { OverlayRequest } from "#core/Dispatcher";
import { LoaderView } from "#views/LoaderView";

/**
 * The boxes and popups over the screen: one is shown, later ones wait in the order they came.
 * Each owns its wrapper, so what closes takes nothing of the next one with it.
 */
export class OverlayStack {
  /** The first one is shown. */
  private requests: OverlayRequest[] = [];

  constructor(
    private readonly area: HTMLElement,
    /** Told of every change of what is shown. */
    private readonly onChange: (shown: OverlayRequest | undefined) => void,
  ) {}

  show(request: OverlayRequest): void {
    if (!request.view) return;
    if (request.replace ?? true) {
      this.dropWaitingLoaders();
      this.remove();
    }
    // A closed view would never make room for the next one.
    if (request.view.isClosed) return;
    this.requests.push(request);
    if (this.requests.length === 1) this.bringUp(request);
  }

  /** Closes the overlay now shown, unless only its own closing may remove it. */
  remove(): void {
    const shown = this.requests[0];
    if (!shown?.uninterruptible) shown?.view.close();
  }

  /** Loaders that still wait would announce something that is done by now. Returns whether there was one. */
  dropWaitingLoaders(): boolean {
    const { length } = this.requests;
    this.requests = this.requests.filter(
      (request, index) => index === 0 || !(request.view instanceof LoaderView),
    );
    return this.requests.length < length;
  }

  private bringUp(request: OverlayRequest): void {
    const { view } = request;
    const wrapper = (request.centered ?? true) ? centeredBox(view.element) : view.element;
    // Before it is drawn: an overlay whose drawing fails still has to make room for the next.
    view.on("close", () => {
      wrapper.remove();
      this.requests = this.requests.filter(each => each !== request && !each.view.isClosed);
      const next = this.requests[0];
      if (next) this.bringUp(next);
      else this.onChange(undefined);
    });
    view.render();
    this.area.append(wrapper);
    this.onChange(request);
    setTimeout(() => {
      if (!view.isClosed) view.onDOM();
    });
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
