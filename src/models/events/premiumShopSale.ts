import { eventFinder, PREMIUM_SHOP_SALE } from "#models/EventData";
import { record, text, yes } from "#utils/read";

/** The premium shop's own tab for an event. */
export const readPremiumShopSale = record({ is_enabled: yes, tab_name: text });
export const premiumShopSaleOf = eventFinder(PREMIUM_SHOP_SALE, readPremiumShopSale);
