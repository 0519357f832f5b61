import { genericSearchSort, type SortOrder } from "#templates/views/GenericSearchSortView";
import { LongListView } from "#ui/LongListView";
import { searchInput } from "#ui/searchBar";
import type { View } from "#ui/View";
import { hasEveryWord } from "#utils/SearchUtil";
import { compareTexts } from "#utils/StringUtil";

type Field<Row> = keyof Row & string;
type RowView<Tap> = View<{ click: [tap: Tap] }>;

interface SortListOptions<Row extends object, Tap> {
  data: readonly Row[];
  /** The view of a row. Its options are the row's record. */
  row_view: new (
    row: Row,
  ) => RowView<Tap>;
  /** Gets the payload of a row's event "click". */
  onRowClicked?: (tap: Tap) => void;
  /** The fields in which typed words are looked for. */
  search_term?: readonly Field<Row>[];
  /** The menu: field → its name there and the order of the first tap. */
  sort: Partial<Record<Field<Row>, { name: string; sort_order: SortOrder }>>;
  /** Tabs, shown when there are several. The first is `{ type: "all", name: "All" }`. */
  filters?: readonly { type: string; name: string; predicate?: (row: Row) => boolean }[];
  search_placeholder_text?: string;
}

interface Choices<Row> {
  typed: string;
  filterType: string;
  sorting: { field: Field<Row>; order: SortOrder } | undefined;
}

/** A list of row views that can be searched, sorted, and narrowed down by tabs. */
export class GenericSearchSortView<Row extends object, Tap = unknown> extends LongListView<
  Choices<Row>
> {
  protected override taps = {
    ".sortBtn": this.onSortButtonClicked,
    ".sortOptionItem": this.onSortOptionItemClicked,
    ".clearBtn": () => this.clear(),
    ".filterTab": this.onFilterTabClicked,
    ".genericSearchSortView": this.onListClicked,
  };
  protected override inputs = { ".searchTermInput": () => this.updateSearchFilter() };

  private isSortMenuOpen = false;
  /** All rows that match, in their order. */
  private rows: readonly Row[];
  /** The views of the rows that are drawn. */
  private rowViews: RowView<Tap>[] = [];

  constructor(private readonly options: SortListOptions<Row, Tap>) {
    const nothingChosen = { typed: "", filterType: "all", sorting: undefined };
    super("genericSearchSortView", nothingChosen, ".rowsContainer > *");
    this.rows = this.getSortedItems(this.find());
  }

  protected override getNumRows(): number {
    return this.rows.length;
  }

  protected override content() {
    const { sort, filters = [], search_placeholder_text } = this.options;
    this.addRowViews();
    return genericSearchSort({
      ...this.choices,
      placeholder: search_placeholder_text,
      filters,
      sort,
      isSortMenuOpen: this.isSortMenuOpen,
      rows: this.rowViews.map(view => view.element),
    });
  }

  private updateSearchFilter(): void {
    const typed = searchInput(this.element)?.value ?? "";
    // A single letter tells too little to search for.
    if (typed.length !== 1) this.choose({ typed });
  }

  private clear(more: Partial<Choices<Row>> = {}): void {
    const input = searchInput(this.element);
    if (input) input.value = "";
    this.choose({ typed: "", ...more });
  }

  private choose(choices: Partial<Choices<Row>>): void {
    this.choices = { ...this.choices, ...choices };
    this.rows = this.getSortedItems(choices.sorting ? this.rows : this.find());
    for (const view of this.rowViews) view.close();
    this.rowViews = [];
    this.startAnew();
  }

  private find(): readonly Row[] {
    const { data, filters = [], search_term = [] } = this.options;
    const { typed, filterType } = this.choices;
    const predicate = filters.find(({ type }) => type === filterType)?.predicate;
    const rows = predicate ? data.filter(predicate) : data;
    if (!typed) return rows;
    return rows.filter(row =>
      search_term.some(field => hasEveryWord(String(row[field] ?? ""), typed)),
    );
  }

  private addRowViews(): void {
    const { row_view: RowView, onRowClicked } = this.options;
    for (const row of this.rows.slice(this.rowViews.length, this.numDrawn)) {
      const view = this.addChild(new RowView(row));
      if (onRowClicked) view.on("click", onRowClicked);
      this.rowViews.push(view.render());
    }
  }

  /** Equal rows keep the order that they had before. */
  private getSortedItems(rows: readonly Row[]): readonly Row[] {
    const { sorting } = this.choices;
    if (!sorting) return rows;
    const direction = sorting.order === "asc" ? 1 : -1;
    const { field } = sorting;
    return [...rows].sort((a, b) => direction * compare(a[field], b[field]));
  }

  private onSortButtonClicked(_: HTMLElement, tap: Event): void {
    tap.stopPropagation();
    this.showSortMenu(!this.isSortMenuOpen);
  }

  /** Sorts by a field, or turns the order round if the list is sorted by it already. The menu stays open. */
  private onSortOptionItemClicked({ dataset }: HTMLElement, tap: Event): void {
    tap.stopPropagation();
    const field = dataset.category as Field<Row>;
    const first = this.options.sort[field]?.sort_order ?? "asc";
    const { sorting } = this.choices;
    const turned = sorting?.order === "asc" ? "desc" : "asc";
    this.choose({ sorting: { field, order: sorting?.field === field ? turned : first } });
  }

  private onFilterTabClicked({ dataset }: HTMLElement): void {
    this.clear({ filterType: dataset.type ?? "all" });
  }

  /** Closes the menu for a tap beside it, which then follows no link. */
  private onListClicked(_: HTMLElement, tap: Event): void {
    if (this.isSortMenuOpen) tap.preventDefault();
    this.showSortMenu(false);
  }

  private showSortMenu(isOpen: boolean): void {
    if (isOpen === this.isSortMenuOpen) return;
    this.isSortMenuOpen = isOpen;
    this.render();
  }
}

/**
 * Compares numbers by their size, even if they came as texts, and anything else as text, whatever its case.
 */
function compare(a: unknown, b: unknown): number {
  const difference = Number(a) - Number(b);
  if (!Number.isNaN(difference)) return difference;
  const upperCase = (value: unknown): string => String(value ?? "").toUpperCase();
  return compareTexts(upperCase(a), upperCase(b));
}
