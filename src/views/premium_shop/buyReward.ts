/*
 * Picks one of three ways to order a product, and the first that fits wins.
 */
import { LimitedDonationRewards } from "#core/LimitedDonationRewards";
import { globals } from "#globals";
import type { DonationRewardModel } from "#models/DonationRewardModel";
import { hasCouponFor, purchase } from "#utils/IAPPromotionsUtil";

/** Orders a product the way it is sold to this player. */
export function buyReward(reward: DonationRewardModel): void {
  const { externalSku, type, limited_purchase_quantity } = reward.attributes;
  // The limit goes before a coupon. A quantity of 0 or a missing externalSku leads on to the other
  // two ways.
  if (limited_purchase_quantity && externalSku)
    LimitedDonationRewards.purchaseLimitedDonationReward(externalSku);
  else if (hasCouponFor(type)) purchase(reward);
  else globals.purchaseManager.purchase({ externalSku });
}
