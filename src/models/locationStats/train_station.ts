export type TroubleArea = "roof" | "door" | "rails";

export interface TrainMinigame {
  name?: string;
  /** The type of the armed charm. */
  trinket?: string;
  /** The phase's charms → the number that the player has. */
  trinkets?: Record<string, number>;
  supply_crates?: number;
  mouse_repellent?: number;
  raiders_left?: number;
  /** The number of the wave, from 1. */
  wave?: number;
  trouble_area?: TroubleArea;
  fuel_nuggets?: number;
  /** The coal in the furnace, 35 at most. */
  boost_amount?: number;
}

export interface Train {
  on_train?: boolean;
  current_phase?: "supplies" | "boarding" | "bridge_jump" | "complete";
  name?: string;
  /** The phase's own record. Undefined between two phases. */
  minigame?: TrainMinigame;
  phase_seconds_remaining?: number;
  points?: number;
  total_goal?: number;
  /** The score of the player's team. */
  score?: number;
  team_goal?: number;
}

export interface Departure {
  tournament_id: number;
  tournament_name: string;
  /** The seconds until the start. */
  starts_in: number;
  duration: number;
  num_participant: number;
  max_participant: number;
  num_team_members: number;
  max_team_members: number;
}

export interface VurazeduExpressLocationStats {
  train?: Train;
  schedule?: Departure[];
}
