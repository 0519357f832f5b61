import { toMilliseconds } from "#utils/DateUtil";

// A phone takes a tenth of a second to get `Intl` ready for the first date, so that isn't used.

/** "Jan 5". The server's days are those in UTC. */
export function toMonthAndDay(date: string | null | undefined): string {
  const [, day, month] = new Date(toMilliseconds(date)).toUTCString().split(" ");
  return month ? `${month} ${Number(day)}` : "";
}

/** A day on the player's own calendar. */
export function toLocalMonthAndDay(date: Date): string {
  const [, month, day] = date.toDateString().split(" ");
  return `${month} ${Number(day)}`;
}
