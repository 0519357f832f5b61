import { anything, byKey, list, number, record } from "#utils/read";

const readGroups = record({ breakdown: byKey(anything) });
const readMice = list(number);

/** Reads the chances of the armed trap in the player's place. */
export const readTrapEffectiveness = (sent: unknown) => {
  const groups = Object.entries(readGroups(sent).breakdown);
  return {
    /**
     * Difficulty → mouse ids, from the easiest to the hardest. A difficulty without mice counts, too. Empty
     * with a bait that is useless here.
     */
    breakdown: Object.fromEntries(groups.map(([name, mice]) => [name, readMice(mice)])),
  };
};
export type TrapEffectiveness = ReturnType<typeof readTrapEffectiveness>;
