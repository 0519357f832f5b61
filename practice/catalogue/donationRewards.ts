import type { DonationRewardRecord } from "#models/DonationRewardModel";
import { DAY } from "#utils/DateUtil";
import { findItem } from "./find";
import { PRODUCTS } from "./products";

interface StoreProduct extends DonationRewardRecord {
  /** The store that sells the product, by the name that the client asks with. */
  store: string;
  /** Types of the places for which the product is recommended. */
  places: string[];
}

/** Each store with the end of its products' types. */
const STORES = { apple: "ios", google: "google" };

export const donationRewards: StoreProduct[] = Object.entries(STORES).flatMap(
  ([store, mark], storeIndex) =>
    Object.entries(PRODUCTS).map(([root, product], index) => {
      const { name, price, marks, surprises } = product;
      const contents = Object.entries(product.items ?? {}).map(([type, quantity]) => {
        const item = findItem(type);
        if (!item) throw new Error(`The store product ${root} holds an unknown item: ${type}`);
        return { item, quantity };
      });
      const rewards = Object.entries(surprises ?? {}).map(([item, [minQty, maxQty]]) => [
        { item, minQty, maxQty },
      ]);
      const hasShield = contents.some(({ item }) => item.golden_shield_seconds);
      const marked = `${root}_${mark}`;
      return {
        donation_reward_type_id: (storeIndex + 1) * 1000 + index + 1,
        type: marks === "type" ? root : marked,
        root_type: marks === "root" ? marked : root,
        externalSku: marked,
        store,
        places: product.places ?? [],
        name,
        description: product.about,
        thumbnail: `/images/product/${marks === "root" ? marked : root}.svg`,
        price: `$${price}`,
        currency: "USD",
        items: contents.map(({ item, quantity }) => ({
          item_id: item.item_id,
          quantity,
          rewards,
        })),
        categories: product.categories ?? [],
        tags: product.tags ?? [],
        display_order: index + 1,
        // Each product brings some luck, too; a shield brings its own.
        golden_shield_seconds: hasShield ? undefined : Math.ceil(price) * DAY,
        limited_purchase_quantity: product.limit ?? 0,
      };
    }),
);
