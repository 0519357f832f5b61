/*
 * A collection is filled, given a second list through set, and judged by the models it then holds
 * and the events it sent. makeCollection builds the first list from pairs of id and size. An id
 * may be a number or text, and both forms lead to the same model.
 */
import { expect, test } from "vitest";
import { Collection } from "#collections/Collection";
import { Model } from "#models/Model";
import { either, number, type Read, record, text } from "#utils/read";

const readRow = record({ id: either(number, text), size: number });
type Row = Read<typeof readRow>;

const makeCollection = (...sizes: [id: Row["id"], size: number][]) => {
  const collection = new Collection<Row, Model<Row>>("id", readRow, Model<Row>);
  collection.set(sizes.map(([id, size]) => ({ id, size })));
  return collection;
};

test("the models follow the latest list, and tell so when all of it is in", () => {
  const collection = makeCollection([1, 1], [2, 2], [3, 3]);
  const kept = collection.get(3);

  const events: string[] = [];
  const note = (event: string) =>
    events.push(`${event}: ${collection.models.map(item => item.get("size"))}`);
  kept?.on("change:size", () => note("its change"));
  // Row 2 comes back with the size it had, so its model has to stay silent; a call here would add
  // a third entry below.
  collection.get(2)?.on("change", () => note("no change"));
  collection.on("change", () => note("change"));

  collection.set([
    { id: "3", size: 30 },
    { id: 4, size: 4 },
    { id: 2, size: 2 },
  ]);
  // Both entries read 30,4,2, so even the first listener sees the whole new list, in its new
  // order, and no half-finished state.
  expect(events).toEqual(["its change: 30,4,2", "change: 30,4,2"]);
  expect(collection.get("3")).toBe(kept);
  expect(collection.get(1)).toBeUndefined();
});

// Every case starts from the sizes 1 and 2 under the ids 1 and 2. A mere change of order announces
// nothing, though the last expectation shows that the order is taken over.
test.each<[string, [id: number, size: number][], string[]]>([
  [
    "the same list",
    [
      [1, 1],
      [2, 2],
    ],
    [],
  ],
  [
    "another order",
    [
      [2, 2],
      [1, 1],
    ],
    [],
  ],
  [
    "one row more, at the start",
    [
      [3, 3],
      [1, 1],
      [2, 2],
    ],
    ["add", "update"],
  ],
  ["one row less, at the start", [[2, 2]], ["remove", "update"]],
  [
    "another row in the place of one",
    [
      [1, 1],
      [3, 3],
    ],
    ["add", "remove", "update"],
  ],
  [
    "a new value",
    [
      [1, 1],
      [2, 5],
    ],
    ["change", "update"],
  ],
  [
    "all at once",
    [
      [2, 5],
      [3, 3],
      [4, 4],
    ],
    ["add", "remove", "change", "update"],
  ],
  ["nothing left", [], ["remove", "update"]],
])("what a new list announces: %s", (_, rows, expected) => {
  const collection = makeCollection([1, 1], [2, 2]);
  const events: string[] = [];
  for (const name of ["add", "remove", "change", "update"] as const)
    collection.on(name, () => events.push(name));
  collection.set(rows.map(([id, size]) => ({ id, size })));
  expect(events).toEqual(expected);
  expect(collection.models.map(item => item.get("id"))).toEqual(rows.map(([id]) => id));
});
