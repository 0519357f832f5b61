import type { TemplateResult } from "lit-html";
import { goBack } from "#core/screen/goBack";
import { genericSearch, searchRow, searchRowBody } from "#templates/views/GenericSearchView";
import { LongListView } from "#ui/LongListView";
import { letterGroups } from "#ui/letterGroups";
import { fillSearchInput, searchInput } from "#ui/searchBar";
import { takeTyped } from "#ui/typedAhead";
import { type Content, markup, plainText } from "#utils/markup";
import { matchesSearchTerm, readSearchTerm } from "#utils/SearchUtil";
import { compareTexts, pluralize } from "#utils/StringUtil";

export interface SearchRow {
  /** The row's text, by which it is found and sorted. Its first character gives the letter group. */
  key: string;
  /** A value that is handed to the callback. */
  ident?: unknown;
  /** The row's link in a list without a callback. */
  href?: string;
  thumbnail?: string;
  quantity?: number;
}

export interface SearchListOptions<Row extends SearchRow> {
  data: readonly Row[];
  /** The keys are catalogue names, whose entities and tags take effect. Otherwise they show as typed. */
  hasMarkup?: boolean;
  callback?: (ident: NonNullable<Row["ident"]>, tap: Event) => void;
  /**
   * Draws a row in place of the usual look. The row's element has the class "inventorySearchRow" or "itemRow"
   * and, as "data-index", the row's `index`.
   */
  template?: (row: Row & { index: number }) => TemplateResult;
  /** Puts the focus into the field, so that the player can type at once. Default: true. */
  autofocus?: boolean;
  /** The most rows that are shown. Below 1 there is no limit. */
  display_limit?: number;
}

interface Entry<Row> {
  row: Row;
  /** The key in lower case, without markup. */
  text: string;
  group: string;
}

/** Finds one thing among thousands: an alphabetical list that narrows down while the player types. */
export class GenericSearchView<Row extends SearchRow = SearchRow> extends LongListView<{
  typed: string;
}> {
  protected override taps = {
    ".cancelBtn": goBack,
    ".clearBtn": () => this.fill(""),
    ".inventorySearchRow, .itemRow": this.onSearchRowClicked,
  };
  protected override inputs = {
    ".searchTermInput": (input: HTMLElement) => this.search((input as HTMLInputElement).value),
  };

  private readonly entries: readonly Entry<Row>[];
  private found: readonly Entry<Row>[];

  constructor(private readonly options: SearchListOptions<Row>) {
    super("viewInventory", { typed: "" }, ".inventorySearchRow, .itemRow");
    this.entries = options.data
      .map(row => makeEntry(row, options.hasMarkup))
      .sort((a, b) => compareTexts(a.text, b.text));
    this.found = this.find();
    for (const touch of ["touchstart", "touchend"])
      this.element.addEventListener(touch, event => this.onTouch(event), { passive: true });
    // The return key of the phone's keyboard closes the keyboard, too.
    this.element.addEventListener("change", () => searchInput(this.element)?.blur());
  }

  protected override onDOM(): void {
    // A player who comes back wants to see the list, not a keyboard over it.
    if ((this.options.autofocus ?? true) && !this.isKnown) searchInput(this.element)?.focus();
    super.onDOM();
    const typed = takeTyped();
    if (typed) this.fill(typed);
  }

  protected override getNumRows(): number {
    const { display_limit = 0 } = this.options;
    return display_limit < 1 ? this.found.length : Math.min(this.found.length, display_limit);
  }

  protected override content() {
    const { found } = this;
    const numShown = this.getNumRows();
    const drawn = found.slice(0, Math.min(this.numDrawn, numShown));
    return genericSearch({
      typed: this.choices.typed,
      groups: letterGroups(drawn, found, ({ row }, index) => this.getRow(row, index)),
      footer: makeFooter(numShown, found.length),
      isNews: this.choices.typed !== "" || numShown < found.length || numShown === 0,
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

  private find(): readonly Entry<Row>[] {
    const term = readSearchTerm(this.choices.typed);
    return this.entries.filter(({ text }) => matchesSearchTerm(text, term));
  }

  private search(typed: string): void {
    this.choices = { typed };
    this.found = this.find();
    this.startAnew();
  }

  private fill(typed: string): void {
    fillSearchInput(this.element, typed);
    this.search(typed);
  }

  private onSearchRowClicked(row: HTMLElement, tap: Event): void {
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
    searchInput(this.element)?.blur();
  }

  /** Closes the keyboard when a finger touches the list. */
  private onTouch({ target }: Event): void {
    if ((target as Element).closest(".genericSearchList")) searchInput(this.element)?.blur();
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
