import { moveTo } from "../here";
import { place, times } from "../place";

/** Seconds of half a tide: in one the water falls, in the other it rises. */
const HALF = 560 * 60;
/** Seconds before and after high tide in which the sand is covered. */
const WET = 80 * 60;
const RIPTIDE = "riptide";
const BALACK = "balack_the_banished";

function isLowTide(now: number): boolean {
  const isFalling = Math.floor(now / HALF) % 2 === 0;
  return isFalling ? now % HALF >= WET : now % HALF < HALF - WET;
}

export const balacks_cove = place({
  first: {},
  supplies: { vanilla_stilton_cheese: 40, vengeful_vanilla_stilton_cheese: 20 },

  lure(_, { bait, locals, now }) {
    if (!bait.endsWith("vanilla_stilton_cheese")) return [];
    const lost = locals.filter(type => type !== BALACK && type !== RIPTIDE);
    return [
      ...lost,
      ...times(isLowTide(now) ? 0 : lost.length, RIPTIDE),
      ...times(bait.startsWith("vengeful") ? lost.length : 0, BALACK),
    ];
  },

  hunted(_, hunt) {
    const { mouse, isCaught, chance, find } = hunt;
    if (!isCaught) return;
    if (mouse?.type === RIPTIDE) return moveTo(hunt, "jungle_of_dread");
    find("pinch_of_annoyance_crafting_item");
    if (chance() < 0.5) find("raisins_of_wrath");
    if (chance() < 0.25) find("bottled_up_rage_crafting_item");
    if (chance() < 0.25) find("vanilla_bean_crafting_item");
  },
});
