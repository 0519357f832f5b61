/*
 * Decides which events run for a player and in which stage, following the settings of the call.
 * `beginEvents` gathers the stages from here and from every feature and writes the chosen ones to
 * the player's `event_data`. Game features then use `stock` to hand out supplies and `eventOf` to
 * reach the live record, as the voucher action at the end does.
 */
import {
  DOJO_DOUBLE_LOOT,
  DRAGON_SHARD,
  JET_STREAM,
  KINGS_GIVEAWAY_END,
  KINGS_GIVEAWAY_SHUTDOWN,
  PREMIUM_SHOP_SALE,
  SUNKEN_CITY_LOOT,
  ZAVIR_CHROME_BIT,
  ZOMBIE_INVASION,
} from "#models/EventData";
import { DAY } from "#utils/DateUtil";
import type { Call } from "../call";
import { feature, type Stages } from "../feature";
import { give, owned } from "../player";
import { ERROR, refuse, toISOText } from "../protocol";
import type { EventData } from "../written";

/** "April 25". */
const day = (seconds: number): string =>
  new Date(seconds * 1000).toLocaleDateString("en-US", { month: "long", day: "numeric" });

/** Events whose features have no file of their own. */
function makeStages({ now }: Call): Stages {
  // Dates hang on the time of the call: the event began 6 days ago and ends in 3, so it looks
  // under way whenever it is begun.
  const dates = { start_date: toISOText(now - 6 * DAY), end_date: toISOText(now + 3 * DAY) };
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
  // 23 bits exceed the 20 that the second voucher needs, whereas `chrome` stops short at 14.
  const allBits = { ...chrome, num_chrome_bits_found: 23 };
  const stream = {
    is_visible: true,
    cell_drop_quantity: 4,
    stream_level: "medium",
    bonus_cells_looted: 36,
    end_date: dates.end_date,
    js_formatted_date: dates.end_date,
  } as const;

  // The order of stages matters: the first one of an event is its default when the settings name
  // none.
  return {
    [KINGS_GIVEAWAY_END]: { soon: now + 3 * DAY, open: null },
    [KINGS_GIVEAWAY_SHUTDOWN]: { no: false, yes: true },
    [PREMIUM_SHOP_SALE]: { on: { is_enabled: true, tab_name: "Winter Sale" } },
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

/** Begins the events that the page's address wants, and ends all others. */
export function beginEvents(call: Call): void {
  const { event: wanted } = call.settings;
  // Features come after the stages made here, so a feature that gives the same event replaces its
  // whole set of stages. A feature without stages adds nothing, since `Object.assign` skips
  // undefined.
  const stages: Stages = Object.assign(
    makeStages(call),
    ...call.world.features.map(each => each.stages?.(call)),
  );
  // The old record is replaced as a whole, so changes made to a running event are lost when events
  // begin anew. An event wanted by "all" alone, or with an unknown stage, gets its first stage.
  call.player.user.event_data = Object.fromEntries(
    Object.entries(stages)
      .filter(([name]) => wanted.has(name) || wanted.has("all"))
      .map(([name, stages]: [string, Record<string, unknown>]) => [
        name,
        stages[wanted.get(name) ?? ""] ?? Object.values(stages)[0],
      ]),
  );
}

/** The stage in which the page's address wants an event: "" for any, undefined if it wants none. */
export const stageOf = (call: Call, name: keyof EventData): string | undefined =>
  call.settings.event.get(name) ?? (call.settings.event.has("all") ? "" : undefined);

/**
 * Gives the player the items of a game when its event begins: at least a number of each, and in the stage
 * "empty" none.
 */
export function stock(call: Call, name: keyof EventData, supplies: Record<string, number>): void {
  const { player, world } = call;
  const stage = stageOf(call, name);
  // An empty string means the event is wanted in any stage, so the test must be for undefined and
  // not for a falsy value.
  if (stage === undefined) return;
  // Tops up instead of adding: with 10 supplied, a player who owns 3 gets 7, and one who owns 12
  // gets 0 and keeps the surplus.
  for (const [type, quantity] of Object.entries(supplies)) {
    const id = world.idOf(type);
    if (stage === "empty") delete player.inventory[id];
    else give(player, id, Math.max(0, quantity - owned(player, id)));
  }
}

/** The record of a running event. What is changed in it is kept. */
export function eventOf<Name extends keyof EventData>({ player }: Call, name: Name) {
  const event = (player.user.event_data as EventData)[name];
  // `??` lets a record that is `false` through, and refuses an event that has none.
  return event ?? refuse("This event is not on.", ERROR.featureUnavailable);
}

export const events = feature({
  paths: {
    "action/ronzachromebit"(call) {
      const { player, world } = call;
      const event = eventOf(call, ZAVIR_CHROME_BIT);
      // This also stops a second claim, because the first one leaves the state at "complete".
      if (event.state !== "claim") refuse("There is no voucher to claim.");
      give(player, world.idOf("chrome_bucket_zavir_2019_stat_item"));
      // Changes the record inside `event_data` itself, so later calls see the claimed voucher.
      Object.assign(event, { state: "complete", claimed_second_voucher: true });
    },
  },
});
