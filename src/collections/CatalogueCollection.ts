import type { Model } from "#models/Model";

type Rows<Row> = readonly Row[];

/** An id or a type. The server's records may lack the one that points here. */
export type Key = string | number | null | undefined;

/**
 * One list of the game's catalogue. It always arrives whole, and as text. Most lists are long: none is read before
 * somebody looks for something in it, and a row becomes a model when it is found.
 */
export class CatalogueCollection<Row extends { type: string }, Item extends Model<Row>> {
  isFetched = false;
  private list: string | Rows<Row> = [];
  private rows: Rows<Row> | undefined;
  private made: Item[] = [];
  /** What has been looked for, and its place in the list; -1 when it isn't there. */
  private places = new Map<string | number, number>();

  constructor(
    private readonly ItemClass: new (row: Row) => Item,
    private readonly idName: keyof Row,
    private readonly arrange = (rows: Rows<Row>): Rows<Row> => rows,
  ) {}

  get models(): Item[] {
    return this.getRows().map((_, place) => this.at(place));
  }

  reset(list: string | Rows<Row>): void {
    this.list = list;
    this.rows = undefined;
    this.made = [];
    this.places = new Map();
  }

  /** The text that it came as, while nobody has read it; then the rows, with what the app has set on them. */
  getList(): string | Rows<object> {
    return this.rows?.map((row, place) => this.made[place]?.attributes ?? row) ?? this.list;
  }

  /** The first record that has this id or this type. An id given as text equals the same number. */
  find(idOrType: Key): Item | undefined {
    if (idOrType == null || idOrType === "") return undefined;
    const place = this.places.get(idOrType) ?? this.findPlace(idOrType);
    this.places.set(idOrType, place);
    return place < 0 ? undefined : this.at(place);
  }

  private getRows(): Rows<Row> {
    const { list } = this;
    this.rows ??= this.arrange(typeof list === "string" ? JSON.parse(list) : list);
    return this.rows;
  }

  private at(place: number): Item {
    this.made[place] ??= new this.ItemClass(this.getRows()[place] as Row);
    return this.made[place];
  }

  private findPlace(idOrType: string | number): number {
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

/** Rows without a place of their own come last. */
export function inDisplayOrder<Row extends { display_order: number }>(rows: Rows<Row>): Rows<Row> {
  const place = (row: Row) => Number(row.display_order ?? Number.MAX_VALUE);
  return [...rows].sort((a, b) => place(a) - place(b));
}
