import {
  ADVENT_CALENDAR,
  BIG_ZOZ_SPICE_RACK,
  DOJO_DOUBLE_LOOT,
  DRAGON_SHARD,
  type EventData,
  JET_STREAM,
  KINGS_GIVEAWAY_ACTIVE,
  KINGS_GIVEAWAY_END,
  KINGS_GIVEAWAY_SHUTDOWN,
  LABYRINTH_LOST_CHEST,
  LUNAR_NEW_YEAR,
  PREMIUM_SHOP_SALE,
  SNOWBALL_SHOWDOWN,
  SPOOKY_SHUFFLE,
  SPRING_EGG_HUNT,
  SUNKEN_CITY_LOOT,
  SUPER_SEPTEMBER,
  type WINTER_HUNT,
  type WINTER_TREE,
  ZAVIR_CHROME_BIT,
  ZOMBIE_INVASION,
} from "#models/EventData";
import type { Call } from "../call";
import { feature } from "../feature";
import { give, owned, take } from "../player";
import { ERROR, refuse } from "../protocol";

/** The winter hunt comes with its places, and its trees with their season. */
type Stages = {
  [Name in Exclude<keyof EventData, typeof WINTER_HUNT | typeof WINTER_TREE>]-?: Record<
    string,
    EventData[Name]
  >;
};

const SNOWBALL = "2014_throwable_snowball_stat_item";
const SHOWDOWN_DUST = "snowball_showdown_upgrade_stat_item";
/** On the map, in the settings, the marketplace, the workshop and the editor of favourite mice. */
const HIDDEN_EGGS = [
  "explorers_egg_convertible",
  "freshly_painted_egg_convertible",
  "market_mogul_egg_convertible",
  "workshop_egg_convertible",
  "century_egg_convertible",
];
const DAY = 86_400;
const date = (seconds: number): string => new Date(seconds * 1000).toISOString();
const challenges = (...statuses: string[]) => statuses.map(status => ({ status }));
const eggs = (...areFound: boolean[]) =>
  Object.fromEntries(areFound.map((is_found, index) => [`egg_${index + 1}`, { is_found }]));

/** Every event, with the records of all its stages. It begins with the first one. */
function makeStages({ player, world, now }: Call): Stages {
  const dates = { start_date: date(now - 6 * DAY), end_date: date(now + 3 * DAY) };
  const here = world.findEnvironment(player.user.environment_id)?.type;
  const countOf = (type: string) => owned(player, world.idOf(type));
  const eggHunt = {
    is_easter: true,
    is_chocolate_shop_open: true,
    is_shutdown_enabled: false,
    items: {
      eggstra_trinket: countOf("eggstra_trinket"),
      eggstra_charge_trinket: countOf("eggstra_charge_trinket"),
    },
    eggs: [
      { type: here, eggs: eggs(true, false, true, false) },
      { type: "harbour", eggs: eggs(false, false, false) },
    ],
    can_see_interface_eggs: Object.fromEntries(HIDDEN_EGGS.map(egg => [egg, true])),
    ...dates,
  };
  const chrome = {
    is_active: true,
    is_shutdown: false,
    num_chrome_bits_found: 14,
    num_chrome_bit_second_voucher: 20,
    claimed_first_voucher: true,
    claimed_second_voucher: false,
    timer_bar_start_date: dates.start_date,
    timer_bar_end_date: dates.end_date,
  };
  const allBits = { ...chrome, num_chrome_bits_found: 23 };
  const puzzleBox = { labyrinth_lost_chest_active: true, has_all_pieces: false, claimed: false };
  const allPieces = ["f1", "f2", "h1", "h2", "s1", "s2"];
  const lantern = { can_claim: false, is_lantern_active: false, lantern_status: "" };
  const kegs = { num_small_kegs: 12, num_medium_kegs: 0, num_large_kegs: 1, ...dates };
  const stream = { is_visible: true, cell_drop_quantity: 4, stream_level: "medium" } as const;

  return {
    [SPOOKY_SHUFFLE]: { on: true },
    [LUNAR_NEW_YEAR]: {
      dark: lantern,
      white: { ...lantern, is_lantern_active: true, lantern_status: "double" },
      red: { ...lantern, is_lantern_active: true, lantern_status: "triple" },
      reward: { ...lantern, can_claim: true },
    },
    [SPRING_EGG_HUNT]: { on: eggHunt, shutdown: { ...eggHunt, is_shutdown_enabled: true } },
    [ADVENT_CALENDAR]: { new: { has_claimed_today: false }, claimed: { has_claimed_today: true } },
    [SNOWBALL_SHOWDOWN]: {
      on: {
        items: {
          [SNOWBALL]: { quantity: countOf(SNOWBALL) },
          [SHOWDOWN_DUST]: { quantity: countOf(SHOWDOWN_DUST) },
        },
      },
    },
    [KINGS_GIVEAWAY_ACTIVE]: { on: true },
    [KINGS_GIVEAWAY_END]: { soon: now + 3 * DAY, open: null },
    [KINGS_GIVEAWAY_SHUTDOWN]: { no: false, yes: true },
    [PREMIUM_SHOP_SALE]: { on: { is_enabled: true, tab_name: "Winter Sale" } },
    [LABYRINTH_LOST_CHEST]: {
      some: { ...puzzleBox, collected: ["f1", "s2"] },
      all: { ...puzzleBox, collected: allPieces, has_all_pieces: true },
      claimed: { ...puzzleBox, collected: allPieces, has_all_pieces: true, claimed: true },
    },
    [SUPER_SEPTEMBER]: {
      on: {
        weeks: {
          1: challenges("claimed", "claimed", "complete"),
          2: challenges("claimed", "active", "locked"),
        },
      },
    },
    [DOJO_DOUBLE_LOOT]: { on: { mice_type: ["white_belt", "floor_sweeper", "ninja"] } },
    [ZOMBIE_INVASION]: { on: {} },
    [SUNKEN_CITY_LOOT]: { on: {} },
    [DRAGON_SHARD]: { on: { is_active: true }, over: { is_active: false } },
    [ZAVIR_CHROME_BIT]: {
      collect: { ...chrome, state: "collect" },
      claim: { ...allBits, state: "claim" },
      complete: { ...allBits, state: "complete", claimed_second_voucher: true },
      shutdown: { ...chrome, state: "collect", is_shutdown: true },
    },
    [JET_STREAM]: {
      on: { ...stream, is_active: true, hunt_percent: 60, hunts_remaining: 15 },
      calm: { ...stream, is_active: false, hunt_percent: 0, hunts_remaining: 0 },
    },
    [BIG_ZOZ_SPICE_RACK]: {
      on: { ...kegs, is_wild_tonic_active: false },
      tonic: { ...kegs, is_wild_tonic_active: true },
    },
  };
}

/** When the page opens, the wanted events begin, and all others are over. */
export function beginEvents(call: Call): void {
  const { event: wanted } = call.settings;
  call.player.user.event_data = Object.fromEntries(
    Object.entries(makeStages(call))
      .filter(([name]) => wanted.has(name) || wanted.has("all"))
      .map(([name, stages]: [string, Record<string, unknown>]) => [
        name,
        stages[wanted.get(name) ?? ""] ?? Object.values(stages)[0],
      ]),
  );
}

/** The record of an event that is on. What is changed in it is kept. */
export function eventOf<Name extends keyof EventData>({ player }: Call, name: Name) {
  const event = (player.user.event_data as EventData)[name];
  return event ?? refuse("This event is not on.", ERROR.featureUnavailable);
}

/** What burns by the candle's type. */
const FLAMES: Record<string, string> = {
  lny_unlit_lantern_stat_item: "double",
  lny_unlit_lantern_2018_stat_item: "triple",
};

export const events = feature({
  paths: {
    "get/spookyshuffle"(call) {
      eventOf(call, SPOOKY_SHUFFLE);
      return { shuffle_num_sets: 6, is_activated: false, reward_tiers: [] };
    },
    "get/snowballshowdown": call => ({ snowball_showdown: eventOf(call, SNOWBALL_SHOWDOWN) }),

    "action/lunarnewyearlantern"(call) {
      const { player, world, form } = call;
      const event = eventOf(call, LUNAR_NEW_YEAR);
      if (form.text("action") !== "toggleLight") refuse("The lantern can't do that yet.");
      if (event.is_lantern_active) event.lantern_status = "";
      else {
        const type = form.text("candle_type");
        event.lantern_status = FLAMES[type] ?? refuse("That doesn't burn.");
        take(player, world.idOf(type));
      }
      event.is_lantern_active = !event.is_lantern_active;
    },

    "action/springegghunt"(call) {
      const { player, world, form } = call;
      const { can_see_interface_eggs: hidden = {} } = eventOf(call, SPRING_EGG_HUNT);
      const type = form.text("egg_type");
      if (form.text("action") !== "claim_hidden_egg") refuse("The eggs can't do that yet.");
      if (!hidden[type]) refuse("You have found this egg already.");
      hidden[type] = false;
      give(player, world.idOf(type));
    },

    "action/ronzachromebit"(call) {
      const { player, world } = call;
      const event = eventOf(call, ZAVIR_CHROME_BIT);
      if (event.state !== "claim") refuse("There is no voucher to claim.");
      give(player, world.idOf("chrome_bucket_zavir_2019_stat_item"));
      Object.assign(event, { state: "complete", claimed_second_voucher: true });
    },
  },
});
