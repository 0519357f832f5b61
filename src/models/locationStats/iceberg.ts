import { lookBy } from "#models/places/lookBy";
import { number, type Read, record, yes } from "#utils/read";

export const readIceberg = record({
  /** Feet below the surface. */
  user_progress: number,
  in_bonus_zone: yes,
  /** The number of hunts of this run. */
  turns_taken: number,
  /** The number of hunts after which the bonus zone ends. */
  max_turns: number,
  drill_charges_used: number,
});
export type IcebergLocationStats = Read<typeof readIceberg>;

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

export const look = lookBy(readIceberg, ({ user_progress, in_bonus_zone }) => ({
  depth: HALLS[getPhaseName(user_progress, in_bonus_zone)] ?? user_progress,
}));
