import { Events } from "#utils/Events";
import { isEqual } from "#utils/ObjectUtil";
import type { Reader } from "#utils/read";

/** "change:" and a field's name, with its new value; then one "change" with all changed names. */
type ChangeEvents<Attributes> = {
  [Name in keyof Attributes & string as `change:${Name}`]: [value: Attributes[Name] | undefined];
} & { change: [names: (keyof Attributes)[]] };

/**
 * A record of the server that announces its changes. Any field may be missing: the server sends partial
 * records, and missing fields keep their values.
 */
export class Model<Attributes extends object> extends Events<ChangeEvents<Attributes>> {
  /**
   * The record. It is replaced on every change and never changed itself, so it can be the server's own
   * object.
   */
  attributes: Readonly<Partial<Attributes>>;

  /** `defaults`: values that `get` returns for fields that have never come. */
  constructor(
    attributes: Partial<Attributes> = {},
    private readonly defaults: Partial<Attributes> = {},
  ) {
    super();
    this.attributes = attributes;
  }

  get<Name extends keyof Attributes>(name: Name): Attributes[Name] {
    const value = this.attributes[name];
    return (value === undefined ? this.defaults[name] : value) as Attributes[Name];
  }

  /** Takes in the whole record, then announces its changes. Returns whether there were any. */
  set(values: Partial<Attributes>): boolean {
    const changed = this.assign(values);
    this.announce(changed);
    return changed.length > 0;
  }

  /**
   * The first half of `set`: takes in the record without events, and returns the names of the changed fields.
   */
  assign(values: Partial<Attributes>): (keyof Attributes)[] {
    const changed: (keyof Attributes)[] = [];
    for (const name in values)
      if (!isEqual(this.attributes[name], values[name])) changed.push(name);
    if (changed.length > 0) {
      const attributes: Partial<Attributes> = { ...this.attributes };
      for (const name of changed) attributes[name] = values[name];
      this.attributes = attributes;
    }
    return changed;
  }

  /** The second half of `set`: triggers the events for the names that `assign` has returned. */
  announce(changed: (keyof Attributes)[]): void {
    if (changed.length === 0) return;
    const events = this as unknown as Events<Record<string, unknown[]>>;
    for (const name of changed) events.trigger(`change:${String(name)}`, this.attributes[name]);
    events.trigger("change", changed);
  }
}

/** The class of models for the rows of a list that the game's catalogue has: each is read when it is found. */
export const catalogueModel = <Row extends object>(
  read: Reader<Partial<Row>> & { defaults: Row },
) =>
  class extends Model<Row> {
    constructor(sent: object) {
      super(read(sent), read.defaults);
    }
  };
