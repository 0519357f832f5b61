import { html, nothing, type TemplateResult } from "lit-html";
import type { Cost } from "#models/cost";
import type { OwnedItem } from "#models/ownedItem";
import { picture } from "#ui/art";
import { costList } from "#ui/cost";
import { popupTitle } from "#ui/popupTitle";
import { numberFormat } from "#utils/MathUtil";
import { markup } from "#utils/markup";
import "./WinterHuntTradePopupView.css";

/** An item, what one of it costs, and the bar that asks how many. */
export const howManyOf = (
  { name, thumbnail, quantity }: OwnedItem,
  costs: Cost[],
  bar: HTMLElement | undefined,
): TemplateResult => html`
  ${popupTitle(markup(name))}
  <div class="howManyOf">
    ${picture(thumbnail, name)}
    <p>You have <b>${numberFormat(quantity)}</b></p>
    ${costs.length > 0 ? html`<div class="panel">${costList(costs, { showsOwned: true })}</div>` : nothing}
    ${bar}
  </div>`;
