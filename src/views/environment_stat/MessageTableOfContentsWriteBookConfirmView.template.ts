/*
 * Draws the popup in which a player picks a cheese and decides about the fuel before writing a
 * book. writeBook lays out the popup from one Choices object and hands that same object to
 * cheeseOption, so that each cheese button can compare itself with the chosen type. Nothing here
 * keeps state or handles taps: a view finds the buttons by their class names and by data-type.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { BaitSetting } from "#models/locationStats/folklore_forest";
import type { WordRange } from "#models/locationStats/table_of_contents";
import type { OwnedItem } from "#models/ownedItem";
import { baitSettingOptions } from "#templates/views/environment_stat/MessageBaitSettingView";
import { aquaButton } from "#ui/aqua_button";
import { picture, pictureOf } from "#ui/art";
import { popupTitle } from "#ui/popupTitle";
import { numberFormat } from "#utils/MathUtil";
import { markup, plainText } from "#utils/markup";
import "./MessageTableOfContentsWriteBookConfirmView.css";

interface Choices {
  cheeses: (OwnedItem & WordRange)[];
  /** The type of the chosen cheese. */
  cheese: string;
  fuel: OwnedItem;
  isBurning: boolean;
  setting: BaitSetting;
}

export const writeBook = (choices: Choices): TemplateResult => {
  const { cheeses, fuel, isBurning, setting } = choices;
  return html`
    ${popupTitle("Art thou ready to write?")}
    <p>Select a cheese to begin writing.<br>You will have <b class="red">25 hunts</b> to write as many words as you can!</p>
    <div class="cheeseOptions">${cheeses.map(cheese => cheeseOption(cheese, choices))}</div>
    <p>Ignite Condensed Creativity?</p>
    <button type="button" class="panel writingConfirmFuel ${stateOf(fuel, isBurning)}" role="switch" aria-checked=${isBurning}
      aria-disabled=${fuel.quantity === 0 || nothing}
      aria-label="Condensed Creativity ${stateOf(fuel, isBurning)}">
      ${pictureOf(fuel, "night")} <b>${numberFormat(fuel.quantity)}</b>
      <span>${isBurning ? "Burning..." : "Ignite"}</span>
    </button>
    <p>After publishing this book, I want to automatically:</p>
    ${baitSettingOptions(setting)}
    ${aquaButton({ text: "I'm ready!", class_name: "writingConfirmButton gold medium centered" })}`;
};

/**
 * An empty stock wins over a choice: with quantity 0 the answer is "disabled" even for the chosen
 * item. The word serves both as a CSS class and as part of the spoken label.
 */
const stateOf = ({ quantity }: OwnedItem, isChosen: boolean): string =>
  quantity === 0 ? "disabled" : isChosen ? "selected" : "";

function cheeseOption(item: OwnedItem & WordRange, { cheese, isBurning }: Choices): TemplateResult {
  const { type, name = "", thumbnail, quantity, min, max } = item;
  const state = stateOf(item, type === cheese);
  // The ranges arrive already scaled for the fuel, so they are printed as they come: min 500 and
  // max 1000 give "500-1000".
  const range = `${min}-${max}`;
  return html`
    <button type="button" class="panel cheeseOption ${state} ${isBurning ? "fuelHighlight" : ""}" data-type=${type}
      aria-pressed=${type === cheese} aria-disabled=${quantity === 0 || nothing}
      aria-label="${plainText(name)} ${quantity}. ${range} Words ${state}">
      ${picture(thumbnail, name)} <small>${markup(name)}: ${numberFormat(quantity)}</small>
      <b>${range} Words</b>
    </button>`;
}
