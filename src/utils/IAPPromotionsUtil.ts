import { Dispatcher } from "#core/Dispatcher";
import { playerKey } from "#core/player/playerKey";
import { readJSON, storeJSON } from "#core/storedJSON";
import { globals } from "#globals";
import { time } from "#utils/DateUtil";
import { list, number, optional, type Read, text } from "#utils/read";

const readPromotions = list({
  /** Type of the store product. */
  promo_type: text,
  original_type: optional(text),
  promo_text: optional(text),
  /** Seconds since 1970. */
  expire_time_secs: number,
});
/** A coupon: for a while this player may buy a product that others can't. */
export type PromotionRecord = Read<typeof readPromotions>[number];

const key = (): string => playerKey("IAPPromotionsUtil::promotions");

/** The player's coupons that are still valid, in the server's order. */
const promotions = (owner = key()): PromotionRecord[] =>
  readPromotions(readJSON(owner, [])).filter(({ expire_time_secs }) => expire_time_secs > time());

/** Replaces the list of coupons by the server's. Anything else, such as "nodata", is an empty list. */
export function configure(signal: unknown): void {
  const isSold = ({ promo_type }: PromotionRecord) =>
    globals.objectFactory.getDonationReward(promo_type) !== undefined;
  store(readPromotions(signal).filter(isSold));
}

/** The coupon that the shops show first. */
export const getFeaturedPromotion = (): PromotionRecord | null => promotions()[0] ?? null;

export const getPromotionFor = (type: string | undefined): PromotionRecord | undefined =>
  promotions().find(({ promo_type }) => promo_type === type);

export const hasCouponFor = (type: string | undefined): boolean =>
  getPromotionFor(type) !== undefined;

/**
 * Remembers the player's coupon for a product that is being handed out. Returns what uses it up: another
 * player may be logged in when the goods are there.
 */
export function holdCoupon(externalSku: string): () => void {
  const owner = key();
  const type = globals.objectFactory.getDonationRewardByExternalSKU(externalSku)?.get("type");
  return () => markPromotionAsUsed(type, owner);
}

function markPromotionAsUsed(type: string | undefined, owner: string): void {
  const all = promotions(owner);
  const others = all.filter(({ promo_type }) => promo_type !== type);
  if (others.length < all.length) store(others, owner);
}

function store(coupons: PromotionRecord[], owner = key()): void {
  storeJSON(owner, coupons);
  Dispatcher.trigger("promotions.updated");
}
