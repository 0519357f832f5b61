import { byKey, list, number, type Read, record } from "#utils/read";

/** The chances of the armed trap in the player's place. */
export const readTrapEffectiveness = record({
  /** Difficulty → mouse ids, from the easiest to the hardest. Empty with a bait that is useless here. */
  breakdown: byKey(list(number)),
});
export type TrapEffectiveness = Read<typeof readTrapEffectiveness>;
