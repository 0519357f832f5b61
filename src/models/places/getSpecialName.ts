import type { EnvironmentModel } from "#models/EnvironmentModel";
import { findChange } from "#models/getScenery";
import type { UserModel } from "#models/UserModel";

/** The name of a place. Three places of the desert have another one while they are corrupted. */
export const getSpecialName = (
  user: UserModel,
  environment: EnvironmentModel,
): string | undefined =>
  findChange(user, environment.get("type") ?? "")?.name ?? environment.get("name");
