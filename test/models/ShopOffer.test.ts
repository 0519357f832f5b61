import { expect, test } from "vitest";
import { globals } from "#globals";
import type { ItemModel } from "#models/ItemModel";
import type { ShopListingEntry } from "#models/ShopListing";
import { ShopOffer } from "#models/ShopOffer";
import { UserModel } from "#models/UserModel";
import { giveCatalogue } from "../catalogue";

const [TRAP, GEAR, PERMIT] = [1, 2, 3];

interface Case {
  terms?: Partial<ShopListingEntry>;
  owned?: Record<number, number>;
  limit?: number;
  max: number;
}

test.each<[string, Case]>([
  ["gold", { terms: { cost: 300 }, max: 3 }],
  ["the scarcer of gold and parts", { terms: { cost: 10, item_costs: { gear: 4 } }, max: 2 }],
  ["a missing requirement", { terms: { cost: 10, item_requirements: { permit: 1 } }, max: 0 }],
  [
    "a requirement, which is kept",
    { terms: { cost: 10, item_requirements: { permit: 1 } }, owned: { [PERMIT]: 1 }, max: 100 },
  ],
  ["the room left in the bag", { terms: { cost: 10 }, owned: { [TRAP]: 3 }, limit: 5, max: 2 }],
  ["a bag that is too full", { terms: { cost: 10 }, owned: { [TRAP]: 9 }, limit: 5, max: 0 }],
  ["nothing at all", { max: Number.POSITIVE_INFINITY }],
])("the number that one can buy is decided by %s", (_, { terms, owned, limit = 0, max }) => {
  giveCatalogue({
    weapon: [{ item_id: TRAP, type: "trap", name: "Trap", max_inventory_quantity: limit }],
    crafting_item: [
      { item_id: GEAR, type: "gear", name: "Gear" },
      { item_id: PERMIT, type: "permit", name: "Permit" },
    ],
  });
  const inventory = Object.entries({ [GEAR]: 9, ...owned }).map(([id, quantity]) => ({
    item_id: Number(id),
    quantity,
  }));
  const user = new UserModel({ sn_user_id: "wx_1", gold: 1000, inventory });
  const offer = new ShopOffer(user, globals.objectFactory.getItem(TRAP) as ItemModel, {
    item_id: TRAP,
    cost: 0,
    refund: 0,
    item_costs: {},
    item_requirements: {},
    css_tag: "",
    ...terms,
  });
  expect(offer.getMaxPurchasable()).toBe(max);
});
