/*
 * Checks which potion recipes a player is shown, which rows are marked as out of reach, and how
 * the popup works out costs, yield and the reasons for a refusal. The setup fills the catalogue,
 * open builds a player and returns the recipe rows, and choose clicks the second row and renders
 * the view of the latest message box. The catalogue has to be filled first, since open takes the
 * potion from the object factory.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { Session } from "#core/Session";
import { globals } from "#globals";
import type { ItemModel } from "#models/ItemModel";
import { UserModel } from "#models/UserModel";
import { InventoryPotionRecipeListView } from "#views/inventory/InventoryPotionRecipeListView";
import { giveCatalogue } from "../../catalogue";
import { boxes, textOf } from "../../screen";
import { answer, requests } from "../../server";

const TITLES = ["novice", "recruit", "hero", "legend"];

const recipe = (title_required: string, more: object = {}) => ({
  title_required,
  consumed_item_type: "brie",
  consumed_item_cost: 4,
  produced_item_type: "blue",
  produced_item_yield: 5,
  gold_cost: 3,
  ...more,
});

beforeEach(() => {
  // The two recruit recipes stand at positions 0 and 2 with legend between them, so a recruit's
  // second row is the one for 8 Brie.
  giveCatalogue({
    titles: TITLES.map((type, index) => ({ title_id: index, type, display_order: String(index) })),
    stat: [{ item_id: 9, type: "gold_stat_item", name: "Gold" }],
    bait: [
      { item_id: 1, type: "brie", name: "Brie" },
      { item_id: 2, type: "blue", name: "Blue" },
    ],
    potion: [
      {
        item_id: 3,
        type: "potion",
        name: "Blue Potion",
        recipe_list: [
          recipe("recruit", { consumed_item_cost: 6 }),
          recipe("legend"),
          recipe("recruit", { consumed_item_cost: 8 }),
        ],
      },
    ],
  });
});

/** Opens the potion's recipes for a player with these items. */
function open(owned: { title?: string; brie?: number; potions?: number; gold?: number } = {}) {
  // A field left out falls back to its default, so a test names just the stock it wants to be
  // scarce.
  const { title = "recruit", brie = 60, potions = 9, gold = 100 } = owned;
  const user = new UserModel();
  const inventory = [
    { item_id: 1, quantity: brie },
    { item_id: 3, quantity: potions },
  ];
  // The position in TITLES is also the title_id given to the catalogue, so recruit is 1 in both.
  const record = { uh: "u", gold, title_id: TITLES.indexOf(title), inventory };
  user.set(user.parse(record));
  Session.setUser(user);
  const model = globals.objectFactory.getItem("potion") as ItemModel;
  const { element } = new InventoryPotionRecipeListView({ model, user }).render();
  return [...element.querySelectorAll<HTMLElement>(".recipe")];
}

/** Opens the popup of the second recipe: 8 Brie and 15 gold make 5 Blue. */
function choose(owned?: Parameters<typeof open>[0]): HTMLElement {
  // This has to work on a row marked as disabled too, because the popup is where the player reads
  // what is lacking.
  open(owned)[1]?.click();
  return boxes.at(-1)?.view?.render().element as HTMLElement;
}

// A hero has no recipes of that title and falls back to the two for recruit. A legend has one and
// no longer sees those of recruit.
test.each([
  ["novice", 0],
  ["recruit", 2],
  ["hero", 2],
  ["legend", 1],
])("%s sees the recipes of their title or of the next lower one: %i", (title, count) => {
  expect(open({ title })).toHaveLength(count);
});

test("a row is marked when the player lacks what it uses", () => {
  // 7 Brie cover the first row, which takes 6, but not the second, which takes 8.
  const marked = open({ brie: 7 }).map(row => row.classList.contains("disabled"));
  expect(marked).toEqual([false, true]);
});

test("costs and yield follow the number, up to what the player can pay", async () => {
  const popup = choose();
  const counts = () => [...popup.querySelectorAll(".count")].map(textOf).join(" ");
  const tap = (text: string) =>
    [...popup.querySelectorAll("button")].find(button => textOf(button) === text)?.click();
  // The counts are potions, Brie, gold and yield. The 15 gold are gold_cost 3 times the yield of
  // 5.
  expect(counts()).toBe("1 8 15 5");
  tap("5");
  expect(counts()).toBe("5 40 75 25");
  tap("Max");
  // 60 Brie would do for 7 potions and 9 are owned, but 100 gold pay for 6 at 15 each, so the
  // smallest limit wins.
  expect(counts()).toBe("6 48 90 30");
  answer("action/usepotion/u/potion/6/1", {});
  tap("Brew 6");
  await vi.waitFor(() => expect(requests).toHaveLength(1));
});

// One potion takes 8 Brie and 15 gold, so 7 and 14 are each one short. Several shortfalls are
// listed together, not just the first.
test.each<[Parameters<typeof open>[0], string[]]>([
  [{ brie: 7 }, ["You do not have enough Brie required to pour the selected number of potions."]],
  [
    { potions: 0, gold: 14 },
    [
      "You do not have any of these potions left to pour.",
      "You do not have the 15 gold required to pour the selected number of potions.",
    ],
  ],
])("a player who can't pour even one with %j reads why", (owned, reasons) => {
  const popup = choose(owned);
  expect([...popup.querySelectorAll(".shortfall li")].map(textOf)).toEqual(reasons);
  expect(popup.querySelectorAll(".missing")).toHaveLength(reasons.length);
});
