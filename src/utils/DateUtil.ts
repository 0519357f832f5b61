/** How often the clock was read: `View` sees by it whether a drawing depends on the time. */
export const clock = { reads: 0 };

/** The device's clock. Everything that asks for the time asks here. */
export function now(): Date {
  clock.reads += 1;
  return new Date();
}

/** Whole seconds since 1970, the unit of every timestamp. */
export const time = (): number => Math.round(now().getTime() / 1000);

/** In seconds. */
export const MINUTE = 60;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;
const YEAR = 365 * DAY;

/**
 * "1d 1h 1m 1s". `isCompact` ends after the hours when there are days, and after the minutes when there are
 * hours. Units that are written out are always in the plural: "1 days".
 */
export function toCountDownString(
  seconds: number,
  showZeros = false,
  hideSeconds = false,
  isCompact = false,
  hasLongUnits = false,
): string {
  if (!(seconds > 0)) return hasLongUnits ? "0 seconds" : "0s";
  const parts: string[] = [];
  const add = (count: number, unit: string): void => {
    if (count > 0 || showZeros) parts.push(`${count}${hasLongUnits ? ` ${unit}` : unit.charAt(0)}`);
  };

  const days = Math.floor(seconds / DAY);
  const hours = Math.floor((seconds % DAY) / HOUR);
  add(days, "days");
  add(hours, "hours");
  if (!isCompact || days === 0) {
    add(Math.floor((seconds % HOUR) / MINUTE), "minutes");
    if (!hideSeconds && (!isCompact || hours === 0)) add(seconds % MINUTE, "seconds");
  }
  return parts.join(" ");
}

/** "1d 1h", "1h 1m": the two largest units are enough. */
export const toShortCountDown = (seconds: number): string =>
  toCountDownString(seconds, false, false, true);

/** "3 hours ago". The date is milliseconds since 1970 or the server's text, which is in UTC. */
export function toTimeAgoString(
  date: string | number | Date | null | undefined,
  suffix = " ago",
  isShort = false,
): string {
  const milliseconds = toMilliseconds(date);
  if (Number.isNaN(milliseconds)) return "Never";
  const elapsed = (now().getTime() - milliseconds) / 1000;
  const units: [seconds: number, name: string][] = [
    [YEAR, "year"],
    [DAY, "day"],
    [HOUR, "hour"],
    [MINUTE, isShort ? "min" : "minute"],
    [1, isShort ? "sec" : "second"],
  ];
  for (const [length, name] of units) {
    const count = Math.floor(elapsed / length);
    // A time of exactly one unit is still told in the smaller one: "60 minutes ago".
    if (elapsed > length) return `${count} ${name}${count > 1 ? "s" : ""}${suffix}`;
  }
  return `1 ${isShort ? "sec" : "second"}${suffix}`;
}

/** Milliseconds since 1970; not a number if the date is missing or isn't one. */
export function toMilliseconds(date: string | number | Date | null | undefined): number {
  if (typeof date !== "string") return Number(date ?? Number.NaN);
  // Without a zone of its own, a text with a time would be read in the device's zone.
  return Date.parse(date.trim().replace(/^([\d-]+)[ T]([\d:.]+)$/, "$1T$2Z"));
}

/** Hours and minutes, "1:02"; whole days are dropped. */
export function toClockString(seconds: number): string {
  if (!(seconds > 0)) return "0:00";
  const minutes = Math.floor((seconds % HOUR) / MINUTE);
  return `${Math.floor((seconds % DAY) / HOUR)}:${String(minutes).padStart(2, "0")}`;
}

const MONTHS = "Jan Feb Mar Apr May June July Aug Sept Oct Nov Dec".split(" ");

/** `month` counts from 0. */
export const getStringMonth = (month: number): string => MONTHS[month] ?? "Jan";
export const getStringCurrentMonth = (): string => getStringMonth(now().getMonth());
