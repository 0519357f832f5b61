/*
 * Checks which side each card gets when some may already have one. `findSides` takes the pieces in
 * order and gives one side for each, also for titles and bars. A piece without a side is new; the
 * others should stay where they are, unless a whole column is lost.
 */
import { expect, test } from "vitest";
import { findSides, type Piece, type Side } from "#ui/findSides";

/** Pieces as words: "30" is a card of that height, "title 3" words above the next card, "left 30" a card that stands there. */
const readPieces = (words: string): Piece[] =>
  words.split(", ").map(word => ({
    height: Number(word.match(/\d+/)),
    isTitle: word.startsWith("title"),
    side: word.match(/left|right|middle|across/)?.[0] as Side | undefined,
  }));

// "10, 10, 10, 30" splits into 30 and 30. In "20, 10, title 5, 30" the title goes along with its
// card, which makes 30 and 35. The late card of 50 joins its left neighbour, although that column
// then holds 59 and the right one 14: the order counts for more than even columns.
test.each([
  ["a single card stands in the middle", "30", "middle"],
  [
    "one reads down the left column, then down the right one",
    "10, 10, 10, 30",
    "left left left right",
  ],
  ["what can't be even is fuller at the left", "10, 10, 10", "left left right"],
  ["a column with nearly nothing in it would be a hole", "90, 10", "middle middle"],
  ["a title stays above its card", "20, 10, title 5, 30", "left left right right"],
  [
    "what comes after a bar begins below it",
    "20, 10, across 5, 8, 8",
    "left right across left right",
  ],
  [
    "a late card comes into the column in which its neighbours are",
    "left 9, 50, right 9, 5",
    "left left right right",
  ],
  ["a new first card stands above the others", "30, left 9, right 9", "left left right"],
  [
    "many new cards at the end are two columns again",
    "left 9, right 9, 5, 5, 5, 5, right 2",
    "left right left left right right right",
  ],
  ["cards in the middle stay there", "middle 9, 9, 9", "middle middle middle"],
  ["cards that have lost a whole column are divided anew", "left 9, left 9", "left right"],
])("%s", (_, words, expected) => {
  expect(findSides(readPieces(words)).join(" ")).toBe(expected);
});
