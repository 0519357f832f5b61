import type { ListingType } from "#models/ListingModel";
import { safeMathOperation } from "#utils/MathUtil";

const TARIFF = 1.1;

/** The buyers' price for a seller's price: they pay the tariff on top. */
export const withTariff = (price: number): number => Math.ceil(safeMathOperation(price * TARIFF));
export const withoutTariff = (price: number): number =>
  Math.floor(safeMathOperation(price / TARIFF));

/** The player's gold and items, as far as the form needs them. */
interface Purse {
  gold: number;
  owned: number;
}

/** An order for a number of units at a price, which is the player's own, without the tariff. */
interface Order {
  quantity: number;
  price: number;
}

/** One side of the order form: all that differs between buying and selling. */
export interface OrderSide {
  type: ListingType;
  /** The offers that the player sees. */
  offers: ListingType;
  listTitle: string;
  /** The other offers, beyond the three best ones. */
  getRest: (limit: number) => [price: number, word: string];
  wish: string;
  placeButton: string;
  confirmButton: string;
  confirmTitle: string;
  totalTitle: string;
  /** Picks the best of the offers' prices. */
  pickBest: (...prices: number[]) => number;
  /** Whether the price is so far from the best offer that it may be a mistake. */
  isOdd: (buyersPrice: number, best: number) => boolean;
  warn: [before: string, after: string];
  /** Whether the order asks for more than the player has. */
  isShort: (order: Order, purse: Purse) => boolean;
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
    isShort: ({ quantity, price }, { gold }) => quantity * price > gold,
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
    isShort: ({ quantity }, { owned }) => quantity > owned,
    tooMuch: "Can't place order because total price is too high.",
    lowestPrice: 1,
    done: "sell",
  },
};
