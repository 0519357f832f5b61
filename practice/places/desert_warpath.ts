import { place } from "../place";

export const desert_warpath = place({
  first: { wave: 1, streak_count: 2, wave_population: {} },
});
