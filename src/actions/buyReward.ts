import { LimitedDonationRewards } from "#core/LimitedDonationRewards";
import { globals } from "#globals";
import type { DonationRewardModel } from "#models/DonationRewardModel";

/** Sells a product in the way that suits this player. */
export function buyReward(reward: DonationRewardModel): void {
  const { externalSku, limited_purchase_quantity } = reward.attributes;
  if (limited_purchase_quantity && externalSku)
    LimitedDonationRewards.purchaseLimitedDonationReward(externalSku);
  else globals.purchaseManager.purchase({ externalSku });
}
