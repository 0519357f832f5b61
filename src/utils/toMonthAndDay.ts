import { toMilliseconds } from "#utils/DateUtil";

const format = (timeZone?: string) =>
  new Intl.DateTimeFormat("en-US", { month: "short", day: "numeric", timeZone });

/** "Jan 5". The server's days are those in UTC. */
export function toMonthAndDay(date: string | null | undefined): string {
  const day = toMilliseconds(date);
  return Number.isNaN(day) ? "" : format("UTC").format(day);
}

/** A day on the player's own calendar. */
export const toLocalMonthAndDay = (day: Date): string => format().format(day);
