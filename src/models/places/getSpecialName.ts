import type { EnvironmentModel } from "#models/EnvironmentModel";
import type { UserModel } from "#models/UserModel";
import { guess } from "#utils/read";

const CORRUPTED_NAMES: Record<string, string> = {
  sand_dunes: "Sand Crypts",
  lost_city: "Cursed City",
  desert_oasis: "Twisted Garden",
};

/** The name of a place. Three places of the desert have another one while they are corrupted. */
export function getSpecialName(user: UserModel, environment: EnvironmentModel): string | undefined {
  const name = CORRUPTED_NAMES[environment.get("type") ?? ""];
  return user.read("location_stats", guess()).is_corrupted && name ? name : environment.get("name");
}
