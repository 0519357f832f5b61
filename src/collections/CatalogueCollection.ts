import { number, or } from "#utils/read";

/** A row as the server has sent it. */
type Row = Readonly<Record<string, unknown>>;
type Rows = readonly Row[];

/**
 * An id or a type. Null and undefined find nothing: fields of the server's records that name something else
 * may be empty.
 */
export type Key = string | number | null | undefined;

/**
 * A list of the game's catalogue. It always arrives whole, and as text. Most lists are long: none is parsed
 * before something is looked for in it, and a row is read and becomes a model when it is found.
 */
export class CatalogueCollection<Item extends { attributes: object }> {
  isFetched = false;
  private list: string | Rows = [];
  private rows: Rows | undefined;
  private made: Item[] = [];
  /** Ids and types that have been looked for → index in the list; -1 when it isn't there. */
  private indexes = new Map<string | number, number>();

  constructor(
    private readonly ItemClass: new (row: object) => Item,
    private readonly idName: string,
    private readonly arrange = (rows: Rows): Rows => rows,
  ) {}

  get models(): Item[] {
    return this.getRows().map((_, index) => this.at(index));
  }

  /** The models of some rows. All others aren't read, because that would take time in a long list. */
  filter(isWanted: (row: Row) => boolean): Item[] {
    return this.getRows().flatMap((row, index) => (isWanted(row) ? this.at(index) : []));
  }

  reset(list: string | readonly object[]): void {
    this.list = list as string | Rows;
    this.rows = undefined;
    this.made = [];
    this.indexes = new Map();
  }

  /**
   * The list for the device's copy: the server's text while nobody has read it, then the rows with the app's
   * changes.
   */
  getList(): string | Rows {
    return (
      this.rows?.map((row, index) => ({ ...row, ...this.made[index]?.attributes })) ?? this.list
    );
  }

  /** The first record that has this id or this type. An id given as text equals the same number. */
  find(idOrType: Key): Item | undefined {
    if (idOrType == null || idOrType === "") return undefined;
    const index = this.indexes.get(idOrType) ?? this.findIndex(idOrType);
    this.indexes.set(idOrType, index);
    return index < 0 ? undefined : this.at(index);
  }

  /** The rows, which are read now if they haven't been. Also for reading them ahead. */
  getRows(): Rows {
    if (this.rows) return this.rows;
    const rows = typeof this.list === "string" ? parseList(this.list) : this.list;
    // The server may send null for a row.
    this.rows = this.arrange(rows.filter(Boolean));
    return this.rows;
  }

  private at(index: number): Item {
    this.made[index] ??= new this.ItemClass(this.getRows()[index] as object);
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

/** Whether a text holds a whole list, as far as its ends tell. The server may write it by number, or none as null. */
export function isList(sent: string): boolean {
  const text = sent.trim();
  if (text.startsWith("[")) return text.endsWith("]");
  return text === "null" || (/^{\s*"\d/.test(text) && text.endsWith("}"));
}

export const parseList = (text: string): Rows => Object.values(JSON.parse(text) ?? []);

const readOrder = or(number, Number.MAX_VALUE);

/** Rows without a `display_order` come last. */
export const inDisplayOrder = (rows: Rows): Rows =>
  [...rows].sort((a, b) => readOrder(a.display_order) - readOrder(b.display_order));
