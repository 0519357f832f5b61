import type { Model } from "#models/Model";

/** One list of the game's catalogue. It always arrives whole. */
export class CatalogueCollection<Row extends object, Item extends Model<Row>> {
  models: Item[] = [];
  isFetched = false;

  constructor(private readonly ItemClass: new (row: Row) => Item) {}

  reset(rows: readonly Row[]): void {
    this.models = rows.map(row => new this.ItemClass(row));
  }

  toJSON(): Partial<Row>[] {
    return this.models.map(model => model.attributes);
  }
}

/** Rows without a place of their own come last. */
export function inDisplayOrder<Row extends { display_order: number }>(rows: readonly Row[]): Row[] {
  const place = (row: Row) => Number(row.display_order ?? Number.MAX_VALUE);
  return [...rows].sort((a, b) => place(a) - place(b));
}
