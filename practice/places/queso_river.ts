/*
 * Starts the pump at level 3 and borrows the canyon quests.
 */
import { place } from "../place";
import { CANYON_QUESTS } from "./canyon";

export const queso_river = place({
  first: { pump_level: 3, next_pump_cost: 2500 },
  quests: CANYON_QUESTS,
});
