/** The number of a record's own properties, or of a list's items. */
export const propertyCount = (record: object): number => Object.keys(record).length;

export const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null;

/** Whether a record has any field. The server may write an empty one as null or as an empty list. */
export const isFilled = (record: unknown): boolean => isObject(record) && propertyCount(record) > 0;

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

/**
 * Groups rows by a key. The groups keep the order in which their first rows come, but whole numbers go before
 * all other keys.
 */
export function groupBy<Row>(rows: readonly Row[], keyOf: (row: Row) => string): [string, Row[]][] {
  const groups: Record<string, Row[]> = {};
  for (const row of rows) (groups[keyOf(row)] ??= []).push(row);
  return Object.entries(groups);
}
