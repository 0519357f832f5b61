/*
 * Opens the premium shop and the pages round it. Each path ends in openScreen, either directly or
 * by way of openShop, openPage or openPicker, so a view's module is imported while its screen is
 * being prepared. The shop view asks for the list of places with an event, and a pick from that
 * list changes the address instead of calling the shop. Nothing is remembered here between calls.
 */
import { openPicker } from "#controllers/openPicker";
import { openScreen } from "#controllers/openScreen";
import { getPlayer } from "#core/player/getPlayer";
import { redirectTo } from "#core/screen/goTo";
import { globals } from "#globals";
import type { View } from "#ui/View";
import { loadShopfront } from "#views/shopfronts/loadShopfront";
import "../ui/velvet.css";

const PREMIUM = "shops/premium";

interface Shop {
  tab?: string;
  /** Type of the place whose goods are wanted. Default: the player's place. */
  place?: string;
  term?: string;
}

const openShop = ({ tab, place, term }: Shop): Promise<void> =>
  openScreen({
    title: "Premium Shoppe",
    back: true,
    navButton: "shoppes",
    view: async () => {
      const { PremiumShopView } = await import("#views/premium_shop/PremiumShopView");
      const user = getPlayer();
      // A missing or unknown place falls back to the player's own as soon as the lookup yields
      // null or undefined. Properties are evaluated in order, so that place is read after the
      // shopfront has loaded: a player who has travelled during the wait gets the goods of the new
      // place.
      return new PremiumShopView({
        user,
        front: await loadShopfront("premium"),
        place: globals.objectFactory.getEnvironment(place) ?? user.getEnvironment(),
        tab,
        term,
      }).on("premiumShopShowEnvironments", showPremiumEnvironmentList);
    },
    showHeader: false,
    scrollerClassNames: ["velvet"],
  });

/** Shows the places for which something is sold. */
const showPremiumEnvironmentList = (): Promise<void> =>
  openPicker({
    title: "Premium Shoppe",
    navButton: "shoppes",
    address: `${PREMIUM}/environment`,
    backdrop: "wood",
    hasMarkup: true,
    // The rows come from the loaded catalogue, so there is no request. If nothing is sold the list
    // is empty but still opens, because openPicker stays on the old screen only for undefined.
    rows: () =>
      globals.objectFactory.environmentCollection.models.flatMap(({ attributes }) => {
        const { name = "", type, thumbnail, has_donation_items, status } = attributes;
        // A place without a status counts as active. One with goods and the status "inactive" is
        // left out.
        const isSold = has_donation_items && status !== "inactive";
        // flatMap drops the empty arrays: of three places, one of them inactive and one without
        // goods, a single row remains. Without an `href`, the row hands its `ident` to `callback`.
        return isSold ? { key: name, ident: type, thumbnail } : [];
      }),
    callback: type => redirectTo(`${PREMIUM}/environment/${type}`),
  });

/** Opens a page about one thing, with a way back. */
const openPage = (
  title: string,
  view: () => Promise<View | undefined>,
  message?: string,
): Promise<void> =>
  openScreen({
    title,
    message,
    back: true,
    navButton: "shoppes",
    view,
    scrollerClassNames: ["velvet"],
  });

/**
 * Fixes the texts once and returns the method that takes the product.
 */
const openProduct = (title: string, message: string) => (product: string) =>
  openPage(
    title,
    async () => {
      const model = globals.objectFactory.getDonationReward(product);
      const { PremiumItemPageView } = await import("#views/premium_shop/PremiumItemPageView");
      // redirectTo gives no view, so an unknown product draws no page of its own.
      return model ? new PremiumItemPageView(model) : redirectTo(PREMIUM);
    },
    message,
  );

/** Shops for real money, and the pages that belong to them. */
export const premiumShops = {
  showPremiumShop(tab?: string, place?: string): Promise<void> {
    return openShop({ tab, place });
  },

  showPremiumShopSearch(term: string): Promise<void> {
    return openShop({ term });
  },

  showPremiumItem: openProduct("View Premium Item", "Fetching item..."),
  /** Shows the product itself, because the store asks anyway whether the player really wants to pay. */
  showPremiumItemConfirm: openProduct("Purchase Item", "Checking..."),

  showMobileTest(): Promise<void> {
    return openPage("Mobile Test Shoppe", async () => {
      const [{ PremiumShopRewardTileContainerView }, { findByCategory, TEST }] = await Promise.all([
        import("#views/premium_shop/PremiumShopRewardTileContainerView"),
        import("#views/premium_shop/rewardLists"),
      ]);
      return new PremiumShopRewardTileContainerView([{ donation_rewards: findByCategory(TEST) }]);
    });
  },

  showKingsGiveAwayShop(): Promise<void> {
    return openPage("Premium Shoppe", async () => {
      const { PremiumShopKingsGiveawayView } = await import(
        "#views/premium_shop/PremiumShopKingsGiveawayView"
      );
      return new PremiumShopKingsGiveawayView({ model: getPlayer() });
    });
  },

  showLimitedPurchaseShop(): Promise<void> {
    return openPage("Limited Time Deals", async () => {
      const { PremiumShopLimitedPurchaseView } = await import(
        "#views/PremiumShopLimitedPurchaseView"
      );
      return new PremiumShopLimitedPurchaseView();
    });
  },

  showGoldenShield(): Promise<void> {
    // Doesn't use openPage, which would add the shoppes button and the velvet class.
    return openScreen({
      title: "Golden Shield",
      back: true,
      message: "loading...",
      view: async () => {
        const { GoldenShieldView } = await import("#views/GoldenShieldView");
        return new GoldenShieldView({ model: getPlayer() });
      },
    });
  },
};
