import { type Deed, runOrFindOut } from "#actions/findOut";
import { getHunter } from "#core/player/getHunter";
import type { EnvironmentModel } from "#models/EnvironmentModel";
import { markup } from "#utils/markup";

/** Takes the player to another place. The reply's text tells of the journey. */
export const travel = (
  place: EnvironmentModel,
  answers?: Deed<{ result?: string }>,
): Promise<boolean> =>
  runOrFindOut(
    `action/travel/${place.get("environment_id")}`,
    {
      message: markup(`Traveling to the ${place.get("name")}...`),
      refusal: "Unable to travel",
      ...answers,
    },
    { what: "your journey", done: "was made" },
    () => getHunter().getEnvironment() === place,
  );
