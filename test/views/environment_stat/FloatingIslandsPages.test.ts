/*
 * Tests three pages of the floating islands: the sky map, the workshop and the launch console.
 * open visits the place to load the player, closes that view and builds the page for the same
 * user. The clock is fake, so replies, animations and delays move on when wait moves them, and a
 * test can look just before and just after a moment. Requests, boxes and the addresses in places
 * tell what a tap has led to.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { FloatingIslandsAdventureBoardView } from "#views/environment_stat/FloatingIslandsAdventureBoardView";
import { FloatingIslandsGateBoardView } from "#views/environment_stat/FloatingIslandsGateBoardView";
import { FloatingIslandsWorkshopView } from "#views/environment_stat/FloatingIslandsWorkshopView";
import type { HeadsUpDisplayView, PlaceOptions } from "#views/environment_stat/HeadsUpDisplayView";
import { boxes, textOf } from "../../screen";
import { answer, loseAnswer, requests } from "../../server";
import { sn_user_id, visit } from "./visit";

const QUEST = "action/quest/floating_islands";
const SCRAMBLER = { sky_scrambler_stat_item: 5 };

async function open(
  Page: new (options: PlaceOptions) => HeadsUpDisplayView<object>,
  stats: object,
  items: Record<string, number> = SCRAMBLER,
) {
  const { user, view: place } = await visit("floating_islands", { stats, items });
  place.close();
  const view = new Page({ model: user, environment_type: "floating_islands" }).render();
  const page = view.element;
  document.body.append(page);
  const find = (what: string) => page.querySelector<HTMLElement>(what);
  const tap = (what: string) => find(what)?.click();
  return {
    user,
    view,
    page,
    find,
    tap,
    all: (what: string) => [...page.querySelectorAll<HTMLElement>(what)],
  };
}

/** Lets time pass, until all replies have come. */
const wait = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds);
const labelOf = (element: Element | null) => element?.getAttribute("aria-label");
/**
 * A request without an action, such as the fetch of the player's record after a failure, adds
 * nothing to this list.
 */
const actions = () => requests.flatMap(({ fields }) => fields.action ?? []);
/**
 * Each call renders the view of the last box again, so a test that goes on working in a popup
 * keeps the element it got.
 */
const popup = () => {
  const element = boxes.at(-1)?.view?.render().element;
  if (element) document.body.append(element);
  return element;
};

/** Addresses to which the player was sent. */
const places: string[] = [];
Dispatcher.on("route.navigate", place => places.push(place));

beforeEach(() => {
  vi.useFakeTimers();
  // The listener above holds this very array for the whole file, so it is emptied and not
  // replaced.
  places.length = 0;
  // After each failure the game fetches the player's record.
  answer("get/user/me", {});
});

// The sky map

const grid = (mark: string) =>
  [0, 1, 2, 3].map(row =>
    [0, 1, 2, 3].map(cell => ({ type: "ore_bonus", name: `${mark}${row}${cell}` })),
  );
/**
 * Cells are named by board, row and column: a12 is row 1, column 2 of the first board. Without
 * items, open falls back to five scramblers; an empty object gives none.
 */
const skyMap = (items?: Record<string, number>) =>
  open(FloatingIslandsAdventureBoardView, { board_grid_data: grid("a") }, items);
const newBoard = { user: { sn_user_id, location_stats: { board_grid_data: grid("b") } } };

test("a row is read from the left, a column from its foot, and a second tap drops the line", async () => {
  const { tap, all, find } = await skyMap();
  const line = () => all(".selected").map(labelOf);
  const mods = () => {
    tap(".readyButton");
    return [...(popup()?.querySelectorAll(".modRow-item") ?? [])].map(labelOf);
  };
  tap("[data-code=frgttn]");
  expect(mods()).toEqual(["a10", "a11", "a12", "a13"]);
  // On the page the selected cells are listed in document order, from a02 down. The popup turns
  // them round, because a column is read from its foot.
  tap("[data-code=phscl]");
  expect(line()).toEqual(["a02", "a12", "a22", "a32"]);
  expect(mods()).toEqual(["a32", "a22", "a12", "a02"]);
  tap("[data-code=phscl]");
  expect(line()).toEqual([]);
  expect(textOf(find("h2"))).toBe("Island Select");
  // The popups opened by mods would otherwise spoil the last check, that the button opens nothing
  // without a line.
  boxes.length = 0;
  tap(".readyButton");
  expect(boxes).toEqual([]);
});

test.each([100, 900])(
  "a new board comes when the old one is gone, with a reply after %i ms",
  async delay => {
    // setTimeout hands its third argument to resolve, so the new board is the reply.
    answer(QUEST, () => new Promise(resolve => setTimeout(resolve, delay, newBoard)));
    const { tap, all, find } = await skyMap();
    const first = () => labelOf(find(".adventureBoardCell"));
    tap("[data-code=arcn]");
    tap(".cycleButton");
    expect(all(".selected")).toEqual([]);
    // While the shuffle runs, choosing a line and shuffling again have no effect: nothing is
    // selected, and one reroll is sent.
    tap("[data-code=hdr]");
    tap(".cycleButton");
    // The change waits for the later of 400 ms and the reply. With a reply after 100 ms the old
    // board still stands at 390 and the new one is there at 410; with 900 ms it is 890 and 910.
    await wait(Math.max(400, delay) - 10);
    expect([first(), all(".selected").length]).toEqual(["a00", 0]);
    await wait(20);
    expect([first(), find(".spinIn") !== null]).toEqual(["b00", true]);
    await wait(400);
    expect(find(".cells")?.className.trim()).toBe("cells");
    expect(actions()).toEqual(["reroll"]);
  },
);

test("a refused shuffle leaves the board as it was; without a scrambler nothing is sent", async () => {
  answer(QUEST, { code: 400, message: "No." }, { status: 400 });
  const { tap, find } = await skyMap();
  tap(".cycleButton");
  await wait(1000);
  // That a line can be chosen again shows that the refusal has ended the shuffle.
  tap("[data-code=hdr]");
  expect(labelOf(find(".selected"))).toBe("a20");
  const other = await skyMap({});
  other.tap(".cycleButton");
  await wait(1000);
  expect(other.find(".cannotAfford")).not.toBeNull();
  // The one reroll is from the first map; the second marks the price as too high and sends
  // nothing.
  expect(actions()).toEqual(["reroll"]);
});

test("the player's own choice of a trap outlives a change of the bag", async () => {
  answer(QUEST, {});
  const { tap, user } = await skyMap();
  const setups = { arcn: { has_setup: true, can_arm_setup: true } };
  user.set({ location_stats: { board_grid_data: grid("a"), saved_trap_setups: setups } });
  tap("[data-code=arcn]");
  tap(".readyButton");
  const box = popup();
  const isOn = () => box?.querySelector(".useSetup")?.getAttribute("aria-checked");
  expect(isOn()).toBe("true");
  box?.querySelector<HTMLElement>(".useSetup")?.click();
  // An update of the inventory must not set the switch back to on, where the saved setup has put
  // it at first.
  user.getInventory().trigger("update");
  await wait(0);
  expect(isOn()).toBe("false");
  box?.querySelector<HTMLElement>(".launchButton")?.click();
  await wait(0);
  expect(requests.at(-1)?.fields).toEqual({
    action: "launch",
    power_type: "arcn",
    use_saved_trap_setup: "false",
  });
  expect(places).toEqual(["tasks"]);
});

test("a player who has gone elsewhere before the airship lands stays there", async () => {
  answer(QUEST, {});
  const { tap, view } = await skyMap();
  tap("[data-code=arcn]");
  tap(".readyButton");
  popup()?.querySelector<HTMLElement>(".launchButton")?.click();
  // The view closes between the tap and the reply: the launch still goes out, but the player isn't
  // sent to another page.
  view.close();
  await wait(0);
  expect([actions(), places]).toEqual([["launch"], []]);
});

test.each([
  ["whose answer is lost leads to the island", "arcane_island", ["tasks"]],
  ["that never began leaves the map there", "launch_pad_island", []],
])("a flight %s", async (_name, island_type, sentTo) => {
  answer(QUEST, loseAnswer);
  const location_stats = { hunting_site_atts: { island_type } };
  // With the answer lost, this record decides. On an island the launch has worked and the player
  // is taken there; on the launch pad it hasn't, and the map stays.
  answer("get/user/me", { sn_user_id, location_stats });
  const { tap } = await skyMap();
  tap("[data-code=arcn]");
  tap(".readyButton");
  popup()?.querySelector<HTMLElement>(".launchButton")?.click();
  await wait(100);
  expect(places).toEqual(sentTo);
});

// The workshop

const levels = <Value>(value: Value) => Object.fromEntries([1, 2, 3].map(level => [level, value]));
const oculus = (airship: object) => ({
  airship,
  oculus_costs: levels({ floating_islands_sky_ore_stat_item: 10 }),
  oculus_descriptions: { 1: "one", 2: "two", 3: "three" },
  oculus_icon_types: levels(["ore_bonus"]),
});

test.each<[airship: object, ore: number, icons: string[], text: string, after: string]>([
  // The cases are: the next level can be bought; it can't, and what is missing shows; all levels are there.
  [
    { oculus_level: 1, can_upgrade_oculus: true },
    10,
    ["unlocked", "available", "locked"],
    "two",
    "two",
  ],
  [
    { oculus_level: 1, can_upgrade_oculus: false },
    9,
    ["unlocked", "locked", "locked"],
    "one",
    "two",
  ],
  [{ oculus_level: 3 }, 99, ["unlocked", "unlocked", "unlocked"], "three", "three"],
  // The player could pay for the last level, and the server still refuses.
  [{ oculus_level: 2 }, 99, ["unlocked", "unlocked", "available"], "two", "three"],
])("an oculus like %j with %i ore", async (airship, ore, icons, text, after) => {
  answer(QUEST, {});
  const { tap, all, find } = await open(FloatingIslandsWorkshopView, oculus(airship), {
    floating_islands_sky_ore_stat_item: ore,
  });
  expect(all(".levelIcon").map(icon => icon.className.split(" ")[1])).toEqual(icons);
  // The text is about the next level if that can be bought, otherwise about the one reached; the
  // button then turns to the next, if there is one. The reply is empty, so the level doesn't rise
  // and "two" stays in the first row.
  expect(textOf(find(".sightText"))).toBe(text);
  tap(".upgradesUnlockButton");
  await wait(0);
  expect(textOf(find(".sightText"))).toBe(after);
  // The server's flag decides and not the ore: at level 2 even 99 ore send nothing without it.
  expect(actions()).toEqual(
    "can_upgrade_oculus" in airship && airship.can_upgrade_oculus ? ["upgrade_oculus_level"] : [],
  );
  expect(find(".oculusCost.missing") !== null).toBe(ore < 10);
});

test("at the price of another level, the button first shows its own", async () => {
  answer(QUEST, {});
  const { tap, find } = await open(
    FloatingIslandsWorkshopView,
    oculus({ oculus_level: 1, can_upgrade_oculus: true }),
    { floating_islands_sky_ore_stat_item: 99 },
  );
  const isGolden = () => find(".upgradesUnlockButton")?.classList.contains("gold");
  // Looking at a level already owned takes the gold from the button. The next tap only goes back
  // to level 2, and it takes one more to buy it.
  tap("[data-level='1'].levelIcon");
  expect(isGolden()).toBe(false);
  tap(".upgradesUnlockButton");
  await wait(0);
  expect(actions()).toEqual([]);
  expect(isGolden()).toBe(true);
  tap(".upgradesUnlockButton");
  expect(actions()).toEqual(["upgrade_oculus_level"]);
});

test("the parts that the player has chosen for the airship stay until they are applied", async () => {
  answer(QUEST, {});
  const item = (type: string, more = {}) => ({
    type,
    name: type,
    image: `/${type}.svg`,
    category: "balloon" as const,
    ...more,
  });
  const { user, tap, all, find } = await open(FloatingIslandsWorkshopView, {
    airship: { balloon: { type: "old", image: "/old.svg" }, sail: { type: "white", image: "" } },
    airship_cosmetic_data: {
      balloon: {
        owned: 3,
        total: 7,
        items: [item("locked"), item("old", { can_equip: true }), item("new", { can_equip: true })],
      },
    },
  });
  tap("[data-tabname=customize]");
  // The default part leads, then come those that can be equipped, and the locked one goes last
  // although the data begins with it.
  expect(all(".shipUpgradeItem").map(({ dataset }) => dataset.type)).toEqual([
    "default",
    "old",
    "new",
    "locked",
  ]);
  // The default part isn't in the data and counts on both sides: 3 + 1 of 7 + 1.
  expect(textOf(find(".own b"))).toBe("4/8");
  const isDisabled = () => find(".dirigibleApplyButton")?.matches(".disabled");
  const shown = () => find(".hall .balloon")?.getAttribute("src");

  tap("[data-type=old]");
  // The old balloon is the one in use, so choosing it leaves nothing to apply.
  expect(isDisabled()).toBe(true);
  tap("[data-type=new]");
  user.getInventory().trigger("update");
  await wait(0);
  expect([isDisabled(), shown()]).toEqual([false, "/new.svg"]);
  tap("[data-type=default]");
  expect([isDisabled(), shown() === "/old.svg"]).toEqual([false, false]);
  tap(".dirigibleApplyButton");
  await wait(0);
  // The sail was never touched and goes along as it is.
  expect(requests.at(-1)?.fields).toEqual({
    action: "equip_airship_cosmetic_item",
    ship_types: { balloon: "default", hull: "", sail: "white" },
  });
});

// The launch console

const gate = (more: object = {}) => ({
  sky_gate_data: {
    min_num_rocket_fuel: 5,
    power_type: {
      value: "law_island_vault",
      power_type_value: "law",
      possible_values: [{ type: "law_island_vault", name: "Law" }],
    },
    island_mod_wheels: {
      values: levels("loot_cache"),
      possible_values: [{ type: "loot_cache", name: "Cache" }],
      locked: { 2: true },
    },
    ...more,
  },
});
/**
 * A fuel of 5 just meets the minimum. Wheel 2 starts out locked, so one lock remains when the
 * others are undone.
 */
const consoleWith = (more: object, fuel = 5) =>
  open(FloatingIslandsGateBoardView, gate(more), {
    ...SCRAMBLER,
    airship_rocket_fuel_stat_item: fuel,
  });

test.each([100, 700])(
  "unlocked wheels turn for 400 ms at least, with a reply after %i ms",
  async delay => {
    answer(QUEST, () => new Promise(resolve => setTimeout(resolve, delay, {})));
    const { tap, all } = await consoleWith({});
    tap(".cycleButton");
    // A wheel can't be locked while the wheels turn, so this tap sends nothing.
    tap("[data-wheel='3']");
    await wait(Math.max(400, delay) - 10);
    expect(all(".shuffleAnimation")).toHaveLength(4);
    await wait(20);
    expect(all(".shuffleAnimation")).toHaveLength(0);
    expect(actions()).toEqual(["reroll_sky_palace"]);
  },
);

test("a lock is sent once, and stands as the server says", async () => {
  answer(QUEST, { code: 400, message: "No." }, { status: 400 });
  const { tap, all } = await consoleWith({});
  const locked = () => all(".locked").length;
  tap("[data-wheel='0']");
  tap("[data-wheel='0']");
  tap("[data-wheel='3']");
  // Wheel 2 was locked from the start; 0 and 3 show as locked before the server has spoken, and
  // open again when it refuses. The second tap on wheel 0 is ignored while the first is under way.
  expect(locked()).toBe(3);
  await wait(200);
  expect(locked()).toBe(1);
  // Wheel 0 is the power type and has an action of its own. The slice leaves out the requests that
  // follow the failures.
  expect(requests.map(({ fields }) => fields).slice(0, 2)).toEqual([
    { action: "toggle_power_type_wheel_lock", wheel_index: "0" },
    { action: "toggle_gate_wheel_lock", wheel_index: "3" },
  ]);
});

test("a lock that was lost on its way opens again, and the player reads why", async () => {
  answer(QUEST, loseAnswer);
  const { tap, all } = await consoleWith({});
  tap("[data-wheel='0']");
  await wait(15_000);
  expect(all(".locked")).toHaveLength(1);
  expect(boxes.at(-1)?.message).toContain("Please try again");
});

test.each<[more: object, fuel: number, gauge: string, opens: boolean]>([
  [{ can_launch: false }, 8, "100%", false],
  [{ can_launch: true }, 3, "60%", false],
  [{ can_launch: true }, 5, "100%", true],
  [{ can_launch: true, min_num_rocket_fuel: 0 }, 0, "100%", true],
])("the way up with %j and %i Storm Cells", async (more, fuel, gauge, opens) => {
  const { tap, find } = await consoleWith(more, fuel);
  // 8 of 5 is cut to 100%, 3 of 5 is 60%, and a minimum of 0 counts as full, where 0 / 0 would
  // give no number. The way opens when the fuel suffices and can_launch is true.
  expect(find(".fuelGauge i")?.style.height).toBe(gauge);
  tap(".readyButton");
  expect(boxes.length > 0).toBe(opens);
});

test.each([
  ["after 2,500 ms", 2500, false],
  ["at once when the popup closes", 1000, true],
])("the vault is launched once, %s", async (_name, time, closes) => {
  answer(QUEST, {});
  const { tap } = await consoleWith({ can_launch: true });
  tap(".readyButton");
  const { view } = boxes.at(-1) ?? {};
  const launch = popup()?.querySelector<HTMLElement>(".launchButton");
  launch?.click();
  launch?.click();
  // Ten milliseconds before the moment nothing has been sent. In the second row the popup closes
  // at 990 ms, and the launch goes out without the rest of the 2,500.
  await wait(time - 10);
  expect(requests).toEqual([]);
  if (closes) view?.close();
  await wait(20);
  expect(actions()).toEqual(["launch_vault"]);
  view?.close();
  // Long enough for the first delay to run out if an early closing had not ended it; two taps
  // still make one launch.
  await wait(5000);
  expect(actions()).toEqual(["launch_vault"]);
});
