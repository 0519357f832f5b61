import { catalogueModel } from "#models/Model";
import { list, number, optional, part, type Read, text } from "#utils/read";

const readStoreItem = {
  item_id: number,
  quantity: number,
  /**
   * A pack of surprises. Each group gives one of its entries: an item, by its id or type, and its least and
   * greatest number.
   */
  rewards: list(list({ item: text, minQty: number, maxQty: number })),
};
type StoreItem = Read<typeof readStoreItem>;

const readDonationReward = part({
  donation_reward_type_id: number,
  type: text,
  root_type: text,
  /** The product's id in the phone's store. */
  externalSku: text,
  name: text,
  /** Holds markup. */
  description: text,
  thumbnail: text,
  /** The store's own text, currency included, once the store has told it. */
  price: text,
  currency: text,
  items: list(readStoreItem),
  categories: list(text),
  tags: list(text),
  display_order: number,
  /** The seconds that the shield gains. Undefined: as much as the product's items bring. */
  golden_shield_seconds: optional(number),
  /** The most that a player can buy of a limited offer; 0: there is no limit. */
  limited_purchase_quantity: number,
});
export type DonationRewardRecord = typeof readDonationReward.defaults;

/** A product of the premium store. */
export class DonationRewardModel extends catalogueModel(readDonationReward) {
  /** The product's items, the main one first. */
  getItems(): StoreItem[] {
    return this.get("items");
  }
  hasCategory(category: string): boolean {
    return this.get("categories").includes(category);
  }
  hasTag(tag: string): boolean {
    return this.get("tags").includes(tag);
  }
}
