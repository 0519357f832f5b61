import { place } from "../place";

export const pollution_outbreak = place({
  first: { pollution: 42, max_pollutinum: 50 },
});
