/*
 * Keeps one order's card in step with its model and lets the player collect from the order or stop
 * it. A tap opens a question, a yes sends the action, and the answer is written to the model. The
 * model's change event then draws the card again and, once the order is settled, starts its
 * closing. The code that sends and reloads therefore never draws anything itself.
 */
import { RESTClient } from "#core/RESTClient";
import { runAction } from "#core/server/runAction";
import { globals } from "#globals";
import type { ItemModel } from "#models/ItemModel";
import type { ListingModel } from "#models/ListingModel";
import { readSettledListing, readUserListings } from "#models/MarketplaceReplies";
import { listing, settlement } from "#templates/views/marketplace/MarketplaceListingView";
import { ask } from "#ui/ask";
import { View } from "#ui/View";
import { showItemInfo } from "#views/marketplace/MarketplaceItemInfoPopupView";
import { showRefusal } from "#views/marketplace/showRefusal";

/** Milliseconds in which a settled order closes. */
const COLLAPSE = 2000;

/** An order with its progress, and a button to collect. It closes when the order is settled. */
export class MarketplaceListingView extends View<{ settled: [] }> {
  protected override taps = {
    ".collectButton": () => this.confirm("claim"),
    ".cancelButton": () => this.confirm("close"),
    ".itemPicture": () => this.item && showItemInfo(this.item),
  };
  /**
   * May be missing when the factory doesn't know the item. The card is then drawn from an empty
   * record, and a tap on the picture does nothing.
   */
  private readonly item: ItemModel | undefined;

  constructor(private readonly options: { model: ListingModel }) {
    super("marketplaceListingView card");
    const { model } = options;
    this.item = globals.objectFactory.getItem(model.get("item_id"));
    // Answers to an action and reloaded data both arrive here. Drawing comes first, so the card
    // shows its final state, without a button, while it closes.
    this.listenTo(model, "change", () => {
      this.render();
      if (model.isSettled()) this.collapse();
    });
  }

  protected override content() {
    return listing(this.options.model, this.item?.attributes ?? {});
  }

  /**
   * The summary is worked out when the question opens, and nothing is sent before the player
   * agrees.
   */
  private confirm(action: "claim" | "close"): void {
    const { model } = this.options;
    const isClosing = action === "close";
    const order = model.isBuying() ? "Buy" : "Sell";
    ask(
      isClosing ? `Stop ${order} Order` : "You are collecting",
      settlement(model, this.item?.attributes ?? {}, isClosing),
      { yes: isClosing ? "Stop Order" : "Collect" },
      () => this.settle(action),
    );
  }

  private settle(action: "claim" | "close"): void {
    const { model } = this.options;
    runAction("action/marketplacelisting/", {
      read: readSettledListing,
      data: { action, listing_id: model.get("listing_id") },
      message: action === "close" ? "Closing..." : "Collecting...",
      success: reply => model.set(reply.listing),
      // Judges the action by the order's state on the server: stopping has worked if the order is
      // settled, and collecting if nothing is left to collect. If the order can't be fetched, the
      // result is undefined and proves nothing.
      proof: async () => {
        const now = await this.reload();
        return now && (action === "close" ? now.isSettled() : now.getCollectable() === 0);
      },
      failed: showRefusal,
      reload: () => this.reload(),
    });
  }

  /**
   * Fetches the order again: the answer may have been lost, and not what it told. A settled order is in no
   * list any more.
   */
  private async reload(): Promise<ListingModel | undefined> {
    const { model } = this.options;
    const listings = await RESTClient.post("get/marketplaceuserlisting", {
      read: readUserListings,
      error: () => {},
    }).reply;
    // This must come before the search. Otherwise a failed request would look like a list without
    // the order, and the order would be taken for settled.
    if (!listings) return undefined;
    const listing = listings.find(({ listing_id }) => listing_id === model.get("listing_id"));
    // An order that is missing from a list that did arrive is written as inactive with nothing
    // held in escrow. Setting this also sets off the listener in the constructor.
    model.set(listing ?? { is_active: false, gold_escrow: 0, item_escrow: 0 });
    return model;
  }

  private collapse(): void {
    // Listeners hear of the settling at once, while the card itself stays for another 2 seconds
    // under its `settled` class before it is closed.
    this.trigger("settled");
    this.element.classList.add("settled");
    this.later(COLLAPSE, () => this.close());
  }
}
