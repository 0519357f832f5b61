/*
 * Renders the bait choice: the options, a button that shows the current setting, and the box that
 * puts a question above the options. The box marks the choice it is given, so the view renders it
 * again after each tap. Nothing here stores the choice.
 */
import { html, type TemplateResult } from "lit-html";
import type { BaitSetting } from "#models/locationStats/folklore_forest";
import { aquaButton } from "#ui/aqua_button";
import { drawing } from "#ui/art";
import { popupTitle } from "#ui/popupTitle";
import cheese from "~icons/game-icons/cheese-wedge";
import "./MessageBaitSettingView.css";

/**
 * The first part goes into data-preference, which the view takes back as a BaitSetting without a
 * check at run time. The type of this list is what keeps those values valid.
 */
const OPTIONS: [BaitSetting, string][] = [
  ["standardBait", "Arm my standard bait"],
  ["disarm", "Disarm my bait"],
];

/** The choices for the bait. A tap on ".baitSettingOption" tells the choice in `dataset.preference`. */
export const baitSettingOptions = (choice: BaitSetting): TemplateResult => html`
  <div class="baitSettingOptions" role="radiogroup" aria-label="Automatic Bait Setting">
    ${OPTIONS.map(
      ([preference, text]) => html`
        <button type="button" role="radio" class="panel baitSettingOption ${preference === choice ? "active" : ""}"
          aria-checked=${preference === choice} data-preference=${preference}>${text}</button>`,
    )}
  </div>`;

/** The button that shows the chosen setting, and lets the player choose again. */
export const baitSettingButton = (setting: BaitSetting): TemplateResult => html`
  <button type="button" class="boardButton baitSettingButton ${setting}"
    aria-label="Automatic Bait Setting: ${setting === "disarm" ? "disarm" : "standard bait"}">${drawing(cheese)}</button>`;

/**
 * The choice is the one being considered, not necessarily the saved one. The class on the Confirm
 * button is what the view's tap handler looks for, so the two must change together.
 */
export const baitSettingBox = (question: string, choice: BaitSetting): TemplateResult => html`
  ${popupTitle("Automatic Bait Setting")}
  <p>${question}</p>
  ${baitSettingOptions(choice)}
  ${aquaButton({ text: "Confirm", class_name: "baitSettingConfirmButton gold medium centered" })}`;
