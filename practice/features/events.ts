import {
  ADVENT_CALENDAR,
  DOJO_DOUBLE_LOOT,
  DRAGON_SHARD,
  type EventData,
  JET_STREAM,
  KINGS_GIVEAWAY_ACTIVE,
  KINGS_GIVEAWAY_END,
  KINGS_GIVEAWAY_SHUTDOWN,
  LABYRINTH_LOST_CHEST,
  PREMIUM_SHOP_SALE,
  SNOWBALL_SHOWDOWN,
  SPOOKY_SHUFFLE,
  SUNKEN_CITY_LOOT,
  ZAVIR_CHROME_BIT,
  ZOMBIE_INVASION,
} from "#models/EventData";
import type { Call } from "../call";
import { feature, type Stages } from "../feature";
import { give, owned } from "../player";
import { ERROR, refuse } from "../protocol";

const SNOWBALL = "2014_throwable_snowball_stat_item";
const SHOWDOWN_DUST = "snowball_showdown_upgrade_stat_item";
const DAY = 86_400;
const date = (seconds: number): string => new Date(seconds * 1000).toISOString();
/** "April 25" */
const day = (seconds: number): string =>
  new Date(seconds * 1000).toLocaleDateString("en-US", { month: "long", day: "numeric" });

/** Events whose features have no file of their own. */
function makeStages({ player, world, now }: Call): Stages {
  const dates = { start_date: date(now - 6 * DAY), end_date: date(now + 3 * DAY) };
  const countOf = (type: string) => owned(player, world.idOf(type));
  const chrome = {
    is_active: true,
    is_shutdown: false,
    num_chrome_bits_found: 14,
    num_chrome_bit_second_voucher: 20,
    claimed_first_voucher: true,
    claimed_second_voucher: false,
    shutdown_date: day(now + 3 * DAY),
    event_end_date: day(now + 10 * DAY),
    timer_bar_start_date: dates.start_date,
    timer_bar_end_date: dates.end_date,
  };
  const allBits = { ...chrome, num_chrome_bits_found: 23 };
  const puzzleBox = { labyrinth_lost_chest_active: true, has_all_pieces: false, claimed: false };
  const allPieces = ["f1", "f2", "h1", "h2", "s1", "s2"];
  const stream = {
    is_visible: true,
    cell_drop_quantity: 4,
    stream_level: "medium",
    bonus_cells_looted: 36,
    end_date: dates.end_date,
    js_formatted_date: dates.end_date,
  } as const;

  return {
    [SPOOKY_SHUFFLE]: { on: true },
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
  };
}

/** When the page opens, the wanted events begin, and all others are over. */
export function beginEvents(call: Call): void {
  const { event: wanted } = call.settings;
  const stages: Stages = Object.assign(
    makeStages(call),
    ...call.world.features.map(each => each.stages?.(call)),
  );
  call.player.user.event_data = Object.fromEntries(
    Object.entries(stages)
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

export const events = feature({
  paths: {
    "get/spookyshuffle"(call) {
      eventOf(call, SPOOKY_SHUFFLE);
      return { shuffle_num_sets: 6, is_activated: false, reward_tiers: [] };
    },
    "get/snowballshowdown": call => ({ snowball_showdown: eventOf(call, SNOWBALL_SHOWDOWN) }),

    "action/ronzachromebit"(call) {
      const { player, world } = call;
      const event = eventOf(call, ZAVIR_CHROME_BIT);
      if (event.state !== "claim") refuse("There is no voucher to claim.");
      give(player, world.idOf("chrome_bucket_zavir_2019_stat_item"));
      Object.assign(event, { state: "complete", claimed_second_voucher: true });
    },
  },
});
