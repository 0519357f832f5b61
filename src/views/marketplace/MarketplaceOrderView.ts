/*
 * Takes an order from typing to the posted listing. Each input goes through onInput(), which
 * replaces the order and renders; placeOrder() completes the buyers' price, looks for a mistake
 * and asks the player, and postOrder() sends the order once confirmed. The order and the number of
 * listings are the state that these steps share: content() draws from both, and hasNewListing()
 * compares the number with the server's. The side object supplies the texts, limits and
 * comparisons that differ between buying and selling.
 */
import { getPlayer } from "#core/player/getPlayer";
import { goTo } from "#core/screen/goTo";
import { showBox } from "#core/screen/showBox";
import { lookUp } from "#core/server/lookUp";
import { runAction } from "#core/server/runAction";
import { globals } from "#globals";
import type { ItemModel } from "#models/ItemModel";
import { ListingModel } from "#models/ListingModel";
import { type MarketplaceListingReply, readMarketplaceListing } from "#models/MarketplaceReplies";
import { UserModel } from "#models/UserModel";
import { confirmOrder, orderForm } from "#templates/views/marketplace/MarketplaceOrderView";
import { ask } from "#ui/ask";
import { showPopup } from "#ui/showPopup";
import { View } from "#ui/View";
import { numberFormat } from "#utils/MathUtil";
import { plainText } from "#utils/markup";
import { MarketplaceFullListingPopupView } from "#views/marketplace/MarketplaceFullListingPopupView";
import { showItemInfo } from "#views/marketplace/MarketplaceItemInfoPopupView";
import { type OrderSide, withoutTariff, withTariff } from "#views/marketplace/orderSides";
import { showRefusal } from "#views/marketplace/showRefusal";
import { PremiumShopUpsellView } from "#views/premium_shop/PremiumShopUpsellView";

interface Options {
  side: OrderSide;
  model: MarketplaceListingReply;
  item_model: ItemModel;
}

/** `price` is the player's own, `buyersPrice` what the other side pays for it. */
export type FieldName = "quantity" | "price" | "buyersPrice";

/**
 * Shared by every reset, so it must not be changed in place; onInput() copies the order before it
 * writes to it.
 */
const NO_ORDER = { quantity: 0, price: 0, buyersPrice: 0 };

/** The form for an order: an item, its number and its price. */
export class MarketplaceOrderView extends View<{ rotate: [tab: string] }> {
  private readonly user = getPlayer();
  private order: Record<FieldName, number> = NO_ORDER;
  /** The name of the field in which the player types: it shows digits alone. */
  private focused: string | undefined;
  /**
   * Starts with the server's number and grows by one with each order placed here. It decides
   * whether the slots are full and serves as the baseline for hasNewListing().
   */
  private numListings: number;
  private readonly numSlots: number;

  /**
   * Made once and placed again in each drawing, so the child view outlives the redraws.
   */
  private readonly upsell: View;
  protected override taps = {
    ".placeButton": () => this.placeOrder(),
    ".slotsFull": () => this.onSlotsFullTapped(),
    ".itemPicture": () => showItemInfo(this.options.item_model, { hide_button: true }),
  };
  protected override inputs = { input: this.onInput };

  constructor(private readonly options: Options) {
    super(`screen marketplaceOrderView ${options.side.type}`);
    const { num_user_listing, num_marketplace_slots, donation_rewards } = options.model;
    this.numListings = num_user_listing;
    this.numSlots = num_marketplace_slots;
    this.upsell = this.addChild(new PremiumShopUpsellView({ item_ids: donation_rewards })).render();
    this.listenTo(this.user, "change:gold", this.redraw);
    this.listenTo(this.user.getInventory(), "update", this.redraw);
    // These two events bubble, unlike focus and blur, so one listener on the element covers all
    // fields. When the player moves between fields, focusout comes first and focusin then sets the
    // new name.
    for (const name of ["focusin", "focusout"])
      this.listenToPage(this.element, name, ({ target }) => {
        this.focused = name === "focusin" ? (target as HTMLInputElement).name : undefined;
        this.redraw();
      });
  }

  protected override content() {
    const { side, model, item_model } = this.options;
    const owned = this.user.getInventory().getNumOfItem(item_model.get("item_id"));
    // Checked anew in each drawing, so a change of gold or inventory can enable or disable the
    // button while the form is open.
    const isShort = side.isShort(this.order, { gold: this.user.get("gold"), owned });
    const form = orderForm({
      side,
      averagePrice: model.average_price,
      offers: model.top_3_listing,
      rest: model.sum_listing,
      item: item_model.attributes,
      isFrozen: item_model.isTradeFrozen(),
      owned,
      isShort,
      fullSlots: this.numListings >= this.numSlots ? this.numSlots : undefined,
      order: this.order,
      focused: this.focused,
      canPlace: !isShort && this.order.quantity * this.order.price > 0,
    });
    return [form, this.upsell.element];
  }

  /**
   * Reads a field. Phones' keyboards don't tell their keys, so everything but digits is removed afterwards.
   */
  private onInput(element: HTMLElement): void {
    const input = element as HTMLInputElement;
    const digits = input.value.replace(/\D/g, "");
    // Writing a different value moves the caret to the end, so the field is left alone unless
    // something had to go, as in "12a".
    if (input.value !== digits) input.value = digits;
    const name = input.name as FieldName;
    // An emptied field gives 0. The input's limit of 12 characters keeps the number well within
    // the exact integers.
    const value = Number(digits);
    this.order = { ...this.order, [name]: value };
    // Each price field updates the other. For a sale, a price of 95 gives 104.5 with the tariff,
    // rounded up to 105.
    if (name === "price") this.order.buyersPrice = this.toBuyersPrice(value);
    // The way back rounds down: 105 gives 95.45, so 95. The buyers' price stays as typed, even
    // where the player's price would not lead back to it.
    if (name === "buyersPrice" && value > 0) this.order.price = withoutTariff(value);
    this.render();
  }

  /** The price for buyers, which has the tariff in it. */
  private toBuyersPrice(price: number): number {
    return this.options.side.type === "buy" ? price : withTariff(price);
  }

  /**
   * With the maximum number of slots there is nothing left to unlock, so the tap leads to the
   * player's listings instead of the popup.
   */
  private onSlotsFullTapped(): void {
    if (this.numSlots === UserModel.MAX_MARKETPLACE_SLOTS) goTo("marketplace/mylist");
    else showPopup(new MarketplaceFullListingPopupView());
  }

  private placeOrder(): void {
    const { side, model, item_model } = this.options;
    const { quantity, price } = this.order;
    // A seller may have emptied the field of the buyers' price, and kept their own price.
    const buyersPrice = this.order.buyersPrice || this.toBuyersPrice(price);
    // Stored before the question is asked, because postOrder() reads the order from here and not
    // from the confirmation.
    this.order = { quantity, price, buyersPrice };
    this.render();
    const mistake = this.findMistake();
    if (mistake) {
      showBox("Can't Place Order", mistake, { showCloseButton: true });
      return;
    }
    const offers = model.top_3_listing.map(({ unit_price }) => unit_price);
    // Without offers, Math.min() and Math.max() would return an infinity, so there is no best
    // price to compare with. With a best price of 100, a buyer is warned above 125 and a seller
    // below 75.
    const best = offers.length > 0 ? side.pickBest(...offers) : undefined;
    ask(
      "",
      confirmOrder({
        side,
        item: item_model.attributes,
        quantity,
        buyersPrice,
        total: quantity * price,
        best: best !== undefined && side.isOdd(buyersPrice, best) ? best : undefined,
      }),
      { yes: side.confirmButton },
      () => this.postOrder(),
    );
  }

  /**
   * Returns the first mistake found, so the order of the checks picks the message.
   */
  private findMistake(): string | undefined {
    const { side } = this.options;
    const { quantity, price } = this.order;
    // Applies to purchases alone, whose lowest price is 2. A price of 0 passes on to the general
    // message below.
    if (price === 1 && side.lowestPrice > 1) return "Can't place order that is less than 2 gold.";
    if (quantity * price > ListingModel.MAX_GOLD_ESCROW) return side.tooMuch;
    if (quantity === 0 || price < side.lowestPrice)
      return "Enter a value for the quantity and price.";
    return undefined;
  }

  private postOrder(): void {
    const { side, item_model } = this.options;
    // Read before the request starts: success() resets the order, yet still needs these numbers
    // for its message.
    const { quantity, price, buyersPrice } = this.order;
    runAction("action/marketplacelisting/", {
      data: {
        action: "open",
        listing_type: side.type,
        item_id: item_model.get("item_id"),
        unit_price: buyersPrice,
        quantity,
      },
      message: "Loading...",
      success: () => {
        // Must come before render(): if this order took the last slot, the form now shows the
        // notice instead of the fields.
        this.numListings += 1;
        this.order = NO_ORDER;
        this.render();
        this.showDone(quantity, quantity * price);
      },
      failed: showRefusal,
      // Compares with a count that doesn't include this order yet, since only success() raises it.
      proof: () => this.hasNewListing(),
    });
  }

  /** Whether a lost order was placed. The player's gold wouldn't tell that: hunts bring some, too. */
  private async hasNewListing(): Promise<boolean | undefined> {
    const { side, item_model } = this.options;
    const path = `get/marketplacelisting/${item_model.get("item_id")}`;
    const market = await lookUp(path, readMarketplaceListing, {
      listing_type: side.offers,
      app_store: globals.purchaseManager.appStore,
    });
    // If 2 listings were known and the server now reports 3, the order went through. A lookup
    // without a result is passed on as it is, not turned into false.
    return market && market.num_user_listing > this.numListings;
  }

  private showDone(quantity: number, total: number): void {
    const { side, item_model } = this.options;
    const pieces = `${numberFormat(quantity)} piece${quantity > 1 ? "s" : ""}`;
    let next: string = side.type;
    showBox(
      "Offer created successfully!",
      `You created an offer to ${side.done} ${pieces} of ${plainText(item_model.get("name"))} for ${numberFormat(total)} gold.`,
      {
        showCloseButton: true,
        buttonText: "Show Listing",
        // The target must be set before close(), because onClose() reads it. Closing the box in
        // another way keeps the side's own tab.
        buttonCallback: close => {
          next = "mylist";
          close();
        },
        onClose: () => {
          // A view that is still open asks for the change of tab by event. If it has closed
          // meanwhile, only a tap on "Show Listing" still navigates.
          if (!this.isClosed) this.trigger("rotate", next);
          else if (next === "mylist") goTo("marketplace/mylist");
        },
      },
    );
  }
}
