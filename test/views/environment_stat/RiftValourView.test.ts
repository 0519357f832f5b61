/*
 * Tests the tower from its door to the reward at the end. The door tests work on augmentations,
 * their prices and the order of choice; the climb tests measure where floors and player stand. The
 * rest covers fuel, power-up levels, a missing store or price, and the loot lists. Some call the
 * readers and the measuring directly, others go through the page and its boxes.
 */
import { render } from "lit-html";
import { expect, test, vi } from "vitest";
import { Client } from "#core/Client";
import { readClimbResult, readRiftValour } from "#models/locationStats/rift_valour";
import { MessageRiftValourRewardView } from "#views/environment_stat/MessageRiftValourRewardView";
import { measureClimb } from "#views/environment_stat/riftValourClimb";
import { boxes, settled, tap, textOf } from "../../screen";
import { answer, requests } from "../../server";
import { visit } from "./visit";

const augmentation = (name: string, type: string, quantity: number, is_locked = false) => ({
  name,
  description: `About ${name}`,
  cost: [{ type, quantity }],
  is_locked,
  unlock_floor: 9,
});
const STONE = "rift_gaunt_upgrade_a_stat_item";

/** Opens the door. Returns functions to tap an augmentation, and to list those that can be chosen. */
async function openDoor() {
  answer("action/quest/rift_valour", {});
  // The sums are set around the limits: 1,000 stones pay for Rain or Robbery at 600 each but not
  // both, and 5,000 gold covers Passage at 4,999 but not Pillage at 5,001. Ultimatum is cheap but
  // locked.
  await visit("rift_valour", {
    stats: {
      state: "farming",
      augmentation_data: {
        er: augmentation("Rain", STONE, 600),
        hr: augmentation("Robbery", STONE, 600),
        ss: augmentation("Passage", "gold_stat_item", 4999),
        sr: augmentation("Pillage", "gold_stat_item", 5001),
        tu: augmentation("Ultimatum", STONE, 1, true),
      },
    },
    items: { [STONE]: 1000 },
    user: { gold: 5000 },
  });
  tap("Enter");
  const popup = boxes.at(-1)?.view?.render().element as HTMLElement;
  const rows = [...popup.querySelectorAll<HTMLElement>(".augmentation")];
  // Rows are found by how their text begins, so no name here may be the start of another.
  const row = (name: string) => rows.find(each => textOf(each)?.startsWith(name));
  return {
    popup,
    choose: (...names: string[]) => names.map(name => row(name)?.click()),
    // Picks the state out of the row's class at the time of the call, so it shows the effect of
    // earlier taps.
    stateOf: (name: string) =>
      /active|available|required|locked/.exec(row(name)?.className ?? "")?.[0],
    enter: async () => {
      popup.querySelector<HTMLElement>(".enterTowerButton")?.click();
      await settled();
      return requests.at(-1)?.fields;
    },
  };
}

test("the climb has the chosen augmentations, in the order of the taps, and none without a choice", async () => {
  const door = await openDoor();
  door.choose("Passage", "Robbery", "Pillage", "Ultimatum");
  // Pillage can't be paid and Ultimatum is locked, so their taps have no effect. The codes follow
  // the taps, "ss" before "hr", although the record lists them the other way round.
  expect(await door.enter()).toEqual({ action: "enter_tower", augmentations: ["ss", "hr"] });
  // With nothing chosen the field is absent, not an empty list; `toEqual` would fail on an empty
  // one.
  expect(await (await openDoor()).enter()).toEqual({ action: "enter_tower" });
});

test("the chosen augmentations have to be paid together", async () => {
  const { popup, choose, stateOf } = await openDoor();
  expect(["Pillage", "Ultimatum"].map(stateOf)).toEqual(["required", "locked"]);
  choose("Rain");
  // Rain takes 600 of the 1,000 stones, and the remaining 400 are too few for Robbery.
  expect(["Rain", "Robbery"].map(stateOf)).toEqual(["active", "required"]);
  expect(textOf(popup.querySelector(".total"))).toContain("600");
  // The tap on Robbery is ignored while it can't be paid. The second tap on Rain takes it back,
  // which frees the stones for either one.
  choose("Robbery", "Rain");
  expect(["Rain", "Robbery"].map(stateOf)).toEqual(["available", "available"]);
  expect(textOf(popup.querySelector(".total"))).toMatch(/^As you reach higher floors/);
});

const floor = (id: number, type: number, start: number, length = 20) => ({
  id,
  type,
  start,
  length,
  prestige_starting_step: id > 3 ? 41 : 0,
});
/**
 * The floors join without gaps: steps 0 to 19, 20 to 39, 40 alone, then 41 to 60. A changed length
 * has to move the start of every floor after it.
 */
const floor_data = [floor(1, 1, 0), floor(2, 2, 20), floor(3, 8, 40, 1), floor(4, 4, 41)];
/**
 * `current_step` counts through the whole tower, not from the start of the floor: step 57 is on
 * floor 4, which starts at 41.
 */
const at = (floor: number, current_step: number) => ({
  state: "tower",
  floor,
  current_step,
  floor_data,
  floor_steps: 20,
});

test.each([
  [1, 0],
  [1, 19],
  [2, 33],
  [4, 57],
])("on floor %i the player stands on step %i, and the next one is beside it", (id, step) => {
  const { floors, player } = measureClimb(readRiftValour(at(id, step)));
  // A step's bottom is measured from its own floor, so the floor's bottom is added before steps
  // are compared with the player.
  const steps = floors.flatMap(({ steps, bottom }) =>
    steps.map(each => ({ ...each, bottom: bottom + each.bottom })),
  );
  const index = steps.findIndex(({ state }) => state === "current");
  const [here, next] = steps.slice(index);
  expect(here?.number).toBe(step);
  // The height is a sum of fractions, so it is compared with a tolerance; the left side has to
  // match exactly.
  expect(player).toEqual({ left: here?.left, bottom: expect.closeTo(here?.bottom ?? 0) });
  // Step 19 is the last of its floor and the next one belongs to the floor above, so the sideways
  // distance isn't checked there.
  if (next?.number !== step + 1 || step === 19) return;
  // The stairs may run either way, so only the size of the sideways move is fixed.
  expect(Math.abs(next.left - (here?.left ?? 0))).toBe(29);
  expect(next.bottom).toBeGreaterThan(here?.bottom ?? 0);
});

test("a floor of which the record says nothing leaves the tower standing", async () => {
  // Floor 9 isn't in `floor_data`. The four known storeys must still be drawn, just without a
  // climber.
  const { page } = await visit("rift_valour", { stats: at(9, 3) });
  expect(page.querySelectorAll(".storey")).toHaveLength(4);
  expect(page.querySelector(".climber")).toBeNull();
});

// Fuel can be switched off with none left, but switching it on needs at least one.
test.each([
  [true, 0, "Toggle Off", ["toggle_fuel"]],
  [false, 0, "Toggle On", []],
  [false, 3, "Toggle On", ["toggle_fuel"]],
])("fuel on: %s, with %i left: %s sends %j", async (is_fuel_enabled, count, label, sent) => {
  answer("action/quest/rift_valour", {});
  const items = { rift_gauntlet_fuel_stat_item: count };
  await visit("rift_valour", { stats: { state: "farming", is_fuel_enabled }, items });
  tap("Gauntlet Fuel");
  const box = boxes.at(-1);
  expect(box?.buttonText).toBe(label);
  if (!box?.buttonClassName?.includes("disabled")) box?.buttonCallback?.(() => {});
  await settled();
  expect(requests.map(({ fields }) => fields.action)).toEqual(sent);
});

test("the list of levels opens at the player's own", async () => {
  const levels = [1, 2, 3].map(value => ({ value, cost: [] }));
  const long_stride = { name: "Speed", description: "", current_level: 1, levels };
  await visit("rift_valour", { stats: { state: "farming", power_up_data: { long_stride } } });
  // Set up before the tap and the rendering, so that no call to scroll is missed.
  const scrolledTo = vi.spyOn(Element.prototype, "scrollIntoView");
  tap(".powerUp");
  render(boxes.at(-1)?.message, document.body.appendChild(document.createElement("div")));
  await settled();
  // `contexts` holds the element each call was made on. `current_level` works as an index from 0:
  // level 1 is the second entry, the one with value 2.
  expect(scrolledTo.mock.contexts.map(row => textOf(row as Element))).toEqual(["22"]);
});

test("without a store, and without a price, nothing is bought or crafted", async () => {
  vi.spyOn(Client, "isiOS").mockReturnValue(false);
  const items = { gauntlet_elixir_stat_item: 2 };
  await visit("rift_valour", { stats: { state: "farming" }, items });
  tap("Gauntlet Fuel");
  expect(boxes.at(-1)?.extraButtons?.[0]?.buttonClassName).toContain("disabled");
  tap("Exchange");
  boxes.at(-1)?.buttonCallback?.(() => {});
  // The stats name no price for the exchange, so its button must end in a box and not in a
  // request.
  expect(boxes.at(-1)?.title).toBe("Oops!");
  expect(requests).toEqual([]);
});

test("the cache is told without what it lacks, the loot of the mice as it is", () => {
  const entry = (name: string, quantity: number) => ({
    type: "",
    name,
    thumb: "",
    quantity,
    css_class: "",
  });
  const climb = readClimbResult({
    floor: 7,
    cache_loot: [entry("Rope", 12_345), entry("Dust", 0)],
    loot_log: [entry("Tail", 0), entry("Crumb", 2)],
  });
  const view = new MessageRiftValourRewardView(climb).render();
  const lists = [...view.element.querySelectorAll(".loot")].map(list =>
    [...list.querySelectorAll(".namedTile")].map(tile => tile.getAttribute("aria-label")),
  );
  // Dust is dropped from the cache because its quantity is 0, while Tail stays in the loot log
  // with 0. Large amounts are shortened: 12,345 reads "12.3k".
  expect(lists).toEqual([["Rope: 12.3k"], ["Tail: 0", "Crumb: 2"]]);
});
