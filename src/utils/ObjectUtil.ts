/** The number of a record's own properties, or of a list's items. */
export const propertyCount = (record: object): number => Object.keys(record).length;

/** Of an empty record the server may make null, or an empty list. */
export const isFilled = <Fields extends object>(
  record: Fields | null | undefined,
): record is Fields => propertyCount(record ?? {}) > 0;

const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null;

/** Whether two values of the server's JSON hold the same. */
export function isEqual(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true;
  if (!isObject(a) || !isObject(b) || Array.isArray(a) !== Array.isArray(b)) return false;
  const keys = Object.keys(a);
  return (
    keys.length === Object.keys(b).length &&
    keys.every(key => Object.hasOwn(b, key) && isEqual(a[key], b[key]))
  );
}

/** The server may write a number as text. Whoever reads its record finds a number. */
const readNumber = (value: unknown): unknown =>
  typeof value === "string" && /^-?\d+(\.\d+)?$/.test(value) ? Number(value) : value;

/** Names, marks of a hunter and keys of doors, which stay texts even if they consist of digits. */
const TEXT = /name$|user_id$|snuid$|^uh$|^key$/;

/** For a record's own fields. */
export const readNumbers = <Fields extends object>(record: Fields): Fields =>
  Object.fromEntries(
    Object.entries(record).map(([name, value]) => [
      name,
      TEXT.test(name) ? value : readNumber(value),
    ]),
  ) as Fields;

/** The same at any depth. What is null counts as missing, so that defaults stand in for it. */
export const readRecord = <Fields extends object>(record: Fields): Fields =>
  JSON.parse(JSON.stringify(record), (name, value) =>
    TEXT.test(name) ? (value ?? undefined) : (readNumber(value) ?? undefined),
  );

/** A list as the server may send it: also by number, and null for an empty one. */
export type List<Entry> = readonly Entry[] | Record<string, Entry> | null;

export const toList = <Entry>(list: List<Entry> | undefined): Entry[] =>
  Object.values(list ?? []).filter(entry => entry !== null);

/** For what may be a word instead, such as "nodata": that is an empty list. */
export const readList = <Entry>(value: unknown): Entry[] =>
  isObject(value) ? toList(value as List<Entry>) : [];

/** The names of a record with their values, but for those without one. */
export const toEntries = <Value>(
  record: Record<string, Value> | null | undefined,
): [name: string, value: NonNullable<Value>][] =>
  Object.entries(record ?? {}).flatMap(([name, value]) => (value == null ? [] : [[name, value]]));

/** Each key with its rows, in the order in which one meets them. */
export function groupBy<Row>(rows: readonly Row[], keyOf: (row: Row) => string): [string, Row[]][] {
  const groups: Record<string, Row[]> = {};
  for (const row of rows) (groups[keyOf(row)] ??= []).push(row);
  return Object.entries(groups);
}
