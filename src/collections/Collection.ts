import type { Model } from "#models/Model";
import { Events } from "#utils/Events";

type Id = string | number;

/**
 * A list of the player's record, in the server's order; its rows are found by their id. It may be long, and every
 * reply brings it anew: a row becomes a model when somebody asks for it, and that model then follows the row.
 */
export class Collection<Row extends object, Item extends Model<Row>> extends Events<{
  /** Another complete list is in, and so are the changes of its models. */
  update: [];
}> {
  private rows: readonly Row[] = [];
  /** Id → index in `rows`. Most rows stay where they were, so a new list keeps the old indexes until one is wrong. */
  private indexes = new Map<string, number>();
  private areIndexesNew = true;
  private readonly made = new Map<string, Item>();

  constructor(
    private readonly idName: keyof Row,
    private readonly make: (row: Row) => Item,
  ) {
    super();
  }

  get models(): Item[] {
    return this.rows.flatMap(row => this.get(String(row[this.idName])) ?? []);
  }

  get(id: Id | null | undefined): Item | undefined {
    const key = String(id);
    const row = this.find(key);
    let item = this.made.get(key);
    if (row && !item) {
      item = this.make(row);
      this.made.set(key, item);
    }
    return item;
  }

  /** Takes a complete list: what it lacks is gone. The events come when all of it is in. */
  set(rows: readonly Row[]): void {
    this.rows = rows;
    this.areIndexesNew = false;
    const changes = new Map<Item, (keyof Row)[]>();
    for (const [id, item] of this.made) {
      const row = this.find(id);
      if (row) changes.set(item, item.assign(row));
      else this.made.delete(id);
    }
    for (const [item, names] of changes) item.announce(names);
    this.trigger("update");
  }

  /** An id given as text equals the same number. */
  private find(id: string): Row | undefined {
    const { rows, idName } = this;
    const row = rows[this.indexes.get(id) ?? -1];
    if (this.areIndexesNew || (row && String(row[idName]) === id)) return row;
    this.indexes = new Map(rows.map((each, index) => [String(each[idName]), index]));
    this.areIndexesNew = true;
    return this.find(id);
  }
}
