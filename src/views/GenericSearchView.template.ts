import { html, nothing, type TemplateResult } from "lit-html";
import { keyed } from "lit-html/directives/keyed.js";
import { picture } from "#ui/art";
import { searchField } from "#ui/searchBar";
import { numberFormat } from "#utils/MathUtil";
import type { Content } from "#utils/markup";
import "./GenericSearchView.css";

interface Search {
  typed: string;
  groups: Content;
  footer: string;
  /** The footer tells what the player can't see without it. */
  isNews: boolean;
}

interface SearchRowParts {
  /** The row's index among the rows found. */
  index: number;
  /** Makes the row a link; otherwise it is a button. */
  href?: string;
  thumbnail?: string;
  /** The name, whose first letter stands where there is no picture. */
  name: string;
  body: Content;
}

interface SearchRowBody {
  text: Content;
  subtext?: Content;
  quantity?: number;
}

export const genericSearch = ({ typed, groups, footer, isNews }: Search): TemplateResult => html`
  <div class="searchBar">
    ${searchField("Search", typed)}
    <button type="button" class="cancelBtn">Cancel</button>
  </div>
  ${groups}
  <div class="scrollBottomDetector"></div>
  <p class="inventorySearchFooter ${isNews ? "" : "unasked"}" role="status">${footer}</p>`;

export const searchRow = ({
  index,
  href,
  thumbnail,
  name,
  body,
}: SearchRowParts): TemplateResult =>
  href === undefined
    ? html`<button type="button" class="inventorySearchRow" data-index=${index}>${keyed(thumbnail, picture(thumbnail, name))}${body}</button>`
    : html`<a class="inventorySearchRow" data-index=${index} href=${href}>${keyed(thumbnail, picture(thumbnail, name))}${body}</a>`;

export const searchRowBody = ({ text, subtext, quantity }: SearchRowBody): TemplateResult => html`
  <span class="text">${text} ${subtext ? html`<span class="subtext caption">${subtext}</span>` : nothing}</span>
  ${quantity ? html`<span class="quantity">${numberFormat(quantity)}</span>` : nothing}`;
