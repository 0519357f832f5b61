import { html, nothing, type TemplateResult } from "lit-html";
import { aquaButton } from "#templates/snippets/aqua_button";
import type { Content } from "#ui/markup";
import { numberFormat } from "#utils/MathUtil";
import "./MessageQuantitySelectView.css";

interface CostRow {
  image: Content;
  name: Content;
  total: number;
  owned: number | undefined;
  isTooMuch: boolean;
}

interface QuantitySelect {
  title: Content;
  image: Content;
  description: Content;
  owned: number | undefined;
  costs: CostRow[];
  bar: HTMLElement;
  extraBtnText: string | undefined;
}

export const quantitySelect = (select: QuantitySelect): TemplateResult => html`
  <div class="item hideable">
    <h2 class="title" id="messageBoxTitle">${select.title}</h2>
    ${select.image}
    ${
      select.owned === undefined
        ? nothing
        : html`<p class="caption">(You have ${numberFormat(select.owned)})</p>`
    }
    ${select.description ? html`<p>${select.description}</p>` : nothing}
  </div>
  ${select.costs.length > 0 ? costs(select.costs) : nothing}
  ${select.bar}
  ${
    select.extraBtnText
      ? html`<div class="hideable">${aquaButton({ text: select.extraBtnText, class_name: "extraButton blue small fluid" })}</div>`
      : nothing
  }`;

const costs = (rows: CostRow[]): TemplateResult => html`
  <section class="costs panel">
    <h3>Cost</h3>
    <ul>
      ${rows.map(
        ({ image, name, total, owned, isTooMuch }) => html`
          <li class=${isTooMuch ? "red" : ""}>
            ${image}
            <p>
              <b>${numberFormat(total)}</b> ${name}
              ${owned === undefined ? nothing : html`<span>(Own: ${numberFormat(owned)})</span>`}
            </p>
          </li>`,
      )}
    </ul>
  </section>`;
