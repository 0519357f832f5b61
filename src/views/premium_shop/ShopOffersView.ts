/*
 * Gathers the current promotion, the King's sale and the limited offers, and hands them to the
 * template. The promotion is kept in a field that content() and the tap handler share, and it is
 * read anew only when "promotions.updated" arrives. The other values are read at each rendering,
 * so a change of the limited offers needs no more than a redraw.
 */
import { buyReward } from "#actions/buyReward";
import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { LimitedDonationRewards } from "#core/LimitedDonationRewards";
import { globals } from "#globals";
import { kingsGiveawayOf } from "#models/events/kingsGiveaway";
import type { UserModel } from "#models/UserModel";
import { shopOffers } from "#templates/views/premium_shop/ShopOffersView";
import { CountdownView } from "#ui/CountdownView";
import { View } from "#ui/View";
import { time, toShortCountDown } from "#utils/DateUtil";
import { getFeaturedPromotion } from "#utils/IAPPromotionsUtil";
import {
  listLimitedOffers,
  PremiumShopLimitedPurchaseView,
} from "#views/PremiumShopLimitedPurchaseView";

/** The most banners. If there are more, they have a page of their own. */
const MAX_BANNERS = 3;

/** The premium shop's offers for this player, among the other shops. Empty without offers. */
export class ShopOffersView extends View {
  protected override taps = {
    ".promotion:not(.over)": () => {
      // Looked up at the moment of the tap, because the promotion may have changed. A product that
      // isn't found is not bought.
      const reward = this.getPromoted();
      if (reward) buyReward(reward);
    },
  };
  private promotion = getFeaturedPromotion();
  /**
   * The redraw at the end makes content() compute isOver again, which turns the button into the
   * notice of expiry.
   */
  private readonly countdown = this.addChild(
    new CountdownView({
      format: toShortCountDown,
      ended: this.redraw,
    }),
  );
  private readonly banners = this.addChild(
    new PremiumShopLimitedPurchaseView("limitedOffers"),
  ).render();

  constructor(private readonly options: { user: UserModel }) {
    super("shopOffersView");
    this.listenTo(LimitedDonationRewards, "updatedLimitedDonationRewards", this.redraw);
    // The field must be replaced before rendering, since content() reads the promotion from it.
    this.listenTo(Dispatcher, "promotions.updated", () => {
      this.promotion = getFeaturedPromotion();
      this.render();
    });
  }

  protected override content() {
    const { promotion } = this;
    const { kings_giveaway_active, kings_giveaway_is_shutdown } = kingsGiveawayOf(
      this.options.user,
    );
    const limited = listLimitedOffers();
    const reward = this.getPromoted();
    // A promotion shows only if its product is found too. It is over from the very second of its
    // expiry: with an expiry of 1000 it still runs at 999 and is over at 1000.
    return shopOffers({
      promotion: promotion &&
        reward && {
          ...promotion,
          thumbnail: reward.get("thumbnail"),
          countdown: this.countdown.to(promotion.expire_time_secs),
          isOver: promotion.expire_time_secs <= time(),
        },
      isChristmas: Client.isChristmas(),
      isKingsSale: kings_giveaway_active && !kings_giveaway_is_shutdown,
      limited,
      banners:
        limited.length > 0 && LimitedDonationRewards.getOffers().length <= MAX_BANNERS
          ? this.banners.element
          : undefined,
    });
  }

  /**
   * Without a promotion the lookup gets undefined. Both callers check the result before they use
   * it.
   */
  private getPromoted() {
    return globals.objectFactory.getDonationReward(this.promotion?.promo_type);
  }
}
