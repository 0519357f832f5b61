import type { Model } from "#models/Model";

type Rows<Row> = readonly Row[];

/**
 * An id or a type. Null and undefined find nothing: fields of the server's records that name something else
 * may be empty.
 */
export type Key = string | number | null | undefined;

/**
 * A list of the game's catalogue. It always arrives whole, and as text. Most lists are long: none is read
 * before something is looked for in it, and a row becomes a model when it is found.
 */
export class CatalogueCollection<Row extends { type: string }, Item extends Model<Row>> {
  isFetched = false;
  private list: string | Rows<Row> = [];
  private rows: Rows<Row> | undefined;
  private made: Item[] = [];
  /** Ids and types that have been looked for → index in the list; -1 when it isn't there. */
  private indexes = new Map<string | number, number>();

  constructor(
    private readonly ItemClass: new (row: Row) => Item,
    private readonly idName: keyof Row,
    private readonly arrange = (rows: Rows<Row>): Rows<Row> => rows,
  ) {}

  get models(): Item[] {
    return this.getRows().map((_, index) => this.at(index));
  }

  reset(list: string | Rows<Row>): void {
    this.list = list;
    this.rows = undefined;
    this.made = [];
    this.indexes = new Map();
  }

  /**
   * The list for the device's copy: the server's text while nobody has read it, then the rows with the app's
   * changes.
   */
  getList(): string | Rows<object> {
    return this.rows?.map((row, index) => this.made[index]?.attributes ?? row) ?? this.list;
  }

  /** The first record that has this id or this type. An id given as text equals the same number. */
  find(idOrType: Key): Item | undefined {
    if (idOrType == null || idOrType === "") return undefined;
    const index = this.indexes.get(idOrType) ?? this.findIndex(idOrType);
    this.indexes.set(idOrType, index);
    return index < 0 ? undefined : this.at(index);
  }

  /** The rows, which are read now if they haven't been. Also for reading them ahead. */
  getRows(): Rows<Row> {
    if (this.rows) return this.rows;
    const rows: Rows<Row> = typeof this.list === "string" ? JSON.parse(this.list) : this.list;
    // The server may send null for a row.
    this.rows = this.arrange(rows.filter(Boolean));
    return this.rows;
  }

  private at(index: number): Item {
    this.made[index] ??= new this.ItemClass(this.getRows()[index] as Row);
    return this.made[index];
  }

  private findIndex(idOrType: string | number): number {
    const type = String(idOrType);
    const id = Number(idOrType);
    return this.getRows().findIndex(row => {
      const rowId = row[this.idName];
      return rowId === id || rowId === type || row.type === type;
    });
  }
}

/** Whether a text holds a whole list, as far as its ends tell. */
export const isList = (text: string): boolean =>
  text.trimStart().startsWith("[") && text.trimEnd().endsWith("]");

/** Rows without a `display_order` come last. */
export function inDisplayOrder<Row extends { display_order: number }>(rows: Rows<Row>): Rows<Row> {
  const order = (row: Row) => Number(row.display_order ?? Number.MAX_VALUE);
  return [...rows].sort((a, b) => order(a) - order(b));
}
