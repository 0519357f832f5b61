import type { Model } from "#models/Model";
import { Events } from "#utils/Events";

type Id = string | number;

export interface CollectionEvents<Item> {
  add: [item: Item];
  change: [item: Item];
  remove: [item: Item];
  /** Once after a list has been taken in, if it changed anything. */
  update: [];
}

/** Models in the server's order, found by their id. An id given as text equals the same number. */
export class Collection<Row extends object, Item extends Model<Row>> extends Events<
  CollectionEvents<Item>
> {
  models: Item[] = [];
  private byId = new Map<string, Item>();

  constructor(
    private readonly idName: keyof Row,
    private readonly make: (row: Row) => Item,
  ) {
    super();
  }

  get(id: Id | null | undefined): Item | undefined {
    return this.byId.get(String(id));
  }

  /**
   * Takes a complete list: known rows are updated, new ones added, missing ones removed.
   * The events come when all of it is in.
   */
  set(rows: readonly Row[]): void {
    const { models, idName } = this;
    const added: Item[] = [];
    const removed: Item[] = [];
    const changed = new Map<Item, (keyof Row)[]>();
    const update = (item: Item, row: Row): void => {
      const names = item.assign(row);
      if (names.length > 0) changed.set(item, names);
    };

    // Most replies bring the same things in the same order: then nothing has to be sorted in.
    const isInPlace =
      rows.length === models.length &&
      rows.every((row, place) => row[idName] === models[place]?.get(idName));
    if (isInPlace) for (const [place, row] of rows.entries()) update(models[place] as Item, row);
    else {
      const before = this.byId;
      this.byId = new Map();
      for (const row of rows) {
        const id = String(row[idName]);
        let item = this.byId.get(id) ?? before.get(id);
        if (item) update(item, row);
        else {
          item = this.make(row);
          added.push(item);
        }
        this.byId.set(id, item);
      }
      this.models = [...this.byId.values()];
      for (const [id, item] of before) if (!this.byId.has(id)) removed.push(item);
    }

    for (const [item, names] of changed) item.announce(names);
    for (const item of added) this.trigger("add", item);
    for (const item of changed.keys()) this.trigger("change", item);
    for (const item of removed) this.trigger("remove", item);
    if (added.length + changed.size + removed.length > 0) this.trigger("update");
  }
}
