import { genericSearchSort, type SortOrder } from "#templates/views/GenericSearchSortView";
import { View } from "#ui/View";
import { whenNear } from "#ui/whenNear";
import { hasEveryWord } from "#utils/SearchUtil";

type Field<Row> = keyof Row & string;
type RowView<Tap> = View<{ click: [tap: Tap] }>;

export interface SortListOptions<Row extends object, Tap> {
  data: readonly Row[];
  /** Shows one record, which it gets as its options. */
  row_view: new (
    row: Row,
  ) => RowView<Tap>;
  /** Gets what a row's view tells with its event "click". */
  onRowClicked?: (tap: Tap) => void;
  /** The fields in which typed words are looked for. */
  search_term?: readonly Field<Row>[];
  /** The menu: field → its name there and the order that comes first. */
  sort: Partial<Record<Field<Row>, { name: string; sort_order: SortOrder }>>;
  /** Tabs, shown when there are several. The first is `{ type: "all", name: "All" }`. */
  filters?: readonly { type: string; name: string; predicate?: (row: Row) => boolean }[];
  search_placeholder_text?: string;
}

const ROWS_AT_ONCE = 10;

/** A list of row views to search, to sort, and to narrow down by tabs. */
export class GenericSearchSortView<Row extends object, Tap = unknown> extends View {
  protected override taps = {
    ".sortBtn": this.onSortButtonClicked,
    ".sortOptionItem": this.onSortOptionItemClicked,
    ".clearBtn": () => this.resetFilterDataSetAndRender(),
    ".filterTab": this.onFilterTabClicked,
    ".genericSearchSortView": () => this.showSortMenu(false),
  };
  protected override inputs = { ".searchTermInput": () => this.updateSearchFilter() };

  private filterType = "all";
  private sorting: { field: Field<Row>; order: SortOrder } | undefined;
  private isSortMenuOpen = false;
  /** All that are to be shown, in their order. */
  private rows: readonly Row[];
  /** Of the first rows. More follow when their end comes near. */
  private rowViews: RowView<Tap>[] = [];
  private endWaiting = () => {};

  constructor(private readonly options: SortListOptions<Row, Tap>) {
    super("genericSearchSortView");
    this.rows = options.data;
    this.addRowViews();
  }

  protected override onDOM(): void {
    this.drawMoreInTime();
  }

  protected override content() {
    const { sort, filters = [], search_placeholder_text } = this.options;
    const { filterType, sorting, isSortMenuOpen, rowViews } = this;
    return genericSearchSort({
      placeholder: search_placeholder_text,
      filters,
      filterType,
      sort,
      sorting,
      isSortMenuOpen,
      rows: rowViews.map(view => view.element),
    });
  }

  protected override onClose(): void {
    this.endWaiting();
  }

  private updateSearchFilter(): void {
    const { search_term = [] } = this.options;
    const term = this.getInput()?.value ?? "";
    if (term === "") this.resetFilterDataSetAndRender();
    // One letter tells too little.
    if (term.length < 2) return;
    this.resetAndMakeRows(
      this.getDataSetBySelectedFilter().filter(row =>
        search_term.some(field => hasEveryWord(String(row[field] ?? ""), term)),
      ),
    );
  }

  private getDataSetBySelectedFilter(): readonly Row[] {
    const { data, filters = [] } = this.options;
    const predicate = filters.find(({ type }) => type === this.filterType)?.predicate;
    return predicate ? data.filter(predicate) : data;
  }

  private resetFilterDataSetAndRender(): void {
    const input = this.getInput();
    if (input) input.value = "";
    this.resetAndMakeRows(this.getDataSetBySelectedFilter());
  }

  /** Begins again at the first row. */
  private resetAndMakeRows(rows: readonly Row[]): void {
    this.rows = this.getSortedItems(rows);
    for (const view of this.rowViews) view.close();
    this.rowViews = [];
    this.addRowViews();
    this.render();
    this.drawMoreInTime();
  }

  private addRowViews(): void {
    const { row_view: RowView, onRowClicked } = this.options;
    const start = this.rowViews.length;
    for (const row of this.rows.slice(start, start + ROWS_AT_ONCE)) {
      const view = this.addChild(new RowView(row));
      if (onRowClicked) view.on("click", onRowClicked);
      this.rowViews.push(view.render());
    }
  }

  private drawMoreInTime(): void {
    this.endWaiting();
    const end = this.element.querySelector<HTMLElement>(".scrollBottomDetector");
    if (!end || this.rowViews.length === this.rows.length) return;
    this.endWaiting = whenNear(end, () => {
      this.addRowViews();
      this.render();
      this.drawMoreInTime();
    });
  }

  /** Equal rows keep their order. */
  private getSortedItems(rows: readonly Row[]): readonly Row[] {
    const { sorting } = this;
    if (!sorting) return rows;
    const direction = sorting.order === "asc" ? 1 : -1;
    const { field } = sorting;
    return [...rows].sort((a, b) => direction * compare(a[field], b[field]));
  }

  private onSortButtonClicked(tap: Event): void {
    tap.stopPropagation();
    this.showSortMenu(!this.isSortMenuOpen);
  }

  /** A second tap on the same field turns the order round. The menu stays open. */
  private onSortOptionItemClicked(tap: Event, { dataset }: HTMLElement): void {
    tap.stopPropagation();
    const field = dataset.category as Field<Row>;
    const first = this.options.sort[field]?.sort_order ?? "asc";
    const isSame = this.sorting?.field === field;
    const order = isSame ? (this.sorting?.order === "asc" ? "desc" : "asc") : first;
    this.sorting = { field, order };
    this.resetAndMakeRows(this.rows);
  }

  private onFilterTabClicked(_tap: Event, { dataset }: HTMLElement): void {
    this.filterType = dataset.type ?? "all";
    this.resetFilterDataSetAndRender();
  }

  private showSortMenu(isOpen: boolean): void {
    if (isOpen === this.isSortMenuOpen) return;
    this.isSortMenuOpen = isOpen;
    this.render();
  }

  private getInput(): HTMLInputElement | null {
    return this.element.querySelector(".searchTermInput");
  }
}

/** Numbers by their size, also when they came as texts; anything else as text, whatever its case. */
function compare(a: unknown, b: unknown): number {
  const difference = Number(a) - Number(b);
  if (!Number.isNaN(difference)) return difference;
  const [left, right] = [a, b].map(value => String(value ?? "").toUpperCase());
  return left === right ? 0 : (left ?? "") < (right ?? "") ? -1 : 1;
}
