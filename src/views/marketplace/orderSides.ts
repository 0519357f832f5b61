import type { ListingType } from "#models/ListingModel";
import { safeMathOperation } from "#utils/MathUtil";

const TARIFF = 1.1;

/** The seller's price and the buyers', who pay the tariff on top. */
export const withTariff = (price: number): number => Math.ceil(safeMathOperation(price * TARIFF));
export const withoutTariff = (price: number): number =>
  Math.floor(safeMathOperation(price / TARIFF));

/** What the form needs to know of the player. */
interface Purse {
  gold: number;
  owned: number;
}

/** An order for so many units at a price, which is the player's own: without the tariff he pays nobody. */
interface Order {
  quantity: number;
  price: number;
}

/** Buying and selling are one form. Here stands all that differs. */
export interface OrderSide {
  type: ListingType;
  /** Whose offers the player sees. */
  offers: ListingType;
  listTitle: string;
  /** Beyond the three best offers. */
  getRest: (limit: number) => [price: number, word: string];
  wish: string;
  placeButton: string;
  confirmButton: string;
  confirmTitle: string;
  totalTitle: string;
  /** Of the three best offers. */
  pickBest: (...prices: number[]) => number;
  /** At this price, with this best offer, the player may have made a mistake. */
  isOdd: (buyersPrice: number, best: number) => boolean;
  warn: [before: string, after: string];
  canPlace: (order: Order, purse: Purse) => boolean;
  tooMuch: string;
  lowestPrice: number;
  done: string;
}

export const orderSides: Record<ListingType, OrderSide> = {
  buy: {
    type: "buy",
    offers: "sell",
    listTitle: "Hunters are selling",
    getRest: limit => [limit + 1, "more"],
    wish: "I want to buy",
    placeButton: "Place Order",
    confirmButton: "Confirm Order",
    confirmTitle: "I am buying",
    totalTitle: "I will spend:",
    pickBest: Math.min,
    isOdd: (price, best) => price > 1.25 * best,
    warn: ["That's much higher than the best available purchase price (", "). Are you sure?"],
    canPlace: ({ quantity, price }, { gold }) => quantity * price > 0 && quantity * price <= gold,
    tooMuch: "Can't place order because total cost is too high.",
    lowestPrice: 2,
    done: "buy",
  },
  sell: {
    type: "sell",
    offers: "buy",
    listTitle: "Hunters are buying",
    getRest: limit => [limit - 1, "less"],
    wish: "I want to sell",
    placeButton: "Place Offer",
    confirmButton: "Confirm Offer",
    confirmTitle: "I am selling",
    totalTitle: "After tariff, I will get:",
    pickBest: Math.max,
    isOdd: (price, best) => price < 0.75 * best,
    warn: ["That's much lower than the best available sale price ( ", " ). Are you sure?"],
    canPlace: ({ quantity, price }, { owned }) => quantity >= 1 && quantity <= owned && price >= 1,
    tooMuch: "Can't place order because total price is too high.",
    lowestPrice: 1,
    done: "sell",
  },
};
