/*
 * Lets players rebuild a town's shops from materials and supplies those materials through hunting.
 * No record is kept: owning a shop's stat item means that it is open. The supplies start with the
 * trinket shop open and the others closed.
 */
import { SHOPS } from "#models/locationStats/desert_city";
import { charge } from "../award";
import { place } from "../place";
import { give, owned } from "../player";
import { refuse } from "../protocol";

const shops = Object.values(SHOPS);

/** A place without a record: its state follows from the player's items. */
export const desert_city = place({
  first: {},
  supplies: {
    ...Object.fromEntries(shops.map(({ stat_item }) => [stat_item, 0])),
    [SHOPS.trinket.stat_item]: 1,
    limestone_crafting_item: 95,
    coconut_timber_crafting_item: 18,
    molten_glass_crafting_item: 4,
    papyrus_crafting_item: 30,
  },

  /** Mice of the ruins carry a piece of them away. */
  hunted(_, { isCaught, chance, find }) {
    if (!isCaught) return;
    const materials = Object.keys(SHOPS.trapsmith.requirements);
    // Picks one material evenly: with three of them, a chance of 0.5 gives index 1. The find is
    // six pieces of that one kind.
    find(materials[Math.floor(chance() * materials.length)] ?? "", 6);
  },

  quests: {
    desert_city: {
      rebuild(_, call) {
        const { player, world, form } = call;
        const shop = shops.find(({ stat_item }) => stat_item === form.text("stat_item"));
        if (!shop) return refuse("There never was such a shop.");
        const sign = world.idOf(shop.stat_item);
        // Checked before charging, so an open shop isn't paid for twice.
        if (owned(player, sign) > 0) refuse("It is open already.");
        // The sign follows the payment, so a charge that fails leaves the shop closed.
        charge(call, shop.requirements);
        give(player, sign);
      },
    },
  },
});
