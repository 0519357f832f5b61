/*
 * Lays out one item's market data: the pin, the price and stock, the chart, the sales and the
 * buttons for trading. It keeps no state and handles no taps; the buttons carry class names by
 * which a view can find them.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { ItemRecord } from "#models/ItemModel";
import type { MarketplaceItemInfoReply } from "#models/MarketplaceReplies";
import { aquaButton } from "#ui/aqua_button";
import { drawing, pictureOf } from "#ui/art";
import { popupTitle } from "#ui/popupTitle";
import { numberFormat } from "#utils/MathUtil";
import { markup } from "#utils/markup";
import { averagePrice } from "#views/marketplace/averagePrice";
import { frozenWarning } from "#views/marketplace/frozenWarning";
import pin from "~icons/game-icons/pin";
import "./MarketplaceItemInfoPopupView.css";

interface ItemInfo extends MarketplaceItemInfoReply {
  item: Partial<ItemRecord>;
  /**
   * A frozen item brings a warning and turns both trade buttons to the disabled style, but doesn't
   * remove them. That is left to `hasButtons`.
   */
  isFrozen: boolean;
  isPinned: boolean;
  owned: number;
  hasButtons: boolean;
  /**
   * A finished element, which lit puts in place as it is. Whoever passes it in stays in charge of
   * drawing it.
   */
  chart: HTMLElement;
}

export const marketItemInfo = (info: ItemInfo): TemplateResult => html`
  <button type="button" class="pinButton" aria-pressed=${info.isPinned} aria-label="Pin">${drawing(pin)}</button>
  ${popupTitle(markup(info.item.name))}
  <div class="facts">
    ${pictureOf(info.item)}
    <p>Avg. Price: <b>${averagePrice(info.average_price)}</b><br>
      You have: <b>${numberFormat(info.owned)}</b></p>
  </div>
  ${info.isFrozen ? frozenWarning() : nothing}
  ${info.chart}
  <dl class="sales">
    ${sales("Sold yesterday", info.sold_yesterday)} ${sales("Sold in 7 days", info.sold_7days)}
    ${sales("Sold in 30 days", info.sold_30days)}
  </dl>
  ${
    info.hasButtons
      ? html`<div class="buttons">
          ${aquaButton({ text: "Buy", class_name: `buyButton medium ${info.isFrozen ? "disabled" : "gold"}` })}
          ${aquaButton({ text: "Sell", class_name: `sellButton medium ${info.isFrozen ? "disabled" : "green"}` })}
        </div>`
      : nothing
  }`;

/**
 * This constant may stand below its use because the template calls it only when drawing, after the
 * module has been loaded.
 */
const sales = (days: string, units: number): TemplateResult =>
  html`<div class="panel"><dt>${days}</dt><dd>${numberFormat(units)}</dd></div>`;
