import { type Action, runAction } from "#core/server/runAction";
import type { EnvironmentModel } from "#models/EnvironmentModel";
import { markup } from "#utils/markup";

/** Takes the player to another place. The reply's text tells of the journey. */
export const travel = (
  place: EnvironmentModel,
  answers?: Action<{ result?: string }>,
): Promise<boolean> =>
  runAction(`action/travel/${place.get("environment_id")}`, {
    message: markup(`Traveling to the ${place.get("name")}...`),
    refusal: "Unable to travel",
    ...answers,
  });
