export type TroubleArea = "roof" | "door" | "rails";

export interface TrainMinigame {
  name?: string;
  /** Type of the charm that the player has armed. */
  trinket?: string;
  /** The phase's charms → how many he has. */
  trinkets?: Record<string, number>;
  supply_crates?: number;
  mouse_repellent?: number;
  raiders_left?: number;
  /** From 1. */
  wave?: number;
  trouble_area?: TroubleArea;
  fuel_nuggets?: number;
  /** In the furnace: 35 at most. */
  boost_amount?: number;
}

export interface Train {
  on_train?: boolean;
  current_phase?: "supplies" | "boarding" | "bridge_jump" | "complete";
  name?: string;
  /** None between two phases. */
  minigame?: TrainMinigame;
  phase_seconds_remaining?: number;
  points?: number;
  total_goal?: number;
  /** Of the player's team. */
  score?: number;
  team_goal?: number;
}

export interface Departure {
  tournament_id: number;
  tournament_name: string;
  /** Seconds. */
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
