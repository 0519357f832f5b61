import { MINUTE } from "#utils/DateUtil";

export interface Tide {
  level: "low" | "medium" | "high";
  /** What the water does next. */
  turn: "rises" | "falls";
  /** Seconds since 1970. */
  changesAt: number;
}

const CYCLE = 1120 * MINUTE;

/** From high water to high water, each stage with the minute in which it ends; the last one goes on in the next cycle. */
const STAGES: [end: number, level: Tide["level"], turn: Tide["turn"]][] = [
  [20, "high", "falls"],
  [80, "medium", "falls"],
  [1040, "low", "rises"],
  [1100, "medium", "rises"],
  [1140, "high", "falls"],
];

/** How the sea stands, by the clock alone. `now`: seconds since 1970. */
export function getTide(now: number): Tide {
  const second = now % CYCLE;
  const stage = STAGES.find(([end]) => second < end * MINUTE) as (typeof STAGES)[number];
  const [end, level, turn] = stage;
  return { level, turn, changesAt: now - second + end * MINUTE };
}
