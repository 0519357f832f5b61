/*
 * Opens a list of hunters with a search field, a sorting menu and a filter, and reads the order of
 * its rows after taps and typing. The open helper builds the view, puts it into the document and
 * hands back small functions that act on it as a player would. Rows are drawn by HunterView, whose
 * click event has to arrive at onRowClicked with the hunter itself.
 */
import { expect, test, vi } from "vitest";
import { View } from "#ui/View";
import { GenericSearchSortView } from "#views/GenericSearchSortView";
import { reachEnd } from "../endOfList";

interface Hunter {
  name: string;
  place: string;
  clues: number | string;
}

class HunterView extends View<{ click: [hunter: Hunter] }> {
  protected override taps = { a: () => this.trigger("click", this.hunter) };
  constructor(private readonly hunter: Hunter) {
    super();
  }
  protected override content() {
    const link = document.createElement("a");
    link.textContent = this.hunter.name;
    return link;
  }
}

const hunter = (name: string, place: string, clues: number | string) => ({ name, place, clues });
/**
 * The clues mix numbers with the text "100", and one name is in lower case, so sorting by plain
 * text would give another order. Two hunters share 9 clues to show what happens to equals.
 */
const HUNTERS = [
  hunter("Cleo Hart", "Harbour", 9),
  hunter("ann Lee", "Windmill", 10),
  hunter("Bo Marsh", "Harbour", "100"),
  hunter("Dan Lee", "Harbour", 9),
];

function open(data: Hunter[] = HUNTERS) {
  const clicked = vi.fn();
  const view = new GenericSearchSortView<Hunter, Hunter>({
    data,
    row_view: HunterView,
    onRowClicked: clicked,
    search_term: ["name", "place"],
    sort: {
      name: { name: "Name", sort_order: "asc" },
      clues: { name: "Clues Found", sort_order: "desc" },
    },
    filters: [
      { type: "all", name: "All" },
      { type: "harbour", name: "Harbour", predicate: ({ place }) => place === "Harbour" },
    ],
  }).render();
  document.body.replaceChildren(view.element);
  view.enterPage();
  const input = view.element.querySelector("input") as HTMLInputElement;
  return {
    view,
    clicked,
    input,
    names: () => [...view.element.querySelectorAll("a")].map(row => row.textContent?.split(" ")[0]),
    tap: (selector: string) => view.element.querySelector<HTMLElement>(selector)?.click(),
    type(text: string) {
      input.value = text;
      // Setting value from code fires no event, so the input event is sent by hand.
      input.dispatchEvent(new Event("input", { bubbles: true }));
    },
  };
}

test("the menu sorts by numbers and by words, and turns the order round", () => {
  const { names, tap, view } = open();
  const isMenuOpen = () => view.element.querySelector(".sortOptionsMenu.active") !== null;
  tap(".sortBtn");
  // Until a category is chosen, the rows keep the order of the data.
  expect(names()).toEqual(["Cleo", "ann", "Bo", "Dan"]);
  tap("[data-category=clues]");
  // The first tap uses the category's own sort_order, here descending: 100, 10, 9, 9. A second tap
  // reverses it, yet Cleo stays before Dan, as equals aren't swapped.
  expect(names()).toEqual(["Bo", "ann", "Cleo", "Dan"]);
  tap("[data-category=clues]");
  expect(names()).toEqual(["Cleo", "Dan", "ann", "Bo"]);
  tap("[data-category=name]");
  expect([names(), isMenuOpen()]).toEqual([["ann", "Bo", "Cleo", "Dan"], true]);
  // Equal rows keep the order of the sorting before.
  tap("[data-category=name]");
  // Names now run downwards, with Dan before Cleo, and that order survives among the two with 9
  // clues.
  tap("[data-category=clues]");
  expect(names()).toEqual(["Bo", "ann", "Dan", "Cleo"]);
  tap(".rowsContainer");
  expect(isMenuOpen()).toBe(false);
});

test("a search wants two letters and all its words in one field", () => {
  const { names, type, tap, input, view } = open();
  type("l");
  expect(names().length).toBe(4);
  // Case and word order don't matter, and a word may stand inside another: "an" is found in Dan.
  type("LEE an");
  expect(names()).toEqual(["ann", "Dan"]);
  // Dan Lee of Harbour has both words, but in different fields, so he isn't found.
  type("lee harbour");
  expect([names(), view.element.textContent]).toEqual([
    [],
    expect.stringContaining("No data to show"),
  ]);
  type("harb");
  expect(names()).toEqual(["Cleo", "Bo", "Dan"]);
  // Choosing a filter empties the search. The next search stays within the filter, which leaves
  // out ann Lee of Windmill.
  tap("[data-type=harbour]");
  expect([names(), input.value]).toEqual([["Cleo", "Bo", "Dan"], ""]);
  type("lee");
  expect(names()).toEqual(["Dan"]);
  tap(".clearBtn");
  expect(names()).toEqual(["Cleo", "Bo", "Dan"]);
});

test("ten rows more come with each sight of the end, until all are there", () => {
  const { names, tap, view } = open(
    Array.from({ length: 25 }, (_, index) => hunter(`H${index}`, "", index)),
  );
  const counts = [names().length];
  // Ends when reachEnd returns false, which it does once all 25 rows are drawn.
  while (reachEnd()) counts.push(names().length);
  expect(counts).toEqual([10, 20, 25]);
  // Sorting starts again with the first ten rows, now from the highest clue count.
  tap("[data-category=clues]");
  expect([names().length, names()[0]]).toEqual([10, "H24"]);
  view.close();
  expect(reachEnd()).toBe(false);
});

test("a row tells of its tap", () => {
  const { clicked, tap } = open();
  tap("a");
  expect(clicked).toHaveBeenCalledExactlyOnceWith(HUNTERS[0]);
});
