/*
 * Takes the player through a train ride in timed phases, each with its own supplies, charms and
 * way to score. `update` is the clock: it starts the ride, moves it to the next phase and
 * refreshes what depends on the bag and the trap. Hunts gather supplies and count towards the end
 * of the phase, and the quest actions spend those supplies for points. All of them work on
 * `station.train`, which is replaced as a whole when the phase changes.
 */
import type {
  Train,
  TrainMinigame,
  TroubleArea,
  VurazeduExpressLocationStats,
} from "#models/locationStats/train_station";
import { MINUTE } from "#utils/DateUtil";
import { place, times } from "../place";
import { owned } from "../player";
import { refuse } from "../protocol";

interface Station extends VurazeduExpressLocationStats {
  /** The end of the phase. */
  phase_end?: number;
  /** The time at which the train leaves on which the player has a seat. 0: there is none. */
  departure?: number;
}

/** The number of hunts, and the time, after which the next phase begins. */
const HUNTS = 12;
const PHASE = 30 * MINUTE;
/**
 * The order is the route: `update` finds the next phase by its index, and finding none after
 * `complete` ends the ride.
 */
const PHASES = ["supplies", "boarding", "bridge_jump", "complete"] as const;
const NAMES = {
  supplies: "Supply Depot",
  boarding: "Raider River",
  bridge_jump: "Daredevil Canyon",
  complete: "Last Stop",
};
const AREAS: TroubleArea[] = ["roof", "door", "rails"];
const RAIDERS = 8;
const FULL_FURNACE = 35;

const CHARMS: Record<(typeof PHASES)[number], string[]> = {
  supplies: ["book_warmer_trinket"],
  boarding: AREAS.map(area => `trouble_area_${area}_trinket`),
  bridge_jump: [
    "train_coal_trinket",
    "train_black_powder_trinket",
    "train_magmatic_crystal_trinket",
  ],
  complete: [],
};

const BEGINNINGS = {
  supplies: { supply_crates: 6 },
  boarding: { mouse_repellent: 5, raiders_left: RAIDERS, wave: 1, trouble_area: "roof" as const },
  bridge_jump: { fuel_nuggets: 6, boost_amount: 0 },
  complete: {},
};

/**
 * Holds 0 for the supplies of every phase, and `BEGINNINGS` then fills in those of the current
 * one. So `use` refuses actions that belong to another phase: during `boarding`, `supply_crates`
 * is 0 and no crate can be loaded.
 */
const GAME: TrainMinigame = {
  name: "",
  trinket: "",
  trinkets: {},
  supply_crates: 0,
  mouse_repellent: 0,
  raiders_left: 0,
  wave: 1,
  trouble_area: undefined,
  fuel_nuggets: 0,
  boost_amount: 0,
};

/** The player waits for a train. */
const WAITING: Train = {
  on_train: false,
  current_phase: undefined,
  name: "",
  minigame: undefined,
  phase_seconds_remaining: 0,
  points: 0,
  total_goal: 0,
  score: 0,
  team_goal: 0,
};

/** A train at the beginning of a phase, with the player on it. */
const trainAt = (phase: (typeof PHASES)[number], points = 1200): Train => ({
  on_train: true,
  current_phase: phase,
  name: "Zoridoru Express",
  minigame: { ...GAME, name: NAMES[phase], ...BEGINNINGS[phase] },
  phase_seconds_remaining: PHASE,
  points,
  total_goal: 5000,
  score: Math.round(points / 10),
  team_goal: 500,
});

/**
 * Adds to the whole train's points four times what the player scores: 25 gives 100 points and a
 * score of 25.
 */
const earn = (train: Train, points: number): void => {
  train.points += 4 * points;
  train.score += points;
};

/** Uses up one of the player's supplies for the train. */
function use(
  { minigame }: Train,
  supply: "supply_crates" | "mouse_repellent" | "fuel_nuggets",
  name: string,
): TrainMinigame {
  // Covers both a player without a running minigame and a supply that is down to 0, so callers get
  // a minigame that surely exists.
  if (!minigame?.[supply]) return refuse(`You have no ${name} left.`);
  minigame[supply] -= 1;
  return minigame;
}

export const train_station = place<Station & { hunts: number }>({
  // `features/tournament.ts` fills the schedule, and lets the player board a train.
  first: { train: WAITING, schedule: [], phase_end: 0, departure: 0, hunts: 0 },
  states: {
    supplies: { train: trainAt("supplies") },
    raiders: { train: trainAt("boarding", 2600) },
    jump: {
      train: {
        ...trainAt("bridge_jump", 4100),
        minigame: { ...GAME, name: NAMES.bridge_jump, fuel_nuggets: 9, boost_amount: 24 },
      },
    },
    arrived: { train: trainAt("complete", 5300) },
  },
  supplies: Object.fromEntries(
    Object.values(CHARMS)
      .flat()
      .map(type => [type, 10]),
  ),

  update(station, { player, world, now }) {
    const { train } = station;
    // A departure of 0 means no seat, so it must be tested before the time is compared; otherwise
    // everybody would board at once.
    if (station.departure && station.departure <= now) {
      station.departure = 0;
      train.on_train = true;
    }
    if (!train.on_train) return;
    // The train has just left.
    if (!train.minigame) {
      station.train = { ...trainAt("supplies"), name: train.name };
      Object.assign(station, { phase_end: 0, hunts: 0 });
    }
    // Starts the clock only where none runs. The 0 set above for a new ride is replaced here,
    // before the comparison below could take it for a phase that is over.
    station.phase_end ||= now + PHASE;
    // Time or hunts end a phase, whichever comes first. One call moves on by one phase at most,
    // even after a long absence, because the new end is counted from `now`.
    if (station.phase_end <= now || station.hunts >= HUNTS) {
      const next = PHASES[PHASES.indexOf(train.current_phase ?? "supplies") + 1];
      // At the end everybody leaves the train.
      station.train = next ? { ...trainAt(next, train.points), name: train.name } : WAITING;
      station.phase_end = now + PHASE;
      station.hunts = 0;
      if (!next) return;
    }
    // Read again from the station, since `train` may still be the object from before a change of
    // phase.
    const { minigame, current_phase = "supplies" } = station.train;
    station.train.phase_seconds_remaining = station.phase_end - now;
    const charms = CHARMS[current_phase];
    Object.assign(minigame ?? {}, {
      trinkets: Object.fromEntries(charms.map(type => [type, owned(player, world.idOf(type))])),
      trinket: charms.find(type => world.idOf(type) === player.trap.trinket_id) ?? "",
    });
  },

  lure: ({ train }, { locals }) =>
    train.current_phase === "boarding" ? [...locals, ...times(12, "train_raider")] : locals,

  hunted(station, { isCaught, charm }) {
    const { train } = station;
    if (!train.on_train) return;
    station.hunts += 1;
    if (!isCaught) return;
    const { minigame, current_phase } = train;
    if (!minigame) return;
    // Without the test for an empty charm, a hunt with none would match an empty `trinket` and
    // count double. An armed charm of the phase gives 10 to the score instead of 5.
    const extra = charm === minigame.trinket && charm ? 2 : 1;
    earn(train, 5 * extra);
    if (current_phase === "supplies") minigame.supply_crates += extra;
    if (current_phase === "boarding") {
      minigame.mouse_repellent += 1;
      repel(minigame, extra);
    }
    if (current_phase === "bridge_jump")
      minigame.fuel_nuggets = Math.min(20, minigame.fuel_nuggets + extra);
  },

  quests: {
    train_station: {
      loadSupply({ train }) {
        use(train, "supply_crates", "crates");
        earn(train, 25);
      },
      mouseRepellent({ train }) {
        repel(use(train, "mouse_repellent", "repellent"), 2);
        earn(train, 25);
      },
      fuelNuggets({ train }) {
        const minigame = use(train, "fuel_nuggets", "fuel");
        // From a boost of 24, three nuggets give 28, 32 and then 35 instead of 36.
        minigame.boost_amount = Math.min(FULL_FURNACE, minigame.boost_amount + 4);
        earn(train, 25);
      },
    },
  },
});

/** Repels raiders. When a wave is beaten, the next one comes from another side. */
function repel(minigame: TrainMinigame, count: number): void {
  // Raiders repelled beyond the last one don't count against the next wave: with 1 left, a count
  // of 2 gives 0.
  minigame.raiders_left = Math.max(0, minigame.raiders_left - count);
  if (minigame.raiders_left > 0) return;
  minigame.wave += 1;
  // Uses the wave number just raised: beating wave 1 brings wave 2 with 8 + 2 = 10 raiders at the
  // door. Wave 4 starts at the roof again.
  minigame.raiders_left = RAIDERS + minigame.wave;
  minigame.trouble_area = AREAS[(minigame.wave - 1) % AREAS.length];
}
