import { Events } from "#utils/Events";
import { isEqual } from "#utils/ObjectUtil";

/** The server writes most of its yes and no as 1 and 0, at times as text. */
export type Flag = number | string | boolean;
export const isYes = (flag: Flag | null | undefined): boolean => Boolean(Number(flag));

/** "change:" and a field's name, with its new value; then one "change" with all changed names. */
type ChangeEvents<Attributes> = {
  [Name in keyof Attributes & string as `change:${Name}`]: [value: Attributes[Name] | undefined];
} & { change: [names: (keyof Attributes)[]] };

/**
 * A record of the server that announces its changes. Any field may be missing:
 * the server sends partial records, and what a record lacks keeps its value.
 */
export class Model<Attributes extends object> extends Events<ChangeEvents<Attributes>> {
  /** Replaced on every change, never changed itself: so the server's record can stand here without a copy. */
  attributes: Readonly<Partial<Attributes>>;

  /** With `defaults`, `get` keeps the type's promise also for what has never come. */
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

  /** Takes the whole record in, then announces what changed. Returns whether anything did. */
  set(values: Partial<Attributes>): boolean {
    const changed = this.assign(values);
    this.announce(changed);
    return changed.length > 0;
  }

  /** The first half of `set`: takes the record in silently and returns the names of what changed. */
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

  /** The second half: the events of the names that `assign` gave. */
  announce(changed: (keyof Attributes)[]): void {
    if (changed.length === 0) return;
    const events = this as unknown as Events<Record<string, unknown[]>>;
    for (const name of changed) events.trigger(`change:${String(name)}`, this.attributes[name]);
    events.trigger("change", changed);
  }
}
