/*
 * Draws the page on which a gift is chosen, and holds the pieces that other gift pages share: the
 * gift's row, its price and the ticked word. giftChoice() shows how many gifts wait, then the free
 * offers and, if there are some, the paid ones. Each offer passes through offerRow(), which
 * settles the note and the button and leaves the row to giftRow().
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { globals } from "#globals";
import type { ItemModel } from "#models/ItemModel";
import { aquaButton } from "#ui/aqua_button";
import { drawing, pictureOf } from "#ui/art";
import { type Row, row } from "#ui/row";
import { numberFormat } from "#utils/MathUtil";
import { type Content, markup, plainText } from "#utils/markup";
import { pluralize } from "#utils/StringUtil";
import tick from "~icons/game-icons/check-mark";
import coins from "~icons/things/coins";
import present from "~icons/things/gift";
import "./GiftsView.css";

/** A gift: "Brie Cheese (3)". One that the catalogue doesn't know has no row. */
export const giftRow = (item: ItemModel | undefined, quantity: number, more: Row = {}): Content =>
  item
    ? row(
        pictureOf(item.attributes),
        html`${markup(item.get("name"))} (${numberFormat(quantity)})`,
        more,
      )
    : nothing;

export const sendCost = (gold: number): TemplateResult =>
  html`<span class="sendCost">${drawing(coins)} Send Cost <b>${numberFormat(gold)}</b></span>`;

/** A word in place of a button that has done its work. */
export const given = (word: string): TemplateResult =>
  html`<span class="given">${drawing(tick)} ${word}</span>`;

/**
 * The index is kept with the offer because the offers are split into free and paid ones. If gifts
 * 0 and 2 are free and 1 is paid, the second free offer still has index 2, and a tap finds the
 * right gift.
 */
export interface Offer {
  /** The gift's index among today's gifts. */
  index: number;
  type: string;
  quantity: number;
  /** The price in gold. */
  cost?: number | undefined;
  /** The title that the gift requires and the player lacks. */
  missingTitle?: string | undefined;
}

interface Choice {
  numUnclaimed: number;
  numSendable: number;
  free: readonly Offer[];
  paid: readonly Offer[];
}

/**
 * With 0 waiting gifts the text says "no more" and the button is grey. Only exactly 1 gives "View
 * Gift".
 */
export const giftChoice = ({
  numUnclaimed,
  numSendable,
  free,
  paid,
}: Choice): TemplateResult => html`
  <section class="giftsWaiting card">
    ${drawing(present)}
    <p>You have <b>${numUnclaimed || "no more"}</b> ${pluralize("gift", numUnclaimed)} to claim.</p>
    ${aquaButton({
      text: numUnclaimed === 1 ? "View Gift" : "View Gifts",
      class_name: `small ${numUnclaimed > 0 ? "gold" : "disabled"}`,
      href: "#/unclaimed_gifts/desc/1",
    })}
  </section>
  <section class="card">
    <h2>Select a gift to send</h2>
    <p class="caption below">(You can send ${numSendable} more gifts today)</p>
    ${free.map(offer => offerRow(offer, "Select"))}
  </section>
  ${
    paid.length > 0
      ? html`
        <section class="card">
          <h2>Select a paid gift to send</h2>
          <p class="caption below">There is no limit to the number of paid gifts you can send!</p>
          ${paid.map(offer => offerRow(offer, "Buy"))}
        </section>`
      : nothing
  }`;

const offerRow = ({ index, type, quantity, cost, missingTitle }: Offer, text: string): Content => {
  // A missing title goes before the price, so a locked offer doesn't show its cost. Without
  // either, note is false, and the row below gets undefined instead.
  const note = missingTitle
    ? html`You must have the title of ${markup(missingTitle)} or above to send this gift`
    : cost !== undefined && sendCost(cost);
  // If the catalogue has no item of this type, giftRow() returns nothing and the offer is left
  // out, button included.
  const item = globals.objectFactory.getItem(type);
  return giftRow(item, quantity, {
    class_name: missingTitle ? "locked" : "",
    text: note || undefined,
    side: aquaButton({
      text,
      class_name: `selectButton small ${missingTitle ? "disabled" : "green"}`,
      data: { index },
      aria_label: plainText(item?.get("name")),
    }),
  });
};
