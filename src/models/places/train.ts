import type { Train, TrainMinigame } from "#models/locationStats/train_station";

/** The coal that fills the furnace. */
export const FULL_FURNACE = 35;

const getFire = (coal = 0) => {
  const part = coal / FULL_FURNACE;
  return part > 0.66 ? "blazing" : part > 0.33 ? "hot" : part > 0 ? "warm" : "cold";
};

type Way = Pick<Train, "current_phase"> & {
  minigame?: Pick<TrainMinigame, "trouble_area" | "boost_amount"> | undefined;
};

/** Where the train is on its way, as its pictures know it. */
export function getTrainPhase({ current_phase, minigame }: Way) {
  if (current_phase === "boarding") return minigame?.trouble_area ?? "roof";
  if (current_phase === "bridge_jump") return getFire(minigame?.boost_amount);
  return current_phase === "complete" ? "complete" : "supplies";
}
