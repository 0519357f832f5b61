import { render } from "lit-html";
import { Events, type EventsOf, type Payload } from "#utils/Events";
import type { Content } from "#utils/markup";

/** Selector → what a tap (or another event) on such an element does. `element` is the one that matched. */
export type Handlers = Record<string, (element: HTMLElement, event: Event) => void>;

/** Milliseconds from now → what happens then. */
export type Moments = readonly (readonly [at: number, step: () => void])[];

/**
 * A piece of the screen. It owns its element, listeners, timers and child views, and `close`
 * ends them all, once. A closed view neither draws nor starts anything, however late a reply comes.
 */
export class View<More = unknown> extends Events<{ close: [] } & More> {
  readonly element: HTMLElement;
  isClosed = false;
  private hasBegun = false;
  private willRedraw = false;
  private isInPage = false;
  /** Handled on the view's element, so redrawn markup needs no binding. */
  protected taps: Handlers = {};
  private readonly inheritedTaps: Handlers[] = [];
  protected inputs: Handlers = {};
  private readonly children = new Set<View>();
  private readonly endings = new Set<() => void>();

  /** `element`: one that is in the page already. */
  constructor(className = "", element: HTMLElement = document.createElement("div")) {
    super();
    this.element = element;
    if (className) element.className = className;
    this.element.addEventListener("click", event =>
      this.handle(event, [this.taps, ...this.inheritedTaps]),
    );
    this.element.addEventListener("input", event => this.handle(event, [this.inputs]));
  }

  /** For a class that others extend, in its constructor: their own `taps` come on top of these. */
  protected addTaps(taps: Handlers): void {
    this.inheritedTaps.push(taps);
  }

  /** Runs once, before the first drawing. Here a class that others extend finds their fields filled. */
  protected begin(): void {}

  /** What the view looks like now: its template, filled with its data. */
  protected content(): Content {
    return undefined;
  }

  render(): this {
    if (this.isClosed) return this;
    try {
      if (!this.hasBegun) {
        this.hasBegun = true;
        this.begin();
      }
      render(this.content(), this.element);
    } catch (error) {
      // One part that can't be drawn takes nothing else of the screen with it.
      reportError(error);
    }
    if (this.isInPage) this.enterChildren();
    return this;
  }

  /** For listeners: a reply changes many things one after another, and the view is drawn once after all of them. */
  protected readonly redraw = (): void => {
    if (this.willRedraw) return;
    this.willRedraw = true;
    queueMicrotask(() => {
      this.willRedraw = false;
      this.render();
    });
  };

  /** Runs once, when the element is in the page and so are those of the views inside it. */
  protected onDOM(): void {}

  /** Whoever puts a view into the page tells it so. The views inside it hear it from their parent. */
  enterPage(): void {
    if (this.isClosed || this.isInPage) return;
    this.isInPage = true;
    this.enterChildren();
    this.onDOM();
  }

  private enterChildren(): void {
    for (const child of this.children) if (this.element.contains(child.element)) child.enterPage();
  }

  /** The player leaves what lies on top of the screen, by Escape or by the phone's Back. */
  dismiss(): void {
    this.close();
  }

  /** For what a view has to end besides its listeners, timers and child views. */
  protected onClose(): void {}

  close(): void {
    if (this.isClosed) return;
    this.isClosed = true;
    this.stopListening();
    for (const end of this.endings) end();
    for (const child of this.children) child.close();
    this.element.remove();
    this.onClose();
    (this as View).trigger("close");
  }

  override listenTo<Source extends Events<unknown>, Name extends keyof EventsOf<Source>>(
    source: Source,
    name: Name,
    run: (...payload: Payload<EventsOf<Source>, Name>) => void,
  ): this {
    return this.isClosed ? this : super.listenTo(source, name, run);
  }

  /** A view inside this one; its `element` goes into the template as a value. */
  protected addChild<Child extends View>(child: Child): Child {
    this.children.add(child);
    child.on("close", () => this.children.delete(child));
    return child;
  }

  protected later(milliseconds: number, run: () => void): () => void {
    if (this.isClosed) return () => {};
    const timer = setTimeout(() => {
      this.endings.delete(end);
      run();
    }, milliseconds);
    const end = this.endWith(() => clearTimeout(timer));
    return end;
  }

  /** A scene: one thing after another. */
  protected laterAll(moments: Moments): void {
    for (const [at, step] of moments) this.later(at, step);
  }

  protected every(milliseconds: number, run: () => void): () => void {
    if (this.isClosed) return () => {};
    const timer = setInterval(run, milliseconds);
    return this.endWith(() => clearInterval(timer));
  }

  /** Listens outside the view's element, until it closes. */
  protected listenToPage(target: EventTarget, name: string, run: (event: Event) => void): void {
    if (this.isClosed) return;
    target.addEventListener(name, run);
    this.endWith(() => target.removeEventListener(name, run));
  }

  private endWith(stop: () => void): () => void {
    const end = () => {
      this.endings.delete(end);
      stop();
    };
    this.endings.add(end);
    return end;
  }

  /**
   * From the innermost element outwards, until a handler stops the event. All handlers are chosen before the
   * first of them runs: it may redraw the elements, which would then answer to others, too. What says that it is
   * disabled has none.
   */
  private handle(event: Event, groups: Handlers[]): void {
    const handlers = groups.flatMap(Object.entries<Handlers[string]>);
    const chosen: (() => void)[] = [];
    let element = event.target as HTMLElement | null;
    while (element && element !== this.element.parentElement) {
      const here = element;
      if (here.getAttribute("aria-disabled") !== "true")
        for (const [selector, run] of handlers)
          if (here.matches(selector)) chosen.push(() => run.call(this, here, event));
      element = here.parentElement;
    }
    for (const run of chosen) {
      // `cancelBubble` tells that a handler has called `stopPropagation`.
      if (event.cancelBubble || this.isClosed) return;
      run();
    }
  }
}
