import { look, SHOPS, type ShopKey } from "#models/locationStats/desert_city";
import { brokenShop, market, type Shop } from "#templates/views/environment_stat/MuridaeMarketView";
import { HeadsUpDisplayView, noRecord } from "#views/environment_stat/HeadsUpDisplayView";

/** A market with five ruined shops, which the player builds up again. */
export class MuridaeMarketView extends HeadsUpDisplayView {
  protected override readStats = noRecord;
  protected override taps = {
    ".shopRow.destroyed": ({ dataset }: HTMLElement) => this.show(dataset.shop as ShopKey),
    ".homeButton": () => this.show(undefined),
    ".rebuildButton": ({ dataset }: HTMLElement) => {
      const { stat_item } = SHOPS[dataset.shop as ShopKey];
      this.postActionQuest("rebuild", "desert_city", {
        data: { stat_item },
        message: "Rebuilding...",
        refusal: "Couldn't rebuild",
        refusalText: "Check your inventory, then try again.",
        proof: () => this.owned(stat_item).quantity > 0,
      });
    },
  };
  /** The shop that the player looks at; undefined: all of them. */
  private shown: ShopKey | undefined;

  /** Draws the market, and shows all shops again. */
  override render(): this {
    this.shown = undefined;
    return super.render();
  }

  protected override content() {
    const shops = (Object.keys(SHOPS) as ShopKey[]).map(key => this.getShop(key));
    const shown = shops.find(({ key }) => key === this.shown);
    const seen = look(this.stats, this.model);
    return shown ? brokenShop(seen, shown) : market(seen, shops);
  }

  private show(key: ShopKey | undefined): void {
    this.shown = key;
    super.render();
    // On a small phone the list may be scrolled past the shop.
    this.element.querySelector(".shopHead")?.scrollIntoView({ block: "nearest" });
  }

  private getShop(key: ShopKey): Shop {
    const { stat_item, shop_name, requirements } = SHOPS[key];
    return {
      key,
      name: shop_name,
      isRebuilt: this.owned(stat_item).quantity > 0,
      materials: Object.entries(requirements).map(([type, needed]) => ({
        ...this.owned(type),
        needed,
      })),
    };
  }
}
