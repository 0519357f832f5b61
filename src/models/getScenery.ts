import type { UserModel } from "#models/UserModel";
import { anything, byKey, record, text, yes } from "#utils/read";
import { changes } from "~icons/lands";

const readFields = byKey(anything);

/** What a place has turned into, if it isn't as usual: its type, such as "sand_dunes_corrupted", and name. */
export function findChange(
  user: UserModel,
  place: string,
): { type: string; name?: string } | undefined {
  const stats = user.read("location_stats", readFields);
  return changes.find(
    ({ of, field, value }) => of === place && (value === true ? yes : text)(stats[field]) === value,
  );
}

const readHour = record({ current_phase: text });

/** Whether it is dark round the player: one place has nights of its own. */
export const isDark = (user: UserModel): boolean =>
  /^(night|dawn|lair)$/.test(user.read("location_stats", readHour).current_phase);

/** The scenery round the player: the location's type, or that of what it has turned into. */
export function getScenery(user: UserModel): string {
  const type = user.getPlaceType();
  return findChange(user, type)?.type ?? type;
}
