import { place } from "../place";

/** Whoever boards a train of the tournaments is on it. */
export const train_station = place({ first: { train: { on_train: false } } });
