import { html, type TemplateResult } from "lit-html";
import { aquaButton } from "#templates/snippets/aqua_button";
import { drawing } from "#ui/art";
import type { MagicalBirthdayCake } from "#views/inventory/InventoryMagicalBirthdayCakeView";
import cake from "~icons/petal/stairs-cake?raw";
import "./InventoryMagicalBirthdayCakeView.css";

const CANDLES = 5;

export const birthdayCake = ({
  can_claim,
  cake_claim_date,
}: MagicalBirthdayCake): TemplateResult => html`
  <div class="cake ${can_claim ? "lit" : ""}" aria-hidden="true">
    <span class="candles">${Array.from({ length: CANDLES }, () => html`<i></i>`)}</span>
    ${drawing(cake)}
  </div>
  <p>${
    can_claim
      ? "The candles are lit! Blow them out and celebrate your Zanderfell Anniversary!"
      : `The candles not currently lit, you will be able to blow out your candles on ${cake_claim_date}!`
  }</p>
  ${aquaButton({ text: "Blow Candles", class_name: `blowCandleButton medium fluid ${can_claim ? "gold" : "disabled"}` })}`;
