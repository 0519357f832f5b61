import { isYes, Model } from "#models/Model";

export type ListingType = "buy" | "sell";

/** An order of the player on the marketplace. */
export interface ListingRecord {
  listing_id: number;
  listing_type: ListingType;
  item_id: number;
  /** The price for the buyer, with the tariff. */
  unit_price: number;
  initial_quantity: number;
  remaining_quantity: number;
  /**
   * The gold in an order. A buyer's is set aside for missing units, a seller's is earned and can be
   * collected.
   */
  gold_escrow: number;
  /** The units in an order. A buyer's are bought and can be collected, a seller's aren't sold yet. */
  item_escrow: number;
  /** 1 while the order is open. */
  is_active: number;
}

/** An order, with the things that the player can collect, or would get back. */
export class ListingModel extends Model<Partial<ListingRecord>> {
  /** The highest value of an order. */
  static readonly MAX_GOLD_ESCROW = 2 ** 32 - 2;

  isBuying(): boolean {
    return this.get("listing_type") === "buy";
  }
  isActive(): boolean {
    return isYes(this.get("is_active"));
  }
  getCollectable(): number {
    return this.get(this.isBuying() ? "item_escrow" : "gold_escrow") ?? 0;
  }
  getRefund(): number {
    return this.get(this.isBuying() ? "gold_escrow" : "item_escrow") ?? 0;
  }
  /** Whether the order is closed, with something left to settle. */
  isCanceled(): boolean {
    return !this.isActive() && this.getCollectable() + this.getRefund() > 0;
  }
  isSettled(): boolean {
    return !this.isActive() && !this.isCanceled();
  }
  getFilledUnits(): number {
    const { initial_quantity = 0, remaining_quantity = 0 } = this.attributes;
    return initial_quantity - remaining_quantity;
  }
}
