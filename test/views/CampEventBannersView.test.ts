/*
 * Draws the two banner lists of the camp for one user and checks which banners stand there, what
 * they say and what a tap on them does. A fresh catalogue and a fixed date are set before each
 * test; openCamp then builds the shared user and puts both lists into the document. Later changes
 * go through take, which alters that same user as a server reply would, so the lists have to
 * follow by themselves. Banners arrive through dynamic imports, so a test waits for these before
 * it reads the page.
 */
import { render } from "lit-html";
import { beforeEach, describe, expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { RESTClient } from "#core/RESTClient";
import { UserModel } from "#models/UserModel";
import type { UserRecord } from "#models/UserRecord";
import { CampEventBannersView } from "#views/CampEventBannersView";
import { CampHolidayBannersView } from "#views/CampHolidayBannersView";
import { giveCatalogue } from "../catalogue";
import { textOf } from "../screen";
import { answer, requests } from "../server";

const DUKE = 2;
const WINDMILL = 1;
const ISLANDS = 2;

/** The items that the banners need from the catalogue. */
const ITEMS = {
  stat: [
    "2014_spooky_shuffle_admission_ticket_stat_item",
    "chrome_bit_stat_item",
    "chrome_bucket_zavir_2019_stat_item",
    "dragonshard_stat_item",
    "kings_prize_key_stat_item",
    "lny_2023_lantern_stat_item",
    "lny_unlit_lantern_stat_item",
    "lny_unlit_lantern_2018_stat_item",
  ],
  convertible: ["dragonshard_egg_convertible"],
  bait: ["lunar_new_year_2017_cheese"],
  trinket: ["eggstra_trinket"],
};
/**
 * Ids run on from 1 across all the lists, so no two items share one: the eight stat items get 1 to
 * 8, the convertible 9, the bait 10 and the trinket 11. The catalogue and inventoryOf both read
 * this map, which keeps them in step.
 */
const ids = new Map(
  Object.values(ITEMS)
    .flat()
    .map((type, index) => [type, index + 1]),
);

/**
 * Two of these three are found, which gives the "2/3 eggs found here" expected further down.
 */
const eggs = { 1: { is_found: true }, 2: { is_found: false }, 3: { is_found: true } };
/**
 * One entry for each name in ALL, in the same order. An empty object or an empty array still
 * counts as a running event, while false, 0 and null mean that it is off; a table row below checks
 * the latter.
 */
const EVENTS = {
  spooky_shuffle: true,
  lunarnewyear: {},
  springegghunt: {
    is_easter: true,
    is_chocolate_shop_open: true,
    eggs: [{ type: "windmill", eggs }],
  },
  advent_calendar: {},
  kings_giveaway_active: true,
  labyrinth_lost_chest: { labyrinth_lost_chest_active: true, collected: ["f1", "s2"] },
  super_september: {
    weeks: {
      1: [{ status: "claimed" }, { status: "claimed" }],
      2: [{ status: "claimed" }, { status: "active" }],
    },
  },
  dojo_double_loot_event: {},
  zombie_invasion: [],
  sunken_city_loot_event: {},
  dragon_shard: { is_active: true },
  zavir_chrome_bit: { is_active: true },
  jet_stream: { is_visible: true },
  big_jack_spice_rack: {},
};

const boxes = vi.fn();
// Subscribed once for all the tests here, which is why beforeEach clears the recorded calls and
// leaves the listener alone.
Dispatcher.on("ui.showMessageBox", boxes);

let user: UserModel;

beforeEach(() => {
  boxes.mockClear();
  // Months count from 0, so this is 20 December 2022. The year matters: from 2024 on, two of the
  // banners are no longer expected.
  vi.useFakeTimers({ now: new Date(2022, 11, 20) });
  giveCatalogue({
    ...Object.fromEntries(
      Object.entries(ITEMS).map(([list, types]) => [
        list,
        types.map(type => ({ item_id: ids.get(type), type, name: type, large: `${type}.png` })),
      ]),
    ),
    titles: [
      { title_id: 1, type: "hero", display_order: 1 },
      { title_id: DUKE, type: "duke_dutchess", display_order: 2 },
    ],
    environments: [
      { environment_id: WINDMILL, type: "windmill" },
      { environment_id: ISLANDS, type: "floating_islands" },
    ],
  });
});

/**
 * The type has to be one of those in ITEMS; for another one the map gives undefined and the id
 * becomes NaN.
 */
const inventoryOf = (counts: Record<string, number>) =>
  Object.entries(counts).map(([type, quantity]) => ({ item_id: Number(ids.get(type)), quantity }));

/** Changes the player as a reply does. */
const take = (record: Partial<UserRecord>): boolean => user.set(user.parse(record));

/**
 * The given record is spread last, so it can replace the title, the place or even the inventory
 * made from counts. The user is shared with take, so openCamp has to run before it.
 */
async function openCamp(
  event_data: UserRecord["event_data"],
  counts: Record<string, number> = {},
  record: Partial<UserRecord> = {},
): Promise<void> {
  user = new UserModel({
    title_id: DUKE,
    environment_id: WINDMILL,
    event_data,
    inventory: inventoryOf(counts),
    ...record,
  });
  // Both lists get the same model and are appended in this order, so shown reads the holiday
  // banners first.
  for (const View of [CampHolidayBannersView, CampEventBannersView])
    document.body.append(new View({ model: user }).render().element);
  await vi.dynamicImportSettled();
}

/**
 * A banner goes by the second class of its element, so the order within the class attribute
 * matters, and the order of the names is that of the document.
 */
const shown = (): string =>
  [...document.querySelectorAll(".eventBanner")].map(({ classList }) => classList[1]).join(" ");
const read = (selector: string) => textOf(document.querySelector(selector));
function tap(selector: string): void {
  const element = document.querySelector<HTMLElement>(selector);
  // A missing element has to fail here; a tap that silently did nothing would let tests pass that
  // expect nothing to happen.
  if (!element) throw new Error(`There is no ${selector}`);
  element.click();
}

const ALL =
  "halloween lunarNewYear springEggHunt winterHunt kingsGiveaway labyrinthLostChest superSeptember " +
  "dojoDoubleLoot zombieInvasion sunkenCityLoot dragonShard zavirChromeBit jetStream bigZozSpiceRack";
/**
 * Keeps the order of ALL whatever the order of the names, so that the result can be compared
 * directly with shown.
 */
const without = (...names: string[]): string =>
  ALL.split(" ")
    .filter(name => !names.includes(name))
    .join(" ");

describe("on the camp page there are", () => {
  test.each<[string, string, Parameters<typeof openCamp>]>([
    ["no banners without an event", "", [{ winterhunt: {} }]],
    ["all in their order", ALL, [EVENTS]],
    ["fewer for a hero", without("labyrinthLostChest"), [EVENTS, {}, { title_id: 1 }]],
    [
      "fewer where no eggs are",
      without("springEggHunt"),
      [EVENTS, {}, { environment_id: ISLANDS }],
    ],
    ["none of an event that hides", "", [{ jet_stream: { is_visible: false } }]],
    [
      "none of events that the server calls off",
      "",
      [{ lunarnewyear: false, zombie_invasion: false, super_september: 0, spooky_shuffle: null }],
    ],
    [
      "those of past events for whoever still holds something",
      "kingsGiveaway dragonShard zavirChromeBit",
      [
        {
          kings_giveaway_active: true,
          kings_giveaway_is_shutdown: true,
          dragon_shard: {},
          zavir_chrome_bit: {},
        },
        { kings_prize_key_stat_item: 1, dragonshard_egg_convertible: 1, chrome_bit_stat_item: 1 },
      ],
    ],
    [
      "none of them for anybody else",
      "",
      [
        {
          kings_giveaway_active: true,
          kings_giveaway_is_shutdown: true,
          dragon_shard: {},
          zavir_chrome_bit: {},
        },
      ],
    ],
  ])("%s", async (_name, banners, camp) => {
    await openCamp(...camp);
    expect(shown()).toBe(banners);
  });

  test("two fewer from 2024 on, and what is left asks for an update", async () => {
    // The date has to change before the camp opens, since the banners are chosen while it is
    // drawn.
    vi.setSystemTime(new Date(2024, 0, 1));
    const failures = vi.fn();
    RESTClient.on("api.failure", failures);
    await openCamp(EVENTS);
    expect(shown()).toBe(without("lunarNewYear", "bigZozSpiceRack"));
    tap(".zavirChromeBitButton");
    // The tap must end in this failure and in no message box, although the event itself is still
    // marked active.
    expect(failures).toHaveBeenCalledWith({ code: 70, message: "" });
    expect(boxes).not.toHaveBeenCalled();
    // The client is shared between tests, so the listener is taken off again.
    RESTClient.off("api.failure", failures);
  });
});

// The counts follow from the records: the weeks of super_september hold 2 + 1 = 3 claimed
// challenges, and the two collected entries give 2/6. Twelve chrome bits where ten are needed show
// as 10/10, so the count stops at the goal.
test.each<[selector: string, text: string, events: object]>([
  [".areaEggsContainer a", "2/3 eggs found here", { springegghunt: EVENTS.springegghunt }],
  [".adventCalendarClaimButton", "Claimed", { advent_calendar: { has_claimed_today: true } }],
  [".winterHunt p", "Dezerevu Rizazede Coming Soon", { advent_calendar: {} }],
  [".labyrinthLostChest .row", "2/6 Info", { labyrinth_lost_chest: EVENTS.labyrinth_lost_chest }],
  [".superSeptember p", "Challenges claimed: 3", { super_september: EVENTS.super_september }],
  [
    ".zavirChromeBit .row",
    "10/10 Info",
    {
      zavir_chrome_bit: {
        is_active: true,
        num_chrome_bits_found: 12,
        num_chrome_bit_second_voucher: 10,
      },
    },
  ],
])("%s shows: %s", async (selector, text, events) => {
  await openCamp({ ...events });
  expect(read(selector)).toBe(text);
});

test("a reply that changes everything redraws each list once", async () => {
  await openCamp({ dragon_shard: {} }, { dragonshard_stat_item: 1 });
  // The spy is set after the first drawing, so it counts redraws alone. One reply changes the
  // inventory, the trap, the place and the events together; the two calls expected are one for
  // each list, not one for each change.
  const redraws = vi.spyOn(CampEventBannersView.prototype, "render");
  take({
    inventory: inventoryOf({ dragonshard_stat_item: 8, dragonshard_egg_convertible: 1 }),
    trap: { bait_id: 3 },
    environment_id: ISLANDS,
    event_data: { dragon_shard: { is_active: true } },
  });
  await vi.dynamicImportSettled();
  expect(redraws).toHaveBeenCalledTimes(2);
  expect(read(".dragonShardContainer b")).toBe("8");
});

test("a replaced banner leaves no timer behind", async () => {
  await openCamp({ big_jack_spice_rack: {} });
  tap(".portrait");
  // Shows that the tap has started a timer. Without this check the zero at the end would prove
  // nothing.
  expect(vi.getTimerCount()).toBeGreaterThan(0);
  take({ event_data: { big_jack_spice_rack: { num_small_kegs: 1 } } });
  await vi.dynamicImportSettled();
  expect(vi.getTimerCount()).toBe(0);
});

test("what a banner says stays when a minute passes", async () => {
  await openCamp({ big_jack_spice_rack: {} });
  tap(".portrait");
  // The tick of the clock may redraw the list, but it must not replace the banner, or the bubble
  // opened by the tap would be lost.
  Dispatcher.trigger("ui.timePassed");
  await vi.dynamicImportSettled();
  expect(read(".bubble")).toContain("Big Zoz");
});

test("an item's counter tells more about it and leads to the shop", async () => {
  await openCamp({ spooky_shuffle: true });
  tap(".spookyShuffleTicketContainer");
  // The fallback lets a box that never opened fail at the next expectation instead of breaking the
  // destructuring.
  const [{ message, buttonHref }] = boxes.mock.calls[0] ?? [{}];
  expect(buttonHref).toBe("#/shops/premium/search/Spooky%20Shuffle%20Ticket");
  // The message is a template, not a string, so it has to be rendered before its picture can be
  // looked up.
  render(message, document.body);
  const picture = document.querySelector(".itemBox img")?.getAttribute("src");
  expect(picture).toBe("2014_spooky_shuffle_admission_ticket_stat_item.png");
});

test("the last pack of a giveaway leaves word that it has ended, until the player leaves the camp", async () => {
  const key = "kings_prize_key_stat_item";
  await openCamp({ kings_giveaway_active: true, kings_giveaway_is_shutdown: true }, { [key]: 1 });
  expect(read(".kingsGiveaway")).toContain("You have 1 Open Prize Packs!");
  // The answer has to be in place before the tap that asks for it.
  answer("get/kingsgiveawaystats/me", {});
  tap(".kingsGiveawayContainer");
  // The giveaway is shut down and the last key is gone, a state in which a freshly opened camp
  // shows no banner. Here it has to stay and say that the giveaway has ended.
  take({ inventory: inventoryOf({ [key]: 0 }) });
  await vi.dynamicImportSettled();
  expect(read(".kingsGiveaway")).toMatch(/The King's Giveaway has ended.$/);
  // Leaving the screen ends the banner's reason to stay, so after the next reply the camp is
  // expected to be empty.
  Dispatcher.trigger("ui.leaveScreen");
  take({ event_data: { kings_giveaway_active: false } });
  await vi.dynamicImportSettled();
  expect(shown()).toBe("");
});

test("two quick taps claim one voucher", async () => {
  await openCamp({ zavir_chrome_bit: { is_active: true, state: "claim" } });
  answer("action/ronzachromebit", {});
  tap(".zavirChromeBitButton");
  // Comes before the first reply can arrive, so the banner itself has to ignore it; one request
  // and one box are expected.
  tap(".zavirChromeBitButton");
  await vi.waitFor(() => expect(boxes).toHaveBeenCalled());
  expect(requests.map(({ fields }) => fields.action)).toEqual(["claim"]);
  expect(boxes.mock.calls.map(([{ title }]) => title)).toEqual(["Reward Claimed!"]);
});

describe("the lantern", () => {
  // There is a lantern and there are two candles of one sort. The 2018 sort is left out on
  // purpose, so that one of the buttons has nothing to light.
  const counts = { lny_2023_lantern_stat_item: 1, lny_unlit_lantern_stat_item: 2 };

  test("is lit with the tapped candle", async () => {
    await openCamp({ lunarnewyear: {} }, counts);
    answer("action/lunarnewyearlantern", {});
    tap(".lnyLit.off");
    await vi.waitFor(() => expect(requests).toHaveLength(1));
    expect(requests[0]?.fields).toMatchObject({
      action: "toggleLight",
      candle_type: "lny_unlit_lantern_stat_item",
    });
    expect(boxes).not.toHaveBeenCalled();
  });

  test("stays dark without a candle, and the red one can be bought", async () => {
    await openCamp({ lunarnewyear: {} }, counts);
    tap(".lnyLit:last-child");
    expect(boxes.mock.calls[0]?.[0]).toMatchObject({
      title: "Can't light Lantern",
      buttonText: "Buy",
    });
  });
});
