import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { playerKey } from "#core/player/playerKey";
import { RESTClient } from "#core/RESTClient";
import { ifStillHere } from "#core/screen/currentScreen";
import { showBox } from "#core/screen/showBox";
import { runAction } from "#core/server/runAction";
import { globals } from "#globals";
import { type LimitedOffers, readLimitedOffers } from "#models/LimitedOffers";
import { Events } from "#utils/Events";

interface LimitedDonationRewardsEvents {
  updatedLimitedDonationRewards: [];
  /** The player has looked at the offers. */
  lastSeenUpdated: [];
}

const getPath = (): string => `get/limiteddonationrewards/${globals.purchaseManager.appStore}`;

/** Store products that each player can buy only a few times. */
class LimitedDonationRewardsClass extends Events<LimitedDonationRewardsEvents> {
  limitedDonationRewardSkus: LimitedOffers = {};
  private order = () => {};

  /** Each session begins with a fresh list of offers. */
  initialize(): void {
    Dispatcher.on("session.started", () => this.fetchLimitedDonationRewards());
  }

  /** A failure keeps the old offers and shows nothing. */
  fetchLimitedDonationRewards(callback?: () => void): void {
    RESTClient.post(getPath(), {
      read: readLimitedOffers,
      success: offers => {
        this.take(offers);
        callback?.();
      },
      error: () => {},
    });
  }

  /** Asks the server whether the player may still buy the offer, and only then the phone's store. */
  purchaseLimitedDonationReward(externalSku: string): void {
    // The latest tap counts, also while an earlier one is being verified.
    this.order = ifStillHere(() => {
      if (this.canPurchase(externalSku))
        globals.purchaseManager.purchase({
          externalSku,
          additionalSuccessCallBack: () => this.fetchLimitedDonationRewards(),
        });
      else showBox("Purchase error", "You are not eligible to buy this offer");
    });
    runAction(getPath(), {
      read: readLimitedOffers,
      message: "Verifying...",
      refusal: "Purchase error",
      is_recoverable: true,
      success: offers => {
        this.take(offers);
        this.order();
      },
    });
  }

  /** Products that aren't limited can always be bought. */
  canPurchase(externalSku: string): boolean {
    // The server names the product by its SKU or by its type.
    const type = globals.objectFactory.getDonationRewardByExternalSKU(externalSku)?.get("type");
    const offer = this.getOffers().find(({ type: name }) => name === externalSku || name === type);
    return offer?.can_purchase ?? true;
  }

  /** The offers in the order in which they are shown. */
  getOffers(): LimitedOffers[string][] {
    return Object.values(this.limitedDonationRewardSkus).sort((a, b) => a.value - b.value);
  }

  hasPurchasableLimitedDonationRewards = (): boolean =>
    this.getOffers().some(offer => offer.can_purchase);

  /** The player is looking at the offers. */
  updateLastSeen(): void {
    const key = playerKey("LimitedDonationRewards::last_seen");
    Client.localStorage.setItem(key, JSON.stringify(this.limitedDonationRewardSkus));
    this.trigger("lastSeenUpdated");
  }

  private take(offers: LimitedOffers): void {
    this.limitedDonationRewardSkus = offers;
    this.trigger("updatedLimitedDonationRewards");
  }
}

export const LimitedDonationRewards = new LimitedDonationRewardsClass();
