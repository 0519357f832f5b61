/*
 * Checks how cards of different heights are spread over two columns. `fillColumns` takes the
 * pieces in order and gives a map from each piece to its column and top, and the `end` of the
 * page. The first test spells out small pages in words; the second goes through pages of 2 to 40
 * cards and checks rules instead of exact places.
 */
import { expect, test } from "vitest";
import { fillColumns, type Piece } from "#ui/fillColumns";

/** Pieces as words: "30" is a card of that height, "title 3" words above the next card, "across 9" a bar. */
const readPieces = (words: string): Piece[] =>
  words.split(", ").map(word => ({
    height: Number(word.match(/\d+/)),
    isAcross: word.startsWith("across"),
    isTitle: word.startsWith("title"),
  }));

/**
 * Turns the values for the css grid column into the words of the table.
 */
const SIDES = { "1": "left", "-2": "right", "1 / auto / -1": "across" };

// With "312, 319, 319, 422" the columns end at 631 and 741. Pairing the first card with the last
// would end at 734, but those 7 aren't worth a broken order. A bar starts below the longer column:
// after 20 and 10 it stands at 20, and the next cards at 20 + 5 = 25.
test.each([
  ["nothing", "", ""],
  ["a single card is as wide as the page", "30", "across 0"],
  ["one card more goes where there is room", "30, 10, 10", "left 0, right 0, right 10"],
  ["a card less closes its gap", "30, 10", "left 0, right 0"],
  [
    "a high card has all others beside it",
    "10, 90, 20, 30, 30",
    "left 0, right 0, left 10, left 30, left 60",
  ],
  [
    "cards keep their order where that makes little difference",
    "312, 319, 319, 422",
    "left 0, left 312, right 0, right 319",
  ],
  ["a title stays above its card", "20, title 5, 15", "left 0, right 0, right 5"],
  [
    "what comes after a bar begins below it",
    "20, 10, across 5, 8, 8",
    "left 0, right 0, across 20, left 25, right 25",
  ],
  ["the first card that one sees stands at the left", "0, 20, 20", "right 0, left 0, right 0"],
])("%s", (_, words, expected) => {
  // Empty words would otherwise be read as one piece of height 0.
  const pieces = words ? readPieces(words) : [];
  const { spots } = fillColumns(pieces);
  const told = pieces.map(piece => {
    // The map goes by the piece object itself, so the same objects must be asked for that were
    // given.
    const { column, top } = spots.get(piece) ?? {};
    return `${column && SIDES[column]} ${top}`;
  });
  expect(told.join(", ")).toBe(expected);
});

test("however many cards a page has, both columns end near each other and no card covers another", () => {
  // Heights of real cards, in an order that repeats itself late.
  const heights = Array.from({ length: 40 }, (_, index) => 60 + ((index * index * 37) % 290));
  for (let count = 2; count <= heights.length; count++) {
    const pieces = heights
      .slice(0, count)
      .map(height => ({ height, isAcross: false, isTitle: false }));
    const { spots, end } = fillColumns(pieces);
    const ends = { "1": 0, "-2": 0, "1 / auto / -1": 0 };
    for (const piece of pieces) {
      const { column, top } = spots.get(piece) ?? { column: "1", top: -1 };
      // Each card begins exactly where the one above it ends, which rules out both gaps and
      // overlaps. A piece without a spot gets top -1 and fails here.
      expect(top).toBe(ends[column]);
      ends[column] = top + piece.height;
    }
    expect(end).toBe(Math.max(ends["1"], ends["-2"]));
    // With few cards the highest one decides.
    const best = Math.max(...heights.slice(0, count), (ends["1"] + ends["-2"]) / 2);
    // No page can be shorter than its highest card or half of all heights. From six cards on, 2 %
    // of the length and 1 more are allowed above that: less than 21 for a page of 1000.
    expect(end - best, `${count} cards`).toBeLessThan(count < 6 ? 120 : 0.02 * end + 1);
  }
});
