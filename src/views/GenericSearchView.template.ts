import { html, nothing, type TemplateResult } from "lit-html";
import { keyed } from "lit-html/directives/keyed.js";
import { drawing, picture } from "#ui/art";
import { keepTyped } from "#ui/typedAhead";
import { numberFormat } from "#utils/MathUtil";
import type { Content } from "#utils/markup";
import lens from "~icons/game-icons/magnifying-glass";
import "../ui/searchBar.css";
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

/**
 * The input of every list that can be searched, with a button that empties it. `term`: what has been typed
 * already.
 */
export const searchField = (placeholder = "Search", term = ""): TemplateResult => html`
  <div class="searchField">
    ${drawing(lens)}
    <input class="searchTermInput" type="search" placeholder=${placeholder} aria-label=${placeholder} value=${term}
      enterkeyhint="search" autocomplete="off" autocapitalize="off" spellcheck="false">
    <button type="button" class="clearBtn" aria-label="Clear"></button>
  </div>`;

/**
 * A button that looks like a search bar and opens the screen that has one: by its link, or by a tap on a
 * class of its own.
 */
export const searchInputDummy = (
  class_name = "",
  href?: string,
  text = "Search",
): TemplateResult => {
  const content = html`<span class="searchField">${drawing(lens)} ${text}</span>`;
  return href === undefined
    ? html`<button type="button" class="searchBar dummy ${class_name}" @click=${keepTyped}>${content}</button>`
    : html`<a class="searchBar dummy ${class_name}" href=${href} @click=${keepTyped}>${content}</a>`;
};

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
  ${quantity ? html`<span class="quantity colorCaption">${numberFormat(quantity)}</span>` : nothing}`;
