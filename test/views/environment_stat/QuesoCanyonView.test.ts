/*
 * Covers what the canyon's areas share: advice on bait and trap, the pump, the blends, the
 * Wildfire cheese and the travel box. Each test visits one area with a small record and reads the
 * page or the newest box. Where an action is sent, the prepared reply is what should change the
 * page.
 */
import { html, render } from "lit-html";
import { expect, test } from "vitest";
import { boxes, settled, tap, textOf } from "../../screen";
import { answer, requests } from "../../server";
import type { Case } from "../area_progress/cases";
import { sn_user_id, visit } from "./visit";

const adviceIn = (page: Element) => textOf(page.querySelector(".advice"));
const DISLIKED = "Mice here don't like this cheese!";
/**
 * The quarry is left out on purpose: without a power type for the place, no trap can be advised
 * and the page shows no advice.
 */
const environment_power_type = { queso_river: "tctcl", queso_plains: "arcn" };

// Bait is judged before the trap. The same boss cheese passes at the river and is disliked on the
// plains, while no bait at all still leads to the trap advice.
test.each<[place: string, bait: string, words: string | undefined]>([
  ["queso_river", "bland_queso_cheese", DISLIKED],
  ["queso_river", "queso_river_boss_cheese", "Arm a Tactical Trap in this area!"],
  ["queso_river", "", "Arm a Tactical Trap in this area!"],
  ["queso_plains", "brie_cheese", DISLIKED],
  ["queso_plains", "queso_river_boss_cheese", DISLIKED],
  ["queso_plains", "hot_queso_cheese", "Arm a Arcane Trap in this area!"],
  // The server names no trap for it.
  ["queso_quarry", "hot_queso_cheese", undefined],
])("at %s with %s armed", async (place, bait, words) => {
  const { page } = await visit(place, { bait, stats: { environment_power_type } });
  expect(adviceIn(page)).toBe(words);
});

const costs = { pump_costs: { 1: 50, 2: 2500 } };

// With a next cost the bar shows progress: 1,250 of 2,500 is 0.5, and the full sum turns the text
// to "Upgrade". Without one, null or absent, it shows the plain count and is full for any amount
// above 0.
test.each<[stats: object, nachore: number, text: string, part: string]>([
  [{ pump_level: 1, next_pump_cost: 2500 }, 1250, "1,250/2,500", "0.5"],
  [{ pump_level: 1, next_pump_cost: 2500 }, 2500, "Upgrade", "1"],
  [{ pump_level: 2, next_pump_cost: null }, 1250, "1250", "1"],
  [{ pump_level: 2, next_pump_cost: null }, 0, "0", "0"],
  [{ pump_level: 2 }, 3, "3", "1"],
])("the pump at %j with %i Nachore", async (stats, nachore, text, part) => {
  const items = { nachore_stat_item: nachore };
  const { page } = await visit("queso_quarry", { stats: { ...costs, ...stats }, items });
  const bar = page.querySelector<HTMLElement>(".pump .bar");
  expect([textOf(bar), bar?.style.getPropertyValue("--part")]).toEqual([text, part]);
});

test("the pump grows when it is paid for, and has no button at its last level", async () => {
  const better = { ...costs, pump_level: 2, next_pump_cost: null };
  // The reply carries the new pump record, so the page must show level 2 without another visit.
  answer("action/quest/queso_river", { user: { sn_user_id, location_stats: better } });
  const stats = { ...costs, pump_level: 1, next_pump_cost: 2500 };
  const getButton = () => boxes.at(-1)?.extraButtons?.[0];

  // One Nachore short of the 2,500 has to leave the upgrade button disabled.
  await visit("queso_plains", { stats, items: { nachore_stat_item: 2499 } });
  tap("Pump lvl: 1");
  expect(getButton()?.buttonClassName).toContain("disabled");
  // Removes the first page, so that the next tap finds the pump of the second visit.
  document.body.replaceChildren();

  const { page } = await visit("queso_plains", { stats, items: { nachore_stat_item: 2500 } });
  tap("Pump lvl: 1");
  getButton()?.buttonCallback?.(() => {});
  await settled();
  expect(requests.at(-1)?.fields.action).toBe("upgrade_pump");
  expect(textOf(page.querySelector(".pump .name"))).toBe("Pump lvl: 2");
  tap("Pump lvl: 2");
  // At the last level the next cost is null, and the box then has an empty button list rather than
  // a disabled button.
  expect(boxes.at(-1)?.extraButtons).toEqual([]);
});

// Either ember item alone reveals the cheese; the player needn't own both.
test.each<[state: Partial<Case>, isShown: boolean]>([
  [{}, false],
  [{ items: { ember_root_crafting_item: 1 } }, true],
  [{ items: { ember_stone_crafting_item: 1 } }, true],
])("a player with %j knows of the Wildfire cheese: %s", async (state, isShown) => {
  const { page } = await visit("queso_river", { stats: { pump_level: 1 }, ...state });
  expect(page.querySelector(".embers") !== null).toBe(isShown);
});

test("a blend leads to both of its recipes", async () => {
  const blend_recipes = { hot_queso_cheese: ["hot_recipe", "hot_magic_recipe"] };
  const { page } = await visit("queso_plains", { stats: { blend_recipes } });
  page.querySelector<HTMLElement>(".hot_queso_cheese .blendButton")?.click();
  const box = boxes.at(-1);
  const message = document.createElement("p");
  // Wrapping the message in a template lets a plain string, a template or nothing at all be
  // rendered the same way.
  render(html`${box?.message}`, message);
  expect(textOf(message)).toContain("to blend more Hot Queso Cheese!");
  // The order is turned round: the record's second recipe is on the main button, its first on the
  // extra one.
  expect([box?.buttonHref, box?.extraButtons?.[0]?.buttonHref]).toEqual([
    "#/crafting/recipe/hot_magic_recipe",
    "#/crafting/recipe/hot_recipe",
  ]);
});

test("the player can travel to the open places of the canyon, and not to the present one", async () => {
  const { globals } = await import("#globals");
  const { user } = await visit("queso_river", { stats: { pump_level: 1 } });
  const idOf = (type: string) =>
    Number(globals.objectFactory.getEnvironment(type)?.get("environment_id"));
  // The windmill is open to the player but lies outside the canyon, so the box has to leave it
  // out.
  const environments = ["queso_river", "queso_geyser", "windmill"].map(type => ({
    environment_id: idOf(type),
    travel_cost: 0,
  }));
  user.set({ environments });
  tap(".travel");
  const popup = boxes.at(-1)?.view?.render().element;
  const buttons = [...(popup?.querySelectorAll<HTMLElement>(".travelButton") ?? [])];
  // The present place keeps its button in the list; it just must not lead to a journey.
  expect(buttons.map(({ dataset }) => dataset.type)).toEqual(["queso_river", "queso_geyser"]);
  answer(`action/travel/${idOf("queso_geyser")}`, {});
  for (const button of buttons) button.click();
  await settled();
  // Every button was clicked, yet one request is expected: the click on the present place sends
  // none.
  expect(requests.map(({ path }) => path)).toEqual([`action/travel/${idOf("queso_geyser")}`]);
});

test("without its record there are tips in place of the canyon", async () => {
  const { page } = await visit("queso_plains");
  expect(page.querySelector(".pump")).toBeNull();
});
