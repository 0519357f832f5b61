/** The number of rows that the server gives out at once. */
export const PAGE_LENGTH = 10;

interface Pages<Row> {
  /** The first page, which comes with the screen. */
  first: readonly Row[];
  /** The first page may be short although more follow. */
  isFirstShort?: boolean;
  /** Fetches the rows after the first `offset` ones. Undefined: the request failed. */
  fetch: (offset: number) => Promise<readonly Row[] | undefined>;
  /** Tells rows apart: a page can begin with rows of the one before, if new ones have come. */
  keyOf: (row: Row) => unknown;
}

/**
 * Rows that the server gives out page by page, as far as they have come. Kept among the list's `choices`,
 * they are still there when the player comes back to it.
 */
export class PagedRows<Row> {
  private readonly rows = new Map<unknown, Row>();
  private offset = 0;
  private isComplete = false;

  constructor(private readonly pages: Pages<Row>) {
    this.add(pages.first);
    if (pages.isFirstShort) this.isComplete = false;
  }

  getRows(): Row[] {
    return [...this.rows.values()];
  }

  /** For the list's `getNumRows`. While there may be more rows, the number is infinite. */
  getNumRows(): number {
    return this.isComplete ? this.rows.size : Number.POSITIVE_INFINITY;
  }

  /** For the list's `fetchRows`. */
  fetchUpTo(end: number): Promise<boolean> | undefined {
    return this.isComplete || this.rows.size >= end ? undefined : this.fetchPage();
  }

  private async fetchPage(): Promise<boolean> {
    const { offset } = this;
    const page = await this.pages.fetch(offset);
    // The same page may have been asked for twice.
    if (page && offset === this.offset) this.add(page);
    return page !== undefined;
  }

  private add(page: readonly Row[]): void {
    for (const row of page) this.rows.set(this.pages.keyOf(row), row);
    this.offset += page.length;
    this.isComplete = page.length < PAGE_LENGTH;
  }
}
