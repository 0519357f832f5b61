/*
 * Draws the tab of the daily chest: the chest that is next, the row of chests with the player's
 * progress, and an offer of the calibrator. Whether the chest is ready is read from `countdown`
 * alone: undefined gives the invitation and the `ready` class, an element gives the running time
 * and `aria-disabled`.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { OwnedItem } from "#models/ownedItem";
import { aquaButton } from "#ui/aqua_button";
import { drawing, picture } from "#ui/art";
import { DAILY_CHESTS, dailyChest } from "#ui/dailyChest";
import { row } from "#ui/row";
import { itemHref, link } from "#utils/link";
import "./DailyRewardView.css";

interface DailyReward {
  /** The day whose chest is next, from 1 to 5. */
  chest: number;
  /** The time until the chest opens. Undefined: it can be opened now. */
  countdown: HTMLElement | undefined;
  calibrator: OwnedItem;
}

/**
 * With `chest` at 3, days 1 and 2 are "active", day 3 has no class but is marked as the current
 * step, and days 4 and 5 are "inactive". On the other days `nothing` makes lit-html leave
 * `aria-current` out altogether.
 */
export const dailyRewardTab = ({
  chest,
  countdown,
  calibrator,
}: DailyReward): TemplateResult => html`
  <section class="card">
    <h2>Daily Loyalty Chests</h2>
    <p class="time">${countdown ?? "Collect your Daily Reward!"}</p>
    <button type="button" class="currentChest ${countdown ? "" : "ready"}" aria-disabled=${countdown !== undefined}
      aria-label="Open the chest">${drawing(dailyChest(chest))}</button>
    <h3>Your progress</h3>
    <ol>${DAILY_CHESTS.map((packed, index) => {
      const day = index + 1;
      const state = day < chest ? "active" : day > chest ? "inactive" : "";
      return html`<li class=${state} aria-current=${day === chest ? "step" : nothing}>${drawing(packed)} <span>${day}</span></li>`;
    })}</ol>
    <p class="caption">Come back and play every day to collect better rewards!</p>
  </section>
  <section class="card">${calibratorRow(calibrator)}</section>`;

/**
 * The id is needed at a quantity of 0, too, for then the button links to the shop instead of the
 * item's own page.
 */
const calibratorRow = ({ id, thumbnail, quantity }: OwnedItem): TemplateResult =>
  row(picture(thumbnail, "King's Calibrator"), "King's Calibrator", {
    text:
      quantity > 0
        ? "Change and even upgrade your Daily Loyalty Chests Rewards!"
        : "This amazing device lets you boosts and even change your Daily Loyalty Chest Rewards!",
    side: aquaButton({
      text: quantity > 0 ? "Calibrate" : "Buy",
      class_name: "gold small",
      href: quantity > 0 ? itemHref(id) : link`#/kingscart/message_item/${id}`,
    }),
  });
