import type { List } from "#utils/ObjectUtil";

/**
 * Replies of the marketplace about its items. Prices are those for buyers, for one unit. The server may write
 * a number as a text, and null for a missing one.
 */

/** Item id → average price. */
export type AveragePrices = Record<string, number | null>;

export interface MarketplaceHomeReply {
  recommended?: List<number>;
  most_volume?: List<number>;
  most_expensive?: List<number>;
  most_demanded?: List<number>;
  pinned_item?: List<number>;
  average_prices?: AveragePrices | null;
}

export interface Offer {
  quantity: number;
  unit_price: number;
}

export interface MarketplaceListingReply {
  /** The three best offers of the other side. */
  top_3_listing?: List<Offer>;
  /** The number of units that are offered beyond these, and the price at which they begin. */
  sum_listing?: { quantity: number; limit_unit_price: number } | null;
  average_price: number;
  num_user_listing: number;
  num_marketplace_slots: number;
  /** Ids of store products. */
  donation_rewards?: List<number>;
}

export interface MarketplaceItemInfoReply {
  average_price: number;
  sold_yesterday: number;
  sold_7days: number;
  sold_30days: number;
  /** The average price of each day, the latest last. */
  average_prices?: List<{ transaction_date: string; average_price: number }>;
}

export interface MarketplaceHistoryEntry {
  item_id: number;
  listing_type: string;
  is_active: number;
  initial_quantity: number;
  remaining_quantity: number;
  /** The gold that was paid, in all and for one unit. */
  total_price: number;
  average: number;
  date_updated: string | null;
}
