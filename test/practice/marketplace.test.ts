import { expect, test } from "vitest";
import { findItem } from "../../practice/catalogue";
import { dayOf, priceOn } from "../../practice/market";
import { ask, getUser } from "./player";

test("an order's gold and goods are set aside, change hands and come back", async () => {
  const item = findItem("cheddar_cheese");
  if (!item) throw new Error("No cheese");
  const { item_id } = item;
  const bag = async () => {
    const { gold, inventory } = await getUser();
    return [gold, inventory.find(entry => entry.item_id === item_id)?.quantity ?? 0];
  };
  const order = (action: Record<string, unknown>) => ask("action/marketplacelisting/", action);
  const [gold = 0, owned = 0] = await bag();
  const price = priceOn(dayOf(Date.now() / 1000), item);

  // Nobody sells for so little: all of the gold waits, and comes back.
  const wish = { action: "open", listing_type: "buy", item_id, unit_price: 2, quantity: 10 };
  await order(wish);
  expect(await bag()).toEqual([gold - 20, owned]);
  await order({ action: "close", listing_id: 1 });
  expect(await bag()).toEqual([gold, owned]);

  // At a good price one unit is there at once, for no more than the offer.
  await order({ ...wish, unit_price: price * 2, quantity: 1 });
  await order({ action: "claim", listing_id: 2 });
  const [after = 0, now] = await bag();
  expect(now).toBe(owned + 1);
  expect(gold - after).toBeLessThan(price * 2);
  expect(await ask("get/marketplaceuserhistory/")).toMatchObject({
    history: [{ total_price: gold - after, is_active: false }, { total_price: 0 }],
  });
});
