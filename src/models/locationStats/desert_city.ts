/*
 * Lists what rebuilding each shop of the desert market takes, and tells which shops the player has
 * rebuilt. Owning a shop's stat item is the sign of that, so the flags come from the inventory,
 * under the same keys as the list.
 */
import type { UserModel } from "#models/UserModel";

interface MarketShop {
  /** The item of a player who has rebuilt the shop. */
  stat_item: string;
  shop_name: string;
  /** Item type → the number that rebuilding takes. */
  requirements: Record<string, number>;
}

const LIMESTONE = "limestone_crafting_item";
const TIMBER = "coconut_timber_crafting_item";
const GLASS = "molten_glass_crafting_item";

/** The shops of the desert market, by their goods. */
export const SHOPS = {
  bait: {
    stat_item: "desert_city_cheese_shoppe_stat_item",
    shop_name: "Cheese Shoppe",
    requirements: { [LIMESTONE]: 30 },
  },
  general: {
    stat_item: "desert_city_gen_store_stat_item",
    shop_name: "General Store",
    requirements: { [LIMESTONE]: 60, [TIMBER]: 40 },
  },
  trapsmith: {
    stat_item: "desert_city_trapsmith_stat_item",
    shop_name: "Trapsmith",
    requirements: { [LIMESTONE]: 70, [TIMBER]: 120, [GLASS]: 60 },
  },
  trinket: {
    stat_item: "desert_city_charm_shoppe_stat_item",
    shop_name: "Charm Shoppe",
    requirements: { [LIMESTONE]: 160, [TIMBER]: 100, [GLASS]: 120 },
  },
  map_piece: {
    stat_item: "desert_city_cartographer_stat_item",
    shop_name: "Cartographer",
    requirements: { [LIMESTONE]: 30, [TIMBER]: 20, papyrus_crafting_item: 25 },
  },
} satisfies Record<string, MarketShop>;

/**
 * Follows the keys of SHOPS, so a shop added there fails to compile until look returns a flag for
 * it.
 */
export type ShopKey = keyof typeof SHOPS;

/**
 * The place's record goes unused. A player who owns only "desert_city_trapsmith_stat_item" gets
 * true for trapsmith and false for the other four.
 */
export const look = (_: unknown, user: UserModel): Record<ShopKey, boolean> => {
  const has = (shop: ShopKey) => user.getInventory().hasItemByType(SHOPS[shop].stat_item);
  return {
    bait: has("bait"),
    general: has("general"),
    trapsmith: has("trapsmith"),
    trinket: has("trinket"),
    map_piece: has("map_piece"),
  };
};
