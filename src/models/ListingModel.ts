import { isYes, Model } from "#models/Model";

export type ListingType = "buy" | "sell";

/** An order of the player on the marketplace. */
export interface ListingRecord {
  listing_id: number;
  listing_type: ListingType;
  item_id: number;
  /** What the buyer pays, the tariff included. */
  unit_price: number;
  initial_quantity: number;
  remaining_quantity: number;
  /** Of a buyer: set aside for what he hasn't got yet. Of a seller: earned, and to be collected. */
  gold_escrow: number;
  /** Of a buyer: bought, and to be collected. Of a seller: not sold yet. */
  item_escrow: number;
  /** 1 while the order is open. */
  is_active: number;
}

/** What the player can take out of a listing, and what he would get back with it. */
export class ListingModel extends Model<Partial<ListingRecord>> {
  /** An order can't be worth more. */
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
  /** Closed, with something left to settle. */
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
