/*
 * Draws a searchable list: filter tabs, a search field with a sort menu, and the rows. It keeps no
 * state, so what is typed, chosen or open has to be passed in at each drawing. The buttons carry
 * their filter type or sort field in data attributes, from which a tap can be read.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { emptyPage } from "#ui/emptyPage";
import { searchField } from "#ui/searchBar";
import "../ui/tabRow.css";
import "./GenericSearchSortView.css";

export type SortOrder = "asc" | "desc";

interface SortOption {
  name: string;
  /** The order of the first tap. */
  sort_order: SortOrder;
}

interface SearchSort {
  typed: string;
  placeholder?: string;
  /**
   * The tabs appear only from two filters on, since a single one leaves no choice.
   */
  filters: readonly { type: string; name: string }[];
  filterType: string;
  /**
   * Keyed by the field to sort by. The menu follows the order of the entries and skips undefined
   * ones.
   */
  sort: Partial<Record<string, SortOption>>;
  /**
   * The order in force now, which may differ from the option's first one. A field that starts with
   * "asc" and is now sorted "desc" gets the class "active desc", but keeps "asc" in
   * `data-sort-order`.
   */
  sorting: { field: string; order: SortOrder } | undefined;
  isSortMenuOpen: boolean;
  rows: HTMLElement[];
}

export const genericSearchSort = (list: SearchSort): TemplateResult => {
  const { filters, filterType, sort, sorting, isSortMenuOpen, rows } = list;
  const active = isSortMenuOpen ? "active" : "";
  return html`
    ${
      filters.length > 1
        ? html`<div class="tabRow">${filters.map(({ type, name }) => filterTab(type, name, type === filterType))}</div>`
        : nothing
    }
    <div class="searchBar">
      ${searchField(list.placeholder, list.typed)}
      <button type="button" class="sortBtn ${active}" aria-expanded=${isSortMenuOpen}>Sort</button>
      <div class="sortOptionsMenu ${active}">
        <h2>Sort by</h2>
        ${Object.entries(sort).map(
          ([field, option]) =>
            option &&
            sortOption(field, option, sorting?.field === field ? sorting.order : undefined),
        )}
      </div>
    </div>
    <div class="rowsContainer">${rows.length === 0 ? emptyPage("No data to show") : rows}</div>
    <div class="scrollBottomDetector"></div>`;
};

const filterTab = (type: string, name: string, isActive: boolean): TemplateResult => html`
  <button type="button" class="filterTab clickableTab ${isActive ? "active" : ""}" data-type=${type}
    aria-pressed=${isActive}>${name}</button>`;

/** `order`: how the list is sorted by this field now, if it is. */
const sortOption = (field: string, { name, sort_order }: SortOption, order?: SortOrder) => html`
  <button type="button" class="sortOptionItem ${order ? `active ${order}` : ""}" data-category=${field}
    data-sort-order=${sort_order} aria-pressed=${order !== undefined}>${name}</button>`;
