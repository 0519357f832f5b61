import { Dispatcher } from "#core/Dispatcher";
import { onPlayerLeft } from "#core/player/onPlayerLeft";
import { pageNotes } from "#core/screen/pageNotes";
import { View } from "#ui/View";
import { whenNear } from "#ui/whenNear";
import { nextFrame } from "#utils/nextFrame";
import "./longList.css";

interface Memory<Choices> {
  choices: Choices;
  numDrawn: number;
  /** The uppermost row in sight, and how far its top stood below that of the page. */
  row: number;
  offset: number;
}

/** How the player has left each list, by the mark on the list's entry in the history. */
const memories = new Map<string, Memory<unknown>>();

// The next player finds no list of this one.
onPlayerLeft(() => memories.clear());

/** Milliseconds. */
const PAUSE_AFTER_FAILURE = 1000;

/** The mark of the history's entry to which the player has just come back. */
let returned: number | undefined;
addEventListener("popstate", () => {
  returned = pageNotes.get().list;
});

function markEntry(): number {
  // The player may have gone on already, before the list there was loaded.
  const isBack = pageNotes.get().list === returned;
  const list = (isBack && returned) || Date.now();
  returned = undefined;
  pageNotes.keep({ list });
  return list;
}

/**
 * A list of any length. It draws what fills the page, and more whenever the end comes near. A player who goes
 * on from it and then back finds it as it was: what they had typed and chosen, and the same place in the
 * list.
 *
 * After its rows, the template has `<div class="scrollBottomDetector"></div>`. Rows that are still on the
 * server come with `fetchRows`. `HunterListView` knows the ids of all its hunters; for rows that the server
 * gives out page by page, there is `PagedRows`.
 */
export abstract class LongListView<Choices extends object = object> extends View {
  protected choices: Choices;
  protected numDrawn: number;
  private endWaiting = () => {};
  private readonly entry: string;
  private readonly before: Memory<Choices> | undefined;

  /**
   * `choices`: what is typed and chosen in a new list. `rowSelector`: finds the rows. `rowsAtOnce`: the
   * number of rows that fills a phone's screen. More follow when their end comes near.
   */
  constructor(
    className: string,
    choices: Choices,
    private readonly rowSelector: string,
    private readonly rowsAtOnce = 10,
  ) {
    super(className);
    this.entry = `${markEntry()} ${className}`;
    this.before = memories.get(this.entry) as Memory<Choices> | undefined;
    this.choices = this.before?.choices ?? choices;
    this.numDrawn = this.before?.numDrawn ?? rowsAtOnce;
    this.listenTo(Dispatcher, "ui.leaveScreen", () => this.remember());
  }

  /** Whether the player comes back to the list. */
  protected get isKnown(): boolean {
    return this.before !== undefined;
  }

  /** The number of all rows, drawn or not. */
  protected abstract getNumRows(): number;

  /**
   * Fetches the rows from `start` up to `end`, before they are drawn. Undefined: they are here already.
   * False: the request failed, and is sent again when the player scrolls on.
   */
  protected fetchRows(_start: number, _end: number): Promise<boolean> | undefined {
    return undefined;
  }

  protected override onDOM(): void {
    const { row = -1, offset = 0 } = this.before ?? {};
    const target = this.getRows()[row];
    const goThere = () => target && Dispatcher.trigger("ui.scrollTo", { target, offsetY: -offset });
    goThere();
    // A row gets its own height when it first comes into sight. Until then the browser only guesses it.
    if (target) nextFrame().then(goThere);
    // Some of the rows that the player had seen may have new content.
    if (this.before) this.fetchRows(0, this.numDrawn)?.then(() => this.render());
    this.drawMoreInTime();
  }

  /** Begins the list again at its first row. Call it after the rows have changed. */
  protected startAnew(): void {
    this.numDrawn = this.rowsAtOnce;
    Dispatcher.trigger("ui.scrollTo", { target: this.element });
    this.render();
    this.drawMoreInTime();
  }

  override close(): void {
    this.remember();
    super.close();
  }

  protected override onClose(): void {
    this.endWaiting();
  }

  private drawMoreInTime(): void {
    this.endWaiting();
    const end = this.element.querySelector<HTMLElement>(".scrollBottomDetector");
    if (!end || this.numDrawn >= this.getNumRows()) return;
    this.endWaiting = whenNear(end, () => this.drawMore());
  }

  private drawMore(): void {
    const wanted = this.numDrawn + this.rowsAtOnce;
    const draw = () => {
      this.numDrawn = wanted;
      this.render();
      this.drawMoreInTime();
    };
    const coming = this.fetchRows(this.numDrawn, wanted);
    if (!coming) {
      draw();
      return;
    }
    this.element.classList.add("rowsComing");
    let isLate = false;
    this.endWaiting = () => {
      isLate = true;
      this.element.classList.remove("rowsComing");
    };
    coming.then(hasCome => {
      if (isLate) return;
      this.endWaiting();
      if (hasCome) draw();
      else this.tryAgainInTime();
    });
  }

  private tryAgainInTime(): void {
    const scroller = this.element.closest(".scroller") ?? this.element;
    const aborter = new AbortController();
    const endPause = this.later(PAUSE_AFTER_FAILURE, () => {
      for (const move of ["scroll", "touchmove", "wheel"])
        scroller.addEventListener(move, () => this.drawMoreInTime(), {
          signal: aborter.signal,
          passive: true,
        });
    });
    this.endWaiting = () => {
      endPause();
      aborter.abort();
    };
  }

  /** Notes where the player is in the list. It has to run while the list is still in the page. */
  private remember(): void {
    const top = this.element.closest(".scroller")?.getBoundingClientRect().top;
    if (top === undefined) return;
    const rows = this.getRows().map(row => row.getBoundingClientRect());
    const row = rows.findIndex(({ bottom }) => bottom > top);
    const { choices, numDrawn } = this;
    memories.set(this.entry, { choices, numDrawn, row, offset: (rows[row]?.top ?? top) - top });
  }

  private getRows(): HTMLElement[] {
    return [...this.element.querySelectorAll<HTMLElement>(this.rowSelector)];
  }
}
