export const PHASE_NAMES = [
  "Harbour",
  "Vurazedu Shoreline",
  "Digby and Lab",
  "Iceberg",
  "Acolyte Realm",
  "Huntington",
  "Tribal Isles",
  "Zugzwang Island",
  "Sunken City",
  "Hollow Heights",
  "Daredevil Canyon",
];

/** The length of a phase in kilometres. */
export const PHASE_LENGTH = 150;
export const LOOP_LENGTH = PHASE_LENGTH * PHASE_NAMES.length;

/** Kilometres for a catch, by the fireworks that burn. */
const SPEEDS: Record<string, number | undefined> = {
  firecracker_trinket: 3,
  cny_nitropop_trinket: 9,
  cny_dragon_breath_trinket: 25,
  snakebite_trinket: 25,
  horse_power_trinket: 25,
  ramming_speed_trinket: 25,
  monkey_fling_trinket: 25,
};

export const getSpeed = (charm = ""): number => SPEEDS[charm] ?? 1;

interface Position {
  /** The indexes of the present phase and of the next one. */
  zone: number;
  next: number;
  /** Kilometres to the next phase. */
  distance: number;
}

/** The ship's position after a number of kilometres. Each phase begins one kilometre late. */
export function findPosition(progress: number): Position {
  if (progress === 0) return { zone: 0, next: 1, distance: PHASE_LENGTH + 1 };
  const way = (progress - 1) % LOOP_LENGTH;
  const zone = Math.floor(way / PHASE_LENGTH);
  return {
    zone,
    next: (zone + 1) % PHASE_NAMES.length,
    distance: PHASE_LENGTH * (zone + 1) - way,
  };
}
