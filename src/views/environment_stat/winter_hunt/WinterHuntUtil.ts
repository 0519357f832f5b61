import type {
  BonusItem,
  Golem,
  GolemUpgrades,
  WinterHuntLocationStats,
} from "#models/locationStats/winter_hunt";

/** The items of which a golem is made, and the number of each. */
export const PARTS = {
  golem_part_head_stat_item: 1,
  golem_part_torso_stat_item: 1,
  golem_part_limb_stat_item: 4,
};
export const SNOW = "animate_snow_stat_item";
export const CINNAMON = "compressed_cinnamon_coal_stat_item";
export const HAILSTONE = "hailstone_stat_item";
export const SHARD = "golem_upgrade_stat_item";
export const HAT = "golem_magical_hat_stat_item";
export const SCARF = "golden_scarf_stat_item";
export const BELL = "jingle_bell_stat_item";
export const SPIRIT = "festive_spirit_stat_item";
export const QUEST = "winter_hunt";

/** The golem that has just set out, by its slot: the place shows it when it opens. */
export const departure: { slot?: number } = {};

export const golemsOf = ({ golems }: WinterHuntLocationStats): Golem[] =>
  golems.map((golem, slot) => ({ ...golem, slot }));

export interface GolemLevel {
  level: number;
  /** The price in Ice Shards. The first one costs nothing. */
  cost: number | null;
  bonus: BonusItem[];
  state: "complete" | "current" | "next" | "locked";
  /** Item type → the number that all levels up to this one bring together. */
  totals: Record<string, number>;
}

const LEAST_LEVELS = 15;
const LEVELS_AHEAD = 3;

/** The levels of a golem: those that it has, and always a few more. */
export function findLevels(upgrades: GolemUpgrades, level: number): GolemLevel[] {
  const { cost_per_level, bonus_items } = upgrades;
  const highest = Math.max(0, ...Object.keys(cost_per_level).map(Number));
  const totals: Record<string, number> = {};
  const count = Math.max(level + LEVELS_AHEAD, LEAST_LEVELS);
  return Array.from({ length: count }, (_, index) => {
    const each = index + 1;
    const bonus = bonus_items[each] ?? [];
    for (const { type, quantity } of bonus) totals[type] = (totals[type] ?? 0) + quantity;
    return {
      level: each,
      cost: each === 1 ? null : cost_per_level[each] || (cost_per_level[highest] ?? 0),
      bonus,
      state: stateOf(each, level),
      totals: { ...totals },
    };
  });
}

function stateOf(each: number, level: number): GolemLevel["state"] {
  if (each === level + 1) return "next";
  if (each === level) return "current";
  return each < level ? "complete" : "locked";
}
