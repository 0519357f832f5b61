/*
 * Opens the practice places, each in its bare state and in its named states, and gathers
 * complaints instead of stopping at the first. The first test redraws a visited page with reworded
 * stats and then with one field after another set to null. The second walks through the same
 * records with a watched catalogue, compares the page with the told look, reads the help and
 * presses the tip buttons. Both compare the gathered faults with an empty list at the end, so one
 * run names them all.
 */
import { expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { findScene } from "#drawings/findScene";
import { Catalogue } from "#factories/Catalogue";
import { globals } from "#globals";
import { getLook } from "#models/locationStats";
import type { UserModel } from "#models/UserModel";
import { viewOf } from "#vars/places";
import { findSlideShow } from "#views/environment_help/findSlideShow";
import { HeadsUpDisplayView } from "#views/environment_stat/HeadsUpDisplayView";
import { places } from "../../../practice/places";
import { inOtherWords } from "../../inOtherWords";
import { answer } from "../../server";
import { visit } from "./visit";

/**
 * The word boundaries spare longer words such as "nullify". "[object" stands outside of them,
 * since a bracket is no word character.
 */
const NONSENSE = /\b(NaN|undefined|null|Infinity)\b|\[object/;

/**
 * A place with two named states yields three records, the extra one under the empty name. The
 * merge is shallow: a nested object in a state replaces the one in `first` as a whole.
 */
const records = Object.entries(places).flatMap(([place, rules]) =>
  Object.entries({ "": {}, ...rules?.states }).map(
    ([state, stats]) => [place, state, { ...rules?.first, ...stats }] as const,
  ),
);

test.each(records)(
  "%s %s looks the same in other words, and bears each field without a value",
  async (place, _, stats) => {
    answer("get/user/me", {});
    const { user, view } = await visit(place, { stats });
    // A string, so the later renderings of the same view can't change what is compared.
    const { innerHTML } = view.element;
    user.set(user.parse({ location_stats: inOtherWords(stats) }));
    expect(view.render().element.innerHTML).toBe(innerHTML);

    const faults: string[] = [];
    let field = "";
    // Errors that are reported rather than thrown land here. The function reads `field` when it is
    // called, which is why the loop assigns the outer variable and declares none of its own.
    vi.spyOn(globalThis, "reportError").mockImplementation(error =>
      faults.push(`${field}: ${error}`),
    );
    for (field of Object.keys(stats)) {
      user.set(user.parse({ location_stats: { ...stats, [field]: null } }));
      const [nonsense] = NONSENSE.exec(view.render().element.textContent ?? "") ?? [];
      if (nonsense) faults.push(`${field}: ${nonsense}`);
    }
    expect(faults).toEqual([]);
  },
);

/** Its view was for an event that has had its time. */
const WITHOUT_VIEW = "special_event_location";

/** Tells of every item, mouse and place that is asked for and that the catalogue lacks. */
function watchCatalogue(tell: (fault: string) => void): void {
  for (const name of ["getItem", "getMouse", "getEnvironment"] as const) {
    // Taken before the spy is set, or the replacement would call itself without end.
    const find = Catalogue.prototype[name] as (this: Catalogue, key: unknown) => undefined;
    vi.spyOn(Catalogue.prototype, name).mockImplementation(function (
      this: Catalogue,
      key: unknown,
    ) {
      const found = find.call(this, key);
      // An empty key is no fault: readHelp passes one for a slide without an item or a mouse.
      if (key && !found) tell(`${name}("${key}") finds nothing`);
      return found;
    });
  }
}

/** Asks for all that the place's help shows. Returns false if it has none. */
async function readHelp(place: string): Promise<boolean> {
  const show = await findSlideShow(place);
  for (const { item, mouse } of show?.slides ?? []) {
    globals.objectFactory.getItem(item ?? "");
    globals.objectFactory.getMouse(mouse ?? "");
  }
  return show !== undefined;
}

/** Their pages put the picture together of several, or are closed today. */
const IN_PIECES = [
  "floating_islands",
  "labyrinth",
  "prologue_pond",
  "super_brie_factory",
  "train_station",
];

/** Whether the page shows its place as everybody else does, apart from what it leaves free for its own things. */
async function looksAsTold(page: Element, user: UserModel): Promise<boolean> {
  const place = user.getPlaceType();
  const look = { ...getLook(user) };
  const scene = await findScene(place, look);
  const parts = Object.keys(scene.states);
  if (parts.length === 0 || IN_PIECES.includes(place)) return true;
  const shown = [...page.querySelectorAll("image")].map(image => image.getAttribute("href"));
  // Frees one part at a time. With parts "a" and "b" the candidates are the look itself, the look
  // with a: "free" and the look with b: "free"; a part that is itself called "free" gets true
  // instead.
  const free = parts.map(part => ({ ...look, [part]: part === "free" || "free" }));
  return [look, ...free].some(each => shown.includes(scene(each).address));
}

test("every place finds its view, its help, its tips, and the items, mice and places that it names", async () => {
  answer("get/user/me", {});
  // A set, because a place comes up once for each state and would repeat the same fault.
  const faults = new Set<string>();
  let place = "";
  const tell = (fault: string) => faults.add(`${place}: ${fault}`);
  watchCatalogue(tell);
  let numBoxes = 0;
  Dispatcher.on("ui.showMessageBox", ({ message }) => {
    if (message) numBoxes += 1;
  });
  for (const [type, , stats] of records) {
    // Set before the visit, since lookups during it may already call `tell`.
    place = type;
    const { user, view, page } = await visit(place, { stats });
    if (!(view instanceof HeadsUpDisplayView) && place !== WITHOUT_VIEW)
      tell(`there is no src/views/environment_stat/${viewOf(place)}.ts`);
    if (!(await looksAsTold(page, user)))
      tell(`its page doesn't draw what "look" tells in src/models/locationStats/${place}.ts`);
    if (page.querySelector("[href='#/tasks/help']") && !(await readHelp(place)))
      tell(`there is no src/views/environment_help/places/${place}.ts`);
    for (const button of page.querySelectorAll(".tipButton")) {
      // Counted anew for each button, so that a box from the one before can't hide a missing tip.
      numBoxes = 0;
      button.dispatchEvent(new MouseEvent("click", { bubbles: true }));
      if (numBoxes === 0) tell(`there is no tip "${button.getAttribute("data-tiptype")}"`);
    }
    view.close();
  }
  expect([...faults]).toEqual([]);
});
