/*
 * Draws the form for sending supplies: the choice of hunter and item, the quantity and the send
 * button. All values come from the view as one page object, already checked and calculated. The
 * quantity appears only when both hunter and item are chosen.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { live } from "lit-html/directives/live.js";
import type { OwnedItem } from "#models/ownedItem";
import { aquaButton } from "#ui/aqua_button";
import { drawing, type Packed, picture, pictureOf } from "#ui/art";
import { formatShortHand, numberFormat } from "#utils/MathUtil";
import { type Content, markup } from "#utils/markup";
import { getProfilePicture } from "#utils/ProfilePictureUtil";
import hunter from "~icons/game-icons/character";
import sack from "~icons/game-icons/swap-bag";
import "./SupplySendView.css";

interface Page {
  recipient: { snuid: string; name: string } | undefined;
  item: OwnedItem | undefined;
  /** A present, whose receiver can't be changed. */
  isPresent: boolean;
  /**
   * Kept as text, because it goes back into the input field as it is.
   */
  amount: string;
  /** The gold that arrives, and the tariff. */
  transfer: { received: number; tariff: number } | undefined;
  warning: string | undefined;
  /**
   * Sets only the look of the button, gold or disabled.
   */
  canSend: boolean;
}

export const supplies = (page: Page): TemplateResult => {
  const { recipient, item, isPresent, canSend } = page;
  return html`
    <section class="card">
      <div class="road">
        ${choice(
          "friendChoice",
          recipient ? picture(getProfilePicture(recipient.snuid), recipient.name) : empty(hunter),
          recipient?.name ?? "Select Friend",
          isPresent,
        )}
        ${choice(
          "itemChoice",
          item ? pictureOf(item) : empty(sack),
          item ? markup(item.name) : "Select Item",
        )}
      </div>
      ${recipient && item ? quantity(page, recipient.name, item) : nothing}
      ${aquaButton({
        text: isPresent ? "Wrap and Send" : "Send",
        class_name: `sendButton medium fluid ${canSend ? "gold" : "disabled"}`,
      })}
    </section>`;
};

/**
 * Takes the place of a picture while nothing is chosen.
 */
const empty = (sign: Packed): TemplateResult =>
  html`<span class="tile missingPart">${drawing(sign)}</span>`;

/**
 * A fixed choice is disabled, so the receiver of a present can't be changed. The className is what
 * the view's taps look for.
 */
const choice = (
  className: string,
  image: Content,
  name: Content,
  isFixed = false,
): TemplateResult => html`
  <button type="button" class="choice ${className}" ?disabled=${isFixed}>
    ${image} <span class="name">${name}</span>
  </button>`;

/**
 * The field's value is compared with what the input really holds. If the player types "12a", the
 * view cleans it to "12", the same amount as before; without live, lit would see no change and
 * leave the letter there. A transfer is present only for gold, for which the player's stock is
 * written out in full instead of shortened.
 */
const quantity = (
  { amount, transfer, warning }: Page,
  recipient: string,
  item: OwnedItem,
): TemplateResult => html`
  <div class="amount">
    <label for="supplyQuantity">Select a quantity</label>
    <input id="supplyQuantity" inputmode="numeric" pattern="[0-9]*" autocomplete="off" maxlength="12" .value=${live(amount)}>
    <p>You have: <b>${transfer ? numberFormat(item.quantity) : formatShortHand(item.quantity)}</b></p>
    ${
      transfer
        ? html`
          <p class="panel">${recipient} will receive <b>${numberFormat(transfer.received)}</b> Gold.<br>
            <span class="caption">A tariff of ${numberFormat(transfer.tariff)} Gold (10%) will be deducted from the amount being transferred.</span></p>`
        : nothing
    }
    <p class="warning" role="status">${warning}</p>
  </div>`;
