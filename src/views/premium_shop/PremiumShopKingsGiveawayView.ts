import { Client } from "#core/Client";
import { globals } from "#globals";
import type { DonationRewardModel } from "#models/DonationRewardModel";
import { kingsGiveawayOf } from "#models/events/kingsGiveaway";
import type { UserModel } from "#models/UserModel";
import { saleBanner } from "#templates/views/premium_shop/PremiumShopKingsGiveawayView";
import { CountdownView } from "#ui/CountdownView";
import type { View } from "#ui/View";
import { toCountDownString } from "#utils/DateUtil";
import { PremiumShopRewardTileContainerView } from "#views/premium_shop/PremiumShopRewardTileContainerView";

/** Root types of the packs, each with its discount. */
const PACKS = {
  "500sb_discounted": "$1 Off",
  "1600sb_discounted": "$5 Off",
  "3500sb_discounted": "$10 Off",
  "7500sb_discounted": "$25 Off",
};

/** The packs of this phone's store, which have types of their own there. */
function findPacks(): DonationRewardModel[] {
  const isApple = !Client.isNative() || Client.isiOS();
  const store = isApple ? "ios" : Client.isAndroid() ? "google" : "huawei";
  return Object.keys(PACKS).flatMap(
    root => globals.objectFactory.getDonationReward(`${root}_${store}`) ?? [],
  );
}

/** In the last minute there is nothing left to count. */
const format = (seconds: number): string => {
  const left = seconds > 0 && toCountDownString(seconds, false, true, true, true);
  return left ? `Sale ends in ${left}` : "Sale ends soon!";
};

/** The sale of cheese during the King's giveaway. */
export class PremiumShopKingsGiveawayView extends PremiumShopRewardTileContainerView {
  constructor({ model }: { model: UserModel }) {
    const { kings_giveaway_active, kings_giveaway_end_date: end } = kingsGiveawayOf(model);
    const countdown = new CountdownView({ format });
    super(
      kings_giveaway_active
        ? [
            {
              banner: saleBanner(end ? countdown.to(end) : undefined),
              donation_rewards: findPacks(),
              ribbons: PACKS,
            },
          ]
        : [],
      "sale",
    );
    this.addChild<View>(countdown);
  }
}
