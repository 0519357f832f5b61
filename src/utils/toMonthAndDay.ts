const format = (timeZone?: string) =>
  new Intl.DateTimeFormat("en-US", { month: "short", day: "numeric", timeZone });

/** "Jan 5". The server's days are those of Greenwich. */
export function toMonthAndDay(date: string | null | undefined): string {
  const day = new Date(date?.replace(" ", "T") ?? "");
  return Number.isNaN(day.getTime()) ? "" : format("UTC").format(day);
}

/** A day on the player's own calendar. */
export const toLocalMonthAndDay = (day: Date): string => format().format(day);
