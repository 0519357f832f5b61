/*
 * Draws the page of one shop item, with links to the pages where it is bought or sold. The offer
 * supplies the price, the needs and the limits, and the base class redraws the page when gold,
 * points or inventory change. priceLists and ownedLine are exported so that the confirming page
 * shows prices and stock in the same way, there with a quantity.
 */
import { html, nothing } from "lit-html";
import { globals } from "#globals";
import { GOLD, ownedItem } from "#models/ownedItem";
import type { ShopOffer } from "#models/ShopOffer";
import { isOwnedMap, OWNED, titleNote } from "#templates/views/item_purchase/offerRow";
import { onCounter } from "#templates/views/shopfronts/shopfront";
import { aquaButton } from "#ui/aqua_button";
import { checkList } from "#ui/cost";
import { description, itemPage } from "#ui/itemPage";
import { statBar } from "#ui/statBar";
import { numberFormat } from "#utils/MathUtil";
import { type Content, markup } from "#utils/markup";
import { ItemPurchaseView } from "#views/item_purchase/ItemPurchaseView";

/** The page of an item in a shop: what it does, what it costs, and what it brings when it is sold. */
export class ItemPurchaseDetailedView extends ItemPurchaseView {
  /**
   * The King's Cart mode matters here for the address alone: it is handed to getAddress, on which
   * the links to buy and to sell are built.
   */
  constructor(
    offer: ShopOffer,
    private readonly kingsCartMode: boolean,
  ) {
    super("detailed", offer);
  }

  protected override content() {
    const { user, item } = this.offer;
    const needs = this.offer.getNeeds();
    const hasStats = item.isWeapon() || item.isBase() || item.isTrinket();
    // A map piece that is already owned shows a mark in place of the buttons and the price, since
    // there is nothing left to buy. Its needs are still listed.
    const isOwned = isOwnedMap(this.offer);
    return html`
      ${itemPage(
        item.attributes,
        html`
          ${item.isLimitedEdition() ? html`<span class="state">Limited Edition</span>` : nothing}
          ${item.isWeapon() ? html`<p>${markup(item.get("power_type_name"))} Type Weapon</p>` : nothing}
          ${isOwned ? OWNED : this.deal()}
          ${isOwned ? nothing : priceLists("Cost", this.offer)}
          ${needs.length > 0 ? checkList("Requires", needs) : nothing}
          ${skinNote(item.isSkin() ? item.get("component_type") : undefined)}
          ${titleNote(user, item)}`,
        onCounter(item.attributes, item.get("classification")),
      )}
      ${hasStats ? html`<section class="card">${statBar(item.attributes)}</section>` : nothing}
      ${description(item.isSkin() ? item.get("marketing_text") : item.get("description"))}`;
  }

  /**
   * Buttons that can't be used are drawn as disabled, not left out: Buy when nothing can be
   * purchased now, Sell when none is owned. Sell is missing altogether for goods without a refund
   * and for map pieces.
   */
  private deal(): Content {
    const { item, owned, terms } = this.offer;
    const address = this.offer.getAddress(this.kingsCartMode);
    return html`
      <div class="buttons">
        ${aquaButton({
          text: "Buy",
          class_name: `buyButton medium fluid ${this.offer.getMaxPurchasable() > 0 ? "gold" : "disabled"}`,
          href: `${address}/purchase`,
        })}
        ${
          terms.refund > 0 && item.get("classification") !== "map_piece"
            ? aquaButton({
                text: "Sell",
                class_name: `sellButton medium fluid ${owned > 0 ? "blue" : "disabled"}`,
                href: `${address}/sell`,
              })
            : nothing
        }
      </div>
      ${ownedLine(this.offer)}`;
  }
}

/** The price in gold, and the other things that have to be given. */
export function priceLists(title: string, offer: ShopOffer, times = 1): Content {
  // Gold is taken from the terms and multiplied here, while getPrice is given the number of
  // pieces. A cost of 200 for 3 pieces needs 600. Gold is filtered out of the extras so that it
  // isn't listed twice.
  const gold = { ...ownedItem(offer.user, GOLD), needed: offer.terms.cost * times };
  const extras = offer.getPrice(times).filter(({ type }) => type !== GOLD);
  // The gold list gives way when the price consists of other things alone. With no extras it stays
  // even at 0, so that goods which cost nothing still show a price.
  return html`
    ${gold.needed > 0 || extras.length === 0 ? checkList(title, [gold]) : nothing}
    ${extras.length > 0 ? checkList("Extra Cost", extras) : nothing}`;
}

/**
 * An infinite limit means that there is no maximum, and the bracket is left out.
 */
export const ownedLine = ({ owned, limit }: ShopOffer): Content => html`
  <p class="caption">You own ${numberFormat(owned)} of these${
    Number.isFinite(limit) ? ` (${numberFormat(limit)} max)` : ""
  }.</p>`;

/**
 * The caller passes undefined for goods that aren't skins. Without a weapon name there is no note,
 * rather than a sentence with a gap.
 */
function skinNote(weapon: string | undefined): Content {
  const name = globals.objectFactory.getItem(weapon, "weapon")?.get("name");
  return name ? html`<p>Requires <b>${markup(name)}</b> to be armed.</p>` : nothing;
}
