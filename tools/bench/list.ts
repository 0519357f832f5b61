/*
 * Puts functions on `window` that a benchmark calls from outside: one opens the searchable list,
 * one writes its first rows as plain HTML for comparison, and one types a key. Each returns
 * milliseconds, layout included. `typeKey` needs a list opened before it, as it looks for that
 * list's input.
 */
import "../../src/ui/theme.css";
import { render } from "lit-html";
import { searchRow, searchRowBody } from "#templates/views/GenericSearchView";
import { GenericSearchView } from "#views/GenericSearchView";

const WORDS = ["Amber", "Brie", "Cheddar", "Dusk", "Ember", "Flour", "Gouda", "Harbour", "Iron"];

/**
 * The index makes each key unique: row 8 is "Iron Brie 8".
 */
const data = Array.from({ length: 3000 }, (_, index) => ({
  key: `${WORDS[index % WORDS.length]} ${WORDS[index % 7]} ${index}`,
  ident: index,
  quantity: index + 1,
}));

const scroller = document.querySelector("#scroller") as HTMLElement;
/**
 * Closes the list opened last, and does nothing until there is one.
 */
let endList = () => {};

/** Returns the milliseconds until the page is laid out anew. */
function time(run: () => void): number {
  const begun = performance.now();
  run();
  // Reading the box forces the layout, which would otherwise happen after the clock is read.
  scroller.getBoundingClientRect();
  return performance.now() - begun;
}

function empty(): void {
  // Runs before the clock starts, so closing the old view isn't charged to the new one.
  endList();
  scroller.replaceChildren();
  scroller.getBoundingClientRect();
}

/** The rows that the list shows at first, ready to be written. */
const written = document.createElement("div");
// Rendered once in advance, so `writeRows` times only the parsing and layout of the finished HTML.
render(
  data
    .slice(0, 10)
    .map(({ key, quantity }, index) =>
      searchRow({ index, name: key, body: searchRowBody({ text: key, quantity }) }),
    ),
  written,
);
const rows = `<div class="viewInventory"><div class="genericSearchList">${written.innerHTML}</div></div>`;

Object.assign(window, {
  openList(): number {
    empty();
    return time(() => {
      const view = new GenericSearchView({ data, callback: () => {} });
      endList = () => view.close();
      scroller.append(view.render().element);
      view.enterPage();
    });
  },
  writeRows(): number {
    empty();
    return time(() => {
      scroller.innerHTML = rows;
    });
  },
  /** Types a letter into the list that was opened last. */
  typeKey(): number {
    const input = scroller.querySelector("input") as HTMLInputElement;
    input.value = input.value === "b" ? "c" : "b";
    return time(() => input.dispatchEvent(new InputEvent("input", { bubbles: true })));
  },
});
