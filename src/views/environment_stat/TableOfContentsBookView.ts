import { type Book, desk } from "#templates/views/environment_stat/TableOfContentsBookView";
import { View } from "#ui/View";

/** Milliseconds from one number to the next, in so many steps. */
const TICK = 40;
const STEPS = 20;
/** As long as the css needs for a row. */
const ROW = 300;

/** The book on the desk. What a hunt adds is written while the player looks on, row after row. */
export class TableOfContentsBookView extends View {
  private book: Book | undefined;
  private words = 0;
  private rows: number[] = [];
  /** Where the pen is. */
  private row = 0;
  private isWriting = false;
  /** The hunt brought as many hunts as it took. */
  private hasGained = false;
  private endCounting = () => {};
  private endWriting = () => {};

  show(book: Book): void {
    const before = this.book;
    this.book = book;
    const isSame = before?.type === book.type && before.volume === book.volume;
    const isStill = matchMedia("(prefers-reduced-motion: reduce)").matches;
    if (before?.hunt !== book.hunt)
      this.hasGained = before !== undefined && book.hunts >= before.hunts;
    if (!before?.isOpen || !book.isOpen || isStill) {
      this.words = book.words;
      this.rows = book.rows;
      this.row = rowOf(book.rows);
      this.endCounting();
      this.endWriting();
      this.isWriting = false;
    } else {
      if (before.words !== book.words || !isSame) this.count();
      if (!isSame) {
        // An empty page is seen before there is something on it.
        this.endWriting();
        this.isWriting = true;
        this.rows = book.rows.map(() => 0);
        this.row = 0;
        this.endWriting = this.later(ROW, () => this.write());
      } else if (!this.isWriting) this.write();
    }
    this.render();
  }

  protected override content() {
    const { book, words, rows, row, isWriting, hasGained } = this;
    return book && desk({ ...book, words, rows }, { row, isWriting, hasGained });
  }

  /** A lower number, as in the next volume, is there at once. */
  private count(): void {
    this.endCounting();
    const { words = 0 } = this.book ?? {};
    const step = Math.ceil((words - this.words) / STEPS);
    if (step <= 0) {
      this.words = words;
      return;
    }
    this.endCounting = this.every(TICK, () => {
      this.words = Math.min(words, this.words + step);
      if (this.words === words) this.endCounting();
      this.render();
    });
  }

  /** The next row that lacks something, until none is left. */
  private write(): void {
    const { rows = [] } = this.book ?? {};
    const next = rows.findIndex((percent, index) => percent !== this.rows[index]);
    this.isWriting = next >= 0;
    if (next >= 0) {
      this.row = next;
      this.rows = rows.map((percent, index) =>
        index === next ? percent : (this.rows[index] ?? 0),
      );
      this.endWriting = this.later(ROW, () => this.write());
    } else this.row = rowOf(rows);
    this.render();
  }
}

/** The one that is written now. */
const rowOf = (rows: readonly number[]): number => {
  const row = rows.findIndex(percent => percent < 100);
  return row < 0 ? Math.max(0, rows.length - 1) : row;
};
