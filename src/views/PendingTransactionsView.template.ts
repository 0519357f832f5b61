import { html, type TemplateResult } from "lit-html";
import type { Payment } from "#core/store/payments";
import type { DonationRewardRecord } from "#models/DonationRewardModel";
import { aquaButton } from "#ui/aqua_button";
import { picture } from "#ui/art";
import { emptyPage } from "#ui/emptyPage";
import { row } from "#ui/row";
import { markup } from "#utils/markup";

type Pending = Payment & { reward: Partial<DonationRewardRecord> | undefined };

export const pendingTransactions = (transactions: readonly Pending[]): TemplateResult =>
  transactions.length > 0
    ? html`<section class="card">${transactions.map(pendingRow)}</section>`
    : emptyPage("No Pending Transactions");

const pendingRow = ({ reward, title, price, date }: Pending, position: number): TemplateResult =>
  row(picture(reward?.thumbnail, reward?.name ?? title), title ?? markup(reward?.name), {
    text: html`${price ? html`<b>${price}</b><br>` : ""}${date}`,
    side: aquaButton({
      text: "Restore",
      class_name: "restoreButton green medium",
      data: { position },
    }),
  });
