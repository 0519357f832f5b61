import { HOUR } from "#utils/DateUtil";

/** The gate is open for the first part of each cycle. The first one began with the clock itself. */
const CYCLE = 20 * HOUR;
const OPEN = 16 * HOUR;

/** How the gate stands, and when that changes. Times in seconds since 1970. */
export function getGate(now: number): { isOpen: boolean; changesAt: number } {
  const start = now - (now % CYCLE);
  const isOpen = now < start + OPEN;
  return { isOpen, changesAt: start + (isOpen ? OPEN : CYCLE) };
}
