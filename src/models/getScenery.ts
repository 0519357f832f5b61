import type { UserModel } from "#models/UserModel";
import { record, text, yes } from "#utils/read";
import type { Look } from "#vars/places";
import { looks } from "~icons/lands";

/** What changes the look or the name of some places. */
const readLook = record({ in_pagoda: yes, is_at_sky_palace: yes, is_corrupted: yes, season: text });

/** The present look of a place if it isn't the usual one: its type, such as "sand_dunes_corrupted", and name. */
export function findLook(
  user: UserModel,
  place: string,
): { type: string; name?: string } | undefined {
  const stats: Look = user.read("location_stats", readLook);
  return looks.find(
    ({ type, field, value }) => type.startsWith(`${place}_`) && stats[field] === value,
  );
}

const readHour = record({ current_phase: text });

/** Whether it is dark round the player: one place has nights of its own. */
export const isDark = (user: UserModel): boolean =>
  /^(night|dawn|lair)$/.test(user.read("location_stats", readHour).current_phase);

/** The scenery round the player: the location's type, or one with its look such as "sand_dunes_corrupted". */
export function getScenery(user: UserModel): string {
  const type = user.getPlaceType();
  return findLook(user, type)?.type ?? type;
}
