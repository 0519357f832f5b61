/*
 * Checks how the collections and models of the game's catalogue read raw records, whose numbers
 * may come as strings and whose fields may be null or absent. Each test fills a collection or a
 * model with such records and compares the sorted, filtered or derived answer. The tests share no
 * state.
 */
import { expect, test } from "vitest";
import { EnvironmentCollection } from "#collections/EnvironmentCollection";
import { ItemCollection } from "#collections/ItemCollection";
import { DonationRewardModel } from "#models/DonationRewardModel";
import { ItemModel, type ItemRecord } from "#models/ItemModel";
import { MouseModel } from "#models/MouseModel";
import { TitleModel } from "#models/TitleModel";

// The orders 9 and "10" tell numbers from text: compared as text, "10" would come before 9.
test("locations stand in display order, those without one last", () => {
  const list = new EnvironmentCollection();
  const rows = [
    { type: "sea" },
    { type: "hill", display_order: "10" },
    { type: "camp", display_order: 9 },
  ];
  list.reset(rows as never);
  expect(list.models.map(location => location.get("type"))).toEqual(["camp", "hill", "sea"]);
});

test("an item is tradable unless its mark says no, says nothing or is absent", () => {
  const list = new ItemCollection("bait");
  // The index of each mark becomes the item's id, so the expected ids 0, 1 and 2 are the marks 1,
  // "1" and true.
  const marks = [1, "1", true, 0, "0", false, "", null, undefined];
  list.reset(marks.map((is_tradable, item_id) => ({ item_id, is_tradable })) as never);
  expect(list.filterTradable().map(item => item.get("item_id"))).toEqual([0, 1, 2]);
});

// Entities are decoded first, otherwise "&lt;3 Cheese" would be filed under the "l" of "lt". A
// vertical bar counts as a character to file under, but quotes and dots are skipped.
test.each([
  ["&lt;3 Cheese", "3"],
  ["&lt;Love", "L"],
  ["4 Leaf", "4"],
  ["'Brie'", "B"],
  ["|bar|", "|"],
  ["...", ""],
  [undefined, ""],
])("the item %j is filed under %j", (name, character) => {
  expect(new ItemModel({ name }).getFirstAlphaNumericChar()).toBe(character);
});

test("an item without lists or marks answers no", () => {
  // The last record has its tags as a string that equals the tag asked for, which must still not
  // count as having it.
  const records = [{}, { tags: null, parts: null, is_hidden: null }, { tags: "new", parts: [] }];
  for (const record of records as object[] as Partial<ItemRecord>[]) {
    const item = new ItemModel(record);
    expect([item.hasTag("new"), item.isHammerable(), item.isHidden(), item.hasMinPoints()]).toEqual(
      Array(4).fill(false),
    );
  }
  expect(new DonationRewardModel({}).hasCategory("new")).toBe(false);
});

// Powers that tie for the highest value are all given, in the order of the record. "100" has to
// beat "9" as a number, since as text it would lose, and a highest value below zero gives no
// weakness at all.
test.each([
  [{ arcn: 100, shdw: 50, hdr: 100 }, ["arcn", "hdr"]],
  [{ arcn: "100", hdr: "9" }, ["arcn"]],
  [{ arcn: -20, hdr: -20 }, []],
  [undefined, []],
])("the top weaknesses of %j are %j", (weaknesses, powerTypes) => {
  expect(new MouseModel({ weaknesses } as never).getTopWeaknesses()).toEqual(powerTypes);
});

test("a title follows the hunter's gender, and has a plain form for all others", () => {
  const title = new TitleModel({ name: "Duke/Duchess", name_male: "Duke", name_female: "Duchess" });
  expect(["female", "male", "", null, undefined].map(gender => title.getTitle(gender))).toEqual([
    "Duchess",
    "Duke",
    ...Array(3).fill("Duke/Duchess"),
  ]);
});

// The raw field keeps its words for display, while getStat gives a number to reckon with: 0 for
// "Unknown" and 7 for "7".
test("a strength that is told in words shows as it comes, and counts as none", () => {
  const weapon = new ItemModel({ power: "Unknown", luck: "7" });
  expect([weapon.get("power"), weapon.getStat("power"), weapon.getStat("luck")]).toEqual([
    "Unknown",
    0,
    7,
  ]);
});
