/** "1,234,567". Takes texts that have separators already; whatever is no number counts as 0. */
export function numberFormat(
  value: string | number | null | undefined,
  decimals = 0,
  point = ".",
  separator = ",",
): string {
  const number = Number(String(value ?? "").replace(/[^\d+\-Ee.]/g, ""));
  const places = Math.abs(decimals) || 0;
  const scale = 10 ** places;
  const rounded = Number.isFinite(number) ? Math.round(number * scale) / scale : 0;
  const [whole = "", fraction] = rounded.toFixed(places).split(".");
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, separator);
  return fraction === undefined ? grouped : grouped + point + fraction;
}

/** The whole number in a text such as "1,234"; not-a-number when it holds none. */
export function undoNumberFormat(value: string | number): number {
  if (typeof value !== "string") return value;
  return value === "" ? 0 : Number.parseInt(value.replaceAll(",", ""), 10);
}

/** "1.2k", "999k", "2.3b". Always rounded down, so that nobody seems to own more than they do. */
export function formatShortHand(value: number): string {
  if (value >= 1e9) return `${Math.floor(value / 1e8) / 10}b`;
  if (value >= 1e8) return `${Math.floor(value / 1e6)}m`;
  if (value >= 1e6) return `${Math.floor(value / 1e5) / 10}m`;
  if (value >= 1e5) return `${Math.floor(value / 1e3)}k`;
  if (value >= 1e3) return `${Math.floor(value / 1e2) / 10}k`;
  return String(value);
}

/** A count where there is room for six signs: "99,999", "123k". */
export const formatCount = (
  value: number,
  format: (value: number) => string = numberFormat,
): string => (value < 1e5 ? format : formatShortHand)(value);

/** Takes out the tiny error of a calculation such as 1.1 * 100, before its result is rounded up or down. */
export function safeMathOperation(value: number): number {
  const whole = Math.round(value);
  return Math.abs(value - whole) < 0.001 ? whole : value;
}

/** A fraction in percent, rounded down: 0.15 gives 15. */
export const toPercent = (fraction: number | undefined): number =>
  Math.floor(safeMathOperation(100 * (fraction ?? 0)));

export const clamp = (value: number, min: number, max: number): number =>
  value <= min ? min : Math.min(value, max);
