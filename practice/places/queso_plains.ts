/*
 * Defines a place with no starting state, only shared canyon quests.
 */
import { place } from "../place";
import { CANYON_QUESTS } from "./canyon";

export const queso_plains = place({ first: {}, quests: CANYON_QUESTS });
