import { place } from "../place";

export const mousoleum = place({
  first: { wall_health: 20, max_wall_health: 30, wall_cost_quantity: 30 },
});
