/*
 * Makes the two texts of the King's Cart: the player's credits for the front of the counter, and
 * the tip in a box. The button gets no handler here, so whoever shows the words has to tie it to
 * the tip.
 */
import { html, type TemplateResult } from "lit-html";
import { showBox } from "#core/screen/showBox";
import { ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import { picture } from "#ui/art";
import { numberFormat } from "#utils/MathUtil";
import { pluralize } from "#utils/StringUtil";

/** The words on the King's Cart. Its button opens the tip. */
export function kingsCartWords(user: UserModel): TemplateResult {
  // The quantity is read at the call, so the words have to be made again after it changes.
  const { quantity, thumbnail } = ownedItem(user, "prize_credit_stat_item");
  return html`
    <p>Items from the King's Arms, delivered to you!</p>
    <p class="credits">
      ${picture(thumbnail, "Credit")}
      <span>You have <b>${numberFormat(quantity)}</b> King's ${pluralize("Credit", quantity)}</span>
      <button type="button" class="helpButton" aria-label="King's Cart"></button>
    </p>`;
}

export const showKingsCartTip = (): void =>
  showBox(
    "King's Cart",
    html`Trade in your King's Credits here for special items that will help you in your
      journey!<br><br>Looking for more King's Credits? Open your Daily Reward chest every day and you
      just might find some extras!`,
  );
