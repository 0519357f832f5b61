import { globals } from "#globals";
import type { ItemModel } from "#models/ItemModel";
import { type List, toEntries } from "#utils/ObjectUtil";

/** On which terms an item is sold in a place. */
export interface ShopListingEntry {
  item_id: number;
  /** Gold for one; 0 when it is paid in items alone. */
  cost: number;
  /** Gold for one that the player sells; 0: nobody takes it. */
  refund: number;
  /** What one costs besides: item type to number. */
  item_costs: Record<string, number>;
  /** What the player has to own, and keeps. */
  item_requirements: Record<string, number>;
  /** Added to the classes of its row. */
  css_tag?: string;
}

type Shelf = Record<string, ShopListingEntry>;

/** What a place sells: classification → item type → terms. */
export type ShopListingRecord = Record<string, Shelf | undefined>;

/** The same as the server sends it: a shelf may be a list of its terms, and is one when nothing stands there. */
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

/** Shops that sell more than the classification of their name, in the order of their shelves. */
const SHELVES: Record<string, readonly string[] | undefined> = {
  trapsmith: ["weapon", "base", "skin"],
  trinket: ["trinket_slot", "trinket"],
  general: ["stat", "collectible", "convertible", "crafting_item"],
};

export const getGoods = (listing: ShopListingRecord, shop: string): Shelf =>
  Object.assign({}, ...(SHELVES[shop] ?? [shop]).map(classification => listing[classification]));

export const isShopEmpty = (listing: ShopListingRecord, shop: string): boolean =>
  Object.keys(getGoods(listing, shop)).length === 0;

/** An item can stand on a shelf that isn't its own. */
const OTHER_SHELVES = ["bait", "crafting_item", "trinket", "weapon", "base", "skin", "map_piece"];

export const findTerms = (
  listing: ShopListingRecord,
  item: ItemModel,
): ShopListingEntry | undefined =>
  [item.get("classification") ?? "", ...OTHER_SHELVES]
    .map(classification => listing[classification]?.[item.get("type") ?? ""])
    .find(Boolean);
