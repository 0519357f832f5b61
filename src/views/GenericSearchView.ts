import type { TemplateResult } from "lit-html";
import { guard } from "lit-html/directives/guard.js";
import { repeat } from "lit-html/directives/repeat.js";
import { Dispatcher } from "#core/Dispatcher";
import { genericSearch, groupTitle, searchRow } from "#templates/views/GenericSearchView";
import { type Content, markup } from "#ui/markup";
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
   * "itemRow" and, as "data-index", the row's place among those found.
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

/** Two screens full. More rows follow when their end comes near. */
const ROWS_AT_ONCE = 30;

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
  }

  override onDOM(): void {
    if (this.options.autofocus ?? true) this.getInput()?.focus();
    this.drawMoreInTime();
  }

  protected override content() {
    const { found } = this;
    const shown = found.slice(0, this.getLimit());
    const slices: Content[] = [];
    for (let start = 0; start < Math.min(this.numDrawn, shown.length); start += ROWS_AT_ONCE)
      // Drawn once for each search: a long way down the list, the rows above cost nothing.
      slices.push(guard([found, start], () => this.makeRows(shown, start)));
    return genericSearch(slices, makeFooter(shown.length, found.length));
  }

  protected override onClose(): void {
    this.endWaiting();
  }
}
