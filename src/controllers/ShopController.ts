import { goldShops } from "#controllers/goldShops";
import { premiumShops } from "#controllers/premiumShops";

/** All that is sold, each kind of money in a module of its own. */
export const ShopController = { ...goldShops, ...premiumShops };
