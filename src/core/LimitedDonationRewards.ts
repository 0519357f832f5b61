import { Dispatcher } from "#core/Dispatcher";
import { RESTClient } from "#core/RESTClient";
import { globals } from "#globals";
import { Events } from "#utils/Events";

interface LimitedOffer {
  /** Names the store product. */
  type: string;
  can_purchase: boolean;
  num_purchases: number;
  limited_purchase_quantity: number;
  value: number;
}

interface LimitedDonationRewardsEvents {
  updatedLimitedDonationRewards: [];
  /** The player has looked at the offers. */
  lastSeenUpdated: [];
}

/** Store products that each player can buy only a few times. */
class LimitedDonationRewardsClass extends Events<LimitedDonationRewardsEvents> {
  private offers: Record<string, LimitedOffer> = {};

  /** From now on every session begins with fresh offers. */
  initialize(): void {
    Dispatcher.on("session.started", () => this.fetchLimitedDonationRewards());
  }

  /** A failure keeps the offers of before and tells nobody. */
  fetchLimitedDonationRewards(callback?: () => void): void {
    const { appStore } = globals.purchaseManager;
    RESTClient.post<Record<string, LimitedOffer>>(`get/limiteddonationrewards/${appStore}`, {
      success: offers => {
        this.offers = offers;
        this.trigger("updatedLimitedDonationRewards");
        callback?.();
      },
      error: () => {},
    });
  }

  hasPurchasableLimitedDonationRewards = (): boolean =>
    Object.values(this.offers).some(offer => offer.can_purchase);
}

export const LimitedDonationRewards = new LimitedDonationRewardsClass();
