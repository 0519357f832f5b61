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
  /** Empty: as much as its items bring. */
  golden_shield_seconds: number | string | null;
  /** Of a limited offer; null: as often as one likes. */
  limited_purchase_quantity: number | null;
}

export interface StoreItem {
  item_id: number;
  quantity: number;
  /** A pack of surprises. Each group gives one of its entries, so many of an item (by id or type). */
  rewards?: { item: number | string; minQty: number; maxQty: number }[][];
}

/** A product of the premium store. */
export class DonationRewardModel extends Model<Partial<DonationRewardRecord>> {
  /** What it holds, the main item first. */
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
