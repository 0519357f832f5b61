/*
 * Runs an advent calendar with one gift behind each window. The player's record holds the opened
 * days, and the reply, the event's data and the refusals are all worked out from that list and the
 * UTC date. Both paths need the event to be running.
 */
import { ADVENT_CALENDAR } from "#models/EventData";
import type { AdventWindows } from "#models/Prizes";
import { award, type Rewards } from "../award";
import type { Call } from "../call";
import { feature } from "../feature";
import { refuse } from "../protocol";
import { eventOf, stageOf } from "./events";

declare module "../player" {
  interface Player {
    /** The days whose windows the player has opened. */
    advent: number[];
  }
}

const WINDOWS = 24;
/** The windows' days hang in disorder, as on any such calendar. */
const DAYS = [
  7, 18, 2, 13, 21, 10, 5, 16, 1, 23, 14, 9, 19, 4, 12, 20, 11, 17, 22, 3, 8, 15, 6, 24,
];

const GIFTS: Rewards[] = [
  { gold_stat_item: 2500, pecan_pecorino_cheese: 2 },
  { super_brie_cheese: 2, power_trinket: 3 },
  { "2014_throwable_snowball_stat_item": 5, brie_cheese: 10 },
  { snowball_trinket: 3 },
];

/**
 * The time comes in seconds, but Date wants milliseconds. Months are counted from 1 here.
 */
const readDate = (now: number) => {
  const date = new Date(now * 1000);
  return { month: date.getUTCMonth() + 1, today: date.getUTCDate() };
};

/**
 * Day 24 gives all four gifts together; the others take turns. Day 7 leaves 3 and gives
 * snowball_trinket, day 4 leaves 0 and gives the gold.
 */
const giftsOf = (day: number): Rewards =>
  day === WINDOWS ? Object.assign({}, ...GIFTS) : (GIFTS[day % GIFTS.length] ?? {});

export const adventCalendar = feature({
  first: () => ({ advent: [] }),
  beginner: () => ({ advent: [] }),

  stages: () => ({ [ADVENT_CALENDAR]: { on: {} } }),
  opened(call) {
    const { player, now } = call;
    const { today } = readDate(now);
    const stage = stageOf(call, ADVENT_CALENDAR);
    // Leaves today's window and the 24th shut, for testing the end.
    if (stage === "last") player.advent = DAYS.filter(day => day !== today && day !== WINDOWS);
    if (stage === "claimed") player.advent = [today];
  },
  events: (player, { now }) =>
    ADVENT_CALENDAR in (player.user.event_data ?? {})
      ? { [ADVENT_CALENDAR]: { has_claimed_today: player.advent.includes(readDate(now).today) } }
      : {},

  paths: {
    "get/adventcalendar/me"(call): AdventWindows {
      eventOf(call, ADVENT_CALENDAR);
      const { player, now } = call;
      const gifts = DAYS.map(day => ({ day, has_claimed: player.advent.includes(day) }));
      return {
        ...readDate(now),
        gifts,
        has_claimed_all_gifts: gifts.every(({ has_claimed }) => has_claimed),
      };
    },
    "action/adventcalendar"(call: Call) {
      eventOf(call, ADVENT_CALENDAR);
      const { player, form, now } = call;
      const day = form.number("day");
      const { month, today } = readDate(now);
      // Earlier windows can still be opened later in December: on the 10th, day 3 is allowed and
      // day 11 is not.
      if (month !== 12 || day > today || !DAYS.includes(day)) refuse("This window is still shut.");
      if (player.advent.includes(day)) refuse("You have been behind this window already.");
      player.advent.push(day);
      award(call, giftsOf(day));
      return { stats: { gifts: giftsOf(day) } };
    },
  },
});
