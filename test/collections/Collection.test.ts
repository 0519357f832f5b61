import { expect, test } from "vitest";
import { Collection } from "#collections/Collection";
import { Model } from "#models/Model";

interface Row {
  id: number | string;
  size: number;
}

test("a complete list adds, changes and removes, and tells so when all of it is in", () => {
  const collection = new Collection<Row, Model<Row>>("id", row => new Model(row));
  collection.set([
    { id: 1, size: 1 },
    { id: 2, size: 2 },
    { id: 3, size: 3 },
  ]);
  const kept = collection.get(3);

  const events: string[] = [];
  const sizes = () => collection.models.map(item => item.get("size")).join();
  const note = (event: string, item: Model<Row>) =>
    events.push(`${event} ${item.get("id")} of ${sizes()}`);
  kept?.on("change:size", () => note("change:size", kept));
  collection.on("add", item => note("add", item));
  collection.on("change", item => note("change", item));
  collection.on("remove", item => note("remove", item));
  collection.on("update", () => events.push("update"));

  const next: Row[] = [
    { id: "3", size: 30 },
    { id: 4, size: 4 },
    { id: 2, size: 2 },
  ];
  collection.set(next);
  expect(events).toEqual([
    "change:size 3 of 30,4,2",
    "add 4 of 30,4,2",
    "change 3 of 30,4,2",
    "remove 1 of 30,4,2",
    "update",
  ]);
  expect(collection.get("3")).toBe(kept);
  expect(collection.get(1)).toBeUndefined();

  events.length = 0;
  collection.set(next);
  expect(events).toEqual([]);
  collection.set(next.map(row => (row.id === 4 ? { id: 4, size: 5 } : row)));
  expect(events).toEqual(["change 4 of 30,5,2", "update"]);
});
