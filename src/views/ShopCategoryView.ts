/*
 * Lists the shops of a place as doors, in one of three forms: the King's Cart, the counters of the
 * trapsmith, or the whole street. getDoors turns a table of shops into doors for each form and
 * closes those named in options.suppress. During the intro the street is shorter, and onDOM points
 * an arrow at the door that the player needs next. A change in the inventory draws the page again.
 */
import { Dispatcher } from "#core/Dispatcher";
import { WexholtEventTracker } from "#core/WexholtEventTracker";
import type { UserModel } from "#models/UserModel";
import { type Door, shopCategory } from "#templates/views/ShopCategoryView";
import type { Shopfront } from "#templates/views/shopfronts/shopfront";
import { View } from "#ui/View";
import {
  hasCompletedIntro,
  hasEncounteredStrongMouse,
  hasPurchasedBait,
  hasPurchasedTrap,
} from "#utils/IntroV2Util";
import { KINGS_CART, SHOPS, SUB_TRAPSMITH } from "#vars/shops";
import { ShopOffersView } from "#views/premium_shop/ShopOffersView";
import { kingsCartWords, showKingsCartTip } from "#views/shopfronts/kingsCart";

interface Options {
  user: UserModel;
  /** Shops that have nothing here, each with the reason; null for the usual one. */
  suppress: Readonly<Record<string, string | null>>;
  kingsCartMode?: boolean;
  /** Set to show the counters of the trapsmith. */
  category?: string;
  /** The shopkeeper, if the player is inside already. */
  front?: Shopfront | undefined;
}

/** The power of a training trap, and the gold for a better one. */
const TRAINING_POWER = 250;
const TRAP_GOLD = 3000;

const PREMIUM_SHOP: Door = {
  shop: "premium",
  name: "Premium Shoppe",
  description: "Empower your hunt with these special items.",
  href: "#/shops/premium",
};
const CART: Door = {
  shop: "kingsCart",
  name: "King's Cart",
  description: "Trade in your King's Credits here for helpful quest items!",
  href: "#/kingscart",
};

/** The shops of the place. */
export class ShopCategoryView extends View {
  protected override taps = { ".helpButton": showKingsCartTip };

  /**
   * Rendered once in the constructor; content places the same element again at each drawing of the
   * full street.
   */
  private readonly offers: View;

  constructor(private readonly options: Options) {
    super("screen shopCategoryView");
    this.offers = this.addChild(new ShopOffersView(options)).render();
    this.listenTo(options.user.getInventory(), "update", this.redraw);
  }

  protected override content() {
    const { user, kingsCartMode, category, front } = this.options;
    // Tested before category, so the cart wins if both are set.
    if (kingsCartMode)
      return shopCategory({
        front: front && { ...front, shop: "kingsCart", words: kingsCartWords(user) },
        // Shops without goods on the cart are left out.
        doors: this.getDoors(KINGS_CART, "#/kingscart").filter(({ href }) => href),
      });
    if (category !== undefined)
      return shopCategory({
        front: front && { ...front, shop: "trapsmith", words: SHOPS.trapsmith?.description },
        doors: this.getDoors(SUB_TRAPSMITH),
      });
    // The test shop is listed just for users whose access is above 0.
    const doors = this.getDoors(SHOPS).filter(
      ({ shop }) => shop !== "premiummobiletest" || user.getUserAccess() > 0,
    );
    // A player still in the intro sees the plain doors, without the premium shop, the offers or
    // the cart.
    if (!hasCompletedIntro()) return shopCategory({ doors });
    return [
      shopCategory({ doors: [PREMIUM_SHOP] }),
      this.offers.element,
      shopCategory({ doors: [...doors, CART] }),
    ];
  }

  private getDoors(shops: typeof SHOPS, address = "#/shops"): Door[] {
    return Object.entries(shops).flatMap(([shop, texts]) => {
      if (!texts) return [];
      const { name, description, href = `${address}/${shop}` } = texts;
      // A missing key and null differ here: undefined means the shop is open, null means closed
      // with the usual words. With { bait: null }, bait gets no href and reads "Not available in
      // this location", while weapon keeps its link.
      const reason = this.options.suppress[shop];
      // A redirected trapsmith keeps its own key and name, and just the address changes, so its
      // sign and the arrow's selector still fit.
      return reason === undefined
        ? { shop, name, description, href: isWeaponWanted(shop) ? "#/shops/weapon" : href }
        : { shop, name, description: reason ?? "Not available in this location" };
    });
  }

  protected override onDOM(): void {
    const { user, category, kingsCartMode } = this.options;
    // The arrows belong to the intro's street; the cart and the trapsmith's counters don't get
    // one.
    if (hasCompletedIntro() || category !== undefined || kingsCartMode) return;
    const weapon = user.getTrap().getWeapon();
    // The order sets the priority: a first purchase of bait, then a better trap, then bait that
    // has run out. With bait bought, no trap bought, a weapon of power 250 and 3000 gold, the
    // arrow goes to the trapsmith; with 2999 gold it goes to bait, and then only if none is left.
    if (!hasPurchasedBait()) {
      WexholtEventTracker.logEvent("click_shop_restock_bait");
      pointAt("bait");
    } else if (
      !hasPurchasedTrap() &&
      weapon &&
      weapon.getStat("power") <= TRAINING_POWER &&
      user.get("gold") >= TRAP_GOLD
    )
      pointAt("trapsmith");
    else if (!user.getInventory().hasAnyOfClassification("bait")) pointAt("bait");
  }
}

/** Whether to point at the weapons: a player who was beaten by the Steel Mouse goes straight to them. */
const isWeaponWanted = (shop: string): boolean =>
  shop === "trapsmith" && hasEncounteredStrongMouse() && !hasPurchasedTrap();

/**
 * The selector relies on the classes that shopCategory gives a door, such as "shopDoor bait", so a
 * renamed class must change here too.
 */
function pointAt(shop: string): void {
  // Comes first, so that an arrow from an earlier call doesn't stay beside the new one.
  Dispatcher.trigger("ui.removeGuideArrows");
  Dispatcher.trigger("ui.showGuideArrow", {
    angle: "360deg",
    at: `.shopDoor.${shop}`,
    isAnimated: false,
  });
}
