/*
 * Checks the fort's page by day, by night and at dawn: the state of the wall, the words and
 * picture of the night, the reasons given for refused actions, and the building of upgrades. Most
 * tests spread a few fields over a basic day or night, so that each row shows what its change
 * alone does. Refusals are read from the last box, and accepted actions from the last request. The
 * upgrade page is built separately on the user model from a visit.
 */
import { expect, test } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import fort from "#scenes/fort_rox";
import { FortRoxUpgradeView } from "#views/environment_stat/FortRoxUpgradeView";
import { boxes, settled, tap, textOf } from "../../screen";
import { answer, requests } from "../../server";
import { sceneShown, visit } from "./visit";

/**
 * The end of a stage is counted in hunts since nightfall, while the server tells the hunts left
 * until dawn. With 13 of 15 left, 2 are done, and stage one ends at 3, so Midnight is 1 hunt away.
 */
const NIGHT = {
  current_phase: "night",
  night_stages: {
    stage_one: { name: "Twilight", next: 3 },
    stage_two: { name: "Midnight", next: 9 },
    stage_five: { name: "First Light", next: 15 },
  },
  max_hunts_until_dawn: 15,
  hp: 50,
  max_hp: 100,
};

// The colour changes between 32 and 33 percent, and at 66 there is none. The class names are
// compared whole, spaces included. A wall with a maximum of 0 has not been built: no bar is drawn,
// and dividing by the maximum would give no usable share.
test.each<[object, bar: string | undefined, health: string]>([
  [{ hp: 32, max_hp: 100 }, "bar health red ", "32/100"],
  [{ hp: 33, max_hp: 100 }, "bar health yellow ", "33/100"],
  [{ hp: 66, max_hp: 100 }, "bar health  ", "66/100"],
  [{ hp: 0, max_hp: 0 }, undefined, "None"],
])("the wall at %j", async (stats, bar, health) => {
  const { page } = await visit("fort_rox", { stats: { current_phase: "day", ...stats } });
  expect(page.querySelector(".health")?.className).toBe(bar);
  expect(textOf(page.querySelector(".wall b"))).toBe(health);
});

// The count of hunts can also be the word Dawn, and the stages can be missing altogether; then the
// notice falls back to the name of the phase. A multiplier of 0.25 is told as 25%.
test.each<[object, words: string]>([
  [{ current_night_stage: "stage_one", hunts_until_dawn: 13 }, "1 hunt until Midnight"],
  [{ current_night_stage: "stage_five", hunts_until_dawn: 3 }, "3 hunts until Dawn"],
  [{ current_phase: "dawn", hunts_until_dawn: "Dawn", boss_verb: "angry" }, "are angry!"],
  [{ current_phase: "dawn", boss_multiplier: 0.25 }, "25% damage to your wall"],
  [{ current_night_stage: undefined, night_stages: undefined }, "Phase: Night"],
])("the night tells: %j", async (stats, words) => {
  const { page } = await visit("fort_rox", { stats: { ...NIGHT, ...stats } });
  expect(textOf(page.querySelector(".notice"))).toContain(words);
  // Searches the whole markup, so that a failed calculation is also found in a style or an
  // attribute, where the text of the notice wouldn't show it.
  expect(page.innerHTML).not.toContain("NaN");
});

const day = { current_phase: "day", hp: 50, max_hp: 100 };

// The constant assertion keeps the times as literal types, which the scene needs, instead of
// widening them to strings.
test.each([
  ["stage_two", "night"],
  ["stage_three", "pitch"],
  ["stage_five", "dark"],
] as const)("the picture of the night at %s", async (current_night_stage, time) => {
  // A maximum of 0 stands for no wall, which is why the expected scene has none.
  const { page } = await visit("fort_rox", { stats: { ...NIGHT, max_hp: 0, current_night_stage } });
  await sceneShown(page, fort({ time, wall: "none", mage: "none" }));
});

// With no health left, a completed first level decides between repairing and building. The repair
// rows go through the reasons one by one: no wall, night, full health, no material. A repair cost
// of 1 checks the singular. An inactive tower without a level asks for an upgrade, while a built
// but disabled one speaks of mana.
test.each<[button: string, stats: object, items: Record<string, number>, words: string]>([
  ["Defend Fort", { ...day, hp: 0 }, {}, "You must build a wall"],
  [
    "Defend Fort",
    { ...day, hp: 0, upgrades: { w: { level_1: "complete" } } },
    {},
    "You must repair your wall",
  ],
  ["Retreat", { ...NIGHT, current_phase: "dawn" }, {}, "Can't retreat during Dawn"],
  ["Repair Wall", { ...day, max_hp: 0 }, {}, "build your first wall"],
  ["Repair Wall", NIGHT, {}, "at night!"],
  ["Repair Wall", { ...day, hp: 100 }, {}, "already fully repaired"],
  ["Repair Wall", day, {}, "You need Meteorite Pieces"],
  ["Repair Wall", { ...day, max_possible_repair_cost: 1 }, {}, "1 Meteorite Piece"],
  ["Activate", { ...day, tower_status: "inactive" }, {}, "Upgrade your fort to build"],
  ["Activate", { ...day, tower_status: "disabled", fort: { t: { level: 1 } } }, {}, "Tower Mana"],
  ["Open Portal", { ...day, can_enter_lair: "active" }, { fort_rox_lair_cheese: 4 }, "enough"],
])("%s with %j", async (button, stats, items, words) => {
  await visit("fort_rox", { stats, items });
  tap(button);
  const message = document.createElement("p");
  const { render } = await import("lit-html");
  // Messages may be strings or templates; rendering them gives text to search in either case.
  render(boxes.at(-1)?.message, message);
  expect(textOf(message)).toContain(words);
});

test("the tower is switched by what the server says of it, not by a part of a word", async () => {
  answer("action/quest/fort_rox", {});
  // The word inactive contains active, so a search for a part of the word would take this tower
  // for a running one and not send the request to enable it.
  await visit("fort_rox", {
    stats: { ...day, tower_status: "inactive", fort: { t: { level: 1 } } },
  });
  tap("Activate");
  await settled();
  expect(requests.at(-1)?.fields.action).toBe("enable_tower");
});

test("all is built: the button looks dead and still opens the upgrades", async () => {
  let title = "";
  Dispatcher.on("ui.openPage", page => {
    title = page.title;
  });
  const upgrades = { w: { status: "", level_1: "complete" } };
  await visit("fort_rox", { stats: { ...day, upgrades } });
  tap("Fully Upgraded!");
  expect(title).toBe("Veda Rov Upgrades");
});

test("an upgrade that can't be built says why; what is missing shows in red", async () => {
  // Adds a cost of an unknown type to each level. It must be left out of the list, so that a
  // single cost line remains in each row below.
  const level = (cost: number) => ({
    name: `Wall for ${cost}`,
    description: "",
    category: "w",
    cost: { howlite_stat_item: cost, nonsense: 1 },
  });
  const { user } = await visit("fort_rox", {
    stats: {
      upgrade_data: { w: { 1: level(5), 2: level(9), 3: level(20) } },
      upgrades: { w: { level_1: "complete", level_2: "canUpgrade", level_3: "cannotUpgrade" } },
      items: { howlite_stat_item: { quantity: 10 } },
    },
  });
  const page = new FortRoxUpgradeView({ model: user, environment_type: "fort_rox" }).render();
  document.body.replaceChildren(page.element);
  const rows = [...page.element.querySelectorAll(".upgradeRow")];
  // The player has 10: costs of 5 and 9 are covered, and 20 is not, so the third row alone has
  // something in red.
  expect(rows.map(row => row.querySelectorAll(".missing").length)).toEqual([0, 0, 1]);
  expect(rows.map(row => row.querySelectorAll(".costLine").length)).toEqual([1, 1, 1]);
  rows[2]?.querySelector<HTMLElement>(".upgradeButton")?.click();
  expect(boxes.at(-1)?.message).toBe("You can't afford this upgrade!");
  answer("action/quest/fort_rox", {});
  // The second level is affordable and may be built. The request names it by its level, 2, and not
  // by its place in the list, which is 1.
  rows[1]?.querySelector<HTMLElement>(".upgradeButton")?.click();
  await settled();
  expect(requests.at(-1)?.fields).toMatchObject({ category: "w", level: "2" });
});
