import type { IcebergLocationStats } from "#models/locationStats/iceberg";
import type { Call } from "../call";
import { moveTo } from "../here";
import { type PlaceHunt, place } from "../place";
import { owned, take } from "../player";
import { refuse } from "../protocol";

/** The depths of the generals in feet. Nobody gets past them. */
const GENERALS: Record<number, string> = {
  300: "frostbite_sergeant",
  600: "general_sleet",
  1600: "general_hail",
  1800: "queen_under_the_ice",
  1801: "icewing",
};
const BOTTOM = 1801;
const DEEP_MOUSE = "deep";
/** The depth of the boss at the bottom of the bonus zone. */
const DEEP_LAIR = 200;
const BONUS_TURNS = 40;
const BOSSES = [...Object.values(GENERALS), DEEP_MOUSE];

/** Chests for players who reach the bottom in fewer hunts. */
const CHESTS: Record<string, number> = {
  iceberg_supply_chest_convertible: 425,
  iceberg_strongbox_convertible: 350,
  iceberg_treasure_chest_convertible: 275,
};

/** Drills with the number of times that each can be used in one run, the best first. */
const DRILLS: Record<string, number> = {
  iceberg_drill_level_four_stat_item: 8,
  iceberg_drill_level_three_stat_item: 7,
  iceberg_drill_level_two_stat_item: 6,
  iceberg_drill_level_one_stat_item: 5,
};

type Iceberg = Required<IcebergLocationStats>;

const START: Iceberg = {
  user_progress: 0,
  in_bonus_zone: false,
  turns_taken: 0,
  max_turns: BONUS_TURNS,
  drill_charges_used: 0,
};

const bossAt = ({ in_bonus_zone, user_progress }: Iceberg): string | undefined =>
  in_bonus_zone ? (user_progress >= DEEP_LAIR ? DEEP_MOUSE : undefined) : GENERALS[user_progress];

/** Moves the player down to the next boss at most, or a few feet up. */
function climb(ice: Iceberg, feet: number): void {
  const stops = ice.in_bonus_zone ? [DEEP_LAIR] : Object.keys(GENERALS).map(Number);
  const next = stops.find(stop => stop > ice.user_progress) ?? ice.user_progress;
  ice.user_progress = Math.max(0, Math.min(next, ice.user_progress + feet));
}

function meetBottom(ice: Iceberg, { find }: PlaceHunt): void {
  for (const [chest, deadline] of Object.entries(CHESTS))
    if (ice.turns_taken < deadline) find(chest);
  Object.assign(ice, START, { in_bonus_zone: true });
}

export const iceberg = place<IcebergLocationStats>({
  first: START,
  states: {
    general: { user_progress: 300, turns_taken: 40 },
    bonus: { user_progress: 200, in_bonus_zone: true, turns_taken: 31, drill_charges_used: 6 },
  },
  supplies: {
    iceberg_drill_level_four_stat_item: 0,
    iceberg_drill_level_three_stat_item: 0,
    iceberg_drill_level_two_stat_item: 1,
    drill_charge_stat_item: 6,
    sticky_trinket: 10,
    wax_trinket: 10,
  },

  lure(ice, { locals }) {
    const boss = bossAt(ice);
    return boss ? [boss] : locals.filter(type => !BOSSES.includes(type));
  },

  hunted(ice, hunt) {
    const { mouse, isCaught, charm, chance, find } = hunt;
    ice.turns_taken += 1;
    if (isCaught) {
      const boss = bossAt(ice);
      if (boss) find("cold_fusion_crafting_item");
      if (chance() < 0.15) find("drill_charge_stat_item");
      if (boss === GENERALS[BOTTOM]) return meetBottom(ice, hunt);
      if (boss === DEEP_MOUSE) return leave(ice, hunt);
      climb(ice, charm === "wax_trinket" ? 60 : 40);
    } else if (mouse && charm !== "sticky_trinket") climb(ice, -10);
    if (ice.in_bonus_zone && ice.turns_taken >= ice.max_turns) leave(ice, hunt);
  },

  quests: {
    iceberg: {
      usecharge(ice, call) {
        const bottom = ice.in_bonus_zone ? DEEP_LAIR : BOTTOM;
        if (ice.user_progress >= bottom) refuse("There is no ice left below you.");
        if (ice.drill_charges_used >= countCharges(call)) refuse("The drill is too hot.");
        take(call.player, call.world.idOf("drill_charge_stat_item"));
        ice.drill_charges_used += 1;
        ice.user_progress = Math.min(bottom, ice.user_progress + 20);
      },
      retreat: leave,
    },
  },
});

function leave(ice: Iceberg, visit: Call | PlaceHunt): void {
  Object.assign(ice, START);
  moveTo(visit, "slushy_shoreline");
}

/** The number of times that the player's best drill can be used in one run. */
function countCharges({ player, world }: Call): number {
  const best = Object.keys(DRILLS).find(type => owned(player, world.idOf(type)) > 0);
  return DRILLS[best ?? ""] ?? 0;
}
