import { readAirship } from "#models/locationStats/floating_islands";
import { list, optional, type Read, record, text, yes } from "#utils/read";

const part = { image: text };
const set = {
  type: text,
  /** Markup. */
  name: text,
  balloon: part,
  hull: part,
  sail: part,
  /** The hunter has the whole set. */
  is_complete: yes,
};
export type AirshipSet = Read<typeof set>;

const hangar = { name: text, airship: readAirship, cosmetics: list(set) };
export const readHangar = record({ hangar: optional(hangar) });
export type AirshipHangar = Read<typeof hangar>;
