/*
 * Checks the plots of the foreword farm: what each plot's button says and opens, the words of the
 * pest meter, and which plot is selected once something has been planted. The first tests go
 * through the page, while the last builds the manager of the plots directly on the user that the
 * visit made. Its next selection rests on the plots in the server's reply, not on those it was
 * opened with.
 */
import { expect, test } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { ForewordFarmPlotsManagerView } from "#views/environment_stat/ForewordFarmPlotsManagerView";
import { boxes, boxText, settled, textOf } from "../../screen";
import { answer, requests } from "../../server";
import { sn_user_id, visit } from "./visit";

/**
 * With one catch left, this plot also serves to check the singular: the page has to say 1 catch.
 */
const growing = {
  is_growing: true,
  plant: { type: "ordinary_farm_plant", name: "Ordinary Plant" },
  num_catches_remaining: 1,
};

// Each plot here is the second one, beside a first that is growing. A lock that can be opened wins
// over the lock itself, and a growing plot can still be planted. The last row is unlocked but has
// nothing to plant, so it opens a box where the others open a page or nothing.
test.each<[plot: object, words: string, opened: string]>([
  [{ can_unlock: true, is_locked: true }, "Unlock", "Upgrades"],
  [{ is_locked: true }, "Locked", ""],
  [{ can_plant_anything: true }, "Plant", "Manage Plots"],
  [growing, "Plant", "Manage Plots"],
  [{ is_locked: false }, "Plant", "Not enough resources"],
])("a plot's button: %j", async (plot, words, opened) => {
  let title = "";
  Dispatcher.on("ui.openPage", page => {
    title = page.title;
  });
  const { page } = await visit("foreword_farm", { stats: { plots: [growing, plot] } });
  const button = page.querySelectorAll<HTMLElement>(".plotButton")[1];
  expect(textOf(button)).toBe(words);
  button?.click();
  // A tap may lead to a page or to a box, so the page's title is taken first, then that of the
  // last box, and nothing if neither has opened.
  expect(title || boxes.at(-1)?.title || "").toBe(opened);
  if (boxes.length > 0)
    expect(boxText()).toBe(
      "Gather at least 10 Papyrus Seed or 20 Mythical Mulch to start planting.",
    );
  expect(textOf(page.querySelector(".growth b"))).toBe("1 catch");
});

test.each([
  ["no_plants", "Seed Stowers are foraging the field."],
  ["", undefined],
])('with the pests at "%s" the meter says %s', async (mice_state, words) => {
  const { page } = await visit("foreword_farm", { stats: { mice_state } });
  expect(textOf(page.querySelector(".pestMeter"))).toBe(words);
});

// The number is the index of the plot selected afterwards. In the first case plot 0 still has room
// in its queue, yet the free plot 2 is preferred. In the second plot 0 is full and 1 locked, which
// leaves the growing plot 2. If there is nowhere to go, the selection stays at 0.
test.each<[string, after: object[], next: number]>([
  ["the first free plot", [growing, { is_locked: true }, { is_locked: false }], 2],
  [
    "one whose queue has room",
    [{ ...growing, is_queue_full: true }, { is_locked: true }, growing],
    2,
  ],
  ["none", [{ ...growing, is_queue_full: true }, { is_locked: true }], 0],
])("after planting comes %s", async (_, after, next) => {
  const recipe = {
    type: "ordinary_farm_plant",
    name: "Ordinary Plant",
    cost: [{ type: "papyrus_seed_stat_item", quantity: 10, name: "Papyrus Seed" }],
    yield: {},
    max_growth: 300,
  };
  // Before planting, plot 0 is free and the rest are already as they will be afterwards, so the
  // reply changes nothing but the plot that was planted.
  const stats = { recipes: [recipe], plots: [{ can_plant_anything: true }, ...after.slice(1)] };
  // Ten seeds are just what the recipe costs, so the button works at the exact price.
  const { user } = await visit("foreword_farm", { stats, items: { papyrus_seed_stat_item: 10 } });
  const place = { model: user, environment_type: "foreword_farm" };
  const { element } = new ForewordFarmPlotsManagerView(place, 0).render();
  document.body.replaceChildren(element);
  answer("action/quest/foreword_farm", {
    user: { sn_user_id, location_stats: { ...stats, plots: after } },
  });
  element.querySelector<HTMLElement>(".plantButton")?.click();
  await settled();
  expect(requests.at(-1)?.fields).toMatchObject({ slot_num: "0", plant_type: recipe.type });
  // The attribute holds text, hence the conversion of the index.
  expect(element.querySelector(".plotColumn.active")?.getAttribute("data-slot")).toBe(String(next));
});
