/*
 * Offers an item for gold and other items, limited by what the player can pay. The deal is looked
 * up by item type in the shop's records; its costs set the limit of the quantity bar in begin and
 * are listed in the content. Confirming in the bar starts the purchase, and a success shows what
 * was gained.
 */
import { buy } from "#actions/trade";
import { getPlayer } from "#core/player/getPlayer";
import { costsOf, timesPayable } from "#models/cost";
import { GOLD, ownedItem } from "#models/ownedItem";
import { howManyOf } from "#templates/views/past_events/WinterHuntTradePopupView";
import { showRewards } from "#ui/rewards";
import { View } from "#ui/View";
import { SingleQuantitySelectorBarView } from "#views/past_events/SingleQuantitySelectorBarView";

interface Deal {
  item_id: number;
  /** The price of one in gold. */
  cost?: number;
  /** Item type → the number of it that one costs. */
  item_costs?: Record<string, number>;
}

interface Options {
  /** The type of the item to get. */
  type: string;
  /**
   * Keyed by the item type, while the purchase itself uses the deal's item_id.
   */
  shop_items: { crafting_item: Record<string, Deal> };
  callback?: () => void;
}

/** Trades gold and other things for an item. */
export class WinterHuntTradePopupView extends View {
  private readonly user = getPlayer();
  private bar: SingleQuantitySelectorBarView | undefined;

  constructor(private readonly options: Options) {
    super("winterHuntTradePopup");
  }

  protected override begin(): void {
    // An item that the catalogue doesn't know counts as missing.
    const costs = this.getCosts();
    // An empty cost list sets the limit to 0, so that nothing can be bought instead of any number.
    // The bar starts at 1, which is then already refused.
    this.bar = this.addChild(
      new SingleQuantitySelectorBarView({
        howManyPromptAction: "buy",
        confirmButtonAction: "Buy",
        maxQuantity: costs.length > 0 ? timesPayable(costs) : 0,
        callback: count => this.trade(count),
      }),
    );
  }

  protected override content() {
    // Costs without a name are hidden from the list, though they counted when the limit was set.
    return howManyOf(
      ownedItem(this.user, this.options.type),
      this.getCosts().filter(({ name }) => name !== undefined),
      this.bar?.render().element,
    );
  }

  protected override onClose(): void {
    this.options.callback?.();
  }

  /**
   * Undefined when the shop has no deal for the type. The costs then fall back to 0 gold, and
   * trade stops before buying.
   */
  private getDeal(): Deal | undefined {
    const { type, shop_items } = this.options;
    return shop_items.crafting_item[type];
  }

  /**
   * Puts gold and items into one record: a cost of 500 with two of an item x gives 500 under the
   * gold key and 2 under x. The item costs are spread last, so an entry under the gold key would
   * replace the cost.
   */
  private getCosts() {
    const { cost = 0, item_costs } = this.getDeal() ?? {};
    return costsOf(this.user, { [GOLD]: cost, ...item_costs });
  }

  private trade(count: number): void {
    const deal = this.getDeal();
    if (!deal) return;
    buy(deal.item_id, count, {
      message: "Trading...",
      refusal: "Couldn't trade items",
      // The gains are shown before the callback runs, and both wait for a successful purchase.
      success: () => {
        showRewards("You've traded for:", [[this.options.type, count]]);
        this.options.callback?.();
      },
    });
  }
}
