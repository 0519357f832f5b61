import { lookBy } from "#models/places/lookBy";
import { list, number, type Read, record, text, yes } from "#utils/read";

/** The record of the city. Distances are in metres from the docks. */
export const readSunkenCity = record({
  is_diving: yes,
  distance_traveled: number,
  /** The longest dive so far. */
  record: number,
  /** The player's zone, then those ahead. `type` names the pictures. */
  zones: list({ name: text, type: text, start: number, length: number }),
});
export type SunkenCityLocationStats = Read<typeof readSunkenCity>;

export const look = lookBy(readSunkenCity, ({ is_diving }) => ({
  boat: is_diving ? "diving" : "surface",
}));
