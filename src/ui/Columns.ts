import { Dispatcher } from "#core/Dispatcher";
import { fillColumns, type Piece, type Spot } from "#ui/fillColumns";

/** The picture of a place. It is drawn for a phone's page, and grows or shrinks with its column. */
export const PICTURE = ".scene, div:has(> .scene):not(.card), .scales";
/** The width of a phone's cards, in `rem`. */
export const PHONE = 30.2;
/** No card is narrower, in `rem`. */
const NARROWEST = 25;
/** What is as wide as the page. */
const ACROSS = ".tabRow, .pageHead, .acrossColumns";
/** The words above a group of cards, or above a single one. */
const TITLE = "h2, h3, p.news";
/** The height of the trees below a page, with the page's own foot, as a part of its width. */
const TREES = 0.36;
/** A page that is this much longer than the window still shows all that matters. */
const TOLERANCE = 1.2;
/** Two columns of which less is filled would leave a hole: the cards stand below one another, in the middle. */
const FULL = 0.65;

/**
 * Puts the cards of a screen into two columns where there is room for them. No screen has to know of it, and
 * no card how wide the page is. A page with more or narrower columns, or with none, fills itself.
 */
export class Columns {
  /** The rules that place the cards. What stands in the cards' own attributes belongs to their templates. */
  private readonly style = document.createElement("style");
  /** Tells of new heights before the player sees them. */
  private readonly sizes = new ResizeObserver(() => this.arrange());
  private readonly contents = new MutationObserver(() => this.follow());
  private page: Element;

  constructor(private readonly scroller: HTMLElement) {
    this.page = scroller;
    document.head.append(this.style);
    this.follow();
  }

  close(): void {
    this.sizes.disconnect();
    this.contents.disconnect();
    this.style.remove();
  }

  /** Finds the page that the player sees now: the screen, or what its open tab shows. */
  private follow(): void {
    const { scroller, sizes, contents } = this;
    sizes.disconnect();
    contents.disconnect();
    this.page.classList.remove("inColumns", "oneColumn");
    const enter = (element: Element) => {
      this.page = element;
      contents.observe(element, { childList: true });
      const inner =
        element.matches(".scroller, .tabsView") && element.querySelector(":scope > :not(.tabRow)");
      if (inner) enter(inner);
    };
    enter(scroller);
    sizes.observe(scroller);
    for (const element of [this.page, ...this.page.children]) sizes.observe(element);
  }

  private arrange(): void {
    const { page, style } = this;
    const rules = this.describe();
    page.classList.toggle("inColumns", rules !== "");
    if (rules !== style.textContent) style.textContent = rules;
    this.showLand();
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

  /** The rules for the present page: none on a phone that is held upright. */
  private describe(): string {
    const { page, scroller } = this;
    const { gridTemplateColumns, rowGap } = getComputedStyle(page);
    const [width = 0, second, third] = gridTemplateColumns.split(" ").map(Number.parseFloat);
    const rem = Number.parseFloat(getComputedStyle(document.documentElement).fontSize);
    const isWide = width >= NARROWEST * rem;
    if (third || !isWide) return "";
    const scale = width / rem / PHONE;
    if (!second && Math.abs(scale - 1) < 0.01) return "";

    const gap = Number.parseFloat(rowGap);
    const pieces = [...page.children].map(element => {
      const { offsetHeight } = element as HTMLElement;
      const isPicture = element.matches(PICTURE);
      const piece = {
        offsetHeight,
        height: offsetHeight && offsetHeight + gap,
        isAcross: element.matches(ACROSS),
        isTitle: element.matches(TITLE),
        isPicture,
        scale: 1,
      };
      return isPicture ? enlarge(piece, scale) : piece;
    });
    if (!second) return write(pieces);

    // A tablet that is held upright shows a large picture, unless it drives cards off the page.
    const [first, ...others] = pieces;
    if (first?.isPicture && scroller.clientHeight > scroller.clientWidth) {
      const large = { ...enlarge(first, 2 + gap / width), isAcross: true };
      const { spots, end } = fillColumns([large, ...others]);
      const top = page.getBoundingClientRect().top - scroller.getBoundingClientRect().top;
      if (top + scroller.scrollTop + end < TOLERANCE * scroller.clientHeight)
        return write([large, ...others], spots);
    }
    const { spots, fullness } = fillColumns(pieces);
    const isAlone = pieces.filter(({ height }) => height > 0).length === 1;
    if ((fullness >= FULL && !isAlone) || page.matches(".oneColumn")) return write(pieces, spots);
    page.classList.add("oneColumn");
    return this.describe();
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

interface Measured extends Piece {
  /** Before it is scaled. */
  offsetHeight: number;
  scale: number;
}

const enlarge = <Part extends Measured>(piece: Part, growth: number): Part => {
  const scale = piece.scale * growth;
  return { ...piece, scale, height: piece.height + piece.offsetHeight * (scale - piece.scale) };
};

/** Writes the rules of a page's pieces. Without spots they stay where they are. */
const write = (pieces: readonly Measured[], spots?: Map<Piece, Spot>): string =>
  pieces
    .map((piece, index) => {
      const { column, top = 0 } = spots?.get(piece) ?? {};
      const { scale, offsetHeight } = piece;
      const rules = [
        column && `grid-area: 1 / ${column}; margin-top: ${top}px;`,
        // Apple's web view doesn't zoom lengths in rem. What is scaled instead needs its room written out.
        scale !== 1 &&
          `width: ${PHONE}rem; margin-inline: 0; margin-bottom: ${offsetHeight * (scale - 1)}px; scale: ${scale}; transform-origin: 0 0;`,
      ];
      return `#scroller .inColumns > :nth-child(${index + 1}) { ${rules.filter(Boolean).join(" ")} }`;
    })
    .join("\n");
