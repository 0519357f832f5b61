/*
 * Checks the two ways of searching: one takes the typed words in their order or as initials, the
 * other takes them in any order.
 */
import { expect, test } from "vitest";
import { hasEveryWord, matchesSearchTerm, readSearchTerm } from "#utils/SearchUtil";

test.each([
  ["cat", ["cat food", "wildcat"], ["ccat", "ca t"]],
  ["sb", ["super brie cheese", "super|brie+"], ["sb"]],
  ["SB+", ["super brie"], []],
  ["super brie", ["super|brie+", "super blue brie"], ["brie super", "superbrie", "supe r brie"]],
  [" super  brie ", ["super brie"], []],
  ["a b c", ["a1 b2 c3"], ["a1 c3 b2"]],
  ["", ["anything", ""], []],
])("%j finds its words as unbroken runs in their order", (typed, found, missed) => {
  const term = readSearchTerm(typed);
  const keys = [...found, ...missed];
  // Found and missed keys are filtered together, so a match too many fails as surely as one too
  // few. An empty term lets even an empty key through.
  expect(keys.filter(key => matchesSearchTerm(key, term))).toEqual(found);
});

test("every word counts, in any order and case", () => {
  expect(hasEveryWord("Juniper Marsh", "mar JUN")).toBe(true);
  expect(hasEveryWord("Juniper Marsh", "mar otto")).toBe(false);
});
