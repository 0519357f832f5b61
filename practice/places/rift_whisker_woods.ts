/*
 * Turns bait, charm and the rage of each area into the mice on offer, and turns catches back into
 * rage. `rage_levels` is the state that both hooks share: `lure` only reads it, choosing between
 * calm mice, angrier mice and the boss of an area, while `hunted` changes it in place. The areas
 * are independent, so one can offer its boss while another still has its lowest tier.
 */
import type { RiftWhiskerWoodsLocationStats } from "#models/locationStats/rift_whisker_woods";
import { isStringCheese, MAGICAL_STRING } from "#models/places/stringCheeses";
import {
  BLACK_WIDOW,
  CALMING_CHARM,
  GOLDLEAF,
  RAGE_AREAS,
  RAGE_HALF,
  RAGE_MAX,
  TRIBES,
  WIDOW_CHEESE,
} from "#models/places/whiskerWoods";
import { place, times } from "../place";

type Woods = Required<Required<RiftWhiskerWoodsLocationStats>["rage_levels"]>;

const SPIDER_MOULD = "tasty_spider_mould_crafting_item";

export const rift_whisker_woods = place<RiftWhiskerWoodsLocationStats>({
  first: { rage_levels: { clearing: 12, tree: 25, lagoon: 3 } },
  states: {
    calm: { rage_levels: { clearing: 0, tree: 0, lagoon: 0 } },
    "a boss": { rage_levels: { clearing: 24, tree: 50, lagoon: 49 } },
    furious: { rage_levels: { clearing: 50, tree: 50, lagoon: 50 } },
  },
  supplies: {
    marble_string_cheese: 60,
    [MAGICAL_STRING]: 30,
    [WIDOW_CHEESE]: 6,
    [CALMING_CHARM]: 12,
    cherry_trinket: 10,
    [SPIDER_MOULD]: 3,
    crystal_tower_weapon: 1,
  },

  lure({ rage_levels }, { bait, charm }) {
    const rage = rage_levels as Woods;
    // One area below RAGE_HALF is enough to leave this cheese without any mice.
    if (bait === WIDOW_CHEESE)
      return RAGE_AREAS.every(area => rage[area] >= RAGE_HALF) ? [BLACK_WIDOW] : [];
    if (!isStringCheese(bait)) return [];
    const tribes = RAGE_AREAS.flatMap(area => {
      const { tiers, special, charm: ownCharm, boss } = TRIBES[area];
      // A raging area offers nothing but its boss, and with the calming charm it adds nothing to
      // the mice of the other areas.
      if (rage[area] >= RAGE_MAX) return charm === CALMING_CHARM ? [] : times(3, boss);
      return [
        ...tiers[rage[area] < RAGE_HALF ? 0 : 1],
        ...(charm === ownCharm ? times(4, special) : []),
      ];
    });
    return bait === MAGICAL_STRING ? [...tribes, ...times(2, GOLDLEAF)] : tribes;
  },

  hunted({ rage_levels }, { mouse, isCaught, charm, find }) {
    const rage = rage_levels as Woods;
    if (!mouse || !isCaught) return;
    const anger = (area: (typeof RAGE_AREAS)[number], more: number) => {
      rage[area] = Math.min(RAGE_MAX, rage[area] + more);
    };
    if (mouse.type === GOLDLEAF) for (const area of RAGE_AREAS) anger(area, 2);
    if (mouse.type === BLACK_WIDOW) Object.assign(rage, { clearing: 0, tree: 0, lagoon: 0 });
    for (const area of RAGE_AREAS) {
      const { tiers, special, boss } = TRIBES[area];
      if (mouse.type === special) anger(area, 5);
      else if (tiers.flat().includes(mouse.type)) anger(area, 2);
      else if (mouse.type === boss) {
        // A caught boss can reset only its own area; the others keep their rage.
        find(SPIDER_MOULD);
        if (charm !== CALMING_CHARM) rage[area] = 0;
      }
    }
  },
});
