import { html, nothing, type TemplateResult } from "lit-html";
import { type Cost, isMissing } from "#models/cost";
import { GOLD } from "#models/ownedItem";
import { picture } from "#ui/art";
import { markup, plainText } from "#ui/markup";
import { numberFormat } from "#utils/MathUtil";
import "./cost.css";

interface Look {
  /** Adds how many the player has; gold has its place in the header. */
  showsOwned?: boolean;
  /** Default: with separators. */
  format?: (quantity: number) => string;
}

/** "60 Flour", in red when the player has less. */
export function costLine(
  cost: Cost,
  { showsOwned = false, format = numberFormat }: Look = {},
): TemplateResult {
  const { type, name = "", thumbnail, quantity, needed } = cost;
  const owned =
    showsOwned && type !== GOLD
      ? html`<span class="owned">(Own: ${format(quantity)})</span>`
      : nothing;
  return html`
    <span class="costLine ${isMissing(cost) ? "missing" : ""}">
      ${picture(thumbnail, plainText(name))}
      <span><b>${format(needed)}</b> ${markup(name)} ${owned}</span>
    </span>`;
}

export const costList = (costs: readonly Cost[], look?: Look): TemplateResult =>
  html`<ul class="costList">${costs.map(cost => html`<li>${costLine(cost, look)}</li>`)}</ul>`;
