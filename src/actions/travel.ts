/*
 * Plays the footsteps at once, then posts the journey, so the sound is heard even if the server
 * refuses.
 */
import { getPlayer } from "#core/player/getPlayer";
import { type Action, runAction } from "#core/server/runAction";
import type { EnvironmentModel } from "#models/EnvironmentModel";
import { markup } from "#utils/markup";
import { optional, record, text } from "#utils/read";
import { play, preloadFX } from "#utils/SoundUtil";
import { FOOTPRINTS_AWAY } from "#vars/AudioIdentifiers";

/**
 * The text must stay optional, since travel also reads an empty object when there is no reply.
 */
const readJourney = record({ result: optional(text) });

/** Takes the player to another place, at the sound of steps. The reply's text tells of the journey. */
export const travel = (
  place: EnvironmentModel,
  answers?: Action<ReturnType<typeof readJourney>>,
): Promise<boolean> => {
  preloadFX(FOOTPRINTS_AWAY, "audio/footprints_away.mp3");
  play(FOOTPRINTS_AWAY);
  return runAction(`action/travel/${place.get("environment_id")}`, {
    read: readJourney,
    withoutReply: () => answers?.success?.(readJourney({})),
    message: markup(`Traveling to the ${place.get("name")}...`),
    refusal: "Unable to travel",
    // Compares objects, not ids: another EnvironmentModel for the same place would count as not
    // having arrived.
    proof: () => getPlayer().getEnvironment() === place,
    ...answers,
  });
};
