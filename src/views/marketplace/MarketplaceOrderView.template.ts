/*
 * Draws the order form and the confirmation that follows it. orderForm() puts the form together
 * from smaller pieces: a notice when the slots are full, the input fields, a line for a purchase
 * that costs too much and the table of the other side's offers. Everything comes in through the
 * argument, so no state is kept here. The inputs carry the names of the order's fields, and the
 * view uses those names to store what the player types.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { live } from "lit-html/directives/live.js";
import type { ItemRecord } from "#models/ItemModel";
import type { MarketplaceListingReply, Offer } from "#models/MarketplaceReplies";
import { aquaButton } from "#ui/aqua_button";
import { pictureOf } from "#ui/art";
import { numberFormat } from "#utils/MathUtil";
import { markup } from "#utils/markup";
import { averagePrice } from "#views/marketplace/averagePrice";
import { frozenWarning } from "#views/marketplace/frozenWarning";
import { goldPicture } from "#views/marketplace/goldPicture";
import type { FieldName } from "#views/marketplace/MarketplaceOrderView";
import type { OrderSide } from "#views/marketplace/orderSides";
import "../../ui/table.css";
import "./MarketplaceOrderView.css";
import "./marketplaceConfirm.css";

interface OrderForm {
  side: OrderSide;
  averagePrice: number;
  /** The best offers of the other side. */
  offers: readonly Offer[];
  /**
   * Sums up the offers beyond the listed ones. Without it the table says "No Data Available", even
   * if there are offers.
   */
  rest: MarketplaceListingReply["sum_listing"];
  item: Partial<ItemRecord>;
  isFrozen: boolean;
  owned: number;
  /** The player offers more items or gold than they have. */
  isShort: boolean;
  /** The number of slots, when all of them are taken. */
  fullSlots: number | undefined;
  order: Record<FieldName, number>;
  /**
   * Matches the name of one input at most. That input shows its plain number, the others a
   * formatted one.
   */
  focused: string | undefined;
  canPlace: boolean;
}

export const orderForm = (form: OrderForm): TemplateResult => {
  const { side, item } = form;
  // Decides where a shortage shows: a sale turns the owned number red, a purchase gets the line
  // from tooDear() below the button.
  const isSelling = side.type === "sell";
  const button = aquaButton({
    text: side.placeButton,
    class_name: `placeButton medium fluid ${form.canPlace ? "gold" : "disabled"}`,
  });
  return html`
    ${form.fullSlots === undefined ? nothing : slotsFull(form.fullSlots)}
    ${form.isFrozen ? html`<section class="card">${frozenWarning()}</section>` : nothing}
    <section class="card order">
      <button type="button" class="itemPicture" aria-label="Prices">${pictureOf(item)}</button>
      <h2>${markup(item.name)}</h2>
      <p class="facts">Avg. Price: <b>${averagePrice(form.averagePrice)}</b><br>
        <span class=${form.isShort && isSelling ? "red" : ""}>I have: <b>${numberFormat(form.owned)}</b></span></p>
      ${form.fullSlots === undefined ? fields(form) : nothing}
      ${button}
      ${form.isShort && !isSelling ? tooDear(form.order) : nothing}
    </section>
    ${offerList(form)}`;
};

const tooDear = ({ quantity, price }: OrderForm["order"]): TemplateResult =>
  html`<p class="tooDear red">That is ${numberFormat(quantity * price)} gold, more than you have.</p>`;

/**
 * Stands above the order card while fields() is left out. The hint about extra slots appears only
 * for counts below 8.
 */
const slotsFull = (count: number): TemplateResult => html`
  <button type="button" class="slotsFull card">
    <b>Your ${count} slots are full.</b>
    ${count < 8 ? html`<span>Free up some space or unlock extra slots</span>` : nothing}
  </button>`;

/**
 * A purchase has two rows, since the player's price and the buyers' price are the same there. A
 * sale has a third, because the tariff separates the two.
 */
function fields(form: OrderForm): TemplateResult[] {
  const { side } = form;
  const rows: [name: FieldName, before: string, after: string][] =
    side.type === "buy"
      ? [
          ["quantity", side.wish, "units"],
          ["price", "at", "each"],
        ]
      : [
          ["quantity", side.wish, "units"],
          ["price", "I'll get", "each"],
          ["buyersPrice", "They'll pay", "each"],
        ];
  return rows.map(([name, before, after]) => {
    // Turns 0 into an empty string, so an unset field looks empty instead of showing a zero.
    // live() below compares with what the input really holds, not with the last rendered value,
    // which matters because the player and onInput() both change it.
    const value = form.order[name] || "";
    return html`<label>
      <span>${before}</span>
      <input name=${name} inputmode="numeric" autocomplete="off" maxlength="12" ?disabled=${form.isFrozen}
        .value=${live(String(form.focused === name ? value : value && numberFormat(value)))}>
      <span>${after}</span></label>`;
  });
}

/**
 * Ends the table with one of three captions: no data, no more listings when fewer than three
 * offers came or the remaining quantity is undefined, or else the line from restLine().
 */
const offerList = ({ side, item, offers, rest }: OrderForm): TemplateResult => html`
  <section class="card offers">
    <h3>${side.listTitle} ${markup(item.name)} for:</h3>
    <table>
      <thead><tr><th>Quantity</th><th>Unit Price</th></tr></thead>
      <tbody>
        ${
          rest && offers.length > 0
            ? html`${offers.map(
                ({ quantity, unit_price }) =>
                  html`<tr><td>${numberFormat(quantity)}</td><td>${numberFormat(unit_price)}</td></tr>`,
              )}
              <tr><td colspan="2" class="caption">${
                offers.length < 3 || rest.quantity === undefined
                  ? "No more listings."
                  : restLine(side, rest)
              }</td></tr>`
            : html`<tr><td colspan="2" class="caption">No Data Available</td></tr>`
        }
      </tbody>
    </table>
    <p class="caption">Prices include 10% tariff</p>
  </section>`;

/** The line about the other offers. */
function restLine(side: OrderSide, rest: NonNullable<OrderForm["rest"]>): string {
  // With a limit of 500, a buyer reads "501 or more" and a seller "499 or less".
  const [price, word] = side.getRest(rest.limit_unit_price ?? 0);
  return `${numberFormat(rest.quantity)} more items for ${numberFormat(price)} or ${word}.`;
}

interface Confirmation {
  side: OrderSide;
  item: Partial<ItemRecord>;
  quantity: number;
  /**
   * Shown as the price of one unit, while the total counts the player's own price. Selling 10 at
   * 95 shows 105 each and a total of 950.
   */
  buyersPrice: number;
  /** The gold that the player pays or gets. */
  total: number;
  /** The best offer, when the player's price is far from it. */
  best: number | undefined;
}

export const confirmOrder = (order: Confirmation): TemplateResult => html`
  <div class="marketplaceConfirm">
    <h2>${order.side.confirmTitle}</h2>
    <p class="line">${pictureOf(order.item)}
      <span><b>${numberFormat(order.quantity)}</b> ${markup(order.item.name)}</span></p>
    <p class="line">${goldPicture()} <span><b>${numberFormat(order.buyersPrice)}</b>
      ${order.side.type === "buy" ? "gold each" : "Gold each"}</span></p>
    ${
      order.best === undefined
        ? nothing
        : html`<p class="red">${order.side.warn[0]}<b>${numberFormat(order.best)}</b>${order.side.warn[1]}</p>`
    }
    <p>${order.side.totalTitle} <b>${numberFormat(order.total)}</b> gold</p>
  </div>`;
