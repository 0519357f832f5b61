import { type Book, desk } from "#templates/views/environment_stat/TableOfContentsBookView";
import { View } from "#ui/View";

/** Milliseconds from one number to the next while the words are counted, and the number of such steps. */
const TICK = 40;
const STEPS = 20;
/** Milliseconds in which the css fills a row. */
const ROW = 300;

/** The book on the desk. The words of a hunt are written while the player looks on, row after row. */
export class TableOfContentsBookView extends View {
  private book: Book | undefined;
  private words = 0;
  private rows: number[] = [];
  /** The row in which the pen is. */
  private row = 0;
  private isWriting = false;
  /** The last hunt has brought as many hunts as it took. */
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
        // A new page is shown empty before something is written on it.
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

  /** Counts the words up. A lower number, as in the next volume, shows at once. */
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

  /** Writes the next row that lacks something, until all are filled. */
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

/** The row that is being written. */
const rowOf = (rows: readonly number[]): number => {
  const row = rows.findIndex(percent => percent < 100);
  return row < 0 ? Math.max(0, rows.length - 1) : row;
};
