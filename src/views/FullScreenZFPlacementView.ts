/*
 * Lays an offer's picture over the screen and carries out what its placement asks for when it is
 * tapped. Taps on the picture count only once the timer begun in `onDOM` has run out, while the
 * closing button works at once.
 */
import { buyReward } from "#actions/buyReward";
import { Client } from "#core/Client";
import { goTo } from "#core/screen/goTo";
import { showUnavailable } from "#core/store/purchaseResults";
import { globals } from "#globals";
import { fullScreenZFPlacement } from "#templates/views/FullScreenZFPlacementView";
import { View } from "#ui/View";
import type { PlacementRecord } from "#utils/FullScreenZFPlacementUtil";

/** Milliseconds in which taps are ignored: they were meant for the screen below. */
const DEAF_MSECS = 1000;

/** An offer as a picture over the whole screen. */
export class FullScreenZFPlacementView extends View {
  private isReady = false;
  protected override taps = {
    ".closeButton": () => this.close(),
    ".placement": () => {
      if (!this.isReady) return;
      this.follow(this.options.placement);
      this.close();
    },
  };

  constructor(private readonly options: { placement: PlacementRecord; picture: string }) {
    super("fullScreenZFPlacementView overlay");
  }

  protected override content() {
    return fullScreenZFPlacement(this.options.picture);
  }

  protected override onDOM(): void {
    this.later(DEAF_MSECS, () => {
      this.isReady = true;
    });
  }

  /**
   * Takes the first target that applies: link, reward, notice, callback, then the store's page. A
   * placement with both `href` and a SKU therefore only follows the link.
   */
  private follow(placement: PlacementRecord): void {
    const { href, iappromotion, sku_google, sku_ios, callback, app_store } = placement;
    // `iappromotion` goes before the platform's own SKU. If no reward is found for it, a placement
    // that names a SKU for either store ends in the notice.
    const reward = globals.objectFactory.getDonationReward(
      iappromotion || (Client.isAndroid() ? sku_google : sku_ios),
    );
    if (href) goTo(href);
    else if (reward) buyReward(reward);
    else if (sku_google || sku_ios) showUnavailable();
    else if (callback) callback();
    else if (app_store === 1)
      window.open(
        Client.isiOS() ? globals.iOsAppStoreLink : globals.googlePlayStoreLink,
        "_system",
      );
  }
}
