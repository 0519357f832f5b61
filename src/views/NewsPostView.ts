import { Client } from "#core/Client";
import { globals } from "#globals";
import type { NewsPostRecord } from "#models/NewsPostRecord";
import { newsPost } from "#templates/views/NewsPostView";
import { View } from "#ui/View";
import { findEnvironmentImage } from "#vars/environmentImages";
import { showPremiumItem } from "#views/MessagePremiumItemView";

export class NewsPostView extends View {
  protected override taps = { ".newsBody .donationButton": this.onDonationButtonClicked };

  constructor(private readonly options: { model: NewsPostRecord }) {
    super("newsPostView screen");
  }

  protected override content() {
    return newsPost(this.options.model);
  }

  override render(): this {
    super.render();
    // A wide table scrolls sideways. With a place in the tab order it does so by the keys as well.
    for (const table of this.element.querySelectorAll("table")) table.tabIndex = 0;
    for (const place of this.element.querySelectorAll<HTMLElement>(".newsBody .environmentImage")) {
      const image = findEnvironmentImage(place.classList);
      if (image) place.style.backgroundImage = `url("${image}")`;
    }
    return this;
  }

  /** Buys the product in the post, which names it once for each store. */
  private onDonationButtonClicked({ dataset }: HTMLElement, tap: Event): void {
    tap.preventDefault();
    const { typeIos, typeAndroid, type } = dataset;
    const isApple = Client.isiOS() || !Client.isNative();
    const sku = isApple ? typeIos : Client.isAndroid() ? typeAndroid : type;
    const product = globals.objectFactory.getDonationRewardByExternalSKU(sku ?? "");
    if (product) showPremiumItem(product);
  }
}
