import { getPlayer } from "#core/player/getPlayer";
import { askHere, markScreen } from "#core/screen/currentScreen";
import { goTo } from "#core/screen/goTo";
import { isLost } from "#core/server/isLost";
import { runAction } from "#core/server/runAction";
import type { ItemModel } from "#models/ItemModel";
import { type MarketplaceItemInfoReply, readMarketplaceItemInfo } from "#models/MarketplaceReplies";
import { marketItemInfo } from "#templates/views/marketplace/MarketplaceItemInfoPopupView";
import { type Point, PriceChartView } from "#ui/PriceChartView";
import { showPopup } from "#ui/showPopup";
import { View } from "#ui/View";
import { now } from "#utils/DateUtil";
import { toLocalMonthAndDay, toMonthAndDay } from "#utils/toMonthAndDay";

interface Options {
  model: ItemModel;
  resp: MarketplaceItemInfoReply;
  /** Leaves out the buttons that lead to the order forms. */
  hide_button?: boolean;
  /** Runs when the server has accepted the pin's new state. */
  pinnedCallback?: (isPinned: boolean) => void;
}

/** Whether the server is being asked about a pin. Until it has answered, no pin takes a tap. */
let isPinning = false;

/** Asks what the market knows of an item, and shows it unless the player has gone elsewhere meanwhile. */
export async function showItemInfo(
  model: ItemModel,
  options: Omit<Options, "model" | "resp"> = {},
): Promise<void> {
  const isStillHere = markScreen();
  const resp = await askHere(`get/marketplaceiteminfo/${model.get("item_id")}`, {
    read: readMarketplaceItemInfo,
    message: "Loading...",
    is_recoverable: true,
  });
  if (resp && isStillHere())
    showPopup(new MarketplaceItemInfoPopupView({ ...options, model, resp }));
}

/** The market's data about an item: its price from day to day, and the number of sales. */
export class MarketplaceItemInfoPopupView extends View {
  private readonly chart: PriceChartView;
  /** The pin's new state, until the server has answered. */
  private wanted: boolean | undefined;

  protected override taps = {
    ".pinButton": this.onPinTapped,
    ".buyButton": () => goTo(`marketplace/buy/${this.id}`),
    ".sellButton": () => goTo(`marketplace/sell/${this.id}`),
  };

  constructor(private readonly options: Options) {
    super("marketplaceItemInfoPopupView");
    this.listenTo(getPlayer(), "change:marketplace_pinned_items", this.redraw);
    this.chart = this.addChild(new PriceChartView(pointsOf(options.resp)));
  }

  protected override content() {
    const { model, resp, hide_button = false } = this.options;
    return marketItemInfo({
      ...resp,
      item: model.attributes,
      isFrozen: model.isTradeFrozen(),
      isPinned: this.wanted ?? this.isPinned,
      owned: getPlayer().getInventory().getNumOfItem(this.id),
      hasButtons: !hide_button,
      chart: this.chart.render().element,
    });
  }

  private get id(): number {
    return this.options.model.get("item_id");
  }

  private get isPinned(): boolean {
    return getPlayer().get("marketplace_pinned_items").includes(this.id);
  }

  /** Switches the pin. It changes at once, and back if the server refuses. */
  private onPinTapped(): void {
    if (isPinning) return;
    isPinning = true;
    const player = getPlayer();
    const isPinned = !this.isPinned;
    this.wanted = isPinned;
    this.render();
    runAction("action/marketplacepinneditem/", {
      data: { action: isPinned ? "add" : "delete", item_id: this.id },
      success: () => {
        // The reply needn't bring the player's record.
        const others = player.get("marketplace_pinned_items").filter(id => id !== this.id);
        player.set({ marketplace_pinned_items: isPinned ? [...others, this.id] : others });
        this.options.pinnedCallback?.(isPinned);
      },
      proof: () => this.isPinned === isPinned,
      // A refusal says enough by taking the pin back.
      failed: (record, request) => (isLost(record, request) ? false : undefined),
      isOnTop: true,
      ended: () => {
        isPinning = false;
        this.wanted = undefined;
        this.render();
      },
    });
  }
}

/** The points of the price chart. The line reaches today, and a single price stands in the middle. */
function pointsOf({ average_prices }: MarketplaceItemInfoReply): Point[] {
  const points: Point[] = average_prices.map(({ transaction_date, average_price }) => [
    toMonthAndDay(transaction_date),
    average_price,
  ]);
  const last = points.at(-1);
  const today = toLocalMonthAndDay(now());
  if (last && last[0] !== today) points.push([today, last[1]]);
  return points.length === 1 ? [["", null], ...points, ["", null]] : points;
}
