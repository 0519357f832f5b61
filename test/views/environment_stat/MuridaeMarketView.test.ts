/*
 * Follows the destroyed shops of the desert city from their list to a rebuilding, accepted in one
 * test and refused in the other. The player's materials decide whether a tap on "Rebuild" sends
 * anything. The reply's inventory then decides whether the shop still counts as destroyed.
 */
import { expect, test } from "vitest";
import { boxes, settled, tap, textOf } from "../../screen";
import { answer, requests } from "../../server";
import { visit } from "./visit";

const CHEESE = "desert_city_cheese_shoppe_stat_item";
const QUEST = "action/quest/desert_city";

test("a shop is rebuilt when its materials are there, and is a way to its goods then", async () => {
  const { user, page } = await visit("desert_city", {
    items: { limestone_crafting_item: 60, coconut_timber_crafting_item: 12 },
  });
  // Queries the page anew at each call, because the list changes after a rebuilding.
  const rows = () => [...page.querySelectorAll(".destroyed")].map(textOf);
  expect(rows()[0]).toContain("Ready to rebuild!");
  expect(rows()[1]).toMatch(/Destroyed.*60\/60.*12\/40/);

  // This shop has 12 of the 40 timber it needs, so tapping "Rebuild" must send nothing.
  tap("General Store");
  tap("Rebuild");
  expect(requests).toEqual([]);
  page.querySelector<HTMLElement>(".homeButton")?.click();
  tap("Cheese Shoppe");
  expect(textOf(page)).toContain("(30/30)");
  expect(textOf(page)).toContain("You have 60");

  const inventory = user.getInventory().models.map(({ attributes }) => attributes);
  const { globals } = await import("#globals");
  const item_id = globals.objectFactory.getItem(CHEESE)?.get("item_id");
  // The reply holds the old inventory plus the shop's own item. Owning that item is what turns the
  // destroyed shop into a link to its goods.
  answer(QUEST, {
    user: { sn_user_id: "wx_hunter", inventory: [...inventory, { item_id, quantity: 1 }] },
  });
  tap("Rebuild");
  await settled();
  expect(requests.at(-1)?.fields).toMatchObject({ action: "rebuild", stat_item: CHEESE });
  expect(rows()).toHaveLength(4);
  expect(page.querySelector("a")?.getAttribute("href")).toBe("#/shops/bait");
});

test("a refusal has the market's own words, and leads back to all shops", async () => {
  const { page } = await visit("desert_city", { items: { limestone_crafting_item: 30 } });
  answer(QUEST, { error: { code: 400, message: "No." } }, { status: 400 });
  answer("get/user/me", {});
  tap("Cheese Shoppe");
  tap("Rebuild");
  await settled();
  expect(boxes.at(-1)).toMatchObject({
    title: "Couldn't rebuild",
    message: "Check your inventory, then try again.",
  });
  // Nothing was rebuilt, so all five shops are listed again; the accepted rebuilding above leaves
  // four.
  expect(page.querySelectorAll(".destroyed")).toHaveLength(5);
});
