/*
 * Tests a list that loads its rows page by page, with plain numbers as rows. `Numbers` joins
 * `LongListView` to `PagedRows`, and `open` puts it into a scroller. `reachEnd` then plays the
 * player who scrolls down, which makes the list call the test's `fetch`. A test has to wait for
 * that promise before it looks at `shown`.
 */
import { html } from "lit-html";
import { expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { UserModel } from "#models/UserModel";
import { LongListView } from "#ui/LongListView";
import { PagedRows } from "#ui/PagedRows";
import { reachEnd } from "../endOfList";
import { settled } from "../screen";

/**
 * `undefined` stands for a page that didn't come; an empty array is a page without rows.
 */
type Fetch = (offset: number) => Promise<readonly number[] | undefined>;

/**
 * `end` is left out: `numbers(0, 3)` is 0, 1, 2.
 */
const numbers = (start: number, end: number) =>
  Array.from({ length: end - start }, (_, index) => start + index);

class Numbers extends LongListView<{ rows: PagedRows<number> }> {
  constructor(first: readonly number[], fetch: Fetch) {
    // A number is its own key, by which a row that comes twice is recognised.
    super("numbers", { rows: new PagedRows({ first, fetch, keyOf: row => row }) }, "b");
  }
  protected override getNumRows() {
    return this.choices.rows.getNumRows();
  }
  /**
   * The start isn't needed, because `PagedRows` is only told how far its rows should reach.
   */
  protected override fetchRows(_start: number, end: number) {
    return this.choices.rows.fetchUpTo(end);
  }
  protected override content() {
    // More rows can be loaded than are drawn, so the list is cut at `numDrawn`.
    const rows = this.choices.rows.getRows().slice(0, this.numDrawn);
    return html`${rows.map(row => html`<b>${row}</b>`)}<div class="scrollBottomDetector"></div>`;
  }
  empty() {
    // The rows are swapped before `startAnew`, so that the list begins again with the empty ones.
    this.choices = {
      rows: new PagedRows<number>({ first: [], fetch: async () => [], keyOf: row => row }),
    };
    this.startAnew();
  }
}

function open(fetch: Fetch, first = numbers(0, 10)) {
  const view = new Numbers(first, fetch).render();
  // A new body throws out the list of an earlier `open`, so `.scroller` finds just this one.
  document.body.innerHTML = `<div class="scroller"></div>`;
  document.querySelector(".scroller")?.append(view.element);
  view.enterPage();
  const shown = () => [...view.element.querySelectorAll("b")].map(row => Number(row.textContent));
  return { view, shown };
}

/** Goes back to the list, as the browser's history tells it. */
const goBack = () => dispatchEvent(new PopStateEvent("popstate", { state: history.state }));

// The first page holds 0 to 9. The fetch at offset 10 brings 8 to 17, so 8 and 9 come a second
// time and must be dropped by their key. The numbers stop at 24.
test("pages follow one another, and none of their rows stands there twice", async () => {
  // Two new rows have come in front since the first page.
  const { shown } = open(async offset => numbers(offset - 2, Math.min(offset + 8, 25)));
  for (let time = 0; time < 4; time += 1) {
    reachEnd();
    await settled();
  }
  expect(shown()).toEqual(numbers(0, 25));
  expect(reachEnd()).toBe(false);
});

test("a page that doesn't come is asked for again when the player scrolls on, not before", async () => {
  // Only the timeouts are faked; everything else that the list may wait for runs as usual.
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  const fetch = vi.fn<Fetch>(async () => undefined);
  const { view, shown } = open(fetch);
  reachEnd();
  const isLoading = () => view.element.classList.contains("rowsComing");
  expect(isLoading()).toBe(true);
  await vi.advanceTimersByTimeAsync(5000);
  // Even after five seconds the end of the list asks for nothing. It takes the scroll event below
  // to allow another try.
  expect([reachEnd(), isLoading()]).toEqual([false, false]);
  fetch.mockResolvedValue(numbers(10, 12));
  document.querySelector(".scroller")?.dispatchEvent(new Event("scroll"));
  reachEnd();
  await vi.advanceTimersByTimeAsync(0);
  expect(shown()).toEqual(numbers(0, 12));
});

test("a page that comes after the list has changed is dropped", async () => {
  // Keeps the promise's `resolve`, so that the test decides when the page comes: here after
  // `empty` has replaced the rows.
  let bring = (_: number[]) => {};
  const { view, shown } = open(() => new Promise(resolve => (bring = resolve)));
  reachEnd();
  view.empty();
  bring(numbers(10, 20));
  await settled();
  expect(shown()).toEqual([]);
});

test("a player who comes back finds the loaded rows; another player does not", async () => {
  const fetch = vi.fn<Fetch>(async offset => numbers(offset, offset + 10));
  const first = open(fetch);
  reachEnd();
  await settled();
  first.view.close();
  // Tells of the return before the list is opened again; the second `open` then shows 20 rows
  // though it is given 10, and `fetch` isn't called anew.
  goBack();
  const second = open(fetch);
  expect([second.shown(), fetch.mock.calls.length]).toEqual([numbers(0, 20), 1]);
  second.view.close();
  // With another player the same return must start from the first ten rows.
  Dispatcher.trigger("session.logout");
  Dispatcher.trigger("session.started", new UserModel());
  goBack();
  expect(open(fetch).shown()).toEqual(numbers(0, 10));
});
