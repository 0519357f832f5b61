/*
 * Lists payments as rows with a button to restore each, or shows a notice when there are none. A
 * button carries only the position of its payment, by which the view finds it again.
 */
import { html, type TemplateResult } from "lit-html";
import type { Payment } from "#core/store/payments";
import { globals } from "#globals";
import { aquaButton } from "#ui/aqua_button";
import { picture } from "#ui/art";
import { emptyPage } from "#ui/emptyPage";
import { row } from "#ui/row";
import { markup } from "#utils/markup";

export const pendingTransactions = (transactions: readonly Payment[]): TemplateResult =>
  transactions.length > 0
    ? html`<section class="card">${transactions.map(pendingRow)}</section>`
    : emptyPage("No Pending Transactions");

/**
 * The position is the index in the list as passed in. Sorting or filtering here would make the
 * buttons restore the wrong payments.
 */
const pendingRow = ({ id, title, price, date, buyer }: Payment, position: number) => {
  // The product may be unknown. The payment's own title then has to do for the picture too.
  const reward = globals.objectFactory.getDonationRewardByExternalSKU(id)?.attributes;
  // A list of buyers means that it isn't certain which of them has paid.
  const shared = Array.isArray(buyer)
    ? html`<br>You or another player of this phone has paid for it.`
    : "";
  return row(picture(reward?.thumbnail, reward?.name ?? title), title ?? markup(reward?.name), {
    text: html`${price ? html`<b>${price}</b><br>` : ""}${date}${shared}`,
    side: aquaButton({
      text: "Restore",
      class_name: "restoreButton green medium",
      data: { position },
    }),
  });
};
