/*
 * Draws an order in two forms: as a card with its progress, and as the summary shown before the
 * player collects or stops it. Both turn on the direction of the order, since a buyer collects
 * items and a seller collects gold. The figures come from the model at each call, so the result is
 * a snapshot that must be drawn again when the order changes.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { ItemRecord } from "#models/ItemModel";
import type { ListingModel } from "#models/ListingModel";
import { aquaButton } from "#ui/aqua_button";
import { pictureOf } from "#ui/art";
import { numberFormat } from "#utils/MathUtil";
import { markup } from "#utils/markup";
import { goldPicture } from "#views/marketplace/goldPicture";
import { withoutTariff } from "#views/marketplace/orderSides";
import "./MarketplaceListingView.css";
import "./marketplaceConfirm.css";

type Item = Partial<ItemRecord>;

export function listing(model: ListingModel, item: Item): TemplateResult {
  const { initial_quantity = 0, unit_price = 0 } = model.attributes;
  const filled = model.getFilledUnits();
  // The value of one unit to the player: the unit itself, or the gold that a seller gets.
  const value = model.isBuying() ? 1 : withoutTariff(unit_price);
  // What has been earned less what still waits. A buy order with 4 units filled and 1 collectable
  // gives 4 * 1 - 1 = 3, and of 10 ordered units the bar shows 40% filled and 30% collected. For a
  // seller both sides are gold, so the bar's total is multiplied by the same value. The lower
  // bound keeps the figure from falling below zero.
  const collected = Math.max(0, filled * value - model.getCollectable());
  const isCanceled = model.isCanceled();
  return html`
    <button type="button" class="itemPicture" aria-label="Prices">${pictureOf(item)}</button>
    <h3 class=${isCanceled ? "red" : ""}>
      ${model.isBuying() ? "Buy" : "Sell"} ${numberFormat(initial_quantity)} ${markup(item.name)}
      ${isCanceled ? "(Canceled)" : nothing}</h3>
    <p class="price">${numberFormat(unit_price)} each</p>
    <div class="filling" style="--filled: ${filledPart(filled, initial_quantity)}%; --collected: ${Math.floor(
      (100 * collected) / (initial_quantity * value || 1),
    )}%">
      <b>${isCanceled ? "Collect remaining gold/items" : `${numberFormat(filled)}/${numberFormat(initial_quantity)}`}</b>
    </div>
    <p class="collected">${numberFormat(collected)} collected</p>
    ${button(model)}`;
}

/** The filled part of the bar. Anything that has begun shows, and only a finished order is full. */
function filledPart(units: number, total: number): number {
  // 1 unit of 200 is 0.5% and rounds up to 1, while 199 of 200 are 99.5% and round down to 99. A
  // total of zero is divided as 1, which avoids NaN in the style.
  const percent = (100 * units) / (total || 1);
  return percent < 1 ? Math.ceil(percent) : Math.floor(percent);
}

function button(model: ListingModel): TemplateResult | typeof nothing {
  if (model.isSettled()) return nothing;
  const collectable = model.getCollectable();
  // A canceled order keeps this button even with something to collect, because closing it settles
  // the collectable part and the refund together.
  return collectable === 0 || model.isCanceled()
    ? aquaButton({ text: "Cancel", class_name: "cancelButton red small" })
    : aquaButton({
        text: `Collect ${numberFormat(collectable)}`,
        class_name: "collectButton green small",
      });
}

/** The things that the player gets for collecting, or for stopping the order. */
export function settlement(model: ListingModel, item: Item, isClosing: boolean): TemplateResult {
  // A refund belongs to the end of an order: when the player stops it, or when no units remain.
  // Collecting from an order that is still being filled doesn't mention one.
  const hasRefund = isClosing || model.get("remaining_quantity") === 0;
  const items = (units: number) =>
    html`${pictureOf(item)} <span><b>${numberFormat(units)}</b> ${markup(item.name)}</span>`;
  const gold = (amount: number) =>
    html`${goldPicture()} <span><b>${numberFormat(amount)}</b> gold</span>`;
  // A buyer earns items and gets gold back; a seller earns gold and gets items back. Each amount
  // is thus drawn in its own kind, and a line with nothing to give is left out.
  const [earned, returned] = model.isBuying() ? [items, gold] : [gold, items];
  const line = (title: string, amount: number, draw: typeof gold) =>
    amount > 0 ? html`<p>${title}</p><p class="line">${draw(amount)}</p>` : nothing;
  return html`<div class="marketplaceConfirm">
    ${line("You will collect:", model.getCollectable(), earned)}
    ${hasRefund ? line("You will be refunded:", model.getRefund(), returned) : nothing}
  </div>`;
}
