/** The phases of a descent: where each begins, in feet, and its name. */
const PHASES: [start: number, name: string][] = [
  [0, "Treacherous Tunnels"],
  [300, "Brutal Bulwark"],
  [600, "Bombing Run"],
  [1600, "The Mad Depths"],
  [1800, "Entrance to Icewing's Lair"],
  [1801, "Icewing's Lair"],
];
const BONUS_PHASES: typeof PHASES = [
  [0, "Hidden Depths"],
  [200, "The Deep Lair"],
];

export function getPhaseName(progress: number, inBonusZone: boolean): string {
  const phases = inBonusZone ? BONUS_PHASES : PHASES;
  return (phases.findLast(([start]) => start <= progress) ?? phases[0])?.[1] ?? "";
}

/** A general guards the entrance to every phase but the first. */
export const isAtGeneral = (progress: number): boolean =>
  progress !== 0 && PHASES.some(([start]) => start === progress);

const HALLS: Record<string, "lair" | "hidden" | "deep" | undefined> = {
  "Icewing's Lair": "lair",
  "Hidden Depths": "hidden",
  "The Deep Lair": "deep",
};

/** The hall in which a phase takes place. Without one, the player is on the way down. */
export const getHall = (phase: string) => HALLS[phase];
