import { readRecord } from "#utils/ObjectUtil";

/**
 * What turns whatever the server sends into what the game's types promise. The server writes numbers as texts, yes
 * as true, 1 or "1", lists by number, and nothing as null, [] or a missing field. Whatever can't be read costs only
 * itself: a field has its default then, and a list goes without that entry.
 */
export interface Reader<Value> {
  (value: unknown): Value;
  /** Undefined when there is nothing to read. */
  find: (value: unknown) => Value | undefined;
}

/** A reader, or the fields of a record. */
export type Shape = Reader<unknown> | { readonly [name: string]: Shape };

/** The type of what a reader gives. */
export type Read<Of> =
  Of extends Reader<infer Value> ? Value : { -readonly [Name in keyof Of]: Read<Of[Name]> };

const reader = <Value>(find: Reader<Value>["find"], none: () => Value): Reader<Value> =>
  Object.assign((value: unknown) => find(value) ?? none(), { find });

const readerOf = <Of extends Shape>(shape: Of): Reader<Read<Of>> =>
  (typeof shape === "function" ? shape : record(shape as never)) as Reader<Read<Of>>;

const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null;

function findNumber(value: unknown): number | undefined {
  const number = isObject(value) || value === null || value === "" ? Number.NaN : Number(value);
  return Number.isFinite(number) ? number : undefined;
}

/** Without a value: 0. */
export const number = reader<number>(findNumber, () => 0);

/** Without a value: no. */
export const yes = reader<boolean>(
  value => {
    const number = findNumber(value);
    return number === undefined ? undefined : number !== 0;
  },
  () => false,
);

/** Without a value: "". Digits stay a text. */
export const text = reader<string>(
  value => (typeof value === "string" || typeof value === "number" ? String(value) : undefined),
  () => "",
);

/** One of a few words; undefined for any other. */
export const oneOf = <const Word extends string>(...words: Word[]): Reader<Word | undefined> =>
  reader<Word | undefined>(
    value => words.find(word => word === value),
    () => undefined,
  );

/** As it came: for what is read later, or only counts by being there. */
export const anything = reader<unknown>(
  value => value,
  () => undefined,
);

/** Undefined without a value: for what may be absent, where that isn't the same as 0, no, "" or an empty list. */
export const optional = <Of extends Shape>(shape: Of): Reader<Read<Of> | undefined> =>
  reader<Read<Of> | undefined>(readerOf(shape).find, () => undefined);

/** Another default. */
export const or = <Of extends Shape>(
  shape: Of,
  none: Exclude<Read<Of>, undefined>,
): Reader<Exclude<Read<Of>, undefined>> => reader(readerOf(shape).find as never, () => none);

/** The first that can read it; without a value, the default of the other. */
export const either = <One, Other>(
  one: Reader<One>,
  other: Reader<Other>,
): Reader<Exclude<One, undefined> | Other> =>
  reader(
    value => (one.find(value) as Exclude<One, undefined>) ?? other.find(value),
    () => other(undefined),
  );

/** Holds every field, whatever is missing. */
export function record<const Fields extends Record<string, Shape>>(
  fields: Fields,
): Reader<Read<Fields>> {
  const readers = Object.entries(fields).map(([name, shape]) => [name, readerOf(shape)] as const);
  const readAll = (value: Record<string, unknown>) => {
    const all: Record<string, unknown> = {};
    for (const [name, read] of readers) all[name] = read(value[name]);
    return all as Read<Fields>;
  };
  return reader(
    value => (isObject(value) && Object.keys(value).length > 0 ? readAll(value) : undefined),
    () => readAll({}),
  );
}

/** Holds only the fields that have come: for what changes an earlier record. `defaults` has all the others. */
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

/** Also one by number, and nothing for an empty one. */
export function list<const Of extends Shape>(shape: Of): Reader<Read<Of>[]> {
  const { find } = readerOf(shape);
  return reader<Read<Of>[]>(
    value =>
      isObject(value)
        ? Object.values(value)
            .map(find)
            .filter(each => each !== undefined)
        : undefined,
    () => [],
  );
}

/** A record whose keys are data, such as the types of items. */
export function byKey<const Of extends Shape>(shape: Of): Reader<Record<string, Read<Of>>> {
  const { find } = readerOf(shape);
  return reader<Record<string, Read<Of>>>(
    value =>
      isObject(value)
        ? Object.fromEntries(
            Object.entries(value)
              .map(([key, each]) => [key, find(each)] as const)
              .filter((entry): entry is [string, Read<Of>] => entry[1] !== undefined),
          )
        : undefined,
    () => ({}),
  );
}

const guessed = reader<object>(
  value => (isObject(value) ? readRecord(value) : undefined),
  () => ({}),
);

/** For a record that has no reader yet: what looks like a number becomes one, and any field may be missing. */
export const guess = <Value extends object = Record<string, unknown>>() => guessed as Reader<Value>;
