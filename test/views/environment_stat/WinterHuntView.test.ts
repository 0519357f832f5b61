/*
 * Tests the winter hunt's places, the workshop, the grove and the fortress, together with the
 * pages and boxes they open. One set of stats describes three idle golems and three resting
 * forges, and each test spreads it and changes what it is about. Pages opened through Dispatcher
 * are mounted by followPages, which replaces the game's own handler. The tests look at what is
 * drawn, at the requests sent, and at the order of server reply, hunt story and redraw.
 */
import { render } from "lit-html";
import { expect, test, vi } from "vitest";
import { Dispatcher, type PageRequest } from "#core/Dispatcher";
import { globals } from "#globals";
import { readGolemRewards } from "#models/locationStats/winter_hunt";
import workshopScene from "#scenes/winter_hunt_workshop";
import { golemRewards } from "#templates/views/environment_stat/winter_hunt/golemRewards";
import type { View } from "#ui/View";
import { findLevels } from "#views/environment_stat/winter_hunt/WinterHuntUtil";
import { boxes, boxText, settled, tap, textOf, texts } from "../../screen";
import { answer, loseAnswer, requests } from "../../server";
import { sceneShown, sn_user_id, visit } from "./visit";

const harbour = { type: "harbour", name: "Harbour", header: "" };
const meadow = { type: "meadow", name: "Meadow", header: "" };
/**
 * Makes an idle golem that can be built and last went to the harbour. Fields in more override
 * these.
 */
const golem = (slot: number, more: object = {}) => ({
  slot,
  state: "idle",
  level: 1,
  chat: "",
  paperdoll: { head: 1, arms: 2, torso: 3, legs: 4 },
  environment: null,
  last_environment: harbour,
  can_build: true,
  can_upgrade: false,
  can_return: false,
  hunts_remaining: 0,
  next_slot_requirement: 4,
  ...more,
});
const forge = {
  is_active: false,
  has_just_completed_part: false,
  percent: 0,
  num_hunts_remaining: 8,
};
/**
 * There is one hat but no scarf, and prices exist for levels 2 and 3 only. Several tests below
 * rest on these numbers.
 */
const stats = {
  golems: [golem(0), golem(1), golem(2)],
  destinations: [{ environments: [harbour, meadow] }],
  items: {
    golem_magical_hat_stat_item: { quantity: 1, quantity_formatted: "1", status: "" },
    golden_scarf_stat_item: { quantity: 0, quantity_formatted: "0", status: "disabled" },
  },
  max_golem_ids: { head: 16, arms: 14, torso: 14, legs: 15 },
  workshop: { head: forge, torso: forge, limb: forge, is_workshop_active: true },
  upgrades: { cost_per_level: { 2: 4, 3: 6 } },
};

/** Opens the pages of the place, as the game would. */
function followPages(): { page: View | undefined } {
  // The caller gets this object, not the page, and so sees each new page as it is put in.
  const shown: { page: View | undefined } = { page: undefined };
  // The old page is closed before the new one is mounted. Its close isn't followed by a removal
  // here, so what stays in the document is up to the page itself.
  const open = async ({ view }: PageRequest) => {
    const page = await view();
    shown.page?.close();
    shown.page = page;
    document.body.append(page.render().element);
    page.enterPage();
  };
  // Existing listeners are taken off first, otherwise a page would be opened twice.
  Dispatcher.off("ui.openPage").on("ui.openPage", open);
  return shown;
}

/**
 * Does nothing when the element is missing, so a test has to prove by its result that the click
 * arrived.
 */
const click = (selector: string, place: ParentNode = document): void =>
  place.querySelector<HTMLElement>(selector)?.click();

test("two forges tapped one right after the other both run, and no wheel turns on after a failure", async () => {
  const { page } = await visit("winter_hunt_workshop", { stats });
  // The reply depends on the forge: the torso's is lost, the head's reports that the head forge is
  // at work.
  answer("action/quest/winter_hunt_golem_workshop", ({ fields }) => {
    if (fields.maker_type === "torso") loseAnswer();
    const workshop = { ...stats.workshop, head: { ...forge, is_active: true } };
    return { user: { sn_user_id, location_stats: { ...stats, workshop } } };
  });
  answer("get/user/me", {});
  vi.useFakeTimers();
  click("[data-type=head].makerButton");
  click("[data-type=torso].makerButton");
  // The head forge is still waiting for its reply, so this second tap on it must send nothing.
  click("[data-type=head].makerButton");
  expect(requests.map(({ fields }) => fields.maker_type)).toEqual(["head", "torso"]);
  // Both forges are busy at the same time. The second tap didn't cancel or queue behind the first.
  expect(page.querySelectorAll("[aria-busy=true]")).toHaveLength(2);
  await vi.advanceTimersByTimeAsync(15_000);
  expect(page.querySelectorAll("[aria-busy=true]")).toHaveLength(0);
  // After the failure the torso's wheel stands still again, while the head's success isn't undone.
  expect(page.querySelectorAll(".makerButton.on")).toHaveLength(1);
});

test("after a hunt the golems change at once, the forges when its story is over", async () => {
  const { page, user } = await visit("winter_hunt_workshop", { stats });
  vi.useFakeTimers();
  const done = { ...forge, num_hunts_remaining: 7 };
  // The golem and the forge change in the same reply, so any difference in when they show comes
  // from the page.
  const location_stats = {
    ...stats,
    golems: [golem(0, { level: 5 })],
    workshop: { ...stats.workshop, head: done },
  };
  Dispatcher.trigger("ui.hornResultOverlayOpened");
  user.set({ location_stats });
  await vi.advanceTimersByTimeAsync(0);
  expect(textOf(page.querySelector(".golemHeader"))).toContain("Level 5");
  // The forge keeps its old count while the story is open.
  expect(textOf(page.querySelector(".makerButton"))).toContain("8 hunts");
  Dispatcher.trigger("ui.hornResultOverlayClosed");
  // The forges follow 300 ms after the story has closed: at 299 ms the old number still stands,
  // one more brings the new one.
  await vi.advanceTimersByTimeAsync(299);
  expect(textOf(page.querySelector(".makerButton"))).toContain("8 hunts");
  await vi.advanceTimersByTimeAsync(1);
  expect(textOf(page.querySelector(".makerButton"))).toContain("7 hunts");
});

test("a hunt that is answered after the end of its story shows, too", async () => {
  const at = (health: number) => ({ ...stats, shield: { health, max: 100 } });
  const { page, user } = await visit("winter_hunt_fortress", { stats: at(80) });
  vi.useFakeTimers();
  // The story is over before the stats arrive, so no later closing event will come to release the
  // change.
  Dispatcher.trigger("ui.hornResultOverlayOpened");
  Dispatcher.trigger("ui.hornResultOverlayClosed");
  user.set({ location_stats: at(70) });
  await vi.advanceTimersByTimeAsync(300);
  expect(textOf(page)).toContain("Shield 70 / 100");
});

test("while the workshop sleeps, no forge looks as if it worked", async () => {
  // The head forge is marked active although the workshop isn't, and the limb forge has no record
  // at all.
  const workshop = { head: { ...forge, is_active: true }, torso: forge, is_workshop_active: false };
  const { page } = await visit("winter_hunt_workshop", { stats: { ...stats, workshop } });
  const words = [...page.querySelectorAll(".makerButton .caption")].map(textOf);
  // The sleeping workshop outweighs the forge's own flag. The third caption is left out, since
  // that forge has no data.
  expect(words.slice(0, 2)).toEqual(["Asleep", "8 hunts"]);
});

// A forge looks hot only if both it and the workshop are active. It then follows active_rhythm,
// here even, and otherwise inactive_rhythm, here odd.
test.each([
  [true, { head: "hot-even", torso: "cold-odd", limb: "cold-odd" }],
  [false, { head: "cold-odd", torso: "cold-odd", limb: "cold-odd" }],
] as const)(
  "the forges' pictures go by the server's rhythm; at work: %j",
  async (is_workshop_active, look) => {
    const workshop = {
      ...stats.workshop,
      head: { ...forge, is_active: true },
      is_workshop_active,
      active_rhythm: "even",
      inactive_rhythm: "odd",
    };
    const { page } = await visit("winter_hunt_workshop", { stats: { ...stats, workshop } });
    await sceneShown(page, workshopScene(look));
  },
);

test("what a golem has brought is told although the answer was lost", async () => {
  const back = { ...stats, golems: [golem(0, { state: "complete" })] };
  await visit("winter_hunt_grove", { stats: back });
  answer("action/quest/winter_hunt", loseAnswer);
  // The inventory in a reply goes by item_id, which is looked up from the catalogue instead of
  // being written here.
  const shard = globals.objectFactory.getItem("golem_upgrade_stat_item")?.get("item_id");
  // The lost reply would have told the reward. What is left to go by is the user's data, in which
  // the bag now holds 7 shards.
  answer("get/user/me", {
    sn_user_id,
    location_stats: stats,
    inventory: [{ item_id: shard, quantity: 7 }],
  });
  click(".claimButton");
  await vi.waitFor(() => expect(boxText()).toContain("7"));
  expect(boxes.at(-1)?.title).toBe("You found the following:");
});

// One unlocked entry is enough to show the bonus, and then the entry without a flag is shown too,
// but not the one marked false. Without any unlocked entry nothing is shown.
test.each([
  [
    [true, false, undefined],
    ["0 (0)", "2 (0)"],
  ],
  [[false, undefined], []],
])("a golem's bonus counts if any of it is unlocked: %j", (unlocked, shown) => {
  // The position serves as the name, so "2 (0)" is the third entry with a quantity of 0.
  const bonus_items = unlocked.map((is_unlocked, name) => ({ name, is_unlocked }));
  const box = document.createElement("div");
  render(golemRewards(readGolemRewards({ bonus_items })), box);
  expect(texts(".panel li", box)).toEqual(shown);
});

test("of the standard baits, the one that the server has shut can't be armed", async () => {
  // The server's status disables the gouda although the bag holds three of it.
  const shut = { quantity: 3, quantity_formatted: "3", status: "disabled" };
  await visit("winter_hunt_grove", {
    stats: { ...stats, items: { gouda_cheese: shut } },
    items: { brie_cheese: 3, gouda_cheese: 3 },
  });
  click(".standardBait");
  const popup = boxes.at(-1)?.view?.render().element;
  const buttons = [...(popup?.querySelectorAll(".armButton") ?? [])];
  // Swiss cheese, of which there is none, brie, gouda, and a brie of which there is none.
  expect(buttons.map(button => !button.classList.contains("disabled"))).toEqual([
    false,
    true,
    false,
    false,
  ]);
});

test("what the ice shield has lost is still there when the bag changes a moment later", async () => {
  const at = (percent: number) => ({ ...stats, shield: { percent, health: percent, max: 100 } });
  const { page, user } = await visit("winter_hunt_fortress", { stats: at(40) });
  const lost = () => page.querySelector<HTMLElement>(".shieldBar .lost")?.style.cssText;
  user.set({ location_stats: at(30) });
  // The shield fell from 40 to 30, so the strip of lost ice begins at 30% and is 10% wide.
  await vi.waitFor(() => expect(lost()).toBe("left: 30%; width: 10%;"));
  // A change in the bag redraws the page with the same shield. If the page compared with its last
  // drawing, the strip would vanish here.
  user.getInventory().trigger("update");
  await settled();
  expect(lost()).toBe("left: 30%; width: 10%;");
});

test("the golem that is sent looks as it is shown", async () => {
  const shown = followPages();
  await visit("winter_hunt_grove", { stats });
  // The launches are refused, so the page stays open and the golem can be sent again with other
  // choices.
  answer("action/quest/winter_hunt", { error: { code: 400, message: "No." } }, { status: 400 });
  click(".buildButton");
  await vi.waitFor(() => expect(shown.page).toBeDefined());
  // Waits twice, so that the reply and what the page does after it are both done, and returns the
  // fields of the last action. Other requests are filtered out.
  const launch = async () => {
    tap("Launch");
    await settled();
    await settled();
    return requests.filter(({ path }) => path.startsWith("action/")).at(-1)?.fields;
  };
  click(".hatSwitch");
  click(".scarfSwitch");
  // The hat switch was followed, but there is no scarf in the bag, so has_scarf stays 0 in spite
  // of the tap.
  const first = { environment: "harbour", has_hat: "1", has_scarf: "0", head: "1", legs: "4" };
  expect(await launch()).toMatchObject(first);
  expect(boxes.at(-1)?.title).toBe("Hmm.");
  // The choice is still there, and shows.
  expect(document.querySelector(".hatSwitch")?.getAttribute("aria-checked")).toBe("true");

  const launcher = shown.page;
  click(".destinationButton");
  // Waits until the list of destinations has taken the launcher's place, or the next click would
  // look for its rows too early.
  await vi.waitFor(() => expect(shown.page).not.toBe(launcher));
  const list = shown.page;
  // The last row is the meadow, the second of the two environments.
  [...document.querySelectorAll<HTMLElement>(".inventorySearchRow")].at(-1)?.click();
  await vi.waitFor(() => expect(shown.page).not.toBe(list));
  // The new destination is sent with the same slot, but without the hat that was chosen before.
  expect(await launch()).toMatchObject({ environment: "meadow", has_hat: "0", slot: "0" });

  // Another golem begins anew.
  click('.golemTile[data-slot="1"]');
  // Neither the meadow nor the first golem's slot is carried over: the harbour is this golem's own
  // last_environment.
  expect(await launch()).toMatchObject({ environment: "harbour", slot: "1" });
});

test("the place opens with the golem that has just set out, and the next time at its top", async () => {
  answer("action/quest/winter_hunt", {});
  const shown = followPages();
  // Collects the targets instead of scrolling, so the test can tell which golem the place opened
  // with.
  const scrolledTo: HTMLElement[] = [];
  Dispatcher.on("ui.scrollTo", ({ target }) => scrolledTo.push(target));
  const { page } = await visit("winter_hunt_grove", { stats });
  click(".buildButton", page);
  await vi.waitFor(() => expect(shown.page).toBeDefined());
  tap("Launch");
  await settled();
  // The first visit scrolls to the golem that was sent. The second expects no scrolling, so the
  // launch must be remembered once and then forgotten.
  for (const golems of [["Level 1"], []]) {
    const place = await visit("winter_hunt_grove", { stats });
    place.view.enterPage();
    // Taking the targets out with splice leaves the list empty for the second round.
    expect(scrolledTo.splice(0).map(target => textOf(target.querySelector("b")))).toEqual(golems);
  }
});

test("a golem with an almost empty record is shown all the same", async () => {
  // The second golem has neither slot, level nor environment. Its place in the list has to stand
  // in for the missing slot.
  const golems = [golem(0), { state: "exploring" }];
  const { page } = await visit("winter_hunt_grove", { stats: { ...stats, golems } });
  click("[data-slot='1'].returnButton", page);
  expect(textOf(page.querySelectorAll(".golems > *")[1])).toContain("0 hunts");
  expect(boxes.at(-1)?.title).toBe("Call Golem back?");
});

// A null rules the switch out, so confirming the box sends nothing. With "ready" one request goes
// out.
test.each([
  [null, 0],
  ["ready", 1],
])(
  "the Festive Spirit is switched unless the server rules it out: %s",
  async (can_enable_fuel, count) => {
    answer("action/quest/winter_hunt", {});
    const { page } = await visit("winter_hunt_grove", { stats: { ...stats, can_enable_fuel } });
    click("[data-type=festive_spirit_stat_item].winterItem", page);
    boxes.at(-1)?.buttonCallback?.(() => {});
    await settled();
    expect(requests).toHaveLength(count);
  },
);

test("a golem's levels: what they cost, and what they bring together", () => {
  const bonus_items = { 2: [{ type: "snow", quantity: 2, thumb_transparent: "" }] };
  // The golem is at level 14, far beyond the highest price given.
  const levels = findLevels({ cost_per_level: { 2: 4, 3: 6 }, bonus_items }, 14);
  expect(levels).toHaveLength(17);
  // Index 0 is level 1, which costs nothing to reach. Level 2 costs 4, and levels beyond the list
  // keep its last price, 6.
  expect([levels[0]?.cost, levels[1]?.cost, levels[16]?.cost]).toEqual([null, 4, 6]);
  // The totals add up from level to level: the 2 snow of level 2 are still counted at level 17,
  // and level 1 has none.
  expect([levels[0]?.totals.snow, levels[16]?.totals.snow]).toEqual([undefined, 2]);
  expect([levels[13]?.state, levels[14]?.state]).toEqual(["current", "next"]);
});

// Level 1 lacks the 4 that level 2 costs. Level 3 is the last with a price, and the server doesn't
// allow more.
test.each<[object, words: string]>([
  [{ level: 1 }, "but you need 4 to upgrade this golem."],
  [{ level: 3 }, "This golem has reached its highest level."],
])("a golem that can't grow says why: %j", async (more, words) => {
  const shown = followPages();
  await visit("winter_hunt_grove", { stats: { ...stats, golems: [golem(0, more)] } });
  click(".golemHeader");
  await vi.waitFor(() => expect(shown.page).toBeDefined());
  click(".upgradeButton");
  expect(boxes.at(-1)?.message).toContain(words);
  // The reason is given on the spot, without asking the server.
  expect(requests).toHaveLength(0);
});

test("the server decides whether a golem grows beyond the levels with a price", async () => {
  const shown = followPages();
  // As above, level 3 has no price after it, but can_upgrade is now true and outweighs the end of
  // the list.
  const golems = [golem(0, { level: 3, can_upgrade: true })];
  await visit("winter_hunt_grove", { stats: { ...stats, golems } });
  answer("action/quest/winter_hunt", {});
  click(".golemHeader");
  await vi.waitFor(() => expect(shown.page).toBeDefined());
  click(".upgradeButton");
  await vi.waitFor(() => expect(requests[0]?.fields.action).toBe("upgrade_golem"));
});
