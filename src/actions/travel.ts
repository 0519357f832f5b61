import { type Deed, runOrFindOut } from "#actions/findOut";
import { getHunter } from "#core/player/getHunter";
import type { EnvironmentModel } from "#models/EnvironmentModel";
import { markup } from "#utils/markup";
import { play, preloadFX } from "#utils/SoundUtil";
import { FOOTPRINTS_AWAY } from "#vars/AudioIdentifiers";

/** Takes the player to another place, at the sound of steps. The reply's text tells of the journey. */
export const travel = (
  place: EnvironmentModel,
  answers?: Deed<{ result?: string }>,
): Promise<boolean> => {
  preloadFX(FOOTPRINTS_AWAY, "audio/footprints_away.mp3");
  play(FOOTPRINTS_AWAY);
  return runOrFindOut(
    `action/travel/${place.get("environment_id")}`,
    {
      message: markup(`Traveling to the ${place.get("name")}...`),
      refusal: "Unable to travel",
      ...answers,
    },
    { what: "your journey", done: "was made" },
    () => getHunter().getEnvironment() === place,
  );
};
