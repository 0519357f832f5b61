/*
 * Checks the droid and its batteries in the Furoma rift, on the training grounds and inside the
 * pagoda. The two basic states below share their list of batteries, and a helper opens the page
 * and returns functions that read or tap it afresh at each call. A tap on a battery shows a plan
 * in place of the usual text, and a second tap takes it back. The later tests follow a recall to
 * its request and the bait boxes to their buttons.
 */
import { expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { boxes, settled, tap, textOf } from "../../screen";
import { answer, requests } from "../../server";
import { sn_user_id, visit } from "./visit";

const ENERCHI = "combat_energy_stat_item";
const PIECE = "rift_battery_piece_crafting_item";
/**
 * The energy required is a running total, not a price for each battery: the second holds 300 - 100
 * = 200. Levels count from 0, so an unlocked level of 1 makes the first two usable.
 */
const GROUNDS = {
  droid: [
    { requiredCombatEnergy: 100 },
    { requiredCombatEnergy: 300 },
    { requiredCombatEnergy: 600, unlockRequirements: { [PIECE]: 3 }, power: 1200, luck: 2 },
    { requiredCombatEnergy: 1000 },
  ],
  unlocked_charge_level: 1,
};
/**
 * The droid is using battery index 1, shown to the player as #2. Of the 250 left, the first
 * battery's 100 are still untouched, which leaves 150 of 200 in the one in use.
 */
const PAGODA = {
  ...GROUNDS,
  in_pagoda: true,
  unlocked_charge_level: 2,
  charge_level: 1,
  starting_charge_level: 2,
  remaining_energy: 250,
  recover_percent: 0.75,
};

async function open(stats: object, items: Record<string, number> = {}) {
  const { page, user } = await visit("rift_furoma", { stats, items });
  // Drops the first two class names, which say nothing of the state, and appends the fill from the
  // style, so that one string holds all that a row compares.
  const batteries = () =>
    [...page.querySelectorAll<HTMLElement>(".battery")].map(({ classList, style }) =>
      [...classList].slice(2).concat(style.getPropertyValue("--fill").trim()).join(" "),
    );
  const choose = (index: number) => page.querySelectorAll<HTMLElement>(".battery")[index]?.click();
  // The pages lie side by side in the document, and those not in view are inert; the text is taken
  // from the one that isn't.
  const shown = () => textOf(page.querySelector(".pages > :not([inert])"));
  return { page, user, batteries, choose, shown };
}

// The fill is not the plain share. Half a battery shows 47%, be it 50 of 100 or 100 of 200, and
// 150 of 200 shows 67%. Even 1,000 Enerchi leave the second, the last usable one, at 88%, while
// the one before it shows 100%. Three pieces make the third purchasable, though it stays empty.
test.each<[stats: object, items: Record<string, number>, batteries: string[]]>([
  [GROUNDS, { [ENERCHI]: 200 }, ["usable 100%", "usable 47%", "0%", "0%"]],
  [GROUNDS, { [ENERCHI]: 50, [PIECE]: 3 }, ["usable 47%", "usable 0%", "purchasable 0%", "0%"]],
  [GROUNDS, { [ENERCHI]: 1000 }, ["usable 100%", "usable 88%", "0%", "0%"]],
  [PAGODA, {}, ["selected 100%", "using inviting 67%", "spent 0%", "0%"]],
])("%j with %j: the batteries", async (stats, items, expected) => {
  expect((await open(stats, items)).batteries()).toEqual(expected);
});

test("only a droid that can be charged asks for a tap", async () => {
  const CALL = "Tap on a battery to continue!";
  // 200 would fill the first battery, but the largest unlocked one needs 300, and the call waits
  // for that.
  expect((await open(GROUNDS, { [ENERCHI]: 200 })).shown()).not.toContain(CALL);
  expect((await open(GROUNDS, { [ENERCHI]: 300 })).shown()).toContain(CALL);
});

// With 250 Enerchi, the second battery lacks 50, and choosing it marks the first as well. A locked
// battery is marked alone and says what is missing: pieces for the third, the smaller batteries
// for the fourth. In the pagoda, a tap on the first marks none and the text is about the one in
// use.
test.each<[object, index: number, words: string, active: number]>([
  [GROUNDS, 0, "Charge this battery with 100 total Enerchi", 1],
  [GROUNDS, 1, "You'll need 50 more to fill them.", 2],
  [GROUNDS, 2, "Rift Battery Piece 1/3 +1.2k Power and +2 Luck while active Construct!", 1],
  [GROUNDS, 3, "construct all smaller batteries", 1],
  [PAGODA, 0, "Battery #2 in use Usage: 150/200", 0],
  [PAGODA, 2, "out of Enerchi!", 1],
])("%j: a tap on battery %i", async (stats, index, words, active) => {
  const { page, choose, shown } = await open(stats, { [ENERCHI]: 250, [PIECE]: 1 });
  const before = shown();
  choose(index);
  expect(shown()).toContain(words);
  expect(page.querySelectorAll(".battery.active")).toHaveLength(active);
  // The same tap once more must bring back the earlier text exactly, so a tap switches the plan on
  // and off.
  choose(index);
  expect(shown()).toBe(before);
});

test("the plan stays open after a hunt, and the next tap closes it", async () => {
  const { user, choose, shown } = await open(GROUNDS, { [ENERCHI]: 250 });
  choose(1);
  // A new timestamp and a fresh copy of the stats stand for a hunt. Had the plan been forgotten
  // inside the view but left on the screen, the next tap would open it again instead of closing
  // it.
  user.set({ last_activeturn_timestamp: 1, location_stats: { ...GROUNDS } });
  await settled();
  expect(shown()).toContain("50 more");
  choose(1);
  expect(shown()).toContain("Hunt here");
});

test("a recall says what comes back, and tells no battery", async () => {
  const confirm = vi.fn(() => true);
  // The browser's own question is replaced before the tap, as the recall asks it at once. A true
  // answer lets the request go out.
  vi.stubGlobal("confirm", confirm);
  answer("action/quest/rift_furoma", {});
  await open(PAGODA);
  tap("Recall Droid From Pagoda");
  // 250 × 0.75 is 187.5, and the player is promised the amount rounded down.
  expect(confirm).toHaveBeenCalledWith(expect.stringContaining("187 Enerchi (75%"));
  await settled();
  expect(requests.at(-1)?.fields).toMatchObject({ action: "leave", index: "" });
});

test("one bait of a set is picked, then armed, made or bought", async () => {
  const { page } = await open(GROUNDS, { rift_glutter_cheese: 2 });
  page.querySelector<HTMLElement>("[data-mode=master]")?.click();
  // The choice of baits is a view inside the box, so it is rendered here to get elements that can
  // be clicked.
  const list = boxes.at(-1)?.view?.render().element;
  list?.querySelectorAll<HTMLElement>(".clickToSelect")[2]?.click();
  // Read after the click, which has opened a second box for the chosen bait; before it, the last
  // box would still be the list.
  const { title, buttonClassName, extraButtons } = boxes.at(-1) ?? {};
  expect(title).toBe("Rift Glutter Cheese");
  expect(buttonClassName).toBe("small fluid green");
  expect(extraButtons?.map(({ buttonText }) => buttonText)).toEqual(["Craft", "Craft+"]);
});

test("back from the pagoda, the player sees where the droid stands", async () => {
  vi.stubGlobal("confirm", () => true);
  const scroll = vi.fn();
  Dispatcher.on("ui.scrollTo", scroll);
  // The reply puts the player back on the grounds, without the field for the pagoda; this change
  // is what the scroll has to follow.
  answer("action/quest/rift_furoma", { user: { sn_user_id, location_stats: GROUNDS } });
  const { page } = await open(PAGODA);
  document.body.className = "tasksView";
  [...page.querySelectorAll("button")].at(-1)?.click();
  // The scroll comes some time after the reply, so the check is repeated until it holds.
  await vi.waitFor(() => expect(scroll).toHaveBeenCalledWith({ target: document.body }));
  // The body outlives the test, so its class is taken off again for those that follow.
  document.body.className = "";
});
