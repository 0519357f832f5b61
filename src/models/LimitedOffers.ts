import { byKey, number, type Read, text, yes } from "#utils/read";

/** Store products that each player can buy only a few times. */
export const readLimitedOffers = byKey({
  /** The store product's name. */
  type: text,
  can_purchase: yes,
  num_purchases: number,
  limited_purchase_quantity: number,
  /** Offers with lower values stand first. */
  value: number,
});
export type LimitedOffers = Read<typeof readLimitedOffers>;
