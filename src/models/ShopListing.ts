import { globals } from "#globals";
import type { ItemModel } from "#models/ItemModel";
import { type List, toEntries } from "#utils/ObjectUtil";

/** The price and the conditions of an item in a place. */
export interface ShopListingEntry {
  item_id: number;
  /** The price of one in gold; 0 when it is paid in items alone. */
  cost: number;
  /** The gold for one that the player sells; 0: it can't be sold. */
  refund: number;
  /** Items that one costs besides: item type → number. */
  item_costs: Record<string, number>;
  /** Items that the player has to own, and keeps. */
  item_requirements: Record<string, number>;
  /** A class for the offer's row. */
  css_tag?: string;
}

type Shelf = Record<string, ShopListingEntry>;

/** The goods of a place: classification → item type → terms. */
export type ShopListingRecord = Record<string, Shelf | undefined>;

/** The goods as the server sends them: a shelf may be a list of its terms, and an empty one always is. */
export type ShopReply = Record<string, List<ShopListingEntry> | undefined>;

export const readListing = (reply: ShopReply): ShopListingRecord =>
  Object.fromEntries(
    Object.entries(reply).map(([classification, shelf]) => [
      classification,
      Object.fromEntries(
        toEntries(shelf as Record<string, ShopListingEntry>).map(([key, terms]) => [
          globals.objectFactory.getItem(terms.item_id)?.get("type") ?? key,
          terms,
        ]),
      ),
    ]),
  );

/** Shops that sell more than the classification in their names, in the order of their shelves. */
const SHELVES: Record<string, readonly string[] | undefined> = {
  trapsmith: ["weapon", "base", "skin"],
  trinket: ["trinket_slot", "trinket"],
  general: ["stat", "collectible", "convertible", "crafting_item"],
};

export const getGoods = (listing: ShopListingRecord, shop: string): Shelf =>
  Object.assign({}, ...(SHELVES[shop] ?? [shop]).map(classification => listing[classification]));

export const isShopEmpty = (listing: ShopListingRecord, shop: string): boolean =>
  Object.keys(getGoods(listing, shop)).length === 0;

/** Classifications whose shelves may hold other items, too. */
const OTHER_SHELVES = ["bait", "crafting_item", "trinket", "weapon", "base", "skin", "map_piece"];

export const findTerms = (
  listing: ShopListingRecord,
  item: ItemModel,
): ShopListingEntry | undefined =>
  [item.get("classification") ?? "", ...OTHER_SHELVES]
    .map(classification => listing[classification]?.[item.get("type") ?? ""])
    .find(Boolean);
