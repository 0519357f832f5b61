import { html, render } from "lit-html";
import { Dispatcher } from "#core/Dispatcher";

/** The picture of a place. It is drawn for a phone's page, and grows or shrinks with its room. */
export const PICTURE = ".scene, div:has(> .scene):not(.card), .scales";
/** The width of a phone's cards, in `rem`. */
export const PHONE = 30.2;
/** No card is narrower, in `rem`. */
const NARROWEST = 25;
/** What is as wide as the page: a bar, or the heading of several cards. */
const ACROSS = ".tabRow, .pageHead, .acrossColumns, :is(h2, h3):has(+ :not(h2, h3) + :not(h2, h3))";
/** The words above a single card. */
const TITLE = "h2, h3, p.news";
const CONTROL = "a[href], button, input, select, textarea";
/** A column that is so much shorter than the other one would be a hole. */
const HOLE = 0.3;
/** The height of the trees below a page, with the page's own foot, as a part of its width. */
const TREES = 0.36;

type Side = "left" | "right" | "middle" | "across";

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
  private sides = new WeakMap<Element, Side>();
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
    const sides = isWide && second ? this.divide(pieces, width / rem / PHONE) : undefined;
    if (sides || page.shadowRoot) build(page, pieces, sides);
    if (isWide)
      for (const [index, piece] of pieces.entries())
        if (piece.matches(PICTURE)) {
          const isInColumn = !second || /left|right/.test(sides?.[index] ?? "");
          const room = isInColumn ? width : 2 * width + Number.parseFloat(columnGap);
          this.enlarge(piece, room / rem / PHONE);
        }
    this.showLand();
  }

  /** Finds a side for each card that has none. `scale`: how much a picture grows in a column. */
  private divide(pieces: readonly HTMLElement[], scale: number): Side[] {
    const { sides, scroller } = this;
    // A tablet that is held upright shows a large picture.
    const isUpright = scroller.clientHeight > scroller.clientWidth;
    const isAcross = (piece: HTMLElement) =>
      piece.matches(ACROSS) || (isUpright && piece === pieces[0] && piece.matches(PICTURE));
    const measure = (piece: HTMLElement) =>
      piece.offsetHeight * (piece.matches(PICTURE) ? scale : 1);

    let row: HTMLElement[] = [];
    const endRow = () => {
      const isKnown = (side: Side) => row.some(piece => sides.get(piece) === side);
      const held = row.findIndex(piece => sides.get(piece) === "right");
      const start = held > 0 ? held : isKnown("middle") ? 0 : findBreak(row, measure);
      // A card that is alone may get company.
      const isAlone = row.filter(measure).length < 2;
      for (const [index, piece] of row.entries())
        if (start > 0) sides.set(piece, index < start ? "left" : "right");
        else if (!isAlone) sides.set(piece, "middle");
      row = [];
    };
    for (const piece of pieces)
      if (isAcross(piece)) endRow();
      else row.push(piece);
    endRow();
    return pieces.map(piece => (isAcross(piece) ? "across" : (sides.get(piece) ?? "middle")));
  }

  /** Lets a picture fill its room, unless it drives the first button below it out of the window. */
  private enlarge(picture: HTMLElement, room: number): void {
    const { page, scroller, scales } = this;
    const { offsetHeight, style } = picture;
    const draw = (scale: number) =>
      Object.assign(style, {
        width: `${PHONE}rem`,
        margin: `0 0 ${offsetHeight * (scale - 1)}px ${((room - scale) * PHONE) / 2}rem`,
        scale: `${scale}`,
        transformOrigin: "0 0",
      });
    let scale = scales.get(picture) ?? room;
    draw(scale);
    if (room > 1 && !scales.has(picture)) {
      const controls = [...page.querySelectorAll(CONTROL)].filter(
        control =>
          picture.compareDocumentPosition(control) === Node.DOCUMENT_POSITION_FOLLOWING &&
          control.getClientRects().length > 0,
      );
      const { bottom } = (controls[0] ?? picture).getBoundingClientRect();
      const hidden = bottom + scroller.scrollTop - scroller.getBoundingClientRect().bottom;
      scale = Math.min(room, Math.max(1, room - hidden / offsetHeight));
      scales.set(picture, scale);
      draw(scale);
    }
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

/** Finds the card with which the right column begins, so that the longer one is as short as can be. */
function findBreak<Card extends Element>(row: readonly Card[], measure: (card: Card) => number) {
  const total = row.reduce((sum, card) => sum + measure(card), 0);
  let [start, end, top] = [0, total / (1 + HOLE), 0];
  for (const [index, card] of row.entries()) {
    const longer = Math.max(top, total - top);
    if (longer < end && !row[index - 1]?.matches(TITLE)) [start, end] = [index, longer];
    top += measure(card);
  }
  return start;
}

/** Builds a box for each column, and for what is as wide as the page. */
function build(
  page: HTMLElement,
  pieces: readonly HTMLElement[],
  sides: readonly Side[] = [],
): void {
  const boxes: Side[] = [];
  for (const [index, piece] of pieces.entries()) {
    const side = sides[index];
    if (side && side !== boxes.at(-1)) boxes.push(side);
    piece.slot = side ? `${boxes.length}` : "";
  }
  const box = (side: Side, index: number) =>
    html`<div part=${side}><slot name=${index + 1}></slot></div>`;
  // A new card stands at the end until it has a side.
  const root = page.shadowRoot ?? page.attachShadow({ mode: "open" });
  render(html`${boxes.map(box)}<slot></slot>`, root);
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
