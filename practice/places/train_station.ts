import type {
  Train,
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
}

/** The number of hunts, and the time, after which the next phase begins. */
const HUNTS = 12;
const PHASE = 30 * MINUTE;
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

/** A train at the beginning of a phase, with the player on it. */
const trainAt = (phase: (typeof PHASES)[number], points = 1200): Required<Train> => ({
  on_train: true,
  current_phase: phase,
  name: "Zoridoru Express",
  minigame: { name: NAMES[phase], trinket: "", trinkets: {}, ...BEGINNINGS[phase] },
  phase_seconds_remaining: PHASE,
  points,
  total_goal: 5000,
  score: Math.round(points / 10),
  team_goal: 500,
});

const earn = (train: Train, points: number): void => {
  train.points = (train.points ?? 0) + 4 * points;
  train.score = (train.score ?? 0) + points;
};

const needs = (count: number | undefined, thing: string): void => {
  if (!count) refuse(`You have no ${thing} left.`);
};

export const train_station = place<Station & { hunts: number }>({
  // The station has no board: the next trains, and boarding them, belong to the tournaments.
  first: { train: { on_train: false }, schedule: [], phase_end: 0, hunts: 0 },
  states: {
    supplies: { train: trainAt("supplies") },
    raiders: { train: trainAt("boarding", 2600) },
    jump: {
      train: {
        ...trainAt("bridge_jump", 4100),
        minigame: { name: NAMES.bridge_jump, fuel_nuggets: 9, boost_amount: 24 },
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
    if (!train.on_train) return;
    // The player has just boarded.
    if (!train.minigame) {
      station.train = { ...trainAt("supplies"), name: train.name };
      Object.assign(station, { phase_end: 0, hunts: 0 });
    }
    station.phase_end ||= now + PHASE;
    if (station.phase_end <= now || station.hunts >= HUNTS) {
      const next = PHASES[PHASES.indexOf(train.current_phase ?? "supplies") + 1];
      // At the end everybody leaves the train.
      station.train = next
        ? { ...trainAt(next, train.points), name: train.name }
        : { on_train: false };
      station.phase_end = now + PHASE;
      station.hunts = 0;
      if (!next) return;
    }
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
    const { minigame = {}, current_phase } = train;
    const extra = charm === minigame.trinket && charm ? 2 : 1;
    earn(train, 5 * extra);
    if (current_phase === "supplies")
      minigame.supply_crates = (minigame.supply_crates ?? 0) + extra;
    if (current_phase === "boarding") {
      minigame.mouse_repellent = (minigame.mouse_repellent ?? 0) + 1;
      repel(minigame, extra);
    }
    if (current_phase === "bridge_jump")
      minigame.fuel_nuggets = Math.min(20, (minigame.fuel_nuggets ?? 0) + extra);
  },

  quests: {
    train_station: {
      loadSupply({ train }) {
        needs(train.minigame?.supply_crates, "crates");
        const { minigame = {} } = train;
        minigame.supply_crates = (minigame.supply_crates ?? 0) - 1;
        earn(train, 25);
      },
      mouseRepellent({ train }) {
        needs(train.minigame?.mouse_repellent, "repellent");
        const { minigame = {} } = train;
        minigame.mouse_repellent = (minigame.mouse_repellent ?? 0) - 1;
        repel(minigame, 2);
        earn(train, 25);
      },
      fuelNuggets({ train }) {
        needs(train.minigame?.fuel_nuggets, "fuel");
        const { minigame = {} } = train;
        minigame.fuel_nuggets = (minigame.fuel_nuggets ?? 0) - 1;
        minigame.boost_amount = Math.min(FULL_FURNACE, (minigame.boost_amount ?? 0) + 4);
        earn(train, 25);
      },
    },
  },
});

/** Repels raiders. When a wave is beaten, the next one comes from another side. */
function repel(minigame: NonNullable<Train["minigame"]>, count: number): void {
  minigame.raiders_left = Math.max(0, (minigame.raiders_left ?? 0) - count);
  if (minigame.raiders_left > 0) return;
  minigame.wave = (minigame.wave ?? 1) + 1;
  minigame.raiders_left = RAIDERS + minigame.wave;
  minigame.trouble_area = AREAS[(minigame.wave - 1) % AREAS.length];
}
