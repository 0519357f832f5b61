import { place } from "../place";

export const train_station = place({
  first: { train: { on_train: true, current_phase: "supplies" } },
});
