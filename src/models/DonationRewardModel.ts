import { Model } from "#models/Model";
import { type List, toList } from "#utils/ObjectUtil";

export interface DonationRewardRecord {
  donation_reward_type_id: number;
  type: string;
  root_type: string;
  /** The product's id in the phone's store. */
  externalSku: string;
  name: string;
  /** Holds markup. */
  description: string;
  thumbnail: string;
  /** The store's own text, currency included, once the store has told it. */
  price: string;
  currency: string;
  items: List<StoreItem>;
  categories: List<string>;
  tags: List<string>;
  display_order: number;
  /** The seconds that the shield gains. Empty: as much as the product's items bring. */
  golden_shield_seconds: number | string | null;
  /** The most that a player can buy of a limited offer; null: there is no limit. */
  limited_purchase_quantity: number | null;
}

export interface StoreItem {
  item_id: number;
  quantity: number;
  /**
   * A pack of surprises. Each group gives one of its entries: an item, by its id or type, and its least and
   * greatest number.
   */
  rewards?: { item: number | string; minQty: number; maxQty: number }[][];
}

/** A product of the premium store. */
export class DonationRewardModel extends Model<Partial<DonationRewardRecord>> {
  /** The product's items, the main one first. */
  getItems(): StoreItem[] {
    return toList(this.get("items"));
  }
  hasCategory(category: string): boolean {
    return toList(this.get("categories")).includes(category);
  }
  hasTag(tag: string): boolean {
    return toList(this.get("tags")).includes(tag);
  }
}
