/*
 * Checks the tabs of the tasks page, the titles they announce and what happens when the player
 * travels. open() renders the page for a player at the windmill, on a chosen tab if one is given.
 * Travelling is done by setting attributes on the model, to which the view reacts by loading the
 * view of the new place, so the tests poll for its text.
 */
import { expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import type { UserRecord } from "#models/UserRecord";
import { TasksView } from "#views/tasks/TasksView";
import { settled, textOf } from "../../screen";
import { answer } from "../../server";
import { givePracticeCatalogue, playerAt } from "../area_progress/playerAt";

function open(page?: string, record: object = {}) {
  givePracticeCatalogue();
  const model = playerAt("windmill", { user: record as Partial<UserRecord> });
  const view = new TasksView({ model, page });
  document.body.append(view.render().element);
  return { model, view };
}
/**
 * Searches the whole document and not one view, so a test that opens a second page must empty the
 * body first.
 */
const tabs = () => [...document.querySelectorAll(".clickableTab")].map(tab => textOf(tab));

test("the optional tabs come with their events", () => {
  open();
  expect(tabs()).toEqual(["Place", "Map"]);
  document.body.replaceChildren();
  open(undefined, {
    event_data: { springegghunt: {} },
    crystal_library_progress: { a: { name: "Books" } },
  });
  expect(tabs()).toEqual(["Place", "Map", "Eggs", "Library"]);
});

test("a place's title disappears with it", async () => {
  const titles: unknown[] = [];
  Dispatcher.on("navigate", ({ title }) => titles.push(title));
  const { model } = open();
  // This player is made only to look up the id of the place.
  const { environment_id } = playerAt("floating_islands", {}).attributes;
  const location_stats = { hunting_site_atts: { island_type: "launch_pad_island" } };
  model.set({ environment_id, location_stats });
  await vi.waitFor(() => expect(titles.at(-1)).toBe("Launch Pad"));
  // The last tab is the map. Leaving the place's tab must bring back the general title.
  [...document.querySelectorAll<HTMLElement>(".clickableTab")].at(-1)?.click();
  expect(titles.at(-1)).toBe("Tasks");
  await settled();
});

test("a journey opens the new place, whatever tab was open, and ends the old one", async () => {
  // The map's tab asks whether somebody has taken the player onto one.
  answer("get/user/me", {});
  const { model, view } = open("treasure");
  await settled();
  const meadow = { environment_id: 1, location_stats: {} };
  // Place and event change in one step, so the page must leave the map's tab and gain the one for
  // eggs.
  model.set({ ...meadow, event_data: { springegghunt: {} } });
  await expect.poll(() => textOf(view.element)).toContain("Meadow");
  expect(tabs()).toEqual(["Place", "Map", "Eggs"]);

  const { environment_id } = playerAt("windmill", {}).attributes;
  // The player goes on before the first view has come.
  model.set({ environment_id, location_stats: { speed: 7 } });
  // The windmill's view may still arrive after the player has moved on. It must not take the place
  // of the meadow, which the missing gauge shows.
  model.set(meadow);
  await settled();
  await expect.poll(() => textOf(view.element)).toContain("Meadow");
  expect(view.element.querySelector(".gauge")).toBeNull();
});
