import { lookBy } from "#models/places/lookBy";
import {
  byKey,
  list,
  number,
  oneOf,
  optional,
  or,
  type Read,
  record,
  text,
  yes,
} from "#utils/read";

const minigame = {
  name: text,
  /** The type of the armed charm. */
  trinket: text,
  /** The phase's charms → the number that the player has. */
  trinkets: byKey(number),
  supply_crates: number,
  mouse_repellent: number,
  raiders_left: number,
  /** The number of the wave, from 1. */
  wave: or(number, 1),
  trouble_area: oneOf("roof", "door", "rails"),
  fuel_nuggets: number,
  /** The coal in the furnace, 35 at most. */
  boost_amount: number,
};
export type TrainMinigame = Read<typeof minigame>;
export type TroubleArea = NonNullable<TrainMinigame["trouble_area"]>;

const train = {
  on_train: yes,
  current_phase: oneOf("supplies", "boarding", "bridge_jump", "complete"),
  name: text,
  /** The phase's own record. Undefined between two phases. */
  minigame: optional(minigame),
  phase_seconds_remaining: number,
  points: number,
  total_goal: number,
  /** The score of the player's team. */
  score: number,
  team_goal: number,
};
export type Train = Read<typeof train>;

const departure = {
  tournament_id: number,
  tournament_name: text,
  /** The seconds until the start. */
  starts_in: number,
  duration: number,
  num_participant: number,
  max_participant: number,
  num_team_members: number,
  max_team_members: number,
};
export type Departure = Read<typeof departure>;

export const readTrainStation = record({ train, schedule: optional(list(departure)) });
export type VurazeduExpressLocationStats = Read<typeof readTrainStation>;

/** The coal that fills the furnace. */
export const FULL_FURNACE = 35;

const getFire = (coal = 0) => {
  const part = coal / FULL_FURNACE;
  return part > 0.66 ? "blazing" : part > 0.33 ? "hot" : part > 0 ? "warm" : "cold";
};

/** Where the train is on its way. */
function getPhase({ current_phase, minigame }: Train) {
  if (current_phase === "boarding") return minigame?.trouble_area ?? "roof";
  if (current_phase === "bridge_jump") return getFire(minigame?.boost_amount);
  return current_phase === "complete" ? "complete" : "supplies";
}

export const look = lookBy(readTrainStation, ({ train, schedule }) => ({
  phase: train.on_train ? getPhase(train) : schedule?.length ? "complete" : "waiting",
}));
