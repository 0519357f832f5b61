import type { EnvironmentModel } from "#models/EnvironmentModel";
import { findLook } from "#models/getScenery";
import type { UserModel } from "#models/UserModel";

/** The name of a place. Three places of the desert have another one while they are corrupted. */
export const getSpecialName = (
  user: UserModel,
  environment: EnvironmentModel,
): string | undefined =>
  findLook(user, environment.get("type") ?? "")?.name ?? environment.get("name");
