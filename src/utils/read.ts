import { isObject } from "#utils/ObjectUtil";

/**
 * What turns whatever the server sends into what the game's types promise. The server writes numbers as
 * texts, yes as true, 1 or "1", lists by number, and nothing as null, [] or a missing field. Whatever can't
 * be read costs only itself: a field has its default then, and a list goes without that entry.
 */
export interface Reader<Value> {
  (value: unknown): Value;
  /** Reads without a default: undefined when the value can't be read. */
  find: (value: unknown) => Value | undefined;
  /** Reads an entry of a list, where an empty record has its place like any other. */
  findEntry?: (value: unknown) => Value | undefined;
}

/** What to read: a reader, or the fields of a record. */
export type Shape = Reader<unknown> | { readonly [name: string]: Shape };

/** The type of what a reader gives. */
export type Read<Of> =
  Of extends Reader<infer Value> ? Value : { -readonly [Name in keyof Of]: Read<Of[Name]> };

const reader = <Value>(find: Reader<Value>["find"], none: () => Value): Reader<Value> =>
  Object.assign((value: unknown) => find(value) ?? none(), { find });

const readerOf = <Of extends Shape>(shape: Of): Reader<Read<Of>> =>
  (typeof shape === "function" ? shape : record(shape as never)) as Reader<Read<Of>>;

function findNumber(value: unknown): number | undefined {
  const number = isObject(value) || value === null || value === "" ? Number.NaN : Number(value);
  return Number.isFinite(number) ? number : undefined;
}

/** Reads a number; 0 without one. */
export const number = reader<number>(findNumber, () => 0);

/** Reads yes or no, also as the words "true" and "false"; no without a value. */
export const yes = reader<boolean>(
  value => {
    if (value === "true" || value === "false") return value === "true";
    const number = findNumber(value);
    return number === undefined ? undefined : number !== 0;
  },
  () => false,
);

/** Reads a text; "" without one. A number becomes its digits. */
export const text = reader<string>(
  value => (typeof value === "string" || typeof value === "number" ? String(value) : undefined),
  () => "",
);

/** Reads one of a few words; undefined for any other. */
export const oneOf = <const Word extends string>(...words: Word[]): Reader<Word | undefined> =>
  reader<Word | undefined>(
    value => words.find(word => word === value),
    () => undefined,
  );

/** Leaves the value as it came: for one that is read later, or only counts by being there. */
export const anything = reader<unknown>(
  value => value,
  () => undefined,
);

/** A field that may be absent: undefined then, where that isn't the same as 0, no, "" or an empty list. */
export const optional = <Of extends Shape>(shape: Of): Reader<Read<Of> | undefined> =>
  reader<Read<Of> | undefined>(readerOf(shape).find, () => undefined);

/** Gives a reader another default: `none`. */
export const or = <Of extends Shape>(
  shape: Of,
  none: Exclude<Read<Of>, undefined>,
): Reader<Exclude<Read<Of>, undefined>> => reader(readerOf(shape).find as never, () => none);

/** Tries two readers, one after the other. Without a value the second gives its default. */
export const either = <One, Other>(
  one: Reader<One>,
  other: Reader<Other>,
): Reader<Exclude<One, undefined> | Other> =>
  reader(
    value => (one.find(value) as Exclude<One, undefined>) ?? other.find(value),
    () => other(undefined),
  );

/** Reads a record. Fields that are missing have their defaults. */
export function record<const Fields extends Record<string, Shape>>(
  fields: Fields,
): Reader<Read<Fields>> {
  const readers = Object.entries(fields).map(([name, shape]) => [name, readerOf(shape)] as const);
  const readAll = (value: Record<string, unknown>) => {
    const all: Record<string, unknown> = {};
    for (const [name, read] of readers) all[name] = read(value[name]);
    return all as Read<Fields>;
  };
  const read = reader(
    value => (isObject(value) && Object.keys(value).length > 0 ? readAll(value) : undefined),
    () => readAll({}),
  );
  const findEntry = (value: unknown) => (isObject(value) ? readAll(value) : undefined);
  return Object.assign(read, { findEntry });
}

/** Reads the changes of an earlier record: only the fields that have come. `defaults` has all the others. */
export function part<const Fields extends Record<string, Shape>>(
  fields: Fields,
): Reader<Partial<Read<Fields>>> & { defaults: Read<Fields> } {
  const readers = new Map(Object.entries(fields).map(([name, shape]) => [name, readerOf(shape)]));
  const find = (value: unknown) => {
    if (!isObject(value)) return undefined;
    const come: Record<string, unknown> = {};
    for (const name in value) {
      const read = readers.get(name);
      if (read) come[name] = read(value[name]);
    }
    return come as Partial<Read<Fields>>;
  };
  const read = reader<Partial<Read<Fields>>>(find, () => ({}));
  return Object.assign(read, { defaults: record(fields)(undefined) });
}

/** Reads a list. The server may send it as a record with numbers for keys, or an empty one as nothing. */
export function list<const Of extends Shape>(shape: Of): Reader<Read<Of>[]> {
  const { find, findEntry = find } = readerOf(shape);
  return reader<Read<Of>[]>(
    value =>
      isObject(value)
        ? Object.values(value)
            .map(findEntry)
            .filter(each => each !== undefined)
        : undefined,
    () => [],
  );
}

/** Reads a record whose keys are data, such as the types of items. */
export function byKey<const Of extends Shape>(shape: Of): Reader<Record<string, Read<Of>>> {
  const { find, findEntry = find } = readerOf(shape);
  return reader<Record<string, Read<Of>>>(
    value =>
      isObject(value)
        ? Object.fromEntries(
            Object.entries(value)
              .map(([key, each]) => [key, findEntry(each)] as const)
              .filter((entry): entry is [string, Read<Of>] => entry[1] !== undefined),
          )
        : undefined,
    () => ({}),
  );
}
