/*
 * Checks which tiers of the fungal cavern are unfolded and what the first one says of the armed
 * cheese. The bait decides which tier is open at the start; taps change that until the user's data
 * is updated, after which the bait decides again. Tiers are numbered from 1, as in their class
 * names.
 */
import { expect, test } from "vitest";
import { Session } from "#core/Session";
import { findItem } from "../../../practice/catalogue";
import { settled, textOf } from "../../screen";
import { sn_user_id, visit } from "./visit";

/**
 * Returns the numbers of all open tiers rather than the first, so that two open at once would be
 * noticed. The index counts from 0, hence the added 1.
 */
const opened = (page: HTMLElement): number[] =>
  [...page.querySelectorAll(".tier")].flatMap((tier, index) =>
    tier.matches(".selected") ? index + 1 : [],
  );

// The words belong to the first tier and the numbers to whichever is open: mineral cheese opens
// the third, while the first still reports no standard cheese.
test.each([
  [undefined, [], "(no standard cheese armed)"],
  ["brie_cheese", [1], "Brie Cheese"],
  // The cheese is a standard one, and none of those that are counted here.
  ["grilled_cheese", [], "(no standard cheese armed)"],
  ["mineral_cheese", [3], "(no standard cheese armed)"],
])("%s opens %j", async (bait, tiers, row) => {
  const { page } = await visit("fungal_cavern", { bait });
  expect(opened(page)).toEqual(tiers);
  expect(textOf(page.querySelector(".num1 .name"))).toBe(row);
});

test("one tier is open at a time, and after a catch it is that of the cheese again", async () => {
  const { page } = await visit("fungal_cavern", { bait: "mineral_cheese" });
  const turn = (tier: number) => page.querySelector<HTMLElement>(`.num${tier} .tierTitle`)?.click();
  turn(4);
  expect(opened(page)).toEqual([4]);
  // A second tap closes the tier and leaves none open, not even that of the cheese.
  turn(4);
  expect(opened(page)).toEqual([]);
  const item_id = findItem("gemstone_crafting_item")?.item_id ?? 0;
  // Stands in for a catch by updating the user as a reply would. The same update must reopen tier
  // 3 and bring its new count of gemstones.
  Session.updateUser({ sn_user_id, inventory: [{ item_id, quantity: 7 }] });
  await settled();
  expect(opened(page)).toEqual([3]);
  expect(page.querySelector(".num3 [aria-label='Gemstone: 7']")).not.toBeNull();
});
