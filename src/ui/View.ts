import { render } from "lit-html";
import { Dispatcher } from "#core/Dispatcher";
import type { HasLeft } from "#ui/onTop";
import { clock } from "#utils/DateUtil";
import { Events, type EventsOf, type Payload } from "#utils/Events";
import type { Content } from "#utils/markup";

/** Selector → what a tap (or another event) on such an element does. `element` is the one that matched. */
export type Handlers = Record<string, (element: HTMLElement, event: Event) => void>;

/** Milliseconds from now → what happens then. */
export type Moments = readonly (readonly [at: number, step: () => void])[];

/**
 * A part of the page. It owns its element, listeners, timers and child views, and `close` ends them all,
 * once. A closed view neither draws nor starts anything, however late a reply comes.
 */
export class View<More = unknown> extends Events<{ close: [] } & More> {
  readonly element: HTMLElement;
  isClosed = false;
  private hasBegun = false;
  private willRedraw = false;
  private isInPage = false;
  private growsOld = false;
  /** What taps do. They are handled on the view's element, so redrawn markup needs no binding. */
  protected taps: Handlers = {};
  private readonly inheritedTaps: Handlers[] = [];
  protected inputs: Handlers = {};
  private readonly children = new Set<View>();
  private readonly endings = new Set<() => void>();

  /** `element`: given when it is in the page already. */
  constructor(className = "", element: HTMLElement = document.createElement("div")) {
    super();
    this.element = element;
    if (className) element.className = className;
    this.element.addEventListener("click", event =>
      this.handle(event, [this.taps, ...this.inheritedTaps]),
    );
    this.element.addEventListener("input", event => this.handle(event, [this.inputs]));
  }

  /**
   * Lets a class that others extend have taps of its own. Call it in the constructor: the others' `taps` come
   * on top of these.
   */
  protected addTaps(taps: Handlers): void {
    this.inheritedTaps.push(taps);
  }

  /** Runs once, before the first drawing, when the fields of all classes that extend this one are filled. */
  protected begin(): void {}

  /** The view's template, filled with its present data. */
  protected content(): Content {
    return undefined;
  }

  /** Draws the view. What is drawn by the clock is drawn again when time has passed. */
  render(): this {
    if (this.isClosed) return this;
    const { reads } = clock;
    try {
      if (!this.hasBegun) {
        this.hasBegun = true;
        this.begin();
      }
      render(this.content(), this.element);
    } catch (error) {
      // A view that can't be drawn leaves the rest of the screen as it is.
      reportError(error);
    }
    if (clock.reads > reads && !this.growsOld) {
      this.growsOld = true;
      this.listenTo(Dispatcher, "ui.timePassed", this.redraw);
    }
    // What a view inside this one asks the clock is its own affair.
    clock.reads = reads;
    if (this.isInPage) this.enterChildren();
    return this;
  }

  /** Draws the view again, once after all changes of a reply. For listeners. */
  protected readonly redraw = (): void => {
    if (this.willRedraw) return;
    this.willRedraw = true;
    queueMicrotask(() => {
      this.willRedraw = false;
      this.render();
    });
  };

  /** Resolves when there is what the player sees first. Before that, no page or tab gives way to the view. */
  async getReady(): Promise<void> {
    await Promise.all([...this.children].map(child => child.getReady()));
  }

  /** Runs once, when the element is in the page and so are those of the views inside it. */
  protected onDOM(): void {}

  /** Call it after putting a view into the page. Its child views hear it from their parent. */
  enterPage(): void {
    if (this.isClosed || this.isInPage) return;
    this.isInPage = true;
    this.enterChildren();
    this.onDOM();
  }

  private enterChildren(): void {
    for (const child of this.children) if (this.element.contains(child.element)) child.enterPage();
  }

  /** Runs when the player leaves what lies over the screen, by Escape or by the phone's Back. */
  dismiss(): HasLeft {
    this.close();
  }

  /** Ends what a view has begun besides its listeners, timers and child views. */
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

  /** Adds a view inside this one; its `element` goes into the template as a value. */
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

  /** Runs steps one after another, as an animation needs them. */
  protected laterAll(moments: Moments): void {
    for (const [at, step] of moments) this.later(at, step);
  }

  protected every(milliseconds: number, run: () => void): () => void {
    if (this.isClosed) return () => {};
    const timer = setInterval(run, milliseconds);
    return this.endWith(() => clearInterval(timer));
  }

  /** Listens to an element outside the view until the view closes. */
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
   * Runs the handlers from the innermost element outwards, until one of them stops the event. All are chosen
   * before the first one runs: it may redraw the elements, which would then match other selectors, too. An
   * element with `aria-disabled="true"` has none.
   */
  private handle(event: Event, groups: Handlers[]): void {
    const handlers = groups.flatMap(Object.entries<Handlers[string]>);
    const chosen: (() => void)[] = [];
    // The way as it was when the player tapped: a view inside this one may have redrawn the tapped element.
    const way = event.composedPath().filter((each): each is HTMLElement => each instanceof Element);
    for (const here of way.slice(0, way.indexOf(this.element) + 1))
      if (here.getAttribute("aria-disabled") !== "true")
        for (const [selector, run] of handlers)
          if (here.matches(selector)) chosen.push(() => run.call(this, here, event));
    for (const run of chosen) {
      // `cancelBubble` tells that a handler has called `stopPropagation`.
      if (event.cancelBubble || this.isClosed) return;
      run();
    }
  }
}
