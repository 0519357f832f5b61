/*
 * Opens searchable lists and reads their rows, letter headings and footer as trimmed texts. The
 * open helper renders the view, places it in the document and enters it, in that order, since an
 * element outside the document can't take the focus. Searches go through the real input event, and
 * reachEnd plays the scrolling that asks for more rows. The tests also cover keys pressed before
 * the screen exists and what a tap on a row does to the link and the focus.
 */
import { render } from "lit-html";
import { describe, expect, test, vi } from "vitest";
import { searchInputDummy } from "#ui/searchBar";
import {
  GenericSearchView,
  type SearchListOptions,
  type SearchRow,
} from "#views/GenericSearchView";
import { reachEnd } from "../endOfList";

function open(options: SearchListOptions<SearchRow>) {
  const view = new GenericSearchView(options).render();
  document.body.replaceChildren(view.element);
  view.enterPage();
  const texts = (selector: string) =>
    [...view.element.querySelectorAll(selector)].map(element => element.textContent?.trim());
  const input = view.element.querySelector("input") as HTMLInputElement;
  return {
    view,
    input,
    rows: () => texts(".inventorySearchRow .text"),
    list: () => texts(".groupTitle, .inventorySearchRow .text"),
    footer: () => texts(".inventorySearchFooter")[0],
    row: () => view.element.querySelector(".inventorySearchRow") as HTMLElement,
    type(text: string) {
      input.value = text;
      input.dispatchEvent(new Event("input", { bubbles: true }));
    },
  };
}

const named = (...keys: string[]) => keys.map(key => ({ key }));
/**
 * Counts from 100, so all numbers have three digits and alphabetical order is also numerical
 * order.
 */
const numbered = (count: number) =>
  named(...Array.from({ length: count }, (_, index) => `Cheese ${100 + index}`));

test("rows stand in alphabetical order, each first one under its letter", () => {
  const { list, type } = open({
    data: named("bean", "7 Cats", "Ant", "apple", "10 Hens", "Axe", ""),
  });
  // Digits share the heading 123 and are sorted as text, so 10 comes before 7. A heading appears
  // once for each exact letter: "A" and "a" both get one, but Axe gets none because "A" has been
  // shown already.
  expect(list()).toEqual([
    "",
    "123",
    "10 Hens",
    "7 Cats",
    "A",
    "Ant",
    "a",
    "apple",
    "Axe",
    "b",
    "bean",
  ]);
  // Here a single letter already searches, and it may stand anywhere in the name, as in Cats and
  // bean.
  type("a");
  expect(list()).toEqual(["123", "7 Cats", "A", "Ant", "a", "apple", "Axe", "b", "bean"]);
});

test("letters typed between the tap on a search bar and its screen are searched for", () => {
  render(searchInputDummy("", "#/search"), document.body);
  document.querySelector<HTMLElement>(".searchBar")?.click();
  const press = (key: string) =>
    document.body.dispatchEvent(new KeyboardEvent("keydown", { key, bubbles: true }));
  // Shift adds no letter, so "Be" is what gets searched for, whatever its case.
  for (const key of ["Shift", "B", "e"]) press(key);
  const data = named("Ant", "bean");
  expect(open({ data }).rows()).toEqual(["bean"]);
  // The collected letters are used up by the first screen. A key pressed after that must not leak
  // into the next one.
  press("x");
  expect(open({ data }).rows()).toEqual(["Ant", "bean"]);
});

// Exactly as many matches as the limit is still fine, one more asks to refine, and -1 means no
// limit. The names run from Cheese 100 to Cheese 179, so "cheese 101" fits one.
test.each([
  [80, 50, "", "Please refine your search further"],
  [50, 50, "", "found 50 matching items"],
  [80, -1, "", "found 80 matching items"],
  [80, undefined, "cheese 101", "found 1 matching item"],
  [80, 50, "chalk", "no matching items"],
])("of %j rows, at most %j shown, %j: %s", (count, display_limit, typed, words) => {
  const { footer, type } = open({ data: numbered(count), display_limit });
  type(typed);
  expect(footer()).toBe(words);
});

test("a long list goes on whenever its end comes near, up to its limit", () => {
  const { rows, type, view } = open({ data: numbered(80), display_limit: 25 });
  const first = rows().length;
  expect(first).toBeLessThan(25);
  // The call itself makes the list grow; the loop needs no body and ends at the limit of 25.
  while (reachEnd());
  expect(rows().length).toBe(25);
  // Fits all 80 rows, so the return to the first portion comes from the new search and not from
  // fewer matches.
  type("cheese 1");
  expect(rows().length).toBe(first);
  view.close();
  expect(reachEnd()).toBe(false);
});

test("entities in a catalogue name take effect, those in a person's name are shown as typed", () => {
  // &#39; is the HTML entity for an apostrophe. With hasMarkup the tags vanish and the search
  // compares with the readable text; without it, every character is shown literally.
  const data = named("Miller&#39;s <b>Map</b>");
  expect(open({ data }).rows()).toEqual(["Miller&#39;s <b>Map</b>"]);
  const { rows, type } = open({ data, hasMarkup: true });
  type("miller's map");
  expect(rows()).toEqual(["Miller's Map"]);
});

describe("a tap on a row", () => {
  // Returns what dispatchEvent does: false if a handler prevented the default, true if the browser
  // may go on to follow the link.
  const tap = (row: HTMLElement) =>
    row.dispatchEvent(new MouseEvent("click", { bubbles: true, cancelable: true }));

  test("hands over what the row stands for, also after a search", () => {
    const callback = vi.fn();
    const { type, row, input } = open({
      data: [
        { key: "Ann", ident: { snuid: "a" } },
        { key: "Bo", ident: { snuid: "b" } },
      ],
      callback,
    });
    expect(document.activeElement).toBe(input);
    type("bo");
    expect(tap(row())).toBe(false);
    expect(callback).toHaveBeenCalledWith({ snuid: "b" }, expect.any(Event));
    expect(document.activeElement).not.toBe(input);
  });

  test("follows the row's link if there is no callback", () => {
    const { row } = open({ data: [{ key: "Brie", href: "#/item/1" }], autofocus: false });
    expect(row().getAttribute("href")).toBe("#/item/1");
    expect(tap(row())).toBe(true);
  });

  test("begins with a touch that only closes the keyboard", () => {
    const { row, input } = open({ data: named("Brie") });
    const touch = new Event("touchend", { bubbles: true, cancelable: true });
    row().dispatchEvent(touch);
    // The touch takes the focus from the input but isn't prevented, so the browser still sends the
    // click after it.
    expect([document.activeElement === input, touch.defaultPrevented]).toEqual([false, false]);
  });
});
