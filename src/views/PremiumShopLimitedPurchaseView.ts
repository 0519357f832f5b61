/*
 * Lists the limited offers and opens the tapped one. The offers are read again on each `content`
 * call, and an update event from `LimitedDonationRewards` triggers the redraw.
 */
import { LimitedDonationRewards } from "#core/LimitedDonationRewards";
import { globals } from "#globals";
import { limitedOffer, noOffers } from "#templates/views/PremiumShopLimitedPurchaseView";
import { View } from "#ui/View";
import { showPremiumItem } from "#views/MessagePremiumItemView";

/** Offers that a player can take only so many times. Those that are used up stay, greyed. */
export class PremiumShopLimitedPurchaseView extends View {
  protected override taps = {
    ".limitedOffer": ({ dataset }: HTMLElement) => {
      const reward = globals.objectFactory.getDonationReward(dataset.type);
      if (reward) showPremiumItem(reward);
    },
  };

  constructor(className = "screen") {
    super(className);
    this.listenTo(LimitedDonationRewards, "updatedLimitedDonationRewards", this.redraw);
  }

  protected override content() {
    const offers = listLimitedOffers();
    return offers.length > 0 ? offers.map(limitedOffer) : noOffers;
  }
}

/** Offers whose product the store has. */
export const listLimitedOffers = () =>
  LimitedDonationRewards.getOffers().flatMap(offer => {
    // An offer without a known reward becomes an empty array, which `flatMap` drops, so the
    // template can rely on `reward`.
    const reward = globals.objectFactory.getDonationReward(offer.type);
    return reward ? { offer, reward: reward.attributes } : [];
  });

/**
 * Derived from the function, so the template's input type follows any change to the returned
 * pairs.
 */
export type LimitedOffer = ReturnType<typeof listLimitedOffers>[number];
