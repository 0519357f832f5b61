import { MINUTE, time } from "#utils/DateUtil";

export interface Tide {
  level: "low" | "medium" | "high";
  /** The next change of the water. */
  turn: "rises" | "falls";
  /** The tide, from low water (0) to high water (100). */
  height: number;
  /** Seconds since 1970. */
  changesAt: number;
}

const CYCLE = 1120 * MINUTE;

/**
 * The stages from one high water to the next, each with the minute in which it ends; the last one goes on in
 * the next cycle.
 */
const STAGES: [end: number, level: Tide["level"], turn: Tide["turn"]][] = [
  [20, "high", "falls"],
  [80, "medium", "falls"],
  [1040, "low", "rises"],
  [1100, "medium", "rises"],
  [1140, "high", "falls"],
];

/** The state of the tide, by the clock alone. `now`: seconds since 1970. */
export function getTide(now: number): Tide {
  const second = now % CYCLE;
  const stage = STAGES.find(([end]) => second < end * MINUTE) as (typeof STAGES)[number];
  const [end, level, turn] = stage;
  const changesAt = now - second + end * MINUTE;
  const left = (changesAt - now) / (60 * MINUTE);
  const height = { low: 0, medium: turn === "rises" ? 75 - 50 * left : 25 + 50 * left, high: 100 };
  return { level, turn, height: height[level], changesAt };
}

export const look = () => ({ tide: getTide(time()).height });
