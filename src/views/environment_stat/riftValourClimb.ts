import type { RiftValourFloor, RiftValourLocationStats } from "#models/locationStats/rift_valour";

/** All lengths are pixels of a tower that is 320 wide. */
const RISE = 14.825;
const TREAD = 29;
const ROW = 10;
const [LEFT, RIGHT] = [5, 295];
/** The type of the bosses' floors. Nobody climbs there: each counts as one step, and is as high as twenty. */
export const BOSS_FLOOR = 8;
const BOSS_HEIGHT = 20;
const BOSS_LEFT = 105;
/** The number of steps in sight below the player, and above them. */
const [BELOW, ABOVE] = [12, 30];

interface Spot {
  left: number;
  bottom: number;
}

export interface Step extends Spot {
  number: number;
  state: "passed" | "current" | "";
}

export interface Storey extends Spot {
  id: number;
  type: number;
  height: number;
  steps: Step[];
}

export interface Climb {
  height: number;
  floors: Storey[];
  /** The player's place. Undefined when the record doesn't tell their floor. */
  player: Spot | undefined;
}

/** The place of a step. Rows of ten steps run to and fro, and begin anew above each boss. */
function leftOf(step: number, { prestige_starting_step }: RiftValourFloor): number {
  const at = step - prestige_starting_step;
  const walked = (((at % ROW) + ROW) % ROW) * TREAD;
  return Math.floor(at / ROW) % 2 === 0 ? LEFT + walked : RIGHT - walked;
}

/** The places of everything on the stairs. */
export function measureClimb(stats: RiftValourLocationStats): Climb {
  const { floor: at, floor_steps, current_step } = stats;
  let bottom = 0;
  const floors = stats.floor_data.map(floor => {
    const isBoss = floor.type === BOSS_FLOOR;
    const height = RISE * (isBoss ? BOSS_HEIGHT : floor.length);
    const storey: Storey = {
      id: floor.id,
      type: floor.type,
      left: 0,
      bottom,
      height,
      steps: isBoss ? [] : stepsOf(floor, floor_steps, current_step),
    };
    bottom += height;
    return storey;
  });
  const floor = stats.floor_data.find(({ id }) => id === at);
  const storey = floors.find(({ id }) => id === at);
  return {
    height: bottom,
    floors,
    player: floor &&
      storey && {
        left: floor.type === BOSS_FLOOR ? BOSS_LEFT : leftOf(current_step, floor),
        bottom: storey.bottom + RISE * Math.max(0, current_step - floor.start),
      },
  };
}

/** The steps of a floor that are in sight. */
function stepsOf(floor: RiftValourFloor, count: number, current: number): Step[] {
  const first = Math.max(0, current - BELOW - floor.start);
  const last = Math.min(count, current + ABOVE - floor.start);
  return Array.from({ length: Math.max(0, last - first) }, (_, index) => {
    const number = floor.start + first + index;
    return {
      number,
      left: leftOf(number, floor),
      bottom: RISE * (first + index),
      state: number === current ? "current" : number < current ? "passed" : "",
    };
  });
}
