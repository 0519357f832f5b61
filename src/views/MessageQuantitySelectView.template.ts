/*
 * Lays out the question how many of an item to take: the item, the cost, the bar for the number
 * and an extra button. Optional parts without data are left out.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { Cost } from "#models/cost";
import { aquaButton } from "#ui/aqua_button";
import { costList } from "#ui/cost";
import { popupTitle } from "#ui/popupTitle";
import { numberFormat } from "#utils/MathUtil";
import type { Content } from "#utils/markup";
import "./MessageQuantitySelectView.css";

interface QuantitySelect {
  title: Content;
  image: Content;
  description: Content;
  /**
   * Undefined leaves the line out; 0 is shown.
   */
  owned: number | undefined;
  /**
   * An empty list leaves out the whole panel, heading included.
   */
  costs: Cost[];
  /**
   * A finished element, placed as it is between the costs and the extra button.
   */
  bar: HTMLElement;
  extraBtnText: string | undefined;
}

export const quantitySelect = (select: QuantitySelect): TemplateResult => html`
  <div class="item hideable">
    ${popupTitle(select.title)}
    ${select.image}
    ${
      select.owned === undefined
        ? nothing
        : html`<p class="caption">(You have ${numberFormat(select.owned)})</p>`
    }
    ${select.description ? html`<p>${select.description}</p>` : nothing}
  </div>
  ${
    select.costs.length > 0
      ? html`
        <section class="costs panel">
          <h3>Cost</h3>
          ${costList(select.costs, { showsOwned: true })}
        </section>`
      : nothing
  }
  ${select.bar}
  ${
    select.extraBtnText
      ? html`<div class="hideable">${aquaButton({ text: select.extraBtnText, class_name: "extraButton blue small fluid" })}</div>`
      : nothing
  }`;
