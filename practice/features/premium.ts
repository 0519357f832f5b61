/*
 * Lists a store's donation rewards and hands out what a completed payment bought. Both sides meet
 * in the player's `purchases`: each payment adds an entry, and the limited offers count those
 * entries by SKU to tell whether another may be bought. Both refusals come before the first
 * change, so a refused payment leaves the player as they were.
 */
import type { Call } from "../call";
import { addSlot } from "../favourites";
import { feature } from "../feature";
import { give, lengthenShield } from "../player";
import { refuse } from "../protocol";

const soldBy = ({ params, world }: Call) =>
  world.catalogue.donationRewards.filter(({ store }) => store === params.store);

/** Products for real money. */
export const premium = feature({
  paths: {
    "get/limiteddonationrewards/:store"(call) {
      const { purchases } = call.player;
      return Object.fromEntries(
        soldBy(call).flatMap(({ externalSku, display_order, limited_purchase_quantity: limit }) => {
          // A limit of 0 leaves the product out of the reply. With a limit of 2 and one purchase,
          // 1 < 2 still lets the player buy; after the second, 2 < 2 doesn't.
          if (limit === 0) return [];
          const num_purchases = purchases.filter(({ sku }) => sku === externalSku).length;
          const offer = {
            type: externalSku,
            can_purchase: num_purchases < limit,
            num_purchases,
            limited_purchase_quantity: limit,
            value: display_order,
          };
          return [[externalSku, offer]];
        }),
      );
    },

    /** Products with cheese are recommended everywhere. */
    "get/donationrewardsenvironment/:place/:store": call =>
      soldBy(call)
        .filter(
          ({ places, categories }) =>
            places.includes(call.params.place ?? "") || categories.includes("MobilePremiumShop"),
        )
        .map(({ type }) => type),

    /** A phone's payment is a record with its id and the SKU; a web page, on which nobody pays, sends the SKU alone. */
    "action/completedonation"({ player, players, form, world, now }) {
      const transaction = form.record("transaction");
      const id = transaction.get("id") ?? "";
      const sku = transaction.get("sku") ?? form.text("transaction");
      const product = world.catalogue.donationRewards.find(
        ({ externalSku }) => externalSku === sku,
      );
      if (!product) refuse("The store sells no such thing.");
      // The id is looked up among the purchases of all `players`, not just the payer's. An empty
      // id skips the check, or the second payment without an id would match the first one's stored
      // "" and be refused.
      if (id && players.find(({ purchases }) => purchases.some(each => each.id === id)))
        refuse("This has been handed out already.");
      player.purchases.push({ id, sku });
      for (const { item_id, quantity } of product.items) give(player, item_id, quantity);
      lengthenShield(player, now, product.golden_shield_seconds ?? 0);
      if (product.root_type === "favourite_setup_slot") addSlot(player);
      if (product.root_type === "recipe_unlock") player.recipe_keys += 1;
    },
  },
});
