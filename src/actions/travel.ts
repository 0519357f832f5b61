import { getPlayer } from "#core/player/getPlayer";
import { type Action, runAction } from "#core/server/runAction";
import type { EnvironmentModel } from "#models/EnvironmentModel";
import { markup } from "#utils/markup";
import { play, preloadFX } from "#utils/SoundUtil";
import { FOOTPRINTS_AWAY } from "#vars/AudioIdentifiers";

/** Takes the player to another place, at the sound of steps. The reply's text tells of the journey. */
export const travel = (
  place: EnvironmentModel,
  answers?: Action<{ result?: string }>,
): Promise<boolean> => {
  preloadFX(FOOTPRINTS_AWAY, "audio/footprints_away.mp3");
  play(FOOTPRINTS_AWAY);
  return runAction(`action/travel/${place.get("environment_id")}`, {
    message: markup(`Traveling to the ${place.get("name")}...`),
    refusal: "Unable to travel",
    proof: () => getPlayer().getEnvironment() === place,
    ...answers,
  });
};
