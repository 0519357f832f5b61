import { html, nothing, render } from "lit-html";
import { Dispatcher } from "#core/Dispatcher";
import { findBreak, findSides, type Side } from "#ui/findSides";

/** The picture of a place. It is drawn for a phone's page, and grows or shrinks with its room. */
export const PICTURE = ".scene, div:has(> .scene):not(.card), .scales";
/** The width of a phone's cards, in `rem`. */
export const PHONE = 30.2;
/** No card is narrower, in `rem`. */
const NARROWEST = 25;
/** None in the middle of a page is wider. */
const WIDEST = 44;
/** What is as wide as the page: a bar, or the heading of several cards. */
const ACROSS = ".tabRow, .pageHead, .acrossColumns, :is(h2, h3):not(.news):has(+ .card + .card)";
/** Buttons that end a page. They stand in its middle. */
const END = ".aquaButton:not(:has(~ :not(.aquaButton)))";
/** The words above a single card. */
const TITLE = "h2, h3, .news";
/** What one can tap below a picture, or together with it. Panels only tell about something. */
const CONTROL = `:is(:is(${PICTURE}) ~ *, :is(${PICTURE}) ~ * *):is(a, button:not(.panel), input, select)`;
/** A picture that goes across two columns is at least so much larger than on a phone. */
const LARGE = 1.5;
/** The camp's button stands so far out of the bar below the page, in `rem`. */
const FOOT = 1.6;
/** The height of the trees below a page, with the page's own foot, as a part of its width. */
const TREES = 0.36;

/**
 * Makes a book of a wide page: one reads down the left column, then down the right one. No screen has to know
 * of it, and no card how wide the page is. A page with more or narrower columns, or with none, fills itself.
 *
 * The columns are boxes in the page's shadow root. So the cards stay where their templates have put them, and
 * what grows pushes down what is below it, without anybody measuring it.
 */
export class Columns {
  private readonly sizes = new ResizeObserver(() => this.arrange());
  private readonly contents = new MutationObserver(() => this.follow());
  private page: HTMLElement;
  private width = 0;
  /** Where each card stands, until the page's width changes. */
  private sides = new WeakMap<Element, Side | undefined>();
  /** Whether the page begins with a picture that is as wide as itself. */
  private hasLarge = false;
  /** How large each picture is, until then. */
  private scales = new WeakMap<Element, number>();

  constructor(private readonly scroller: HTMLElement) {
    this.page = scroller;
    this.follow();
  }

  close(): void {
    this.sizes.disconnect();
    this.contents.disconnect();
  }

  /** Finds the page that the player sees now: the screen, or what its open tab shows. */
  private follow(): void {
    const { scroller, sizes, contents } = this;
    sizes.disconnect();
    contents.disconnect();
    const enter = (element: HTMLElement) => {
      this.page = element;
      contents.observe(element, { childList: true });
      const inner =
        element.matches(".scroller, .tabsView") &&
        element.querySelector<HTMLElement>(":scope > :not(.tabRow)");
      if (inner) enter(inner);
    };
    enter(scroller);
    sizes.observe(scroller);
    for (const element of [this.page, ...this.page.children]) sizes.observe(element);
  }

  /** Runs when sizes have changed, before the player sees it. */
  private arrange(): void {
    const { page, scroller } = this;
    if (scroller.clientWidth !== this.width) {
      this.width = scroller.clientWidth;
      this.sides = new WeakMap();
      this.scales = new WeakMap();
    }
    const { gridTemplateColumns, columnGap } = getComputedStyle(page);
    const [width = 0, second, third] = gridTemplateColumns.split(" ").map(Number.parseFloat);
    const rem = Number.parseFloat(getComputedStyle(document.documentElement).fontSize);
    const isWide = !third && width >= NARROWEST * rem;
    const pieces = [...page.children] as HTMLElement[];
    const sides = isWide && second ? this.divide(pieces, width / rem / PHONE) : [];
    if (sides.length > 0 || page.shadowRoot) this.build(pieces, sides);
    const across = second ? 2 * width + Number.parseFloat(columnGap) : width;
    const rooms = { left: width, right: width, middle: Math.min(across, WIDEST * rem), across };
    for (const [index, piece] of isWide ? pieces.entries() : [])
      if (piece.matches(PICTURE))
        this.enlarge(piece, rooms[sides[index] ?? "across"] / rem / PHONE, rem);
    this.showLand();
  }

  /** Gives each new card its side. `scale`: how much a picture grows in a column. */
  private divide(elements: readonly HTMLElement[], scale: number): Side[] {
    const { page, scroller } = this;
    const pieces = elements.map(element => ({
      height: element.offsetHeight * (element.matches(PICTURE) ? scale : 1),
      isTitle: element.matches(TITLE),
      side: element.matches(`${ACROSS}, ${END}`) ? ("across" as const) : this.sides.get(element),
    }));
    const [first, ...others] = pieces;
    if (first && elements[0]?.matches(PICTURE)) {
      // A tablet that is held upright shows a large picture, unless it drives cards off the page.
      if (!elements.some(element => this.sides.has(element))) {
        const { clientWidth, clientHeight } = scroller;
        const end = page.offsetTop + LARGE * first.height + findBreak(others).end;
        this.hasLarge = clientHeight > clientWidth && end < clientHeight;
      }
      if (this.hasLarge) first.side = "across";
    }
    const sides = findSides(pieces).map((side, index) =>
      elements[index]?.matches(END) ? "middle" : side,
    );
    this.sides = new WeakMap(elements.map((element, index) => [element, sides[index]]));
    return sides;
  }

  /** Builds a box for each column, and for what is as wide as the page. Without sides the page stands alone. */
  private build(pieces: readonly HTMLElement[], sides: readonly Side[]): void {
    const { page } = this;
    const boxes: Side[] = [];
    for (const [index, piece] of pieces.entries()) {
      const side = sides[index];
      if (side && side !== boxes.at(-1)) boxes.push(side);
      piece.slot = side ? `${boxes.length}` : "";
    }
    // A new card follows the last one until it has a side.
    const late = html`<slot></slot>`;
    const last = boxes.at(-1) === "across" ? -1 : boxes.length - 1;
    const box = (side: Side, index: number) =>
      html`<div part="box ${side}"><slot name=${index + 1}></slot>${index === last ? late : nothing}</div>`;
    const root = page.shadowRoot ?? page.attachShadow({ mode: "open" });
    render(html`${boxes.map(box)}${last < 0 ? late : nothing}`, root);
  }

  /**
   * Lets a picture fill its room, unless it drives the first button below it out of the window. A large one leaves
   * the whole page in sight.
   */
  private enlarge(picture: HTMLElement, room: number, rem: number): void {
    const { page, scroller, scales } = this;
    const { offsetHeight, style } = picture;
    if (Math.abs(room - 1) < 0.01 && !style.scale) return;
    const draw = (scale: number) =>
      Object.assign(style, {
        // Before iOS 17 the next layout would miss a new `width`.
        minWidth: `${PHONE}rem`,
        maxWidth: `${PHONE}rem`,
        margin: `0 0 ${offsetHeight * (scale - 1)}px ${((room - scale) * PHONE) / 2}rem`,
        scale: `${scale}`,
        transformOrigin: "0 0",
      });
    draw(scales.get(picture) ?? room);
    if (room < 1.01 || scales.has(picture)) return;
    const controls = [...page.querySelectorAll(CONTROL)];
    const next = controls.find(control => control.getClientRects().length);
    const last = !next || picture.contains(next) ? picture : next;
    const end = this.hasLarge ? findEnd([...page.children]) : last.getBoundingClientRect().bottom;
    const bottom = end + FOOT * rem;
    const hidden = bottom + scroller.scrollTop - scroller.getBoundingClientRect().bottom;
    const scale = Math.min(room, Math.max(1, room - hidden / offsetHeight));
    scales.set(picture, scale);
    draw(scale);
  }

  /** Lets a page end with its cards where the land below it has room for whole trees. */
  private showLand(): void {
    const { page, scroller } = this;
    const { top, width, height } = scroller.getBoundingClientRect();
    const end = findEnd([...page.children]) - top + scroller.scrollTop;
    // A row of tabs alone waits for what the first of them shows.
    const isShort = !page.matches(".tabsView") && end + TREES * width < height;
    const wasShort = scroller.classList.contains("aboveLand");
    scroller.classList.toggle("aboveLand", isShort);
    if (isShort && !wasShort) Dispatcher.trigger("ui.landSeen");
  }
}

/** The lower edge of the lowest piece. What has no box of its own is as large as its parts. */
const findEnd = (pieces: readonly Element[]): number =>
  Math.max(
    0,
    ...pieces.map(piece =>
      piece.getClientRects().length > 0
        ? piece.getBoundingClientRect().bottom
        : findEnd([...piece.children]),
    ),
  );
