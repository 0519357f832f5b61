import { expect, test } from "vitest";
import { Collection } from "#collections/Collection";
import { Model } from "#models/Model";

interface Row {
  id: number | string;
  size: number;
}

test("the models follow the latest list, and tell so when all of it is in", () => {
  const collection = new Collection<Row, Model<Row>>("id", row => new Model(row));
  collection.set([
    { id: 1, size: 1 },
    { id: 2, size: 2 },
    { id: 3, size: 3 },
  ]);
  const kept = collection.get(3);

  const events: string[] = [];
  const note = (event: string) =>
    events.push(`${event}: ${collection.models.map(item => item.get("size"))}`);
  kept?.on("change:size", () => note("change"));
  collection.get(2)?.on("change", () => note("no change"));
  collection.on("update", () => note("update"));

  collection.set([
    { id: "3", size: 30 },
    { id: 4, size: 4 },
    { id: 2, size: 2 },
  ]);
  expect(events).toEqual(["change: 30,4,2", "update: 30,4,2"]);
  expect(collection.get("3")).toBe(kept);
  expect(collection.get(1)).toBeUndefined();
});
