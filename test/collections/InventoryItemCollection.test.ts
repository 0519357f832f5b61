/*
 * The inventory answers by joining its own rows, which hold an id and a quantity, with the
 * catalogue, which knows type and classification. The first test asks about things that only one
 * side knows, the second sends rows in the loose forms that set accepts.
 */
import { expect, test } from "vitest";
import { InventoryItemCollection } from "#collections/InventoryItemCollection";
import { giveCatalogue } from "../catalogue";

test("an item is found by id or type; what the catalogue or the hunter lacks counts as none", () => {
  giveCatalogue({
    bait: [
      { item_id: 1, type: "brie", classification: "bait" },
      { item_id: 2, type: "gouda", classification: "bait" },
    ],
  });
  const inventory = new InventoryItemCollection();
  expect(inventory.hasAnyOfClassification("bait")).toBe(false);
  inventory.set([
    { item_id: 1, quantity: 5 },
    { item_id: 99, quantity: 5 },
  ]);
  const types = ["brie", "gouda", "unknown"];
  expect(types.map(type => inventory.getNumOfItemByType(type))).toEqual([5, 0, 0]);
  expect(types.map(type => inventory.hasItemByType(type))).toEqual([true, false, false]);
  // Asking for at least 0 is still false for gouda, because the hunter has no row for it; brie
  // passes with 5.
  expect(types.map(type => inventory.hasNumOfItemByType(type, 0))).toEqual([true, false, false]);
  expect([inventory.hasNumOfItem("1", 5), inventory.hasNumOfItem("1", 6)]).toEqual([true, false]);
  expect(inventory.hasAnyOfClassification("bait")).toBe(true);
  expect(inventory.hasAnyOfClassification("weapon")).toBe(false);
  // A row with quantity 0 stays in the list but doesn't count as having bait.
  inventory.set([{ item_id: 1, quantity: 0 }]);
  expect(inventory.hasAnyOfClassification("bait")).toBe(false);
});

test("numbers may come as text, and a row may be empty", () => {
  const inventory = new InventoryItemCollection();
  // Empty rows are dropped and numeric text becomes a number, so the second list turns 9 into the
  // number 10 on a single row.
  inventory.set([null, { item_id: "1", quantity: "9" }] as never);
  inventory.set([{ item_id: "1", quantity: "10" }, null] as never);
  expect(inventory.getNumOfItem(1)).toBe(10);
  expect(inventory.models).toHaveLength(1);
});
