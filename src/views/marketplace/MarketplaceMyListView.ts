/*
 * Turns the player's listing records into child rows and shows how many listing slots are in use.
 * The constructor makes a model of each record, drops the settled ones and gives the remaining
 * ones a row; content() then arranges those rows' elements above the buttons. Rows report back
 * through two events, and both make this screen draw itself again.
 */
import { html, nothing } from "lit-html";
import { getPlayer } from "#core/player/getPlayer";
import { ListingModel, type ListingRecord } from "#models/ListingModel";
import { aquaButton } from "#ui/aqua_button";
import { emptyPage } from "#ui/emptyPage";
import { linkRow } from "#ui/linkRow";
import { showPopup } from "#ui/showPopup";
import { View } from "#ui/View";
import {
  countUnlockableSlots,
  MarketplaceFullListingPopupView,
} from "#views/marketplace/MarketplaceFullListingPopupView";
import { MarketplaceListingView } from "#views/marketplace/MarketplaceListingView";
import "./MarketplaceMyListView.css";

/** The player's own orders, and buttons for new ones. */
export class MarketplaceMyListView extends View {
  protected override taps = {
    ".unlockSlots": () => showPopup(new MarketplaceFullListingPopupView()),
  };
  private readonly rows: MarketplaceListingView[];
  /**
   * Starts as the number of records received, settled ones included, and falls by one with each
   * "settled" event. With 5 records, 2 of them settled at the start, 3 rows stand above a count of
   * 5.
   */
  private numListings: number;

  constructor({ listings }: { listings: readonly Partial<ListingRecord>[] }) {
    super("screen marketplaceMyListView");
    this.numListings = listings.length;
    this.rows = listings
      .map(record => new ListingModel(record))
      .filter(model => !model.isSettled())
      .map(model => {
        const row = this.addChild(new MarketplaceListingView({ model })).render();
        row.on("settled", () => {
          // The count must fall before render(), because content() reads it.
          this.numListings -= 1;
          this.render();
        });
        return row.on("close", this.redraw);
      });
  }

  protected override content() {
    const user = getPlayer();
    // Closed rows stay in the array and are skipped here. Once no open row is left, the empty page
    // takes their place.
    const rows = this.rows.filter(row => !row.isClosed);
    const unlockable = countUnlockableSlots(user);
    return html`
      ${
        rows.length > 0
          ? rows.map(row => row.element)
          : emptyPage("You are not offering to buy/sell anything.")
      }
      <section class="newOrder card">
        <p><b>${this.numListings}/${user.get("num_marketplace_slots")} listings</b></p>
        <div class="buttons">
          ${aquaButton({ text: "Buy", class_name: "gold medium", href: "#/marketplaceitemlist/buy" })}
          ${aquaButton({ text: "Sell", class_name: "green medium", href: "#/marketplaceitemlist/sell" })}
        </div>
      </section>
      ${
        unlockable > 0
          ? html`<button type="button" class="unlockSlots card"><b>Want more listing slots?</b>
              You can unlock ${unlockable} more.</button>`
          : nothing
      }
      <nav class="card">${linkRow({ href: "#/marketplacehistory", text: "Transaction History" })}</nav>`;
  }
}
