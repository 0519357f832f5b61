/*
 * Lets the player climb a tower of floors within a limited number of hunts and then empty a cache
 * that depends on the height reached. Entering pays for augmentations and sets the hunts; catches
 * add steps, and every fourth floor holds a boss who must be caught to go on. When the hunts run
 * out or the player retreats, the climb ends but its floor, finds and augmentations stay until the
 * cache is claimed. A new climb is refused before that, because it overwrites them.
 */
import type {
  RiftValourClaimResult,
  RiftValourFloor,
  RiftValourLocationStats,
  RiftValourLootEntry,
} from "#models/locationStats/rift_valour";
import { award, charge } from "../award";
import type { Call } from "../call";
import { type PlaceHunt, place } from "../place";
import { owned, take } from "../player";
import { refuse } from "../protocol";
import { listStock } from "../stock";

/** The climb, as far as only the server has to know it. */
interface Log {
  /** Item type → the number that the mice have dropped. */
  found: Record<string, number>;
  /** The highest floor before this climb. */
  record: number;
  /** The climb's augmentations, which are kept when it is over. */
  chosen: string[];
}

/**
 * All fields of the model are taken as present, which the starting state provides.
 */
type Tower = Required<RiftValourLocationStats> & Log;

/**
 * The steps of a floor, which are few, so that one sitting is enough: three floors of stairs, then the boss.
 */
const STEPS = 10;
const CYCLE = 4;
/**
 * Three floors of 10 steps and a boss floor of one step make 31.
 */
const CYCLE_STEPS = STEPS * (CYCLE - 1) + 1;
/**
 * A floor type, not a floor number. Ordinary floors use types 1 to 7, so it can't be mistaken for
 * one.
 */
const BOSS_FLOOR = 8;

const STONE = "rift_gaunt_upgrade_a_stat_item";
const WHISPER = "rift_gaunt_upgrade_b_stat_item";
const SHADE = "shade_eclipse_resource_stat_item";
const ELIXIR = "gauntlet_elixir_stat_item";
const FUEL = "rift_gauntlet_fuel_stat_item";
const CHEESES = [
  "marble_string_cheese",
  "swiss_string_cheese",
  "brie_string_cheese",
  "magical_string_cheese",
  "gauntlet_string_cheese",
];

/**
 * Works out a floor from its number alone. Floor 4 is a boss at step 30 with length 1; floor 5
 * begins the next cycle at step 31.
 */
function floorAt(id: number): RiftValourFloor {
  const cycle = Math.floor((id - 1) / CYCLE);
  const place = (id - 1) % CYCLE;
  const isBoss = place === CYCLE - 1;
  // Boss floors passed so far are subtracted, so they use up no type: floor 5 gets (5 - 1 - 1) % 7
  // + 1 = 4, right after the type 3 of floor 3.
  return {
    id,
    type: isBoss ? BOSS_FLOOR : ((id - 1 - cycle) % 7) + 1,
    start: cycle * CYCLE_STEPS + place * STEPS,
    length: isBoss ? 1 : STEPS,
    prestige_starting_step: cycle * CYCLE_STEPS,
  };
}

/**
 * The lock is a first value; the update sets it from the unlock floor and the highest floor
 * reached.
 */
const augmentation = (
  name: string,
  description: string,
  cost: Record<string, number>,
  unlock_floor = 0,
) => ({
  name,
  description,
  cost: Object.entries(cost).map(([type, quantity]) => ({ type, quantity })),
  is_locked: false,
  unlock_floor,
});

/**
 * Each level's cost is the price of reaching it, so the first level, which the player starts with,
 * has none.
 */
const powerUp = (
  name: string,
  description: string,
  levels: [value: number, cost: Record<string, number>][],
) => ({
  name,
  description,
  current_level: 0,
  levels: levels.map(([value, cost]) => ({
    value,
    cost: Object.entries(cost).map(([type, quantity]) => ({ type, quantity })),
  })),
});

/**
 * An unknown power-up counts as 0.
 */
const levelOf = ({ power_up_data }: Tower, type: string): number => {
  const { levels = [], current_level = 0 } = power_up_data[type] ?? {};
  return levels[current_level]?.value ?? 0;
};

/**
 * Floor and step change together, because the step counts from the tower's foot and must lie
 * within the floor.
 */
function goTo(tower: Tower, id: number): void {
  const { start } = floorAt(id);
  Object.assign(tower, { floor: id, current_step: start });
}

/**
 * Gives the augmentations a new empty list instead of clearing the old one, which the chosen ones
 * still share and the cache needs. A climb that ended on floor 1 or found nothing leaves no cache.
 */
function leave(tower: Tower): void {
  tower.state = "farming";
  tower.augmentations = [];
  tower.can_claim = tower.floor > 1 && Object.keys(tower.found).length > 0;
}

/** Moves the player up. Past a floor's last step the next floor begins, and a boss stops everybody. */
function climb(tower: Tower, steps: number): void {
  // Five steps from step 8 on floor 1: two finish the floor, three lead to step 13 on floor 2.
  // From step 28 on floor 3, two reach the boss at step 30 and the other three are lost.
  let left = steps;
  while (left > 0) {
    const { id, type, start, length } = floorAt(tower.floor);
    if (type === BOSS_FLOOR) return;
    const rest = start + length - tower.current_step;
    if (left < rest) tower.current_step += left;
    else goTo(tower, id + 1);
    // After a partial move this goes below 0, which ends the loop.
    left -= rest;
  }
}

/** The loot in the cache of a floor. Augmentations add to it. */
function cacheOf({ floor, chosen }: Tower): [type: string, quantity: number, source: string][] {
  // Floor 5 with "er" and "hr" gives 10 stones, 5 whispers, 5 circuitry, 5 elixirs and 1 shade.
  // Entries of 0 stay in the list.
  return [
    [STONE, 2 * floor, ""],
    [WHISPER, floor > 2 ? floor : 0, ""],
    ["rift_circuitry_stat_item", chosen.includes("hr") ? floor : 0, "robbery_slot_a"],
    [ELIXIR, chosen.includes("er") ? 5 : 0, "e"],
    [SHADE, Math.floor(floor / CYCLE), ""],
  ];
}

/**
 * Awards the cache and reports the whole climb. The loot log is only a report: those items were
 * handed out during the hunts.
 */
function claim(tower: Tower, call: Call): { data: RiftValourClaimResult } {
  if (!tower.can_claim) refuse("There is nothing in the cache.");
  const entry = (type: string, quantity: number, css_class = ""): RiftValourLootEntry => {
    const { name = "", thumbnail } = call.world.findItem(type) ?? {};
    return { type, name, thumb: thumbnail ?? "", quantity, css_class };
  };
  const cache = cacheOf(tower);
  // Zero quantities aren't awarded, though the result still lists them.
  for (const [type, quantity] of cache) if (quantity > 0) award(call, { [type]: quantity });
  // Allows one claim for each climb and opens the way for the next.
  tower.can_claim = false;
  return {
    data: {
      floor: tower.floor,
      new_floor_record: tower.floor > tower.record,
      cache_loot: cache.map(([type, quantity, source]) => entry(type, quantity, source)),
      loot_log: Object.entries(tower.found).map(([type, quantity]) =>
        entry(type, quantity, type === ELIXIR && tower.chosen.includes("er") ? "e" : ""),
      ),
      augmentations: Object.keys(tower.augmentation_data).map(type => ({
        type,
        is_active: tower.chosen.includes(type),
      })),
    },
  };
}

/**
 * Makes the quest for one power-up. It pays the next level's cost and moves up by one; for
 * "long_stride" the first upgrade takes 5 stones and raises the value from 3 to 4.
 */
function upgrade(type: string) {
  return (tower: Tower, { player, world }: Call): void => {
    const { levels = [], current_level = 0 } = tower.power_up_data[type] ?? {};
    const next = levels[current_level + 1] ?? refuse("It can't get any better.");
    for (const { type: item, quantity } of next.cost) take(player, world.idOf(item), quantity);
    Object.assign(tower.power_up_data[type] ?? {}, { current_level: current_level + 1 });
  };
}

function enter(tower: Tower, call: Call): void {
  if (tower.state === "tower") refuse("You are in the tower.");
  // The cache is computed from the floor and augmentations of the last climb, which are replaced
  // below.
  if (tower.can_claim) refuse("First empty the cache.");
  const chosen = call.form.list("augmentations");
  for (const code of chosen) {
    const { is_locked, cost } = tower.augmentation_data[code] ?? refuse("Nobody knows that.");
    // Checked for every chosen augmentation, since the list comes from the player's form.
    if (is_locked) refuse("You haven't climbed high enough for that.");
    for (const { type, quantity } of cost) charge(call, { [type]: quantity });
  }
  // The record is copied now because the update raises the highest floor during the climb.
  // Compared with that later value, no floor could count as a new record.
  Object.assign(tower, {
    state: "tower",
    augmentations: chosen,
    chosen,
    found: {},
    record: tower.highest_floor_reached,
    is_eclipse_mode: chosen.includes("tu"),
    hunts_remaining: levelOf(tower, "hunt_limit"),
  });
  // "ss" skips the first floor and begins at step 10.
  goTo(tower, chosen.includes("ss") ? 2 : 1);
}

/** One hunt on the stairs. */
function climbOn(tower: Tower, { player, world, isCaught, find }: PlaceHunt): void {
  const fuel = world.idOf(FUEL);
  // Fuel is burned on misses too. When it runs out the setting stays on, but the climb goes at
  // normal speed.
  const isFast = tower.is_fuel_enabled && owned(player, fuel) > 0;
  if (isFast) take(player, fuel);
  tower.hunts_remaining -= 1;
  if (isCaught) {
    // Counts what it hands out, so that the claim can list it afterwards.
    const drop = (type: string, quantity: number) => {
      find(type, quantity);
      tower.found[type] = (tower.found[type] ?? 0) + quantity;
    };
    drop(STONE, 1);
    drop(ELIXIR, tower.chosen.includes("er") ? 2 : 1);
    if (floorAt(tower.floor).type === BOSS_FLOOR) {
      drop(SHADE, 1);
      // Added before the check at the end, so a boss caught with the last hunt keeps the climb
      // going.
      tower.hunts_remaining += levelOf(tower, "boss_extension");
      // The climbing steps stop at a boss, so the way past him is set directly.
      goTo(tower, tower.floor + 1);
    } else {
      // A stride of 3 with "sste" makes 4 steps, and fuel doubles the sum to 8.
      const stride = levelOf(tower, "long_stride") + (tower.chosen.includes("sste") ? 1 : 0);
      climb(tower, stride * (isFast ? 2 : 1));
    }
  }
  if (tower.hunts_remaining <= 0) leave(tower);
}

export const rift_valour = place<RiftValourLocationStats & Log>({
  first: {
    state: "farming",
    can_claim: false,
    floor: 1,
    floor_prestige: 1,
    num_floor_per_prestige: CYCLE,
    floor_percent: 0,
    floor_data: [],
    floor_steps: STEPS,
    current_step: 0,
    hunts_remaining: 0,
    prestige_total_step: 0,
    prestige_current_step: 0,
    is_eclipse_mode: false,
    is_fuel_enabled: false,
    augmentations: [],
    augmentation_data: {
      er: augmentation("Elixir Rain", "It drips through every ceiling. Hold out a jar.", {
        [STONE]: 3,
      }),
      sste: augmentation("String Stepping", "One step more for each mouse, along a string.", {
        [STONE]: 3,
      }),
      hr: augmentation("Hallway Robbery", "The cache holds what others had in their pockets.", {
        gold_stat_item: 2500,
      }),
      ss: augmentation("Secret Passage", "Begin on the second floor. Nobody will ask.", {
        [WHISPER]: 60,
      }),
      sr: augmentation(
        "Champion&#39;s Pillage",
        "Whoever guards the stairs also guards a purse.",
        { [WHISPER]: 4 },
        5,
      ),
      tu: augmentation(
        "Tower Ultimatum",
        "The sun goes out, and somebody else waits for you.",
        { [SHADE]: 2 },
        8,
      ),
    },
    power_up_data: {
      long_stride: powerUp("Long Stride", "So many steps you climb with every mouse.", [
        [3, {}],
        [4, { [STONE]: 5 }],
        [5, { [STONE]: 20, [WHISPER]: 5 }],
        [7, { [STONE]: 60, [WHISPER]: 25, [SHADE]: 5 }],
      ]),
      hunt_limit: powerUp("Strong Lungs", "So many hunts until the tower throws you out.", [
        [12, {}],
        [15, { [WHISPER]: 8 }],
        [20, { [WHISPER]: 30, [SHADE]: 3 }],
      ]),
      boss_extension: powerUp("Borrowed Breath", "Whoever falls at the top leaves you his time.", [
        [3, {}],
        [6, { [SHADE]: 4 }],
      ]),
    },
    highest_floor_reached: 1,
    shop: { bait: {} },
    found: {},
    record: 1,
    chosen: [],
  },
  states: {
    tower: {
      state: "tower",
      floor: 2,
      current_step: 14,
      hunts_remaining: 9,
      augmentations: ["er", "sste"],
      highest_floor_reached: 6,
      is_fuel_enabled: true,
    },
    boss: {
      state: "tower",
      floor: 4,
      current_step: 30,
      hunts_remaining: 17,
      is_eclipse_mode: true,
      augmentations: ["tu"],
      highest_floor_reached: 11,
    },
    cache: { can_claim: true, floor: 5, found: { [STONE]: 9, [ELIXIR]: 12 }, chosen: ["er", "hr"] },
  },
  supplies: {
    gauntlet_string_cheese: 12,
    magical_string_cheese: 40,
    [ELIXIR]: 8,
    [FUEL]: 5,
    [STONE]: 5,
    [WHISPER]: 4,
    [SHADE]: 0,
    total_eclipse_resource_stat_item: 0,
  },

  update(tower, { world }) {
    const { id, start, length, prestige_starting_step } = floorAt(tower.floor);
    // The first floor of the present cycle: for floor 6 that is 5, and the player stands on its
    // second floor.
    const first = id - ((id - 1) % CYCLE);
    const isInTower = tower.state === "tower";
    const { bait, convertible } = listStock(world, "rift_valour");
    // Has to come before the locks are set below, which compare against it.
    tower.highest_floor_reached = Math.max(tower.highest_floor_reached, tower.floor);
    // On floor 2 at step 14 the floor is 40 percent done. The floor data holds the cycle's four
    // floors and the first of the next. The total of 30 leads to the boss, whose own step isn't
    // counted.
    Object.assign(tower, {
      floor_prestige: id - first + 1,
      floor_percent: (100 * (tower.current_step - start)) / length,
      floor_data: isInTower
        ? Array.from({ length: CYCLE + 1 }, (_, index) => floorAt(first + index))
        : [],
      prestige_total_step: CYCLE_STEPS - 1,
      prestige_current_step: tower.current_step - prestige_starting_step,
      shop: { bait: { ...bait, ...convertible } },
    });
    // An unlock floor of 0 is never locked; the others open once the highest floor equals theirs.
    for (const each of Object.values(tower.augmentation_data))
      each.is_locked = tower.highest_floor_reached < each.unlock_floor;
  },

  lure({ state, floor, is_eclipse_mode }, { bait, locals }) {
    if (!CHEESES.includes(bait)) return [];
    const boss = is_eclipse_mode ? "rift_gaunt_final_eclipse" : "rift_gaunt_eclipse";
    // The boss is alone on his floor, and which one comes depends on the eclipse mode set at the
    // entrance.
    if (state === "tower" && floorAt(floor).type === BOSS_FLOOR) return [boss];
    // Elsewhere, including outside the tower, mice with the bosses' prefix are kept out.
    return locals.filter(type => !type.startsWith("rift_gaunt"));
  },

  hunted(tower, hunt) {
    // Outside, catches just collect elixir, and magical string cheese doubles it.
    if (tower.state === "tower") climbOn(tower, hunt);
    else if (hunt.isCaught) hunt.find(ELIXIR, hunt.bait === "magical_string_cheese" ? 2 : 1);
  },

  quests: {
    rift_valour: {
      enter_tower: enter,
      // Ends the climb in the same way as running out of hunts, so the cache is kept.
      retreat(tower) {
        if (tower.state !== "tower") refuse("You are at the entrance.");
        leave(tower);
      },
      claim,
      toggle_fuel(tower, { player, world }) {
        // Fuel must be in stock to switch on, not to switch off.
        if (!tower.is_fuel_enabled && owned(player, world.idOf(FUEL)) === 0)
          refuse("There is no fuel left.");
        tower.is_fuel_enabled = !tower.is_fuel_enabled;
      },
      upgrade_long_stride: upgrade("long_stride"),
      upgrade_hunt_limit: upgrade("hunt_limit"),
      upgrade_boss_extension: upgrade("boss_extension"),
    },
  },
});
