import type { UserModel } from "#models/UserModel";
import { record, text, yes } from "#utils/read";

/** What changes the look or the name of some places. */
export const readLook = record({
  in_pagoda: yes,
  is_at_sky_palace: yes,
  is_corrupted: yes,
  season: text,
});

/**
 * Locations that look different by their state: a field of `location_stats`, its value, and the name of the
 * look.
 */
const CHANGING = [
  ["rift_furoma", "in_pagoda", true, "pagoda"],
  ["sand_dunes", "is_corrupted", true, "corrupted"],
  ["lost_city", "is_corrupted", true, "corrupted"],
  ["desert_oasis", "is_corrupted", true, "corrupted"],
  ["seasonal_garden", "season", "sg", "spring"],
  ["seasonal_garden", "season", "sr", "summer"],
  ["seasonal_garden", "season", "fl", "fall"],
  ["seasonal_garden", "season", "wr", "winter"],
  ["floating_islands", "is_at_sky_palace", true, "sky_palace"],
] as const;

/** The scenery round the player: the location's type, or one with its look such as "sand_dunes_corrupted". */
export function getScenery(user: UserModel): string {
  const type = user.getPlaceType();
  const stats = user.read("location_stats", readLook);
  const change = CHANGING.find(([place, field, value]) => place === type && stats[field] === value);
  return change ? `${type}_${change[3]}` : type;
}
