/**
 * Keeps the names and descriptions of shops in three tables that share one entry type, and turns a
 * shop's key into a title. The tables' value type includes `undefined`, so a looked-up entry has
 * to be checked before its fields are read. Some keys stand in more than one table with other
 * words: `bait` is "Cheese Shoppe" in `SHOPS` but "Cheese" in `KINGS_CART`.
 */
interface Shop {
  name: string;
  description: string;
  /** Default: the page with the shop's goods. */
  href?: string;
}

/** The shops of a place, in the order of the street. Their keys are those of `getGoods`. */
export const SHOPS: Record<string, Shop | undefined> = {
  bait: {
    name: "Cheese Shoppe",
    description: "Stock up on cheese to attract mice to your trap.",
  },
  trapsmith: {
    name: "Trapsmith",
    description: "Upgrade your trap components at the Trapsmith.",
    href: "#/shops/category/trapsmith",
  },
  trinket: {
    name: "Charm Shoppe",
    description: "Charms are magical trinkets that increase your trap's power",
  },
  marketplace: {
    name: "Marketplace",
    description: "Need items or gold? Visit the Marketplace!",
    href: "#/marketplace",
  },
  general: {
    name: "General Store",
    description: "Crafting items, collectibles, item packs, and more!",
  },
  map_piece: {
    name: "Cartographer",
    description: "Buy new maps, or have your worn-out maps repaired.",
  },
  premiummobiletest: {
    name: "Mobile Test",
    description: "Mobile Premium Items sold here!",
  },
};

/** The counters inside the trapsmith's. */
export const SUB_TRAPSMITH: typeof SHOPS = {
  weapon: {
    name: "Weapons",
    description: "Upgrade the main component of your trap -- its weapon.",
  },
  base: {
    name: "Bases",
    description: "Bases provide stability and extra power to your trap's weapon.",
  },
  skin: {
    name: "Trap Skins",
    description: "Trap skins will give your trap a fresh new look. Hunt mice in style!",
  },
};

/** The departments of the King's Cart, which brings the goods of the King's inn to every place. */
export const KINGS_CART: typeof SHOPS = {
  bait: { name: "Cheese", description: "Special bait for your trap" },
  weapon: { name: "Weapons", description: "Powerful weapon components for your trap" },
  base: { name: "Bases", description: "Special base components for your trap" },
  skin: { name: "Trap Skins", description: "Add a little sparkle to your hunt!" },
  trinket: {
    name: "Charms",
    description: "Maximize your hunting potential with these magical charms",
  },
  general: {
    name: "General",
    description: "Stock up on useful quest items and valuable blueprints",
  },
  map_piece: {
    name: "Cartographer",
    description: "Buy new maps, or have your worn-out maps repaired.",
  },
};

/**
 * Looks in `SHOPS` first, then among the trapsmith's counters. `KINGS_CART` isn't consulted, so
 * `bait` gives "Cheese Shoppe" wherever the goods are sold.
 */
export const getShopTitle = (shop: string): string => {
  const counter = SUB_TRAPSMITH[shop];
  // The prefix tells that a counter belongs to the trapsmith: `weapon` isn't in `SHOPS` and
  // becomes "Trapsmith: Weapons". A key listed in neither table gives "Shoppes". The counter is
  // tested first, because reading the name of a missing one would throw.
  return SHOPS[shop]?.name ?? (counter ? `Trapsmith: ${counter.name}` : "Shoppes");
};
