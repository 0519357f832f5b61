/*
 * Opens the marketplace with its tabs, the trade history and two pickers for finding an item. The
 * marketplace view gets a function for loading a tab, which fetches that tab's data and returns
 * its view, or undefined without an answer. From the pickers, an item leads either to an order's
 * form or to a popup about its worth. Requests for tabs and history share one explanation of why
 * the market may be closed.
 */
import { openPicker } from "#controllers/openPicker";
import { openScreen } from "#controllers/openScreen";
import { getPlayer } from "#core/player/getPlayer";
import { type ErrorRecord, RESTClient } from "#core/RESTClient";
import { askHere } from "#core/screen/currentScreen";
import { goTo } from "#core/screen/goTo";
import { closeThen, showBox } from "#core/screen/showBox";
import { globals } from "#globals";
import {
  readMarketplaceHistory,
  readMarketplaceHome,
  readMarketplaceListing,
  readSuggestedItems,
  readUserListings,
  type SuggestedItems,
} from "#models/MarketplaceReplies";
import { explainRestriction } from "#ui/restriction";
import type { View } from "#ui/View";
import type { MarketplaceTab } from "#views/MarketplaceView";

/** Milliseconds. */
const LIST_TIMEOUT = 30_000;

export const MarketplaceController = {
  /** `itemId`: the item that the tabs "buy" and "sell" are about. */
  showMarketplace(tabName?: string, itemId?: string): Promise<void> {
    return openScreen({
      title: "Marketplace",
      back: true,
      view: async () => {
        const { MarketplaceView } = await import("#views/MarketplaceView");
        return new MarketplaceView({
          tabName,
          // The item from the address stays the same for the whole screen, whichever tab is
          // loaded.
          load: (tab, rotate) => loadTab(tab, itemId, rotate),
        });
      },
    });
  },

  showMarketplaceHistory(): Promise<void> {
    return openScreen({
      title: "Marketplace History",
      back: true,
      request: {
        path: "get/marketplaceuserhistory/",
        read: readMarketplaceHistory,
        is_recoverable: true,
        error: explainClosedMarket,
      },
      view: async reply => {
        const { MarketplaceHistoryView } = await import(
          "#views/marketplace/MarketplaceHistoryView"
        );
        return new MarketplaceHistoryView(reply);
      },
    });
  },

  /** `action`: "buy" and "sell" lead to the order's form, without one an item tells what it is worth. */
  showSearchableItemList(action?: string): Promise<void> {
    const inventory = getPlayer().getInventory();
    return openPicker({
      title: "Marketplace",
      message: "Fetching item list...",
      display_limit: 100,
      hasMarkup: true,
      // Rows are made from all tradable items, not just those the player owns.
      rows: () =>
        globals.objectFactory.getTradableItems().flatMap(item => {
          const ident = item.get("item_id");
          // A count of 0 becomes undefined, so the row carries no quantity. When selling, such an
          // item is left out, because there is nothing to sell.
          const quantity = inventory.getNumOfItem(ident) || undefined;
          if (action === "sell" && !quantity) return [];
          return { key: item.get("name"), ident, thumbnail: item.get("thumbnail"), quantity };
        }),
      // Without an action the player stays here and sees a popup; otherwise the address becomes,
      // for example, "marketplace/buy/" and the item's id.
      callback: id => {
        if (!action) showPrices(id);
        else goTo(`marketplace/${action}/${id}`);
      },
    });
  },

  async showSuggestedItems(): Promise<void> {
    // The template must be loaded before the picker opens, because the function that draws a row
    // can't wait for it.
    const { marketSearchRow } = await import("#templates/views/marketplace/marketRow");
    return openPicker({
      title: "Marketplace",
      message: "Fetching suggested items...",
      request: {
        path: "get/marketplacesuggesteditems/",
        read: readSuggestedItems,
        is_recoverable: true,
      },
      hasMarkup: true,
      // The server sends ids and a table of average prices by id. Ids that the object factory
      // doesn't know are skipped, so the list may be shorter than the answer.
      rows: ({ suggested_items, average_prices }: SuggestedItems) =>
        suggested_items.flatMap(ident => {
          const item = globals.objectFactory.getItem(ident);
          return item ? { key: item.get("name"), ident, item, price: average_prices[ident] } : [];
        }),
      template: ({ item, price, index }) => marketSearchRow(item.attributes, price, index),
      callback: showPrices,
    });
  },
};

/**
 * An id without a known item shows nothing.
 */
async function showPrices(id: number): Promise<void> {
  const item = globals.objectFactory.getItem(id);
  const { showItemInfo } = await import("#views/marketplace/MarketplaceItemInfoPopupView");
  if (item) showItemInfo(item);
}

/**
 * Fetches what one tab needs and builds its view. `rotate` is handed on to the order's view, which
 * calls it with the name of a tab.
 */
async function loadTab(
  tab: MarketplaceTab,
  itemId: string | undefined,
  rotate: (tab: string) => void,
): Promise<View | undefined> {
  // The player's own listings concern no single item, so this tab is dealt with before the item is
  // looked up.
  if (tab === "mylist") {
    const listings = await ask("get/marketplaceuserlisting", {
      read: readUserListings,
      timeout: LIST_TIMEOUT,
    });
    if (!listings) return undefined;
    const { MarketplaceMyListView } = await import("#views/marketplace/MarketplaceMyListView");
    return new MarketplaceMyListView({ listings });
  }
  const item = tab === "home" ? undefined : globals.objectFactory.getItem(itemId);
  // The tabs for buying and selling need an item. If none is found, they show the home tab's
  // content instead. Below this block the item is certain, and the tab is one that has an order
  // side.
  if (tab === "home" || !item) {
    const model = await ask("get/marketplacehome/", { read: readMarketplaceHome });
    if (!model) return undefined;
    const { MarketplaceHomeView } = await import("#views/marketplace/MarketplaceHomeView");
    return new MarketplaceHomeView({ model });
  }
  const { orderSides } = await import("#views/marketplace/orderSides");
  const side = orderSides[tab];
  // The side of the order decides which listings are requested, so one path serves both buying and
  // selling.
  const model = await ask(`get/marketplacelisting/${item.get("item_id")}`, {
    read: readMarketplaceListing,
    data: { listing_type: side.offers, app_store: globals.purchaseManager.appStore },
  });
  if (!model) return undefined;
  const { MarketplaceOrderView } = await import("#views/marketplace/MarketplaceOrderView");
  return new MarketplaceOrderView({ side, model, item_model: item }).on("rotate", rotate);
}

/**
 * The caller's options are spread first, so a timeout is kept, but the last two settings hold for
 * every tab and can't be overridden.
 */
const ask: typeof askHere = (path, options) =>
  askHere(path, { ...options, is_recoverable: true, error: explainClosedMarket });

/** Tells the player why the market is closed. Returns false if the failure has another reason. */
function explainClosedMarket(record: ErrorRecord): boolean {
  const title = "Marketplace Unavailable";
  const text = "You are currently restricted from accessing the Marketplace.";
  // A restriction of the player is checked first and brings its own message; only then is the
  // market itself considered.
  if (explainRestriction(title, text)(record)) return true;
  // False hands any other failure back to the caller, so it mustn't become true without a message
  // to the player.
  if (!RESTClient.isFeatureUnavailable(record)) return false;
  // The button closes the box before it leads to the camp.
  showBox(title, "The Marketplace is currently unavailable", {
    buttonText: "Back to Camp",
    buttonCallback: closeThen(() => goTo("camp")),
  });
  return true;
}
