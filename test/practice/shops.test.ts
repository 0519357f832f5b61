/*
 * Buys and sells through the practice server and checks that prices are paid in gold or in goods,
 * and that a refused deal costs nothing. Item ids are looked up in the catalogue by type, since
 * the shop's paths take ids. Amounts are compared with readings taken just before a deal, so the
 * tests need not know what a new player owns.
 */
import { expect, test } from "vitest";
import type { ShopListingRecord } from "#models/ShopListing";
import { findItem } from "../../practice/catalogue";
import { ask, getUser } from "./player";

const idOf = (type: string): number => findItem(type)?.item_id ?? 0;

test("each place has its shelves, and a deal needs its price", async () => {
  const listing = (await ask("get/shop/windmill/all")) as unknown as ShopListingRecord;
  const pack = idOf("grilled_cheese_pack_convertible");
  const flour = idOf("flour_stat_item");
  expect(listing.convertible?.grilled_cheese_pack_convertible?.item_costs.flour_stat_item).toBe(60);

  // An item missing from the bag counts as 0.
  const owned = async (id: number): Promise<number> =>
    (await getUser()).inventory.find(entry => entry.item_id === id)?.quantity ?? 0;
  const reply = await ask(`action/purchase/${pack}/1`);
  // The pack costs 60 flour and the player has less, so the refusal below is for the goods and not
  // for gold.
  expect(await owned(flour)).toBeLessThan(60);
  expect(reply.error?.message).toBe("You don't have enough of that.");

  const { gold } = await getUser();
  const cheddar = idOf("cheddar_cheese");
  const cheese = await owned(cheddar);
  await ask(`action/purchase/${cheddar}/10`);
  await ask(`action/sell/${cheddar}/5`);
  // Ten pieces cost 100 gold, and five sold bring 20. That is 10 each to buy and 4 each to sell,
  // so the player ends 80 gold down and five pieces up.
  expect((await getUser()).gold).toBe(gold - 100 + 20);
  expect(await owned(cheddar)).toBe(cheese + 5);

  const credits = idOf("prize_credit_stat_item");
  const purse = await owned(credits);
  // This deal is paid in credits: 60 leave the purse for one skin. The request names the place
  // whose shelf is meant.
  await ask(`action/purchase/${idOf("toy_box_skin")}/1`, { location: "kings_arms" });
  expect(await owned(credits)).toBe(purse - 60);
});

test.each([
  ["what is armed", "sell", "brie_cheese", "Brie Cheese is part of your trap."],
  [
    "what isn't sold here",
    "purchase",
    "crystal_tower_weapon",
    "Nobody here deals in Crystal Tower.",
  ],
  ["more than they can pay", "purchase", "gouda_cheese", "You don't have enough gold."],
])("the shop refuses %s, and nothing changes", async (_, action, type, message) => {
  const before = await getUser();
  expect((await ask(`action/${action}/${idOf(type)}/100`)).error?.message).toBe(message);
  expect((await getUser()).gold).toBe(before.gold);
});
