import type { Model } from "#models/Model";

type Rows<Row> = readonly Row[];

/**
 * One list of the game's catalogue. It always arrives whole, and as text: most lists are long, and
 * none is read before somebody looks for something in it.
 */
export class CatalogueCollection<Row extends object, Item extends Model<Row>> {
  isFetched = false;
  private unread: string | Rows<Row> = [];
  private made: Item[] | undefined;

  constructor(
    private readonly ItemClass: new (row: Row) => Item,
    private readonly arrange = (rows: Rows<Row>): Rows<Row> => rows,
  ) {}

  get models(): Item[] {
    if (!this.made) {
      const { unread } = this;
      const rows: Rows<Row> = typeof unread === "string" ? JSON.parse(unread) : unread;
      this.made = this.arrange(rows).map(row => new this.ItemClass(row));
      this.unread = [];
    }
    return this.made;
  }

  reset(list: string | Rows<Row>): void {
    this.unread = list;
    this.made = undefined;
  }

  /** The text that it came as, while nobody has read it. */
  getList(): string | Rows<object> {
    return this.made ? this.made.map(model => model.attributes) : this.unread;
  }
}

/** Whether a text holds a whole list, as far as its ends tell. */
export const isList = (text: string): boolean =>
  text.trimStart().startsWith("[") && text.trimEnd().endsWith("]");

/** Rows without a place of their own come last. */
export function inDisplayOrder<Row extends { display_order: number }>(rows: Rows<Row>): Rows<Row> {
  const place = (row: Row) => Number(row.display_order ?? Number.MAX_VALUE);
  return [...rows].sort((a, b) => place(a) - place(b));
}
