/*
 * Draws the row of buttons under the book and the question asked before a book is published early.
 * The main button has one of three forms, chosen from the book's state, and each form has its own
 * class by which a tap can be told apart.
 */
import { html, type TemplateResult } from "lit-html";
import type { BaitSetting } from "#models/locationStats/folklore_forest";
import { baitSettingButton } from "#templates/views/environment_stat/MessageBaitSettingView";
import { aquaButton } from "#ui/aqua_button";
import { drawing } from "#ui/art";
import type { Content } from "#utils/markup";
import { pluralize } from "#utils/StringUtil";
import shelves from "~icons/game-icons/bookshelf";
import "./TableOfContentsView.css";

interface Buttons {
  isOpen: boolean;
  canClaim: boolean;
  canStart: boolean;
  pages: number;
  /** The price in pages. */
  cost: number;
  baitSetting: BaitSetting;
}

export const bookButtons = (data: Buttons): TemplateResult => html`
  <nav class="bookButtons">
    ${mainButton(data)}
    <button type="button" class="boardButton tocLibraryButton" aria-label="My Library">${drawing(shelves)}</button>
    ${baitSettingButton(data.baitSetting)}
  </nav>`;

/**
 * The order matters: a book that can be claimed shows Claim even if it is still open, and Write is
 * left for when neither holds.
 */
function mainButton({ isOpen, canClaim, canStart, pages, cost }: Buttons): TemplateResult {
  if (canClaim)
    return aquaButton({
      text: "Claim",
      class_name: "writingBookClaimButton medium fluid green inviting",
    });
  if (isOpen)
    return aquaButton({ text: "Publish", class_name: "cancelWritingButton medium fluid brown" });
  // The two classes are independent: canStart alone decides between gold and disabled, while
  // notEnoughPages follows from the numbers, as with 3 / 5 pages.
  return aquaButton({
    text: html`Write <small>${pages} / ${cost} pages</small>`,
    class_name: `writeButton medium fluid ${canStart ? "gold" : "disabled"} ${pages < cost ? "notEnoughPages" : ""}`,
  });
}

/**
 * For a blank page the warning about rewards replaces the question; the hunts left are told in
 * both cases.
 */
export const earlyQuestion = (isBlank: boolean, hunts: number): Content => html`
  ${
    isBlank
      ? "This Blank Page will not earn any rewards!"
      : "Are you sure you want to publish this book early?"
  }<br><br>You still have ${hunts} ${pluralize("hunt", hunts)} left to continue writing.`;
