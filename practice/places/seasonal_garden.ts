import { place } from "../place";

export const seasonal_garden = place({
  first: { season: "wr", amplifier: 60, max_amplifier: 140 },
});
