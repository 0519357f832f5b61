/*
 * Opens tabs whose views come at once or late, and checks which tab is marked, which view stands
 * below and which address is told. `open` builds the tabs, `tap` changes them and `look` reads the
 * result. The tab "late" waits until a test calls `arrive`, so each test chooses what happens in
 * between. `addresses` gathers what goes out as "route.navigate" and starts empty for each test.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { enterScreen } from "#core/screen/currentScreen";
import { TabsView } from "#ui/TabsView";
import { View } from "#ui/View";
import { settled } from "../screen";

/** Resolves the view of the tab "late". */
let arrive: (view: View | undefined) => void;
let addresses: string[];

/**
 * The four tabs cover the cases: two whose views are there at once, one that waits, and a hidden
 * one without title or address.
 */
const open = (first?: string) =>
  new TabsView(
    [
      { name: "home", title: "Home", address: "market", view: () => new View("home") },
      { name: "list", title: "My List", address: "market/list", view: () => new View("list") },
      {
        name: "late",
        title: "Late",
        address: "market/late",
        view: () =>
          new Promise(done => {
            // Each opening of "late" puts its own `resolve` here, so `arrive` belongs to the
            // latest one.
            arrive = done;
          }),
      },
      { name: "buy", title: "", isHidden: true, view: () => new View("buy") },
    ],
    first,
  ).render();
/**
 * The first child is skipped, as it isn't a tab's view. `marked` is undefined when no tab is
 * active.
 */
const look = ({ element }: View) => ({
  marked: element.querySelector(".active")?.textContent,
  views: [...element.children].slice(1).map(child => child.className),
});
const tap = ({ element }: View, name: string) =>
  element.querySelector<HTMLElement>(`[data-tabname=${name}]`)?.click();

beforeEach(() => {
  addresses = [];
  Dispatcher.on("route.navigate", address => addresses.push(address));
});
// Takes all listeners away; otherwise those of one test would still hear the next.
afterEach(() => Dispatcher.off());

// An unknown name falls back to the view of the first tab, and a hidden tab opens its own view; in
// both cases no tab is marked. Opening tells no address, since only a change of tab does.
test.each([
  [undefined, "Home", "home"],
  ["list", "My List", "list"],
  ["unknown", undefined, "home"],
  ["buy", undefined, "buy"],
])("opened at %s", async (first, marked, view) => {
  const tabs = open(first);
  await settled();
  expect(look(tabs)).toEqual({ marked, views: [view] });
  expect(addresses).toEqual([]);
});

test("a tap swaps the view and the address; on the open tab it does nothing", async () => {
  const tabs = open();
  await settled();
  const home = tabs.element.querySelector(".home");
  tap(tabs, "home");
  await settled();
  // Compares the element itself: a home view that was built anew would look the same and still
  // fail here.
  expect(tabs.element.querySelector(".home")).toBe(home);
  tap(tabs, "list");
  await settled();
  expect(look(tabs)).toEqual({ marked: "My List", views: ["list"] });
  expect(addresses).toEqual(["market/list"]);
});

test("a tab that can't come leaves the old one open", async () => {
  const tabs = open();
  await settled();
  tap(tabs, "late");
  // The mark moves at once, but the old view stays until the new one is there.
  expect(look(tabs)).toEqual({ marked: "Late", views: ["home"] });
  // `undefined` means that no view came, so the mark goes back to "Home".
  arrive(undefined);
  await settled();
  expect(look(tabs)).toEqual({ marked: "Home", views: ["home"] });
  expect(addresses).not.toContain("market/late");
});

test("a player who finds nothing at the first tab can try again", async () => {
  const tabs = open("late");
  await settled();
  arrive(undefined);
  await settled();
  // There is no older view to fall back on, so a card with a button takes its place.
  expect(look(tabs)).toEqual({ marked: undefined, views: ["emptyPage card"] });
  tabs.element.querySelector<HTMLElement>(".openAgain")?.click();
  // Read without waiting: the tap itself removes the card and marks the tab again.
  expect(look(tabs)).toEqual({ marked: "Late", views: [] });
  arrive(new View("late"));
  await settled();
  expect(look(tabs)).toEqual({ marked: "Late", views: ["late"] });
});

test("a late view is dropped when the player has gone on, or has left", async () => {
  const tabs = open();
  tap(tabs, "late");
  const late = new View("late");
  tap(tabs, "list");
  // Comes when "list" is already chosen, so it must not push that view aside.
  arrive(late);
  await settled();
  expect(look(tabs)).toEqual({ marked: "My List", views: ["list"] });
  tap(tabs, "late");
  // Closed while "late" is still awaited for the second time, with a new `arrive`.
  tabs.close();
  const later = new View("late");
  arrive(later);
  await settled();
  // A dropped view must be closed by the tabs, because nobody else holds it who would do so.
  expect([late.isClosed, later.isClosed]).toEqual([true, true]);
  expect(addresses).not.toContain("market/late");
});

test("a late tab leaves the address to the screen to which the player has gone on", async () => {
  const tabs = open();
  await settled();
  tap(tabs, "late");
  // Another screen is entered before the view arrives; telling "market/late" now would change that
  // screen's address.
  enterScreen({});
  arrive(new View("late"));
  await settled();
  expect(addresses).toEqual([]);
});

test("only the tab that the player waits for has a loader, and none before it is in the page", async () => {
  const tabs = open();
  await settled();
  const loader = vi.fn();
  Dispatcher.on("ui.showLoader", loader);
  vi.useFakeTimers();
  // First the wait lasts 500 ms outside the page, then "late" is left at once inside it; neither
  // may show a loader. Only the last tap has both the page and the time.
  tap(tabs, "late");
  await vi.advanceTimersByTimeAsync(500);
  tap(tabs, "list");
  document.body.append(tabs.element);
  tap(tabs, "late");
  tap(tabs, "list");
  await vi.advanceTimersByTimeAsync(500);
  expect(loader).not.toHaveBeenCalled();
  tap(tabs, "late");
  await vi.advanceTimersByTimeAsync(500);
  expect(loader).toHaveBeenCalledOnce();
});
