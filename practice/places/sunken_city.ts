import { place } from "../place";

export const sunken_city = place({
  first: { is_diving: false, distance_traveled: 0 },
});
