import { globals } from "#globals";
import { readWeaponTeaser } from "#models/locationStats/queso_geyser";
import type { ShopListingEntry } from "#models/ShopListing";
import { ShopOffer } from "#models/ShopOffer";
import type { UserModel } from "#models/UserModel";
import { type OfferRow, offerRow, teaserRow } from "#templates/views/item_purchase/offerRow";
import { shopPage } from "#templates/views/ShopView";
import type { Shopfront } from "#templates/views/shopfronts/shopfront";
import { LongListView } from "#ui/LongListView";
import { hasArrivedInDuvidaz, hasCompletedIntro } from "#utils/IntroV2Util";
import { optional, record } from "#utils/read";
import { KINGS_CART, SHOPS, SUB_TRAPSMITH } from "#vars/shops";
import { buyStarter, countStarters } from "#views/item_purchase/buyStarter";
import { kingsCartWords, showKingsCartTip } from "#views/shopfronts/kingsCart";

interface Options {
  user: UserModel;
  /** A key of `SHOPS` or `SUB_TRAPSMITH`. */
  shop: string;
  /** Item type → price and conditions. */
  goods: Readonly<Record<string, ShopListingEntry>>;
  kingsCartMode?: boolean;
  front: Shopfront | undefined;
  /** Buys an item. Default: the item has a page, and its button leads to the purchase. */
  buy?: (offer: ShopOffer) => void;
}

/** The only goods that a new player finds before they reach the town. */
const STARTERS: Record<string, string | undefined> = {
  bait: "cheddar_cheese",
  weapon: "500_pound_spiked_crusher_weapon",
};

/** A shop that sells this sends the player to the market for better cheese. */
const MARKET_SIGN = "brie_cheese";

const readPlace = record({ dragon_slayer_teaser: optional(readWeaponTeaser) });

/** The goods of one shop. */
export class ShopView extends LongListView {
  protected override taps = {
    ".helpButton": showKingsCartTip,
    ".buyOnboardingButton": () => {
      if (this.starter) buyStarter(this.starter);
    },
    ".pictureRow[data-id]": ({ dataset }: HTMLElement) => {
      const offer = this.offers.find(({ id }) => String(id) === dataset.id);
      if (offer) this.options.buy?.(offer);
    },
  };
  private readonly offers: readonly ShopOffer[];
  private readonly starter: ShopOffer | undefined;

  constructor(private readonly options: Options) {
    super("screen shopView", {}, ".pictureRow");
    const { user, shop, goods } = options;
    this.offers = Object.entries(goods).flatMap(([type, terms]) => {
      const item = globals.objectFactory.getItem(type);
      return item && terms ? new ShopOffer(user, item, terms) : [];
    });
    // Only the phone with which the player has travelled there knows of the arrival.
    if (!hasCompletedIntro() && !hasArrivedInDuvidaz())
      this.starter = this.offers.find(({ item }) => item.get("type") === STARTERS[shop]);
    this.listenTo(user, "change:gold", this.redraw);
    this.listenTo(user.getInventory(), "update", this.redraw);
  }

  protected override getNumRows(): number {
    return this.offers.length;
  }

  protected override content() {
    const { user, shop, kingsCartMode, front } = this.options;
    const place = user.getEnvironment();
    const { dragon_slayer_teaser: teaser } = user.read("location_stats", readPlace);
    const offers = this.starter ? [this.starter] : this.offers.slice(0, this.numDrawn);
    return shopPage({
      // An empty counter has no shopkeeper.
      front: front &&
        offers.length > 0 && {
          ...front,
          shop: kingsCartMode ? "kingsCart" : shop,
          words: kingsCartMode
            ? kingsCartWords(user)
            : (SHOPS[shop] ?? SUB_TRAPSMITH[shop])?.description,
        },
      title: kingsCartMode ? KINGS_CART[shop]?.name : undefined,
      rows: offers.map(offer => offerRow(offer, this.getWayOf(offer))),
      place: place?.get("name"),
      teaser:
        shop === "weapon" && teaser && offers.length > 0 ? teaserRow(user, teaser) : undefined,
      hasMarketSign: this.offers.some(({ item }) => item.get("type") === MARKET_SIGN),
    });
  }

  /** What a tap on an offer's row and one on its button do. */
  private getWayOf(offer: ShopOffer): OfferRow {
    const { kingsCartMode, buy } = this.options;
    if (offer === this.starter) {
      const text = offer.item.isBait() ? `Buy ${countStarters(offer)}` : "Buy";
      return { button: { text, class_name: "buyOnboardingButton" } };
    }
    if (buy) return { data: { id: offer.id }, button: { text: "Buy" } };
    const href = offer.getAddress(kingsCartMode);
    return { href, button: { text: "Buy", href: `${href}/purchase` } };
  }
}
