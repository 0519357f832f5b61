import { goldShops } from "#controllers/goldShops";
import { premiumShops } from "#controllers/premiumShops";

/** All shops: those for gold and those for real money have a module each. */
export const ShopController = { ...goldShops, ...premiumShops };
