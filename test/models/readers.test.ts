import { expect, test } from "vitest";
import type { Reader } from "#utils/read";

const files = import.meta.glob<Record<string, unknown>>("../../src/models/**/*.ts", {
  eager: true,
});
const readers = Object.entries(files).flatMap(([path, file]) =>
  Object.entries(file)
    .filter((entry): entry is [string, Reader<object>] => isReader(entry[1]))
    .map(([name, read]) => [path.replace("../../src/models/", ""), name, read] as const),
);

function isReader(value: unknown): value is Reader<object> {
  return typeof value === "function" && "find" in value;
}

/** Values that the server may send in place of any field. */
const ODD = [null, "", "nodata", "7", "-0.5", "1,000", 7, 0, true, false, [], [null], {}, { 3: 9 }];

/** Names of the fields that may be of either of two types. */
const EITHER =
  /(^|\.)(hunts_until_dawn|user_id|power|power_bonus|luck|attraction_bonus|wave|streak_mouse_type|position|current_tournament\.(rank|score))$|(^|(goal|goals\.any|requirements\.any)\.)type$/;

/** A field by its names from the outside in: as it is sent, and as it is read. */
type Way = { sent: string[]; read: (string | number)[] };

const send = ({ sent }: Way, value: unknown): unknown =>
  sent.reduceRight((inner, name) => ({ [name]: inner }), value);

const find = ({ read }: Way, record: unknown): unknown =>
  read.reduce((inner, name) => (inner as Record<string, unknown> | undefined)?.[name], record);

/** Filled records: where a reader is given one, a record shows all its fields, and a list one entry. */
const NESTS = [{ any: { any: { any: 1 } } }, { any: { any: 1 } }, { any: 1 }];

/** All fields that a reader knows, at any depth. */
function fieldsOf(read: Reader<object>, way: Way = { sent: [], read: [] }): Way[] {
  const known = way.sent.length === 0 && "defaults" in read ? [read.defaults] : [];
  const found = known.concat(NESTS.map(nest => find(way, read(send(way, nest)))));
  const filled = found.find(
    value => typeof value === "object" && value !== null && Object.keys(value).length > 0,
  );
  if (!filled || NESTS.includes(filled as never)) return [way];
  const inner = Object.keys(filled).flatMap(name =>
    fieldsOf(read, {
      sent: [...way.sent, Array.isArray(filled) ? "any" : name],
      read: [...way.read, Array.isArray(filled) ? 0 : name],
    }),
  );
  return [way, ...inner];
}

const kindOf = (value: unknown): string =>
  Array.isArray(value) ? "list" : Number.isNaN(value) || value === null ? "nothing" : typeof value;

test.each(readers)("%s: %s gives each field its type, whatever comes", (_path, _name, read) => {
  const faults: string[] = [];
  for (const way of fieldsOf(read)) {
    const name = way.sent.join(".");
    const values = ODD.map(odd => find(way, read(send(way, odd))));
    // `anything` gives no field a type: the screen that shows the field has its reader.
    if (values.every((value, index) => value === (ODD[index] ?? value))) continue;
    const kinds = new Set(values.map(kindOf));
    // An entry that can't be read is left out, and so is a field that may be absent.
    kinds.delete("undefined");
    if (kinds.has("nothing") || kinds.size > (EITHER.test(name) ? 2 : 1))
      faults.push(`${name}: ${[...kinds]}`);
  }
  expect(faults).toEqual([]);
});
