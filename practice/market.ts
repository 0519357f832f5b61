import type { ListingRecord, ListingType } from "#models/ListingModel";
import { DAY, MINUTE } from "#utils/DateUtil";
import { safeMathOperation } from "#utils/MathUtil";
import type { CatalogueItem } from "./catalogue/items/lines";
import { owned, type Player } from "./player";
import type { World } from "./world";

/** A player's order, with fields that the client doesn't see. */
export interface Listing extends ListingRecord {
  /** The gold that was paid, the tariff included. */
  traded: number;
  opened_time: number;
  last_trade_time: number;
}

interface Offer {
  quantity: number;
  unit_price: number;
}

const TARIFF = 1.1;
/** Distances of the other hunters' offers from the average price, below and above it. */
const STEPS = [0.04, 0.07, 0.12, 0.2, 0.35];
/** Minutes after which an order at the average price is filled. */
const PATIENCE = 3;

/** The part of a price that the seller gets. */
const withoutTariff = (price: number): number => Math.floor(safeMathOperation(price / TARIFF));

/** A random number from 0 to 1, always the same for the same words. */
function chance(...words: (string | number)[]): number {
  let hash = 2_166_136_261;
  for (const letter of words.join(" ")) hash = Math.imul(hash ^ letter.charCodeAt(0), 16_777_619);
  return ((hash >>> 0) % 10_007) / 10_007;
}

/** Classification → its value: dearest are parts of the trap that last for years. */
const VALUES: Record<string, number> = {
  weapon: 60_000,
  base: 30_000,
  skin: 45_000,
  collectible: 12_000,
  convertible: 4000,
  trinket: 900,
  bait: 400,
};

/** The average price of a day. It changes with the seasons and at random. */
export function priceOn(day: number, { type, classification }: CatalogueItem): number {
  const usual = (VALUES[classification] ?? 250) * (0.3 + 2 * chance(type));
  const sway = 1 + 0.18 * Math.sin(day / 5 + 9 * chance(type, "phase"));
  return Math.max(3, Math.round(usual * sway * (0.94 + 0.12 * chance(type, day))));
}

export const dayOf = (now: number): number => Math.floor(now / DAY);

export const soldOn = (day: number, { type }: CatalogueItem): number =>
  Math.round(400 * chance(type, "demand") * (0.6 + 0.8 * chance(type, "sold", day)));

/** The other hunters' offers, the best first. */
export function offersOf(item: CatalogueItem, type: ListingType, now: number): Offer[] {
  const day = dayOf(now);
  // A rare item has few offers, or none.
  const count = Math.round(STEPS.length * chance(item.type, type, day) + 1.2);
  return STEPS.slice(0, count).map((step, index) => ({
    quantity: 1 + Math.floor(60 * chance(item.type, type, day, index)),
    unit_price: Math.max(
      2,
      Math.round(priceOn(day, item) * (type === "sell" ? 1 + step : 1 - step)),
    ),
  }));
}

/** Trades a number of units at a price. */
function trade(listing: Listing, units: number, price: number, now: number): void {
  if (units < 1) return;
  listing.remaining_quantity -= units;
  listing.traded += units * price;
  listing.last_trade_time = now;
  if (listing.listing_type === "buy") {
    listing.item_escrow += units;
    listing.gold_escrow -= units * price;
  } else {
    listing.item_escrow -= units;
    listing.gold_escrow += units * withoutTariff(price);
  }
}

/** Trades a new order with the offers at its price or a better one. */
export function meetOffers(listing: Listing, item: CatalogueItem, now: number): void {
  const isBuying = listing.listing_type === "buy";
  for (const offer of offersOf(item, isBuying ? "sell" : "buy", now)) {
    const fits = isBuying
      ? offer.unit_price <= listing.unit_price
      : offer.unit_price >= listing.unit_price;
    if (!fits) return;
    // A seller gets their own price, a buyer pays no more than necessary.
    const price = isBuying ? offer.unit_price : listing.unit_price;
    trade(listing, Math.min(offer.quantity, listing.remaining_quantity), price, now);
  }
}

/** Lets other hunters trade with the player's orders: the better the price, the sooner an order is filled. */
export function goOn(player: Player, world: World, now: number): void {
  for (const listing of player.market.listings) {
    const item = world.findItem(listing.item_id);
    if (!listing.is_active || !item || listing.remaining_quantity === 0) continue;
    const price = priceOn(dayOf(now), item);
    const isBuying = listing.listing_type === "buy";
    const appeal = isBuying ? listing.unit_price / price : price / listing.unit_price;
    if (appeal < 0.7) continue;
    const minutes = (now - listing.last_trade_time) / MINUTE;
    const units = Math.floor((listing.initial_quantity * appeal ** 4 * minutes) / PATIENCE);
    trade(listing, Math.min(units, listing.remaining_quantity), listing.unit_price, now);
  }
}

const FURNITURE = [
  "marketplace_buy_regal_stool_collectible",
  "marketplace_sell_regal_display_case_collectible",
];

/** The number of orders for which the player has room. */
export const countSlots = (player: Player, world: World, now: number): number =>
  player.user.num_marketplace_slots +
  (player.user.shield_expiry > now ? 2 : 0) +
  FURNITURE.filter(type => owned(player, world.idOf(type)) > 0).length;
