import { now } from "#utils/DateUtil";

/** How the server writes an event's time; some events use the second pair of names. */
export interface CountdownOptions {
  timer_bar_start_date?: string | null;
  timer_bar_end_date?: string | null;
  start_date?: string | null;
  end_date?: string | null;
  /** The server has ended the event, whatever its dates say. */
  is_shutdown_enabled?: boolean | number;
}

export interface Countdown {
  start: Date;
  end: Date;
  phase: "before" | "during" | "after" | "ended";
  /** The part of the event that has passed, from 0 to 1. */
  elapsed: number;
  /** What is left until the end, each without the larger units. */
  days: number;
  hours: number;
  minutes: number;
}

/** Undefined when a date is missing. */
export function readCountdown(event: CountdownOptions): Countdown | undefined {
  const start = Date.parse(event.timer_bar_start_date ?? event.start_date ?? "");
  const end = Date.parse(event.timer_bar_end_date ?? event.end_date ?? "");
  if (Number.isNaN(start + end)) return undefined;

  const present = now().getTime();
  const minutesLeft = Math.floor(Math.max(0, end - present) / 60_000);
  const phase = present < start ? "before" : present > end ? "after" : "during";
  const elapsed = { before: 0, during: (present - start) / (end - start), after: 1 }[phase];
  return {
    start: new Date(start),
    end: new Date(end),
    phase: Number(event.is_shutdown_enabled) ? "ended" : phase,
    elapsed,
    days: Math.floor(minutesLeft / 1440),
    hours: Math.floor(minutesLeft / 60) % 24,
    minutes: minutesLeft % 60,
  };
}
