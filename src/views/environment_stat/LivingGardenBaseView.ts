import type { EnvironmentModel } from "#models/EnvironmentModel";
import type { UserModel } from "#models/UserModel";
import { View } from "#ui/View";

const CORRUPTED_NAMES: Record<string, string> = {
  sand_dunes: "Sand Crypts",
  lost_city: "Cursed City",
  desert_oasis: "Twisted Garden",
};

/**
 * What the garden and its two desert neighbours have in common. The header loads it with
 * the first screen, so keep out what only one of the places uses.
 */
export class LivingGardenBaseView extends View {
  /** A corrupted place goes by another name. */
  static getSpecialName(user: UserModel, environment: EnvironmentModel): string | undefined {
    const isCorrupted = user.get("location_stats")?.is_corrupted === true;
    const name = CORRUPTED_NAMES[environment.get("type") ?? ""];
    return isCorrupted && name ? name : environment.get("name");
  }
}
