/*
 * Renders the map shop page for a player at the windmill and compares the relic count, the shop
 * links and the prices. Raw shops go through readTreasureMapInfo first, as server data would. Of
 * the three shops one gets a link: the first has can_travel 0, and the second, of type "nowhere",
 * is left out too.
 */
import { expect, test } from "vitest";
import { Session } from "#core/Session";
import { readTreasureMapInfo } from "#models/TreasureMapInfo";
import { PurchaseTreasureMapView } from "#views/PurchaseTreasureMapView";
import { textOf } from "../screen";
import { givePracticeCatalogue, playerAt } from "./area_progress/playerAt";

test("cartographers within reach tell what a scroll case costs in relics", () => {
  givePracticeCatalogue();
  Session.setUser(playerAt("windmill", { items: { ancient_relic_collectible: 1250 } }));
  // Builds an item from pairs of name and quantity. Costs other than relics don't count: five
  // Flour and one relic read "1 Relic", and Flour alone gives "0 Relics".
  const sell = (...costs: [name: string, quantity: number][]) => ({
    name: "Scroll",
    item_costs: costs.map(([name, quantity]) => ({ name, quantity })),
  });
  const shops = [
    { type: "harbour", name: "Far Harbour", can_travel: 0 },
    { type: "nowhere", name: "Nowhere" },
    {
      type: "harbour",
      name: "Harbour",
      items: [
        sell(["Flour", 5], ["Ancient Relic", 1]),
        sell(["Ancient Relic", 3]),
        sell(["Flour", 5]),
      ],
    },
  ];
  const page = new PurchaseTreasureMapView(readTreasureMapInfo({ shops })).render().element;
  expect(textOf(page.querySelector(".relics"))).toBe("You have 1,250 Ancient Relic");
  expect([...page.querySelectorAll("a")].map(link => link.getAttribute("href"))).toEqual([
    "#/shops/map_piece/harbour",
  ]);
  expect([...page.querySelectorAll("li")].map(textOf)).toEqual([
    "ScrollCosts 1 Relic",
    "ScrollCosts 3 Relics",
    "ScrollCosts 0 Relics",
  ]);
});
