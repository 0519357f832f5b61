import { readAirship } from "#models/locationStats/floating_islands";
import { anything, list, optional, type Read, record, text } from "#utils/read";

const part = { image: text };
const set = {
  type: text,
  /** Markup. */
  name: text,
  balloon: part,
  hull: part,
  sail: part,
  /** The number 1, and nothing else: the hunter has the whole set. */
  is_complete: anything,
};
export type AirshipSet = Read<typeof set>;

const hangar = { name: text, airship: readAirship, cosmetics: list(set) };
export const readHangar = record({ hangar: optional(hangar) });
export type AirshipHangar = Read<typeof hangar>;
