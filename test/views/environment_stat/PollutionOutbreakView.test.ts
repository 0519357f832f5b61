/*
 * Checks which advice comes first for the cheese owned and armed, and which titles count as
 * admitted. Both tests read the page straight after the visit, without a tap.
 */
import { expect, test } from "vitest";
import { textOf } from "../../screen";
import { visit } from "./visit";

const SUPER = "super_radioactive_blue_cheese";
const MAGICAL = "magical_radioactive_blue_cheese";

// The advice goes step by step: get the cheese, arm it, then see to the trap. Owning either of the
// two cheeses is enough to pass the first step.
test.each([
  ["Buy some!", undefined, {}],
  ["Arm it!", undefined, { [MAGICAL]: 2 }],
  ["Arm it!", "brie_cheese", { [SUPER]: 1, brie_cheese: 1 }],
  ["hydro trap", MAGICAL, { [MAGICAL]: 2 }],
])("first of all: %s", async (words, bait, items) => {
  const { page } = await visit("pollution_outbreak", { bait, items });
  expect(textOf(page.querySelector(".advice"))).toContain(words);
  expect(page.querySelector(".works")?.hasAttribute("inert")).toBe(true);
});

test("titles from the current one up are let in, and all when it is none of them", async () => {
  const admitted = async (current_title: string) => {
    const titles = ["hero", "knight", "duke_dutchess"];
    const { page } = await visit("pollution_outbreak", { stats: { titles, current_title } });
    return page.querySelectorAll(".admitted").length;
  };
  // Titles run from low to high. The last one admits itself alone, the first admits all three, and
  // "novice" isn't in the list, so nothing is shut out.
  expect([
    await admitted("duke_dutchess"),
    await admitted("hero"),
    await admitted("novice"),
  ]).toEqual([1, 3, 3]);
});
