import type { WindmillLocationStats } from "#models/locationStats/windmill";
import { place, times } from "../place";

const BOSS = "captain_croissant";
/** Turns a minute at which the mill is repaired, and those that it keeps afterwards. */
const REPAIRED = 30;
const TOP_SPEED = 61;

/** Speed → the flour that a mouse carries. */
const FLOUR = [
  { speed: REPAIRED, flour: 12 },
  { speed: 18, flour: 9 },
  { speed: 9, flour: 6 },
  { speed: 3, flour: 4 },
  { speed: 1, flour: 2 },
];

export const windmill = place<WindmillLocationStats>({
  first: { has_quest_data: true, speed: 0 },
  states: { slow: { speed: 3 }, repaired: { speed: 61 } },
  supplies: { flour_stat_item: 45, grilled_cheese: 0, grilled_cheese_pack_convertible: 0 },

  lure(_, { bait, locals }) {
    if (bait === "grilled_cheese") return [...locals, ...times(locals.length, BOSS)];
    return locals.filter(type => type !== BOSS);
  },

  hunted(mill, { isCaught, find }) {
    if (!isCaught) return;
    find("flour_stat_item", FLOUR.find(({ speed }) => mill.speed >= speed)?.flour ?? 1);
    // The faster the mill turns, the fewer mice hold it up.
    const speed = mill.speed + Math.max(1, Math.floor(mill.speed / 3));
    mill.speed = speed < REPAIRED ? speed : TOP_SPEED;
  },
});
