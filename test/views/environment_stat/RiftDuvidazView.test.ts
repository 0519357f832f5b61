/*
 * Checks the row of steps against the armed bait, and the links against what the player owns. The
 * second test reads the same page before and after an inventory update, so the links must follow
 * the player's items by themselves.
 */
import { expect, test } from "vitest";
import { Session } from "#core/Session";
import { findItem } from "../../../practice/catalogue";
import { settled, textOf } from "../../screen";
import { sn_user_id, visit } from "./visit";

// The two string cheeses share the first step, but just the brie one brings a suggestion.
test.each([
  [undefined, "red,,,", false],
  ["brie_cheese", "red,,,", false],
  ["brie_string_cheese", "selected,,,", true],
  ["magical_string_cheese", "selected,,,", false],
  ["riftiago_cheese", ",selected,,", false],
  ["duvidaz_boss_cheese", ",,selected,", false],
])("with %s armed the steps are %s", async (bait, states, hasSuggestion) => {
  const { page } = await visit("rift_duvidaz", { bait });
  const steps = [...page.querySelectorAll(".step")];
  // A step in neither state becomes an empty string, so "red,,," means four steps with the first
  // one red.
  expect(steps.map(({ className }) => /selected|red/.exec(className)?.[0] ?? "").join()).toBe(
    states,
  );
  expect(page.querySelector(".suggestion") !== null).toBe(hasSuggestion);
});

test("what can't be brewed or bought yet leads nowhere, until the first potion and crystal are there", async () => {
  const { page } = await visit("rift_duvidaz", { items: { crystal_tower_weapon: 1 } });
  // Cuts the item number off the end of each address, so only the kind of page is compared. A name
  // without a link gives `undefined`.
  const links = () =>
    ["Brew", "Buy Crystal Tower", "Buy Bags"].map(name =>
      [...page.querySelectorAll("a")]
        .find(link => textOf(link) === name)
        ?.getAttribute("href")
        ?.replace(/\d+$/, ""),
    );
  expect(links()).toEqual([undefined, undefined, "#/shops/convertible/"]);
  const inventory = ["riftiago_potion", "raw_rift_crystal_stat_item"].map(type => ({
    item_id: findItem(type)?.item_id ?? 0,
    quantity: 1,
  }));
  Session.updateUser({ sn_user_id, inventory });
  await settled();
  expect(links()).toEqual(["#/inventory/item/", "#/shops/weapon/", "#/shops/convertible/"]);
});
