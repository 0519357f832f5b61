import { LimitedDonationRewards } from "#core/LimitedDonationRewards";
import { globals } from "#globals";
import type { DonationRewardModel } from "#models/DonationRewardModel";

/**
 * Buys a product of the premium shop. For a limited offer the server first tells whether the player may still
 * have it. What places and games sell is bought with `buyProduct`.
 */
export function buyReward(reward: DonationRewardModel): void {
  const { externalSku, limited_purchase_quantity } = reward.attributes;
  if (limited_purchase_quantity && externalSku)
    LimitedDonationRewards.purchaseLimitedDonationReward(externalSku);
  else globals.purchaseManager.purchase({ externalSku });
}
