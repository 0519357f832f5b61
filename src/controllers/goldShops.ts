/*
 * Opens the shops, their categories and the pages of single items, and sells maps from afar. The
 * screens go through openShop, which takes the shelves from the shared `stock` or asks the server,
 * then hands listing and player to the function that builds the view. Pages of an item add a step,
 * openOffer, which looks up the item's terms in that listing. Since `stock` outlives a screen,
 * forgetStock has to be called when its listing may no longer hold. For players still in the
 * intro, some screens also log events or play lessons.
 */
import { buy } from "#actions/trade";
import { openScreen } from "#controllers/openScreen";
import { Client } from "#core/Client";
import { LimitedDonationRewards } from "#core/LimitedDonationRewards";
import { getPlayer } from "#core/player/getPlayer";
import { onPlayerLeft } from "#core/player/onPlayerLeft";
import { redirectTo } from "#core/screen/goTo";
import { WexholtEventTracker } from "#core/WexholtEventTracker";
import { globals } from "#globals";
import type { ItemModel } from "#models/ItemModel";
import {
  findTerms,
  getGoods,
  isShopEmpty,
  readListing,
  type ShopListingRecord,
} from "#models/ShopListing";
import { ShopOffer } from "#models/ShopOffer";
import type { UserModel } from "#models/UserModel";
import { showRewards } from "#ui/rewards";
import { showPopup } from "#ui/showPopup";
import type { View } from "#ui/View";
import {
  hasCaughtStrongMouse,
  hasCompletedIntro,
  hasPurchasedBait,
  hasPurchasedTrap,
} from "#utils/IntroV2Util";
import { itemHref } from "#utils/link";
import { getShopTitle, KINGS_CART, SHOPS, SUB_TRAPSMITH } from "#vars/shops";
import { isBaitWaiting, lessons } from "#views/intro_v2/lessons";
import { playLesson } from "#views/intro_v2/playLesson";
import { MessageQuantitySelectView } from "#views/MessageQuantitySelectView";
import type { ShopCategoryView } from "#views/ShopCategoryView";
import type { ShopView } from "#views/ShopView";
import { loadShopfront } from "#views/shopfronts/loadShopfront";

/** The King's inn. Its goods come by cart to every place. */
const KINGS_ARMS = "kings_arms";
/** Shops that are open in every place. */
const OPEN_EVERYWHERE = ["marketplace", "premiummobiletest"];

/** The last shelves that the server has told, with their place and version. */
let stock: { path: string; version: unknown; listing: ShopListingRecord } | undefined;

/**
 * Dropping the listing is enough to refresh it: the next openShop finds nothing known and sends a
 * request.
 */
const forgetStock = (): void => {
  stock = undefined;
};
// Neither the path nor the version names the player. Without this, another player in the same
// place could be shown the shelves fetched for the one who left.
onPlayerLeft(forgetStock);

/**
 * What a shop adds to the common options. Apart from `place`, `view` and `message`, which openShop
 * handles itself, the fields go on to openScreen and override the defaults there.
 */
interface ShopScreen {
  title: string;
  /** What the loader says when the shelves are known. */
  message?: string;
  /**
   * True when left out. An explicit false wins, as for the Shoppes, which have no way back.
   */
  back?: boolean;
  /** A place, if it isn't the player's own. */
  place?: string | false;
  /**
   * The listing may be an empty object, so a view has to cope with shelves that aren't there.
   */
  view: (listing: ShopListingRecord, user: UserModel) => Promise<View | undefined>;
  opened?: () => void;
}

/** Opens a shop. The server is asked once for each place, and again after a purchase. */
function openShop({ place, view, message, ...screen }: ShopScreen): Promise<void> {
  // The player is read once and serves both the path and the view. A `place` of false or undefined
  // means the player's own place; a named one is encoded, so that its characters can't break the
  // path.
  const user = getPlayer();
  const path = place
    ? `get/shop/${encodeURIComponent(place)}/all/isKingsCart`
    : `get/shop/${user.getPlaceType()}/all`;
  // Place and version must both match, and only the last listing is kept. With one version
  // throughout, going from place A to B and back to A therefore sends three requests, while
  // opening two shops in A sends one.
  const version = Client.getGameVersion();
  const known = stock?.path === path && stock.version === version ? stock.listing : undefined;
  return openScreen<ShopListingRecord | undefined>({
    back: true,
    navButton: "shoppes",
    isLocal: !place,
    ...screen,
    message: known ? message : "Fetching items...",
    request: known ? undefined : { path, read: readListing, is_recoverable: true },
    // Known shelves come first because no request was made for them and there is no reply. The
    // listing is stored before the view is built, so a view that calls forgetStock has the last
    // word.
    view: reply => {
      const listing = known ?? reply ?? {};
      stock = { path, version, listing };
      return view(listing, user);
    },
  });
}

/** Opens the page of an item. One that isn't sold here leads to the shops. */
function openOffer(
  title: string,
  id: string,
  isKingsCart: boolean,
  view: (offer: ShopOffer) => Promise<View>,
): Promise<void> {
  // The terms decide whether the page opens. An id that the object factory doesn't know gives no
  // item, hence no terms, and ends in the same redirect as an item that the shelves lack.
  return openShop({
    title,
    message: "Checking...",
    place: isKingsCart && KINGS_ARMS,
    view: async (listing, user) => {
      const item = globals.objectFactory.getItem(id);
      const terms = item && findTerms(listing, item);
      if (terms) return view(new ShopOffer(user, item, terms));
      // The listing that lacked the item may be out of date, so it is dropped before the player is
      // sent on; kept, it would be used again for the same place.
      forgetStock();
      return redirectTo("shops");
    },
  });
}

/**
 * Names the shops to leave out, as keys with null for a value. If `shops` has the keys a, b and
 * marketplace, and a alone has goods, the result is { b: null }: marketplace stays out of it even
 * when empty, because it is open everywhere.
 */
const listEmptyShops = (listing: ShopListingRecord, shops: object): Record<string, null> =>
  Object.fromEntries(
    Object.keys(shops)
      .filter(shop => !OPEN_EVERYWHERE.includes(shop) && isShopEmpty(listing, shop))
      .map(shop => [shop, null]),
  );

/** Shops for gold and for King's Credits. */
export const goldShops = {
  /** `(true)` and `(false, true)` both open the King's Cart. */
  showCategories(...kingsCart: boolean[]): Promise<void> {
    // The flag counts in whichever position it comes; without arguments it is false.
    const kingsCartMode = kingsCart.includes(true);
    LimitedDonationRewards.updateLastSeen();
    return openShop({
      title: kingsCartMode ? "King's Cart" : "Shoppes",
      back: kingsCartMode,
      place: kingsCartMode && KINGS_ARMS,
      // The shopfront is loaded only for the cart, and only once the listing is there.
      view: async (listing, user) =>
        makeCategoryView({
          user,
          suppress: listEmptyShops(listing, kingsCartMode ? KINGS_CART : SHOPS),
          kingsCartMode,
          front: kingsCartMode ? await loadShopfront("kingsCart") : undefined,
        }),
    });
  },

  showSubCategory(category: string): Promise<void> {
    return openShop({
      title: category === "trapsmith" ? "Trapsmith" : "Shoppes",
      // Empty shops are looked for among the trapsmith's own, not among all shops as in
      // showCategories.
      view: async (listing, user) =>
        makeCategoryView({
          user,
          suppress: listEmptyShops(listing, SUB_TRAPSMITH),
          category,
          front: await loadShopfront("trapsmith"),
        }),
      opened: () => noteTrapsmith(category),
    });
  },

  // Calls through `goldShops` and not `this`, so it still works when the method is handed on
  // without its object. The cart mode stays off.
  showCategory(shop: string): Promise<void> {
    return goldShops.showShop(shop);
  },

  showShop(shop: string, kingsCartMode = false): Promise<void> {
    return openShop({
      title: kingsCartMode ? "King's Cart" : getShopTitle(shop),
      place: kingsCartMode && KINGS_ARMS,
      // In cart mode the goods are still those of `shop`, but they come from the cart's listing
      // and stand behind the cart's front.
      view: async (listing, user) =>
        makeShopView({
          user,
          shop,
          goods: getGoods(listing, shop),
          kingsCartMode,
          front: await loadShopfront(kingsCartMode ? "kingsCart" : shop),
        }),
      // At most one of the two has something to do: noteTrapsmith ignores "bait".
      opened: () => {
        if (shop === "bait") askForBait();
        noteTrapsmith(shop);
      },
    });
  },

  /** Shows the maps of any place, which can be bought from afar. */
  showCartographer(place: string): Promise<void> {
    // A named place makes openShop use the same kind of path as the King's Cart, though the view
    // isn't put into cart mode.
    return openShop({
      title: "Cartographer",
      place,
      view: async (listing, user) =>
        makeShopView({
          user,
          shop: "map_piece",
          goods: getGoods(listing, "map_piece"),
          front: await loadShopfront("map_piece"),
          // The place goes along with the offer, because the purchase has to name it: the player
          // may be somewhere else.
          buy: offer => askHowManyMaps(offer, place),
        }),
    });
  },

  showItem(id: string, kingsCartMode = false): Promise<void> {
    return openOffer("View Item", id, kingsCartMode, async offer => {
      const { ItemPurchaseDetailedView } = await import(
        "#views/item_purchase/ItemPurchaseDetailedView"
      );
      return new ItemPurchaseDetailedView(offer, kingsCartMode);
    });
  },

  showItemConfirm(id: string, action: string, kingsCartMode = false): Promise<void> {
    // Any action other than "sell" opens the page as a purchase.
    const isSale = action === "sell";
    return openOffer(isSale ? "Sell Item" : "Buy Item", id, kingsCartMode, async offer => {
      const { ItemPurchaseConfirmView } = await import(
        "#views/item_purchase/ItemPurchaseConfirmView"
      );
      // The purchase must name the place whose shelves gave the terms; undefined stands for the
      // player's own.
      const location = kingsCartMode ? KINGS_ARMS : undefined;
      // A transaction can change what the shelves hold, so the next shop has to ask again. What
      // `on` returns serves as the view.
      return new ItemPurchaseConfirmView({ offer, isSale, location }).on(
        "transaction_complete",
        forgetStock,
      );
    });
  },
};

/**
 * The type of the options comes from the view's constructor through a type-only import, so they
 * stay in step without loading the view's code before it is needed.
 */
const makeCategoryView = async (
  options: ConstructorParameters<typeof ShopCategoryView>[0],
): Promise<View> => new (await import("#views/ShopCategoryView")).ShopCategoryView(options);

const makeShopView = async (options: ConstructorParameters<typeof ShopView>[0]): Promise<View> =>
  new (await import("#views/ShopView")).ShopView(options);

/**
 * Concerns only players in the intro who have no bait. The event is logged as long as none has
 * been purchased; the lesson depends on whether bait already waits for them.
 */
function askForBait(): void {
  if (hasCompletedIntro() || getPlayer().hasBait()) return;
  if (!hasPurchasedBait()) WexholtEventTracker.logEvent("click_cheese_shoppe");
  playLesson(isBaitWaiting(getPlayer()) ? lessons.baitBought : lessons.baitWanted);
}

/** Notes that a new player has found the way to their first real trap, which is then to be tried. */
function noteTrapsmith(shop: string): void {
  // Other shops and players past the intro end here. The rest fall into three stages: no trap
  // purchased logs the event, a purchased trap without a strong mouse caught plays the lesson, and
  // with both nothing happens.
  if (!["trapsmith", "weapon"].includes(shop) || hasCompletedIntro()) return;
  if (!hasPurchasedTrap()) WexholtEventTracker.logEvent("click_trapsmith");
  else if (!hasCaughtStrongMouse()) playLesson(lessons.trapBought);
}

/**
 * Lets the player choose a number first; nothing is bought until the popup calls back with it. The
 * price comes from the offer's terms, so it is the one listed for the chosen place.
 */
function askHowManyMaps({ item, terms }: ShopOffer, location: string): void {
  const itemID = item.get("item_id");
  showPopup(
    new MessageQuantitySelectView({
      itemID,
      howManyPromptAction: "buy",
      confirmButtonAction: "Buy",
      preSetButtonNumbers: [1, 5, 10, 15],
      showMaxButton: true,
      gold_cost: terms.cost,
      item_cost: terms.item_costs,
      callback: quantity => buyMap(item, quantity, location),
    }),
  );
}

/**
 * Buys at the given place and, on success, shows the maps with the quantity that was asked for and
 * a button that leads to the item.
 */
function buyMap(item: ItemModel, quantity: number, location: string): void {
  const id = item.get("item_id");
  buy(id, quantity, {
    data: { location },
    is_recoverable: true,
    success: () =>
      showRewards("You purchased:", [[id, quantity]], {
        extraButtons: [
          {
            buttonText: "View",
            buttonClassName: "green medium fluid",
            buttonHref: itemHref(id),
          },
        ],
      }),
  });
}
