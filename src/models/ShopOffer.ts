import { type Cost, canPay, costsOf, timesPayable } from "#models/cost";
import type { ItemModel } from "#models/ItemModel";
import { GOLD, ownedItem, POINTS } from "#models/ownedItem";
import type { ShopListingEntry } from "#models/ShopListing";
import type { UserModel } from "#models/UserModel";

/**
 * An item of a shop, with what the player has and can pay. Conditions that the catalogue doesn't know are
 * left to the server.
 */
export class ShopOffer {
  constructor(
    readonly user: UserModel,
    readonly item: ItemModel,
    readonly terms: ShopListingEntry,
  ) {}

  get id(): number {
    return this.item.get("item_id");
  }
  get owned(): number {
    return this.user.getInventory().getNumOfItem(this.id);
  }
  /** The greatest number that a hunter can carry. */
  get limit(): number {
    return this.item.getLimit();
  }

  /** The address of the item's page in a gold shop, or in the King's Cart. */
  getAddress(kingsCartMode = false): string {
    return `#/${kingsCartMode ? "kingscart" : "shops"}/${this.item.get("classification")}/${this.id}`;
  }

  /** The price, gold first. */
  getPrice(times = 1): Cost[] {
    const { cost, item_costs } = this.terms;
    return this.costsOf({ [GOLD]: cost, ...item_costs }, times);
  }
  /** Items that the player has to own, and keeps. */
  getRequirements(): Cost[] {
    return this.costsOf(this.terms.item_requirements);
  }
  /** The requirements, and the points that are needed to arm the item. */
  getNeeds(): Cost[] {
    const needed = this.item.get("min_points");
    const points = { ...ownedItem(this.user, POINTS), needed };
    return [...this.getRequirements(), ...(needed > 0 ? [points] : [])];
  }

  getMaxPurchasable(): number {
    if (!canPay(this.getRequirements())) return 0;
    return Math.max(0, Math.min(timesPayable(this.getPrice()), this.limit - this.owned));
  }

  private costsOf(items: Record<string, number>, times = 1): Cost[] {
    return costsOf(this.user, items, times).filter(({ name }) => name !== undefined);
  }
}
