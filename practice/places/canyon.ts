/*
 * Sets up three neighbouring places, river, plains and quarry, which share one stored record, one
 * pump and one tonic switch. The area function holds what they have in common, and each place adds
 * its supplies, its mice for a bait and its loot. After a catch the tonic is settled first, and
 * the factor it gives is handed to that place's loot function. Pump upgrades and the tonic switch
 * are quest actions registered under all three names, so each place can answer for the others.
 */
import { BIG_ZOZ_SPICE_RACK } from "#models/EventData";
import type { QuesoCanyonLocationStats } from "#models/locationStats/queso_canyon";
import type { Call } from "../call";
import { type PlaceHunt, place } from "../place";
import { owned, take } from "../player";
import { refuse } from "../protocol";
import type { LocationStats, Written } from "../written";

type Canyon = Written<QuesoCanyonLocationStats>;

const TONIC = "wild_tonic_stat_item";
const BOSS_CHEESE = "queso_river_boss_cheese";

/** Cheeses that the river's mice eat. */
const PLAIN = [
  "super_brie_cheese",
  "gouda_cheese",
  "brie_cheese",
  "swiss_cheese",
  "marble_cheese",
  "cheddar_cheese",
];

/** Cheese → the things that are found where it has been eaten. */
const FINDS: Record<string, { spice: string; ember?: string; nachore: number }> = {
  bland_queso_cheese: { spice: "mild_spice_crafting_item", nachore: 20 },
  mild_queso_cheese: { spice: "medium_spice_crafting_item", nachore: 45 },
  medium_queso_cheese: { spice: "hot_spice_crafting_item", nachore: 90 },
  hot_queso_cheese: { spice: "flaming_spice_crafting_item", nachore: 180 },
  flaming_queso_cheese: {
    spice: "ember_root_crafting_item",
    ember: "ember_stone_crafting_item",
    nachore: 300,
  },
};

/**
 * Maps a cheese to its two recipes: mild_queso_cheese gets mild_queso_recipe and
 * mild_queso_magic_essence_recipe.
 */
export const BLENDS = Object.fromEntries(
  ["mild_queso", "medium_queso", "hot_queso", "flaming_queso", "queso_river_boss"].map(name => [
    `${name}_cheese`,
    [`${name}_recipe`, `${name}_magic_essence_recipe`],
  ]),
);

/**
 * The price of reaching each level, starting with level 1. The fourth entry, 1500, is the price of
 * level 4, which is why a record that starts at level 3 has 1500 as its next cost.
 */
const COSTS = [50, 200, 600, 1500, 3000, 5500, 9000, 14_000, 21_000, 30_000];
/**
 * Shifts the index by one so that the keys are levels from 1 up: [3, 6, 10] becomes 1 → 3, 2 → 6,
 * 3 → 10.
 */
const byLevel = (values: number[]): Record<string, number> =>
  Object.fromEntries(values.map((value, index) => [index + 1, value]));

/** Whether the tonic is on. The geyser has a word of its own for it. */
const isTonicOn = ({ is_wild_tonic_active, is_wild_tonic_enabled }: LocationStats): boolean =>
  Boolean(is_wild_tonic_active || is_wild_tonic_enabled);

/** Switches the tonic, also in the record of the event's spice rack. */
export function toggleTonic(stats: LocationStats, { player, world }: Call): void {
  const isOn = !isTonicOn(stats);
  // Switching on needs a bottle in stock. Switching off is allowed with none.
  if (isOn && owned(player, world.idOf(TONIC)) === 0) refuse("The bottle is empty.");
  // Both names must change together. isTonicOn accepts either, so a flag left behind would keep
  // the tonic on.
  Object.assign(stats, { is_wild_tonic_active: isOn, is_wild_tonic_enabled: isOn });
  // The event's record may be absent, and then the place's own flags are enough.
  const event = player.user.event_data?.[BIG_ZOZ_SPICE_RACK];
  if (event) event.is_wild_tonic_active = isOn;
}

/** Uses up one tonic with a catch. Returns the factor for the loot. */
export function drinkTonic(stats: LocationStats, { player, world }: PlaceHunt): number {
  // A factor of 1 leaves the loot as it is, and no bottle is touched.
  if (!isTonicOn(stats)) return 1;
  const tonic = world.idOf(TONIC);
  if (owned(player, tonic) > 0) take(player, tonic);
  // Counted again after the bottle is taken: with one left, the stock falls to 0 and the tonic
  // goes off, yet this catch still gets the factor 2.
  if (owned(player, tonic) === 0)
    Object.assign(stats, { is_wild_tonic_active: false, is_wild_tonic_enabled: false });
  return 2;
}

/**
 * One object serves the three quest names, so a change here applies in each area.
 */
const actions = {
  toggle_tonic: toggleTonic,
  upgrade_pump(canyon: Canyon, { player, world }: Call) {
    const { pump_level = 1, next_pump_cost } = canyon;
    // update writes null here once the costs have no entry for a further level, which happens at
    // level 10.
    if (!next_pump_cost) refuse("There is no larger pump.");
    // The price comes from the record, not from the request. It is taken before the level rises,
    // so a failed payment leaves the pump alone.
    take(player, world.idOf("nachore_stat_item"), Number(next_pump_cost));
    canyon.pump_level = pump_level + 1;
  },
};

/**
 * An area of the canyon. The river, the plains and the quarry have one pump, and answer to each other's
 * names.
 */
const area = (
  supplies: Record<string, number>,
  lure: (bait: string) => string[],
  loot: (canyon: Canyon, hunt: PlaceHunt, times: number) => void,
) =>
  place<Canyon>({
    record: "queso_canyon",
    first: {
      pump_level: 3,
      pump_costs: byLevel(COSTS),
      pump_rewards: byLevel([3, 6, 10, 15, 21, 28, 36, 45, 55, 70]),
      next_pump_cost: 1500,
      is_wild_tonic_active: false,
      blend_recipes: BLENDS,
      environment_power_type: {
        queso_river: "tctcl",
        queso_plains: "arcn",
        queso_quarry: "tctcl",
      },
    },
    states: {
      "with tonic": { is_wild_tonic_active: true, pump_level: 7 },
      "with the best pump": { pump_level: 10 },
    },
    supplies,
    update(canyon) {
      // Derived anew from the level, so upgrade_pump needn't set it. Level 3 looks up entry 4 and
      // gets 1500; level 10 looks up entry 11, finds nothing and gets null.
      canyon.next_pump_cost = canyon.pump_costs[canyon.pump_level + 1] ?? null;
    },
    lure: (_, { bait }) => lure(bait),
    hunted(canyon, hunt) {
      // drinkTonic is called while the arguments are worked out, so it runs before the loot and
      // not at all on a miss. A missed mouse costs no tonic.
      if (hunt.isCaught) loot(canyon, hunt, drinkTonic(canyon, hunt));
    },
    quests: { queso_river: actions, queso_plains: actions, queso_quarry: actions },
  });

export const queso_river = area(
  { bland_queso_cheese: 380, ember_root_crafting_item: 1, wild_tonic_stat_item: 12 },
  bait => {
    if (bait === BOSS_CHEESE) return ["queso_river_boss"];
    // Has to come before the PLAIN test, because this cheese is in that list too and would
    // otherwise never bring the merchant.
    if (bait === "super_brie_cheese") return ["sleepy_merchant", "pump_squatter"];
    return PLAIN.includes(bait) ? ["pump_squatter", "chip_dipper"] : [];
  },
  ({ pump_level = 1, pump_rewards = {} }, { mouse, find }, times) => {
    // The pump level sets the amount: level 3 gives 10 cheeses, or 20 with the tonic. A level
    // without a reward counts as 1.
    find("bland_queso_cheese", (pump_rewards[pump_level] ?? 1) * times);
    // The merchant's bottle is not multiplied by the tonic's factor.
    if (mouse?.type === "sleepy_merchant") find(TONIC);
  },
);

export const queso_plains = area(
  {
    mild_queso_cheese: 60,
    medium_queso_cheese: 25,
    mild_spice_crafting_item: 48,
    medium_spice_crafting_item: 12,
    hot_spice_crafting_item: 3,
    flaming_spice_crafting_item: 0,
    flaming_queso_cheese: 0,
  },
  bait => (FINDS[bait] ? ["leaf_roaster", "chip_dipper"] : []),
  (_, { bait, find }, times) => {
    // A bait that isn't in FINDS yields an empty object, so spice is undefined and nothing is
    // found.
    const { spice } = FINDS[bait] ?? {};
    // Each cheese leads to the next spice: mild_queso_cheese gives 2 medium spices, or 4 with the
    // tonic.
    if (spice) find(spice, 2 * times);
  },
);

export const queso_quarry = area(
  {},
  bait => (FINDS[bait] ? ["nachore_miner", "chip_dipper"] : []),
  (_, { bait, find }, times) => {
    // Ember is set for flaming_queso_cheese alone. The default of 0 covers baits that have no
    // entry.
    const { ember, nachore = 0 } = FINDS[bait] ?? {};
    // medium_queso_cheese gives 90, or 180 with the tonic.
    find("nachore_stat_item", nachore * times);
    if (ember) find(ember, times);
  },
);
