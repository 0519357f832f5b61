/*
 * Draws the chocolate shop of the spring event and sends its two requests, one to unlock a shelf
 * and one to buy. The shelves are worked out afresh from the event data and the inventory at each
 * drawing, and a change in either draws the view again. A tap on a ware leads from offer through
 * chooseHowMany to buy, with a box and then a popup in between. A tap on an unlock button goes
 * straight to the request. The view stores nothing but its options, so the handlers look the event
 * up again at each tap.
 */
import { postEggHunt } from "#actions/eggHunt";
import { showBox } from "#core/screen/showBox";
import { globals } from "#globals";
import { costsOf, timesPayable } from "#models/cost";
import { type SpringEggHunt, springEggHuntOf } from "#models/events/springEggHunt";
import { ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import {
  chocolateShop,
  closedChocolateShop,
  goods,
  type Shelf,
} from "#templates/views/environment_stat/egg_hunt/ChocolateShopView";
import { showRewards } from "#ui/rewards";
import { showPopup } from "#ui/showPopup";
import { View } from "#ui/View";
import { markup } from "#utils/markup";
import { showItemPopup } from "#views/MessageItemPopupView";
import { MessageQuantitySelectView } from "#views/MessageQuantitySelectView";

const CURRENCY = "chocolatium_stat_item";

/**
 * Lady Deraz's shop, which sells for Chocolatonium. It opens one shelf more each time that enough has been
 * spent.
 */
export class ChocolateShopView extends View {
  protected override taps = {
    ".currency": () => showItemPopup(this.options.model, CURRENCY),
    ".ware": ({ dataset }: HTMLElement) => this.offer(dataset.type ?? ""),
    ".unlockButton": ({ dataset }: HTMLElement) => this.unlock(Number(dataset.shelf)),
  };

  /**
   * Both sources are needed: the event data moves the shelves and the progress, while the
   * inventory changes the money and the owned quantities that decide isFull and isTooDear.
   */
  constructor(private readonly options: { model: UserModel }) {
    super("chocolateShopView");
    const { model } = options;
    this.listenTo(model, "change:event_data", this.redraw);
    this.listenTo(model.getInventory(), "update", this.redraw);
  }

  private get event() {
    return springEggHuntOf(this.options.model);
  }

  protected override content() {
    const { event } = this;
    // Without an event the optional chaining gives undefined, so a missing event and a closed shop
    // look the same.
    if (!event?.is_chocolate_shop_open) return closedChocolateShop;
    return chocolateShop({
      currency: ownedItem(this.options.model, CURRENCY),
      shelves: this.listShelves(event),
      progress: event.next_shelf_progress,
      needed: event.next_shelf_cost,
    });
  }

  private listShelves(event: SpringEggHunt): Shelf[] {
    const { model } = this.options;
    // current_shelf is the index of the last open shelf. If it is 1, shelves 0 and 1 are open,
    // shelf 2 is the next one, and shelf 3 stays locked however much has been spent.
    const next = event.current_shelf + 1;
    // Reaching the cost exactly is enough. This decides only how the next shelf is drawn; unlock
    // goes by can_unlock_next_shelf.
    const isEnough = event.next_shelf_progress >= event.next_shelf_cost;
    const { quantity: money } = ownedItem(model, CURRENCY);
    return event.shop_shelf_data.map((shelf, index) => ({
      state: index < next ? "" : index === next && isEnough ? "unlockable" : "locked",
      isNext: index === next,
      cost: shelf.shelf_unlock_cost,
      items: shelf.items_for_sale.map(({ item_type, cost }) => {
        const item = ownedItem(model, item_type);
        // A price equal to the money is still payable: with 10 owned, a cost of 10 is not too
        // dear, but 11 is.
        return { ...item, cost, isFull: isFull(item), isTooDear: money < cost };
      }),
      rewards: shelf.rewards.map(({ item_type, minQty }) => ({
        ...ownedItem(model, item_type),
        quantity: minQty,
      })),
    }));
  }

  private unlock(index: number): void {
    const { event } = this;
    if (!event?.can_unlock_next_shelf) return;
    // The index serves only to pick the rewards to announce; it isn't sent with the request. An
    // index that matches no shelf, such as the NaN of a missing data-shelf, gives an empty list.
    const { rewards = [] } = event.shop_shelf_data[index] ?? {};
    postEggHunt("unlock_next_shelf", {
      message: "Unlocking Shelf...",
      refusal: "Chocolate Shop",
      refusalText: "Could not unlock next shelf.",
      success: () =>
        showRewards(
          "You unlock this shelf and find:",
          rewards.map(({ item_type, minQty }) => [item_type, minQty]),
        ),
      // Looks the event up again and compares its shelf with that of the event object held since
      // the tap. Having no event counts as shelf 0.
      proof: () => (this.event?.current_shelf ?? 0) > event.current_shelf,
    });
  }

  private offer(type: string): void {
    const item = globals.objectFactory.getItem(type);
    // The shelves are listed again at the tap, so that the price and the owned quantity are those
    // of now and not of the last drawing.
    const shelves = this.event ? this.listShelves(this.event) : [];
    // Only open shelves, whose state is empty, contribute wares, so nothing on a locked or
    // unlockable shelf can be offered. If two open shelves sell the same type, the lower index
    // wins.
    const ware = shelves
      .flatMap(shelf => (shelf.state === "" ? shelf.items : []))
      .find(each => each.type === type);
    if (!item || !ware) return;
    if (ware.isFull)
      showBox(
        "Buy Limit Reached",
        "You have reached the maximum quantity that can be owned for this item.",
      );
    else
      showBox(markup(item.get("name")), goods(item, ware), {
        buttonText: "Purchase with Chocolatonium",
        buttonCallback: () => this.chooseHowMany(type, ware.cost),
        showCloseButton: true,
      });
  }

  private chooseHowMany(type: string, cost: number): void {
    const limit = globals.objectFactory.getItem(type)?.get("max_inventory_quantity");
    const affordable = timesPayable(costsOf(this.options.model, { [CURRENCY]: cost }));
    showPopup(
      new MessageQuantitySelectView({
        itemID: type,
        howManyPromptAction: "buy",
        confirmButtonAction: "Buy",
        preSetButtonNumbers: [1, 5, 10, 15],
        showMaxButton: true,
        maxQuantity: limit ? Math.min(limit, affordable) : undefined,
        item_cost: { [CURRENCY]: cost },
        callback: quantity => this.buy(type, quantity),
      }),
    );
  }

  private buy(type: string, quantity: number): void {
    postEggHunt("purchase_chocolate_shop_item", {
      data: { item_type: type, item_qty: quantity },
      bag: { [CURRENCY]: -1 },
      message: "Purchasing item...",
      refusal: "Chocolate Shop",
      refusalText: "Could not purchase item.",
      success: () => showRewards("You purchased the following item:", [[type, quantity]]),
    });
  }
}

const isFull = ({ type, quantity }: { type: string; quantity: number }): boolean => {
  const limit = globals.objectFactory.getItem(type)?.get("max_inventory_quantity") ?? 0;
  // A limit of 0 or a missing one means that there is no limit, so such an item is never full.
  // With a limit of 5, owning 5 is full and owning 4 is not.
  return limit > 0 && quantity >= limit;
};
