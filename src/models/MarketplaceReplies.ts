import { readUserListing } from "#models/ListingModel";
import { byKey, list, number, optional, or, part, type Read, record, text, yes } from "#utils/read";

/*
 * Replies of the marketplace about its items. Prices are those for buyers, for one unit.
 */

/** Item id → average price. One without a price is left out. */
const average_prices = byKey(number);

/** Lists of item ids, and their prices. */
export const readMarketplaceHome = record({
  recommended: list(number),
  most_volume: list(number),
  most_expensive: list(number),
  most_demanded: list(number),
  pinned_item: list(number),
  average_prices,
});
export type MarketplaceHomeReply = Read<typeof readMarketplaceHome>;

export const readSuggestedItems = record({ suggested_items: list(number), average_prices });
export type SuggestedItems = Read<typeof readSuggestedItems>;

export const readMarketplaceListing = record({
  /** The three best offers of the other side. */
  top_3_listing: list({ quantity: number, unit_price: number }),
  /** The number of units that are offered beyond these, and the price at which they begin. Empty if there are none. */
  sum_listing: optional(part({ quantity: number, limit_unit_price: number })),
  average_price: number,
  num_user_listing: number,
  num_marketplace_slots: or(number, Number.POSITIVE_INFINITY),
  /** Store products, by their ids. */
  donation_rewards: list(text),
});
export type MarketplaceListingReply = Read<typeof readMarketplaceListing>;
export type Offer = MarketplaceListingReply["top_3_listing"][number];

export const readMarketplaceItemInfo = record({
  average_price: number,
  sold_yesterday: number,
  sold_7days: number,
  sold_30days: number,
  /** The average price of each day, the latest last. */
  average_prices: list({ transaction_date: text, average_price: number }),
});
export type MarketplaceItemInfoReply = Read<typeof readMarketplaceItemInfo>;

export const readMarketplaceHistory = record({
  history: list({
    item_id: number,
    listing_type: text,
    is_active: yes,
    initial_quantity: number,
    remaining_quantity: number,
    /** The gold that was paid, in all and for one unit. */
    total_price: number,
    average: number,
    date_updated: text,
  }),
});
export type MarketplaceHistory = Read<typeof readMarketplaceHistory>;
export type MarketplaceHistoryEntry = MarketplaceHistory["history"][number];

/** The player's orders. */
export const readUserListings = list(readUserListing);

/** An order after the player has collected or stopped it. */
export const readSettledListing = record({ listing: readUserListing });
