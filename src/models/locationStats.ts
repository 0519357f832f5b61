import type { Look } from "#models/places/lookBy";
import type { UserModel } from "#models/UserModel";
import { anything } from "#utils/read";

interface Place {
  look?: {
    (stats: unknown, user: UserModel): Look;
    read?: () => unknown;
  };
}

/** The records of all places load together, in one file: they are small, and the camp needs nearly all. */
const files = import.meta.glob<Place>("./locationStats/*.ts", { eager: true });

/** How the player's place looks now, for whoever draws it. The file of its record tells. */
export function getLook(user: UserModel): Look | undefined {
  const { look } = files[`./locationStats/${user.getPlaceType()}.ts`] ?? {};
  return look?.(user.read("location_stats", look.read ?? anything), user);
}
