import { globals } from "#globals";
import type { ItemModel } from "#models/ItemModel";
import { byKey, number, type Read, text } from "#utils/read";

/**
 * The goods of a place: classification → item type → price and conditions. A shelf may be a list of its
 * goods, and an empty one always is.
 */
export const readShelves = byKey(
  byKey({
    item_id: number,
    /** The price of one in gold; 0 when it is paid in items alone. */
    cost: number,
    /** The gold for one that the player sells; 0: it can't be sold. */
    refund: number,
    /** Items that one costs besides: item type → number. */
    item_costs: byKey(number),
    /** Items that the player has to own, and keeps. */
    item_requirements: byKey(number),
    /** A class for the offer's row. */
    css_tag: text,
  }),
);
export type ShopListingRecord = Read<typeof readShelves>;
type Shelf = ShopListingRecord[string];
export type ShopListingEntry = Shelf[string];

export const readListing = (reply: unknown): ShopListingRecord =>
  Object.fromEntries(
    Object.entries(readShelves(reply)).map(([classification, shelf]) => [
      classification,
      Object.fromEntries(
        Object.entries(shelf).flatMap(([key, terms]) => {
          const item = globals.objectFactory.getItem(terms.item_id || key);
          return item ? [[item.get("type"), terms]] : [];
        }),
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
  [item.get("classification"), ...OTHER_SHELVES]
    .map(classification => listing[classification]?.[item.get("type")])
    .find(Boolean);
