/*
 * Counts the progress of a cruise and the repair of the years, both by catches alone. Once the
 * years are done, further catches bring out the boss and then mark it as caught.
 */
import type { SpecialEventLocationStats } from "#models/locationStats/special_event_location";
import { place } from "../place";

/** Kilometres for a catch, by the fireworks that burn. */
const BOOSTS: Record<string, number> = {
  firecracker_trinket: 3,
  cny_nitropop_trinket: 9,
  monkey_fling_trinket: 25,
};
const PHASE_LENGTH = 150;

/**
 * The cruise round the kingdom, and the newspapers: each catch repairs one year that the mice have rewritten.
 */
export const special_event_location = place<SpecialEventLocationStats>({
  first: {
    identifier: "lunarnewyear2016",
    progress: 437,
    years: Object.fromEntries(
      Array.from({ length: 10 }, (_, index) => [
        2008 + index,
        { is_unlocked: index < 8, needs_repair: index > 3 },
      ]),
    ),
    furthest_year: 2015,
    boss_status: "unavailable",
  },
  supplies: { firecracker_trinket: 20, cny_nitropop_trinket: 6, cny_nitropop_potion: 4 },
  hunted(stats, { isCaught, charm, find }) {
    if (!isCaught) return;
    const zone = Math.floor(stats.progress / PHASE_LENGTH);
    stats.progress += BOOSTS[charm] ?? 1;
    // Pays on crossing into a new zone: 437 is in zone 2, and a catch worth 25 makes 462, in zone
    // 3.
    if (Math.floor(stats.progress / PHASE_LENGTH) > zone) find("cruise_bux_stat_item", 5);

    // Year keys come in ascending order, so the earliest goes first, here 2012. Locked years are
    // passed over.
    const wrong = Object.values(stats.years).find(year => year.is_unlocked && year.needs_repair);
    if (wrong) wrong.needs_repair = false;
    else if (stats.furthest_year < 2017) {
      // The new year still needs the next catch for its repair.
      stats.furthest_year += 1;
      stats.years[stats.furthest_year] = { is_unlocked: true, needs_repair: true };
    } else stats.boss_status = stats.boss_status === "unavailable" ? "available" : "caught";
  },
});
