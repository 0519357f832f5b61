/*
 * Shows a list of marketplace orders that grows by one page at each tap on the button below it.
 * The first page comes with the constructor, and later ones are fetched by number, added to the
 * end and drawn at once. The length of the latest page decides whether the button still offers
 * more.
 */
import { html } from "lit-html";
import { askHere } from "#core/screen/currentScreen";
import { globals } from "#globals";
import {
  type MarketplaceHistory,
  type MarketplaceHistoryEntry,
  readMarketplaceHistory,
} from "#models/MarketplaceReplies";
import { aquaButton } from "#ui/aqua_button";
import { pictureOf } from "#ui/art";
import { emptyPage } from "#ui/emptyPage";
import { row } from "#ui/row";
import { View } from "#ui/View";
import { numberFormat } from "#utils/MathUtil";
import { type Content, markup } from "#utils/markup";
import { toMonthAndDay } from "#utils/toMonthAndDay";
import { withoutTariff } from "#views/marketplace/orderSides";

const PAGE_LENGTH = 10;

/** The player's finished orders, the latest first. */
export class MarketplaceHistoryView extends View {
  protected override taps = { ".loadButton": () => this.loadNext() };
  /**
   * Replaced by a new array at each load, so the array that the constructor received stays as it
   * was.
   */
  private entries: readonly MarketplaceHistoryEntry[];
  /**
   * The number of the last page in the list. The constructor's entries count as page 0, so the
   * first fetch asks for page 1.
   */
  private page = 0;
  private hasMore: boolean;

  constructor({ history }: MarketplaceHistory) {
    super("screen marketplaceHistoryView");
    this.entries = history;
    this.hasMore = this.entries.length % PAGE_LENGTH === 0;
  }

  protected override content() {
    if (this.entries.length === 0) return emptyPage("No Transaction History");
    return html`<section class="card">
        <h2>Recent Transactions</h2>
        <p class="caption">Keep track of your previous listings! Below displays a history of your most recent listings.</p>
        ${this.entries.map(historyRow)}
      </section>
      ${aquaButton({
        text: "Load Older History ",
        class_name: `loadButton medium fluid ${this.hasMore ? "gold" : "disabled"}`,
      })}`;
  }

  private async loadNext(): Promise<void> {
    // The number is kept in a local constant while the server answers, and the field moves on only
    // after success. A failed load can therefore be tried again with the same number.
    const page = this.page + 1;
    // With two quick taps both calls ask for page 1. The first answer sets the field to 1, and the
    // second then finds 1 instead of the expected 2 and is dropped, so no entries appear twice.
    const reply = await askHere(`get/marketplaceuserhistory/${page}`, {
      read: readMarketplaceHistory,
      message: "Loading...",
      is_recoverable: true,
    });
    // The page may have been asked for twice.
    if (!reply || page !== this.page + 1) return;
    const { history: older } = reply;
    this.page = page;
    this.entries = [...this.entries, ...older];
    // A full page of 10 suggests that more may follow, while 7 entries mean the end. The check for
    // an empty page is needed because 0 % 10 is 0 too.
    this.hasMore = older.length > 0 && older.length % PAGE_LENGTH === 0;
    this.render();
  }
}

function historyRow(entry: MarketplaceHistoryEntry): Content {
  const item = globals.objectFactory.getItem(entry.item_id)?.attributes;
  const isBuying = entry.listing_type === "buy";
  // A seller reads what they got, without the tariff.
  const gold = (price: number) => numberFormat(isBuying ? Math.floor(price) : withoutTariff(price));
  // The units traded so far: an order for 10 with 4 remaining counts as 6.
  const units = entry.initial_quantity - entry.remaining_quantity;
  return row(pictureOf(item), html`${markup(item?.name)}${entry.is_active ? " (Active)" : ""}`, {
    text: html`You ${isBuying ? "bought" : "sold"} ${numberFormat(units)} ${markup(item?.name)}
        for a total of ${gold(entry.total_price)} gold (~${gold(entry.average)} each)`,
    side: html`<span class="caption">${toMonthAndDay(entry.date_updated)}</span>`,
  });
}
