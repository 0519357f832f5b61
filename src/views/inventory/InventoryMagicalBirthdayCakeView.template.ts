/*
 * Draws the cake, a line of text and the button, all from whether the cake can be claimed now.
 */
import { html, type TemplateResult } from "lit-html";
import type { MagicalBirthdayCake } from "#models/MagicalBirthdayCake";
import { aquaButton } from "#ui/aqua_button";
import { drawing } from "#ui/art";
import cake from "~icons/cloth/stairs-cake";
import "./InventoryMagicalBirthdayCakeView.css";

const CANDLES = 5;

/**
 * When unlit, the button is still drawn, and the view's blow() has an explanation for that case.
 * An empty claim date is replaced by general words, so the sentence stays whole.
 */
export const birthdayCake = ({
  can_claim: isLit,
  cake_claim_date,
}: MagicalBirthdayCake): TemplateResult => html`
  <div class="cake ${isLit ? "lit" : ""}" aria-hidden="true">
    <span class="candles">${Array.from({ length: CANDLES }, () => html`<i></i>`)}</span>
    ${drawing(cake)}
  </div>
  <p>${
    isLit
      ? "The candles are lit! Blow them out and celebrate your Zanderfell Anniversary!"
      : `The candles not currently lit, you will be able to blow out your candles on ${cake_claim_date || "your next Zanderfell Anniversary"}!`
  }</p>
  ${aquaButton({ text: "Blow Candles", class_name: `blowCandleButton medium fluid ${isLit ? "gold" : "disabled explains"}` })}`;
