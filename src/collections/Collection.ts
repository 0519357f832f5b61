import type { Model } from "#models/Model";
import { Events } from "#utils/Events";
import { isEqual } from "#utils/ObjectUtil";
import type { Reader } from "#utils/read";

type Id = string | number;

/** A row as the server has sent it. */
type Sent<Row> = { readonly [Name in keyof Row]?: unknown };

/**
 * The events of a list. Each comes at most once for a new list, when all of it and the changes of its models
 * are in.
 */
interface CollectionEvents {
  add: [];
  remove: [];
  /** A row that was in the old list, too, has changed. */
  change: [];
  /** Fires after "add", "remove" or "change". */
  update: [];
}

/**
 * A list of the player's record, in the server's order; its rows are found by their id. It may be long, and
 * every reply brings it anew: a row is read and becomes a model when somebody asks for it, and that model
 * then follows the row.
 */
export class Collection<
  Row extends object,
  Item extends Model<Row>,
> extends Events<CollectionEvents> {
  /** The rows as they were sent. A new list takes their place, so whoever keeps them has an old state. */
  rows: readonly Sent<Row>[] = [];
  /** Id → index in `rows`. Most rows stay where they were, so a new list keeps the old indexes until one is wrong. */
  private indexes = new Map<string, number>();
  private areIndexesNew = true;
  private readonly made = new Map<string, Item>();

  constructor(
    private readonly idName: keyof Row,
    private readonly read: Reader<Row>,
    private readonly ItemClass: new (row: Row) => Item,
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
      item = new this.ItemClass(this.read(row));
      this.made.set(key, item);
    }
    return item;
  }

  /** Takes a complete list: rows that it lacks are removed. */
  set(sent: object): void {
    const before = this.rows;
    this.rows = Object.values(sent).filter(Boolean);
    this.areIndexesNew = false;
    const events = this.compareWith(before);
    if (events.length === 0) return;

    const changes = new Map<Item, (keyof Row)[]>();
    for (const [id, item] of this.made) {
      const row = this.find(id);
      if (row) changes.set(item, item.assign(this.read(row)));
      else this.made.delete(id);
    }
    for (const [item, names] of changes) item.announce(names);
    for (const event of events) this.trigger(event);
    this.trigger("update");
  }

  /** The events that tell the differences from an old list. */
  private compareWith(before: readonly Sent<Row>[]): ("add" | "remove" | "change")[] {
    const { rows, idName } = this;
    let numKept = 0;
    let isChanged = false;
    /** The number of places by which rows have moved: nearly always the same for neighbours. */
    let shift = 0;
    for (let index = 0; index < before.length; index += 1) {
      const old = before[index] as Sent<Row>;
      if (rows[index + shift]?.[idName] !== old[idName]) {
        const now = this.indexOf(String(old[idName]));
        shift = now === undefined ? shift - 1 : now - index;
        if (now === undefined) continue;
      }
      numKept += 1;
      isChanged ||= hasNews(rows[index + shift] as Sent<Row>, old);
    }
    return [
      ...(numKept < rows.length ? (["add"] as const) : []),
      ...(numKept < before.length ? (["remove"] as const) : []),
      ...(isChanged ? (["change"] as const) : []),
    ];
  }

  private find(id: string): Sent<Row> | undefined {
    return this.rows[this.indexOf(id) ?? -1];
  }

  /** An id given as text equals the same number. */
  private indexOf(id: string): number | undefined {
    const { rows, idName } = this;
    const index = this.indexes.get(id);
    const row = rows[index ?? -1];
    if (this.areIndexesNew || (row && String(row[idName]) === id)) return index;
    this.indexes = new Map(rows.map((each, at) => [String(each[idName]), at]));
    this.areIndexesNew = true;
    return this.indexes.get(id);
  }
}

function hasNews<Row extends object>(row: Row, old: Row): boolean {
  for (const name in row) if (!isEqual(row[name], old[name])) return true;
  return false;
}
