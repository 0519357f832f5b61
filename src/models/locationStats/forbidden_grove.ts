import { HOUR, time } from "#utils/DateUtil";

/**
 * The gate's cycle in seconds. The gate is open for the first part of each. The first cycle began at the time
 * 0.
 */
const CYCLE = 20 * HOUR;
const OPEN = 16 * HOUR;

/** Whether the gate is open, and when that changes. Times are in seconds since 1970. */
export function getGate(now: number): { isOpen: boolean; changesAt: number } {
  const start = now - (now % CYCLE);
  const isOpen = now < start + OPEN;
  return { isOpen, changesAt: start + (isOpen ? OPEN : CYCLE) };
}

export const look = () => ({ isOpen: getGate(time()).isOpen });
