/*
 * Draws the daily chest in each of its states: waiting for a tap, opening, opened with rewards, or
 * already claimed. The state picks one of two layouts, a closed chest that is itself the button,
 * or an open chest with words and an Ok button below.
 */
import { html, type TemplateResult } from "lit-html";
import { aquaButton } from "#ui/aqua_button";
import { drawing } from "#ui/art";
import { dailyChest } from "#ui/dailyChest";
import { type ItemReward, itemRewards } from "#ui/itemRewards";
import { popupTitle } from "#ui/popupTitle";
import type { Content } from "#utils/markup";
import openChest from "~icons/things/chest-open";
import "./MessageDailyRewardView.css";

/**
 * The `state` field decides which other fields exist, so the rewards can only be read once the
 * chest is opened.
 */
export type Chest =
  /** `number`: the chest's day, from 1 to 5; the last one holds the most. */
  | { state: "closed" | "opening"; number: number }
  | { state: "opened"; rewards: readonly ItemReward[] }
  | { state: "alreadyClaimed" };

/**
 * Shared by the waiting and the opened chest, so the advice reads the same before and after.
 */
const HELP = html`<p class="caption">Come back and play every day to collect better rewards!</p>`;

export function dailyReward(chest: Chest): TemplateResult {
  switch (chest.state) {
    // Both states use the same markup, which lets the title and the chest's class change while the
    // rest stays in place.
    case "closed":
    case "opening":
      return waiting(chest.state === "opening", chest.number);
    case "opened":
      return opened(
        html`You open your daily<br> reward chest and find:`,
        html`${itemRewards(chest.rewards)} ${HELP}`,
      );
    case "alreadyClaimed":
      // The undefined content leaves just the Ok button under the open chest.
      return opened(html`You have already claimed<br>today's daily reward.`, undefined);
  }
}

/** The words below the chest keep their room while it opens: the box never shrinks. */
const waiting = (isOpening: boolean, number: number): TemplateResult => html`
  ${popupTitle(isOpening ? "Opening..." : "You've got a daily reward chest to open!")}
  <button type="button" class="chestImageContainer ${isOpening ? "pulse" : "clickable"}" aria-label="Open the chest">
    <span>${drawing(dailyChest(number))}</span>
  </button>
  <div class="words" aria-hidden=${isOpening}><p class="tapToOpen">(tap to open)</p> ${HELP}</div>`;

/**
 * The close button exists only in this layout; the waiting chest offers none.
 */
const opened = (title: Content, content: Content): TemplateResult => html`
  ${popupTitle(title)}
  <div class="openChest">${drawing(openChest)}</div>
  <div class="found"><div>${content} ${aquaButton({ text: "Ok", class_name: "gold medium okButton" })}</div></div>
  <button type="button" class="closeButton" aria-label="Close"></button>`;
