import { html, type TemplateResult } from "lit-html";
import { drawing } from "#ui/art";
import { keepTyped } from "#ui/typedAhead";
import lens from "~icons/game-icons/magnifying-glass";
import "./searchBar.css";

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

/** The input of a view's search field. */
export const searchInput = (view: Element): HTMLInputElement | null =>
  view.querySelector(".searchTermInput");

/** Changes what is typed in a view's search field. The player can go on typing there. */
export function fillSearchInput(view: Element, typed: string): void {
  const input = searchInput(view);
  if (!input) return;
  input.value = typed;
  input.focus();
}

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
