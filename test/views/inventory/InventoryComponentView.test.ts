/*
 * Opens the inventory list and checks which names it shows, and in what order, as search, filters
 * and sorting combine, and what is kept when the player leaves and returns. choose() works the
 * popup taken from `boxes`, type() feeds the search field, and names() reads the result from the
 * document. Choices build on one another within a test, so each expected list depends on the steps
 * before it.
 */
import { beforeEach, expect, test } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { listOwned } from "#models/inventoryCategories";
import { UserModel } from "#models/UserModel";
import type { View } from "#ui/View";
import { InventoryComponentView } from "#views/inventory/InventoryComponentView";
import { giveCatalogue } from "../../catalogue";
import { boxes, textOf } from "../../screen";

/**
 * The values give each order its own result: power runs Barrel 90, Search Light 70, Arc Lamp 50,
 * Miller's Arch 20, while luck puts Search Light first. The ids follow the position, which makes
 * Barrel number 2, the weapon armed below. One name holds an HTML entity, and the list has to show
 * it as an apostrophe.
 */
const weapons = [
  { name: "Arc Lamp", power: 50, luck: 3, power_type: "arcn", cheese_effect: "Fresh" },
  { name: "Barrel", power: 90, luck: 3, power_type: "hdr", cheese_effect: "Odd" },
  { name: "Search Light", power: 70, luck: 9, power_type: "shdw", cheese_effect: "Uber Fresh" },
  {
    name: "Miller&#39;s Arch",
    power: 20,
    luck: 1,
    power_type: "arcn",
    cheese_effect: "Uber Stale",
  },
].map((item, index) => ({
  item_id: index + 1,
  type: `weapon_${index + 1}`,
  classification: "weapon",
  ...item,
}));

const user = new UserModel();
const tap = (place: ParentNode, selector: string) =>
  place.querySelector<HTMLElement>(selector)?.click();
const names = () => [...document.querySelectorAll(".name")].map(textOf);

function open(category: string): View {
  const collection = listOwned(user, category);
  const view = new InventoryComponentView({ user, category, collection }).render();
  document.body.replaceChildren(view.element);
  return view;
}

/** Opens the choices, makes some and confirms them. */
function choose(...selectors: string[]): string | undefined {
  tap(document, ".filterBtn");
  // The popup is not in the document, so it is drawn here and the clicks are limited to its
  // element.
  const popup = boxes.at(-1)?.view?.render().element as HTMLElement;
  const title = textOf(popup.querySelector("h2"));
  for (const selector of selectors) tap(popup, selector);
  tap(popup, ".okButton");
  return title;
}

function type(term: string): void {
  const input = document.querySelector("input") as HTMLInputElement;
  input.value = term;
  // Setting the value from code fires no event, so the typing has to be announced by hand.
  input.dispatchEvent(new Event("input", { bubbles: true }));
}

beforeEach(() => {
  giveCatalogue({
    weapon: weapons,
    base: [{ item_id: 9, type: "wood", name: "Wood" }],
    power_types: ["arcn", "hdr", "shdw", "prntl"].map(type => ({ type, name: type })),
  });
  const inventory = [1, 2, 3, 4, 9].map(item_id => ({ item_id, quantity: 1 }));
  const record = { inventory, trap: { weapon_id: 2 } };
  user.set(user.parse(record));
});

test("typed letters, power types and a number narrow and order the list together", () => {
  open("weapon");
  expect(names()).toEqual(["Arc Lamp", "Barrel", "Miller's Arch", "Search Light"]);
  // Case is ignored and the letters may stand inside a word: "Search" contains "arc".
  type("ARC");
  expect(names()).toEqual(["Arc Lamp", "Miller's Arch", "Search Light"]);
  expect(choose("[data-power=arcn]", "[data-power=shdw]", "[data-stat=power]")).toBe(
    "Filter and Sort",
  );
  // The two power types leave out Barrel, and the rest stand by falling power: 70, 50, 20.
  expect(names()).toEqual(["Search Light", "Arc Lamp", "Miller's Arch"]);
  // A second click on a chosen power type takes it back, so Search Light goes and the arcn weapons
  // remain.
  choose("[data-power=shdw]", "[data-stat=power]");
  expect(names()).toEqual(["Arc Lamp", "Miller's Arch"]);
  tap(document, ".clearBtn");
  // Barrel is back once both the letters and the filters are cleared. It stands last because its
  // effect, "Odd", ranks even behind "Uber Stale".
  choose(".clearButton", "[data-stat=cheese_effect]");
  expect(names()).toEqual(["Search Light", "Arc Lamp", "Miller's Arch", "Barrel"]);
});

test("an armed item says so; bases have no power types to choose from", () => {
  open("weapon");
  expect([...document.querySelectorAll(".side")].map(textOf)).toEqual([
    "Arm",
    "Armed",
    "Arm",
    "Arm",
  ]);
  open("base");
  expect(choose("[data-stat=luck]")).toBe("Sort by");
  expect(boxes.at(-1)?.view?.element.querySelector("[data-power]")).toBeNull();
});

test("a player who comes back finds the list unchanged; a new visit begins with all of it", () => {
  const scroller = document.createElement("div");
  scroller.className = "scroller";
  const list = open("weapon");
  scroller.append(list.element);
  document.body.append(scroller);
  type("arc");
  choose("[data-stat=luck]");
  // Kept before leaving, so that it can be handed to popstate later, as the browser does on Back.
  const entry = history.state;
  Dispatcher.trigger("ui.leaveScreen");
  list.close();

  history.pushState(null, "");
  open("weapon");
  expect(names()).toHaveLength(4);

  // The player goes back, but on at once to another list.
  dispatchEvent(new PopStateEvent("popstate", { state: entry }));
  // The event named the old entry, but history.state is still that of the new one, so nothing is
  // restored.
  open("weapon");
  expect(names()).toHaveLength(4);

  // Now the current entry and the event agree. The search "arc" and the order by luck return
  // together: 9, 3, 1, with Barrel left out by the letters.
  history.replaceState(entry, "");
  dispatchEvent(new PopStateEvent("popstate", { state: entry }));
  open("weapon");
  expect(names()).toEqual(["Search Light", "Arc Lamp", "Miller's Arch"]);
  expect(document.querySelector("input")?.value).toBe("arc");
});
