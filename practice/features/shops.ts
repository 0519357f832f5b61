/*
 * Lists a place's stock and lets the player buy and sell by its terms. Both actions start with
 * `findDeal`, which refuses unknown items, bad quantities and items that the place doesn't deal
 * in, so the steps after it can rely on a real offer.
 */
import type { Call } from "../call";
import type { CatalogueItem } from "../catalogue/items/lines";
import { feature } from "../feature";
import { typeHere } from "../here";
import { give, owned, pay, take } from "../player";
import { refuse, toNumber } from "../protocol";
import { listStock, shelfOf } from "../stock";

/** The offer that the player wants, the number, and the price in the present shop. */
function findDeal({ player, world, params, form }: Call) {
  const item = world.findItem(params.item) ?? refuse("There is no such item.");
  const quantity = toNumber(params.quantity);
  // Written this way round, the test refuses NaN as well, for which `quantity <= 0` would be
  // false.
  if (!(quantity > 0)) refuse("How many?");
  const place = form.text("location") || typeHere(player, world);
  const terms = listStock(world, place)[shelfOf(item)]?.[item.type];
  return { item, quantity, terms: terms ?? refuse(`Nobody here deals in ${item.name}.`) };
}

function checkRoom({ player }: Call, item: CatalogueItem, quantity: number): void {
  const limit = item.max_inventory_quantity;
  // A limit of 0 or none means no limit. With a limit of 10 and 8 owned, buying 2 passes and
  // buying 3 is refused.
  if (limit && owned(player, item.item_id) + quantity > limit)
    refuse(`You can't carry more than ${limit} of these.`);
}

export const shops = feature({
  paths: {
    "get/shop/:place/all": ({ world, params }) => listStock(world, params.place ?? ""),
    "get/shop/:place/all/isKingsCart": ({ world, params }) => listStock(world, params.place ?? ""),

    "action/purchase/:item/:quantity"(call) {
      const { player, world } = call;
      const { item, quantity, terms } = findDeal(call);
      const { idOf } = world;
      checkRoom(call, item, quantity);
      // Requirements must be owned but are not used up, and they don't grow with the quantity. The
      // costs below are taken once for each item bought.
      for (const [type, number] of Object.entries(terms.item_requirements))
        if (owned(player, idOf(type)) < number)
          refuse(`First you need ${world.findItem(type)?.name}.`);
      for (const [type, number] of Object.entries(terms.item_costs))
        take(player, idOf(type), number * quantity);
      pay(player, terms.cost * quantity);
      give(player, item.item_id, quantity);
    },

    "action/sell/:item/:quantity"(call) {
      const { player } = call;
      const { item, quantity, terms } = findDeal(call);
      const armed: unknown[] = Object.values(player.trap);
      if (armed.includes(item.item_id)) refuse(`${item.name} is part of your trap.`);
      // A refund of 0 marks an item that can't be sold here.
      if (terms.refund === 0) refuse(`Nobody here buys ${item.name}.`);
      take(player, item.item_id, quantity);
      player.user.gold += terms.refund * quantity;
    },
  },
});
