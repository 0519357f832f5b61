import { expect, test } from "vitest";
import { Model } from "#models/Model";

interface Camp {
  fire: boolean;
  tents: number;
  names: string[];
}

test("the whole record is in before the first change is announced", () => {
  const camp = new Model<Camp>({ fire: false, tents: 1 });
  const seen: unknown[] = [];
  camp.on("change:fire", fire => seen.push([fire, camp.get("tents")]));
  camp.on("change:tents", tents => seen.push(tents));
  camp.on("change", names => seen.push(names));
  expect(camp.set({ fire: true, tents: 2 })).toBe(true);
  expect(seen).toEqual([[true, 2], 2, ["fire", "tents"]]);
});

test("equal values are no change, and what a record lacks keeps its value", () => {
  const camp = new Model<Camp>({ fire: true, names: ["Ann"] });
  let changes = 0;
  camp.on("change", () => changes++);
  expect(camp.set({ names: ["Ann"] })).toBe(false);
  expect(camp.set({ names: ["Ann", "Bo"] })).toBe(true);
  expect(changes).toBe(1);
  expect(camp.get("fire")).toBe(true);
});

test("a model never changes the record that it was made from", () => {
  const record = { tents: 1 };
  new Model<Camp>(record).set({ tents: 5 });
  expect(record.tents).toBe(1);
});
