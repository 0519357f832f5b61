import type { Place } from "../place";

const files = import.meta.glob<Record<string, unknown>>(["./*.ts", "!./index.ts"], { eager: true });

const isPlace = (entry: [string, unknown]): entry is [string, Place] =>
  typeof entry[1] === "object" && entry[1] !== null && "first" in entry[1];

/**
 * The places: every file beside this one holds one, or a few that belong together. Each is named after its
 * type.
 */
export const places: Record<string, Place | undefined> = Object.fromEntries(
  Object.values(files).flatMap(file => Object.entries(file).filter(isPlace)),
);
