/*
 * Moves the pollution up and down the list of titles on a two-hour clock, and lets the player
 * gather or refine crude pollutinum. The update replays the steps that have come due and then
 * derives the image and the name of the next title. Catches either add crude or, while refining is
 * on, turn it into the refined kind.
 */
import type { PollutionOutbreakLocationStats } from "#models/locationStats/pollution_outbreak";
import { HOUR } from "#utils/DateUtil";
import { place } from "../place";
import { owned, take } from "../player";
import { refuse } from "../protocol";

const CRUDE = "crude_pollutinum_stat_item";
const BAITS = ["super_radioactive_blue_cheese", "magical_radioactive_blue_cheese"];

/** The titles that may hunt here, from the lowest to the highest: the dirtier the place is, the fewer. */
const TITLES = [
  "hero",
  "knight",
  "lord_lady",
  "baron_baroness",
  "count_countess",
  "duke_dutchess",
  "grand_duke",
  "archduke_archduchess",
];
const WORST = TITLES.length - 1;

export const pollution_outbreak = place<PollutionOutbreakLocationStats>({
  first: {
    pollution: 60,
    is_rising: false,
    image_number: 3,
    titles: TITLES,
    current_title: "count_countess",
    next_title_type: "baron_baroness",
    next_title_name: "",
    next_title_timestamp: 0,
    max_pollutinum: 50,
    refined_pollutinum: 0,
    is_refining: false,
  },
  supplies: {
    super_radioactive_blue_cheese: 40,
    crude_pollutinum_stat_item: 31,
    hot_tub_weapon: 1,
  },

  update(spill, { world, now }) {
    spill.next_title_timestamp ||= now + 2 * HOUR;
    // Catches up one step at a time after a long absence. Adding to the old timestamp, not to now,
    // keeps the rhythm of the clock.
    while (spill.next_title_timestamp <= now) {
      const level = TITLES.indexOf(spill.next_title_type);
      // The direction turns only at the ends and must be set before the next title is chosen: at
      // level 0 it rises to 1, at level 7 it falls to 6.
      if (level === 0 || level === WORST) spill.is_rising = level === 0;
      spill.current_title = spill.next_title_type;
      spill.next_title_type = TITLES[level + (spill.is_rising ? 1 : -1)] ?? "";
      spill.next_title_timestamp += 2 * HOUR;
      // Level 3 of the 8 titles gives 50 percent, which becomes image 3 below; the top level gives
      // 100 and image 5.
      spill.pollution = Math.round((100 * (level + 1)) / TITLES.length);
    }
    spill.image_number = Math.max(1, Math.ceil(spill.pollution / 20));
    const next = world.catalogue.titles.find(title => title.type === spill.next_title_type);
    spill.next_title_name = next?.name ?? "";
  },

  lure: (_, { bait, locals }) => (BAITS.includes(bait) ? locals : []),

  hunted(spill, { player, world, isCaught, chance, find }) {
    if (!isCaught) return;
    const crude = world.idOf(CRUDE);
    const held = owned(player, crude);
    if (spill.is_refining && held > 0) {
      const refined = Math.min(held, 5);
      take(player, crude, refined);
      spill.refined_pollutinum += refined;
    } else find(CRUDE, Math.min(spill.max_pollutinum - held, 2 + Math.floor(chance() * 4)));
    // Counted again after the take, so refining stops with the hunt that uses up the crude.
    spill.is_refining &&= owned(player, crude) > 0;
  },

  quests: {
    pollution_outbreak: {
      toggle_refining(spill, { player, world }) {
        const held = owned(player, world.idOf(CRUDE));
        // Switching off is allowed even with no crude left.
        if (held === 0 && !spill.is_refining) refuse("There is nothing to refine.");
        spill.is_refining = !spill.is_refining;
      },
    },
  },
});
