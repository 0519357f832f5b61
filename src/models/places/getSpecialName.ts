import type { EnvironmentModel } from "#models/EnvironmentModel";
import { readLook } from "#models/getScenery";
import type { UserModel } from "#models/UserModel";

const CORRUPTED_NAMES: Record<string, string> = {
  sand_dunes: "Sand Crypts",
  lost_city: "Cursed City",
  desert_oasis: "Twisted Garden",
};

/** The name of a place. Three places of the desert have another one while they are corrupted. */
export function getSpecialName(user: UserModel, environment: EnvironmentModel): string | undefined {
  const name = CORRUPTED_NAMES[environment.get("type") ?? ""];
  return user.read("location_stats", readLook).is_corrupted && name
    ? name
    : environment.get("name");
}
