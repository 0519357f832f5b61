import { Model } from "#models/Model";

export interface DonationRewardRecord {
  donation_reward_type_id: number;
  type: string;
  root_type: string;
  /** The product's id in the phone's store. */
  externalSku: string;
  name: string;
  thumbnail: string;
  /** The store's own text, currency included, once the store has told it. */
  price: string;
  items: { item_id: number }[];
  categories: string[];
  tags: string[];
  display_order: number;
}

/** A product of the premium store. */
export class DonationRewardModel extends Model<DonationRewardRecord> {
  hasCategory(category: string): boolean {
    return this.get("categories")?.includes(category) ?? false;
  }
  hasTag(tag: string): boolean {
    return this.get("tags")?.includes(tag) ?? false;
  }
}
