import { Model } from "#models/Model";
import { number, oneOf, part, yes } from "#utils/read";

export type ListingType = "buy" | "sell";

/** An order of the player on the marketplace. */
export const readUserListing = part({
  listing_id: number,
  listing_type: oneOf("buy", "sell"),
  item_id: number,
  /** The price for the buyer, with the tariff. */
  unit_price: number,
  initial_quantity: number,
  remaining_quantity: number,
  /**
   * The gold in an order. A buyer's is set aside for missing units, a seller's is earned and can be
   * collected.
   */
  gold_escrow: number,
  /** The units in an order. A buyer's are bought and can be collected, a seller's aren't sold yet. */
  item_escrow: number,
  /** The order is open. */
  is_active: yes,
});
export type ListingRecord = typeof readUserListing.defaults;

/** An order, with the things that the player can collect, or would get back. */
export class ListingModel extends Model<ListingRecord> {
  /** The highest value of an order. */
  static readonly MAX_GOLD_ESCROW = 2 ** 32 - 2;

  constructor(record: Partial<ListingRecord>) {
    super(record, readUserListing.defaults);
  }

  isBuying(): boolean {
    return this.get("listing_type") === "buy";
  }
  isActive(): boolean {
    return this.get("is_active");
  }
  getCollectable(): number {
    return this.get(this.isBuying() ? "item_escrow" : "gold_escrow");
  }
  getRefund(): number {
    return this.get(this.isBuying() ? "gold_escrow" : "item_escrow");
  }
  /** Whether the order is closed, with something left to settle. */
  isCanceled(): boolean {
    return !this.isActive() && this.getCollectable() + this.getRefund() > 0;
  }
  isSettled(): boolean {
    return !this.isActive() && !this.isCanceled();
  }
  getFilledUnits(): number {
    return this.get("initial_quantity") - this.get("remaining_quantity");
  }
}
