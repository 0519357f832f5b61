/*
 * Checks small text helpers against a table of results and the text they should give. The helpers
 * run while the table is built, before any test starts, so one that throws breaks the whole file
 * and not just its own row.
 */
import { expect, test } from "vitest";
import {
  appendOrdinalNumber,
  arrayToListString,
  getArticle,
  pluralize,
  removeLastWord,
  stringPadLeft,
  stripLinkTags,
  stripTags,
  truncate,
  ucfirst,
} from "#utils/StringUtil";

// The ordinal ending looks at the last two digits, so 111 takes "th" and 101 "st". Padding counts
// the pieces added, not their characters: one "&nbsp;" fills 7 to a width of 2. The limit of
// `truncate` includes the dots, hence "Hello..." for 8.
test.each<[made: string, text: string]>([
  [
    [1, 2, 3, 4, 11, 12, 13, 21, 101, 111, 112].map(appendOrdinalNumber).join(" "),
    "1st 2nd 3rd 4th 11th 12th 13th 21st 101st 111th 112th",
  ],
  [ucfirst("platinum"), "Platinum"],
  [ucfirst(""), ""],
  [getArticle("Ember"), "an"],
  [getArticle("hour"), "a"],
  [stringPadLeft(7, "0", 2), "07"],
  [stringPadLeft(7, "&nbsp;", 2), "&nbsp;7"],
  [stringPadLeft(123, "0", 2), "123"],
  [arrayToListString([]), ""],
  [arrayToListString(["a"]), "a"],
  [arrayToListString(["a", "b"]), "a and b"],
  [arrayToListString(["a", "b, c", "d"]), "a, b, c and d"],
  [pluralize("day"), "days"],
  [pluralize("day", 0), "days"],
  [pluralize("day", "1"), "day"],
  [truncate("  Hello world ", 8), "Hello..."],
  [truncate("abcde", 5), "abcde"],
  [truncate("abc", 2), "ab"],
  [stripTags("<b>Big</b> <a href='#'>cheese</a>"), "Big cheese"],
  [stripTags(null), ""],
  [stripLinkTags("<b>Big</b> <a href='#'>cheese</a><br>"), "<b>Big</b> cheese<br>"],
  [stripLinkTags(7), ""],
  [removeLastWord("Hall of Mirrors"), "Hall of"],
  [removeLastWord("Camp"), "Camp"],
])("%j", (made, text) => {
  expect(made).toBe(text);
});
