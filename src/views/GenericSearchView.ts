import type { TemplateResult } from "lit-html";
import { guard } from "lit-html/directives/guard.js";
import { Dispatcher } from "#core/Dispatcher";
import {
  genericSearch,
  letterGroup,
  searchRow,
  searchRowBody,
} from "#templates/views/GenericSearchView";
import { type Content, markup, plainText } from "#ui/markup";
import { View } from "#ui/View";
import { whenNear } from "#ui/whenNear";
import { matchesSearchTerm, readSearchTerm } from "#utils/SearchUtil";
import { pluralize } from "#utils/StringUtil";

export interface SearchRow {
  /** Shown, sorted and matched; its first character gives the row's letter group. */
  key: string;
  /** Handed to the callback. */
  ident?: unknown;
  /** Where the row leads in a list without a callback. */
  href?: string;
  thumbnail?: string;
  quantity?: number;
}

export interface SearchListOptions<Row extends SearchRow> {
  data: readonly Row[];
  /** The keys are catalogue names: their entities and tags take effect. Else they show as typed. */
  hasMarkup?: boolean;
  callback?: (ident: NonNullable<Row["ident"]>, tap: Event) => void;
  /**
   * Draws a row in place of the usual look. Its element has the class "inventorySearchRow" or
   * "itemRow" and, as "data-index", the row's `index`.
   */
  template?: (row: Row & { index: number }) => TemplateResult;
  /** Default true: the player can type at once. */
  autofocus?: boolean;
  /** At most so many rows are shown. Below 1 there is no limit. */
  display_limit?: number;
}

interface Entry<Row> {
  row: Row;
  /** The key in lower case, without markup. */
  text: string;
  group: string;
}

/** They fill a phone's screen. More follow when their end comes near. */
const ROWS_AT_ONCE = 10;

/** Finds one thing among thousands: an alphabetical list that narrows down while the player types. */
export class GenericSearchView<Row extends SearchRow = SearchRow> extends View {
  protected override taps = {
    ".cancelBtn": () => history.back(),
    ".clearBtn": this.onClearBtn,
    ".inventorySearchRow, .itemRow": this.onSearchRowClicked,
  };
  protected override inputs = { ".searchTermInput": () => this.updateSearchFilter() };

  private readonly entries: readonly Entry<Row>[];
  private found: readonly Entry<Row>[];
  private numDrawn = ROWS_AT_ONCE;
  private endWaiting = () => {};

  constructor(private readonly options: SearchListOptions<Row>) {
    super("viewInventory");
    this.entries = options.data
      .map(row => makeEntry(row, options.hasMarkup))
      .sort((a, b) => (a.text === b.text ? 0 : a.text < b.text ? -1 : 1));
    this.found = this.entries;
    for (const touch of ["touchstart", "touchend"])
      this.element.addEventListener(touch, event => this.onTouch(event), { passive: true });
    // The return key of the phone's keyboard puts it away, too.
    this.element.addEventListener("change", () => this.getInput()?.blur());
  }

  protected override onDOM(): void {
    if (this.options.autofocus ?? true) this.getInput()?.focus();
    this.drawMoreInTime();
  }

  protected override content() {
    const { found } = this;
    const numShown = this.getNumShown();
    return genericSearch({
      groups: this.makeGroups(found.slice(0, Math.min(this.numDrawn, numShown))),
      footer: makeFooter(numShown, found.length),
    });
  }

  protected override onClose(): void {
    this.endWaiting();
  }

  private getNumShown(): number {
    const { display_limit = 0 } = this.options;
    return display_limit < 1 ? this.found.length : Math.min(this.found.length, display_limit);
  }

  /** Each letter has one title, before its first row. A later row of the same letter stays in its order. */
  private makeGroups(entries: readonly Entry<Row>[]): Content[] {
    const starts = new Map<string, number>();
    for (const [index, { group }] of entries.entries())
      if (!starts.has(group)) starts.set(group, index);
    const ends = [...starts.values(), entries.length].slice(1);
    return [...starts].map(([title, start], groupIndex) => {
      const end = ends[groupIndex];
      const draw = () =>
        entries.slice(start, end).map(({ row }, index) => this.getRow(row, start + index));
      // Drawn again only while it grows: far down the list, what is above costs nothing.
      return guard([this.found, end], () => letterGroup(title, draw()));
    });
  }

  private getRow(row: Row, index: number): Content {
    const { template, callback, hasMarkup } = this.options;
    if (template) return template({ ...row, index });
    const { key, href, thumbnail, quantity } = row;
    const text = hasMarkup ? markup(key) : key;
    return searchRow({
      index,
      href: callback ? undefined : href,
      thumbnail,
      name: key,
      body: searchRowBody({ text, quantity }),
    });
  }

  private drawMoreInTime(): void {
    this.endWaiting();
    const end = this.element.querySelector<HTMLElement>(".scrollBottomDetector");
    if (!end || this.numDrawn >= this.getNumShown()) return;
    this.endWaiting = whenNear(end, () => {
      this.numDrawn += ROWS_AT_ONCE;
      this.render();
      this.drawMoreInTime();
    });
  }

  private updateSearchFilter(): void {
    const term = readSearchTerm(this.getInput()?.value ?? "");
    this.found = this.entries.filter(({ text }) => matchesSearchTerm(text, term));
    this.numDrawn = ROWS_AT_ONCE;
    Dispatcher.trigger("ui.scrollTo", { target: this.element });
    this.render();
    this.drawMoreInTime();
  }

  private onClearBtn(): void {
    const input = this.getInput();
    if (!input) return;
    input.value = "";
    input.focus();
    this.updateSearchFilter();
  }

  private onSearchRowClicked(tap: Event, row: HTMLElement): void {
    const { callback } = this.options;
    if (!callback) return;
    tap.preventDefault();
    tap.stopPropagation();
    const ident = this.found[Number(row.dataset.index)]?.row.ident;
    if (ident == null) {
      console.error(
        "GenericSearchView misconfigured - callback was defined but the mandatory ident field was not",
      );
      return;
    }
    callback(ident, tap);
    this.getInput()?.blur();
  }

  /** A finger on the list puts the keyboard away. */
  private onTouch({ target }: Event): void {
    if ((target as Element).closest(".genericSearchList")) this.getInput()?.blur();
  }

  private getInput(): HTMLInputElement | null {
    return this.element.querySelector(".searchTermInput");
  }
}

function makeEntry<Row extends SearchRow>(row: Row, hasMarkup = false): Entry<Row> {
  const key = hasMarkup ? plainText(row.key) : row.key;
  const [first = ""] = key.trimStart();
  return { row, text: key.toLowerCase(), group: /\d/.test(first) ? "123" : first };
}

function makeFooter(numShown: number, numFound: number): string {
  if (numShown < numFound) return "Please refine your search further";
  if (numFound === 0) return "no matching items";
  return `found ${numFound} matching ${pluralize("item", numFound)}`;
}
